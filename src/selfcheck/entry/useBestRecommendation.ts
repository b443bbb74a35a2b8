import { useAppSelector } from '@/core/store';
import { type FeedItem, pickBestFeedItem, useRegionFeed } from '@/feed';
import { selectAudience } from '@/state';

const everybody = ['*', 'everyone'];

/** The recommendation for the device's tags. Undefined if these are only "everyone" or "*". */
export function useBestRecommendation(): FeedItem | undefined {
  const audience = useAppSelector(selectAudience);
  const { data: items } = useRegionFeed('recommendation');
  if (audience.every((tag) => everybody.includes(tag))) return undefined;

  const best = pickBestFeedItem(items, audience);
  return best?.title ? best : undefined;
}
