import type { FeedQuery } from '@/feed';

// Neither query sends a region or asks for drafts.
export const priorityGroupQuery: FeedQuery = { screen: 'vaccine:priorityGroup' };
export const adverseEventAdviceQuery: FeedQuery = {
  screen: 'vaccine:adverseEffectsRecommendation',
};
