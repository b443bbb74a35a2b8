export { AudienceRecommendation } from './AudienceRecommendation';
export { RecommendationCard } from './RecommendationCard';
export { useBestRecommendation } from './useBestRecommendation';
