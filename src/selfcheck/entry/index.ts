export { AudienceRecommendation } from './AudienceRecommendation';
export { RecommendationCard } from './RecommendationCard';
