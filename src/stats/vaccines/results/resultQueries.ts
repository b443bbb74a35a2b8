import type { FeedQuery } from '@/feed';

// The queries in this file neither send a region nor ask for drafts.
export const priorityGroupQuery: FeedQuery = { screen: 'vaccine:priorityGroup' };
export const adverseEventAdviceQuery: FeedQuery = {
  screen: 'vaccine:adverseEffectsRecommendation',
};
