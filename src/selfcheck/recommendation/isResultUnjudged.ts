import { parseQuery } from '@/core/query';
import { audienceTags, type FeedItem } from '@/feed';
import type { Audience } from '@/state';

/**
 * Whether the check that led to this URL was not scored, or its result is not on the device. The
 * URL survives a reload even when a full storage has lost the result. It never chooses an item,
 * since anybody can write a URL.
 */
export function isResultUnjudged(
  search: string,
  items: readonly FeedItem[] | undefined,
  audience: Audience,
): boolean {
  const { unjudged, audience: submitted } = parseQuery(search, { keepLists: true });
  const targeted = items?.flatMap(audienceTags).flat() ?? [];
  const isResultLost = [submitted]
    .flat()
    .some((tag) => tag && targeted.includes(tag) && !audience.includes(tag));
  return Boolean(unjudged) || isResultLost;
}
