/*
 * Joins the recommendation picked for the device's audience with the stored advice time and hands
 * both to the card. Renders nothing while there is no recommendation.
 */
import { useAppSelector } from '@/core/store';
import { selectAdviceDateTime } from '@/state';
import { RecommendationCard } from './RecommendationCard';
import { useBestRecommendation } from './useBestRecommendation';

/** The card with the recommendation for the device's tags. */
export function AudienceRecommendation() {
  const recommendation = useBestRecommendation();
  const advisedAt = useAppSelector(selectAdviceDateTime);
  if (!recommendation) return null;
  return <RecommendationCard recommendation={recommendation} assignedDateTime={advisedAt} />;
}
