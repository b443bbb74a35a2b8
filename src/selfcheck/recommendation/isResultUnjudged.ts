import { parseQuery } from '@/core/query';
import { audienceTags, type FeedItem } from '@/feed';
import type { Audience } from '@/state';

/**
 * Whether a self-check could not be scored, or its result is missing on the device. `search` is the
 * query of the result screen's URL, which names the result's tags. After a reload, the device may
 * lack these tags because its storage was full. The URL's tags never select a feed item, since
 * anybody can write a URL.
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
