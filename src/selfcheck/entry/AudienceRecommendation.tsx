import { useSelector } from 'react-redux';
import { selectLastSelfCheckDateTime } from '../../shell/state';
import { RecommendationCard } from './RecommendationCard';
import { useBestRecommendation } from './useBestRecommendation';

/** The card of what was last recommended. */
export function AudienceRecommendation() {
  const recommendation = useBestRecommendation();
  const lastSelfCheck = useSelector(selectLastSelfCheckDateTime);
  if (!recommendation) return null;
  return <RecommendationCard recommendation={recommendation} assignedDateTime={lastSelfCheck} />;
}
