import { parseQuery } from '@/core/query';
import { audienceTags, type FeedItem } from '@/feed';
import type { Audience } from '@/state';

/**
 * Whether the check that opened this URL could not be scored, or its result is missing on the
 * device. A result can be missing after a reload if the storage was full; the URL still names its
 * tags. They are only compared with the device's tags and never select a feed item, since anybody
 * can write a URL.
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
