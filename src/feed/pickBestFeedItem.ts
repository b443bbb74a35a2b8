import type { Audience } from '@/state';
import type { FeedItem } from './feedItem';
import { audienceTags, matchesAudience } from './matchesAudience';

const mostTags = (item: FeedItem) => Math.max(...audienceTags(item).map((tags) => tags.length));

/** Returns the matching item that has an audience with the most tags. */
export function pickBestFeedItem(
  items: readonly FeedItem[] | undefined,
  audience: Audience,
): FeedItem | undefined {
  return items
    ?.filter((item) => matchesAudience(item, audience))
    .sort((a, b) => mostTags(b) - mostTags(a))[0];
}
