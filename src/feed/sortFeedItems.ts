import type { FeedItemMeta } from '@/state';
import type { FeedItem } from './feedItem';
import { feedPriorityWeight } from './feedPriorityWeight';

/**
 * Sorts by priority, then items of a region before those of the country, then the most recently
 * assigned first.
 */
export function sortFeedItems(
  items: readonly FeedItem[],
  meta: FeedItemMeta,
  recommendationFirst: boolean,
): FeedItem[] {
  const rank = (item: FeedItem): number[] => [
    recommendationFirst && item.screen === 'recommendation' ? 1 : 0,
    feedPriorityWeight(item),
    item.region?.includes('VM-') ? 10 : 1,
    // Items that were never assigned are new to the user and count as the most recent.
    Date.parse(meta[item.guid]?.assigned ?? '') || Number.MAX_VALUE,
  ];
  return items
    .map((item) => ({ item, rank: rank(item) }))
    .sort((a, b) => compareRanks(b.rank, a.rank))
    .map(({ item }) => item);
}

function compareRanks(a: number[], b: number[]): number {
  const first = a.findIndex((value, index) => value !== b[index]);
  return first < 0 ? 0 : (a[first] ?? 0) - (b[first] ?? 0);
}
