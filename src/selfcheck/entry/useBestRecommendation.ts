import { useAppSelector } from '@/core/store';
import { type FeedItem, pickBestFeedItem, useFeedQuery } from '@/feed';
import { selectAudience, selectContentStatus, selectProvince } from '@/state';

const everybody = ['*', 'everyone'];

/** What was last recommended, once the app knows more of the user than that they use it. */
export function useBestRecommendation(): FeedItem | undefined {
  const region = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const audience = useAppSelector(selectAudience);
  const { data: items } = useFeedQuery({ screen: 'recommendation', region, contentStatus });
  if (audience.every((tag) => everybody.includes(tag))) return undefined;

  const best = pickBestFeedItem(items, audience);
  return best?.title ? best : undefined;
}
