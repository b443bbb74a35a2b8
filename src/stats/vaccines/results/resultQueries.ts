import type { FeedQuery } from '@/feed';

// Both are asked without a region and without drafts.
export const priorityGroupQuery: FeedQuery = { screen: 'vaccine:priorityGroup' };
export const adverseEventAdviceQuery: FeedQuery = {
  screen: 'vaccine:adverseEffectsRecommendation',
};
