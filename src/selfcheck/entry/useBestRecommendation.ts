import { useSelector } from 'react-redux';
import { type FeedItem, pickBestFeedItem, useFeedQuery } from '../../core/feed';
import { selectAudience, selectContentStatus, selectProvince } from '../../shell/state';

const everybody = ['*', 'everyone'];

/** What was last recommended, once the app knows more of the user than that they use it. */
export function useBestRecommendation(): FeedItem | undefined {
  const region = useSelector(selectProvince);
  const contentStatus = useSelector(selectContentStatus);
  const audience = useSelector(selectAudience);
  const { data: items } = useFeedQuery({ screen: 'recommendation', region, contentStatus });
  if (audience.every((tag) => everybody.includes(tag))) return undefined;

  const best = pickBestFeedItem(items, audience);
  return best?.title ? best : undefined;
}
