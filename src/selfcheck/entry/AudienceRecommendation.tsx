import { useAppSelector } from '@/core/store';
import { selectLastSelfCheckDateTime } from '@/state';
import { RecommendationCard } from './RecommendationCard';
import { useBestRecommendation } from './useBestRecommendation';

/** The card of what was last recommended. */
export function AudienceRecommendation() {
  const recommendation = useBestRecommendation();
  const lastSelfCheck = useAppSelector(selectLastSelfCheckDateTime);
  if (!recommendation) return null;
  return <RecommendationCard recommendation={recommendation} assignedDateTime={lastSelfCheck} />;
}
