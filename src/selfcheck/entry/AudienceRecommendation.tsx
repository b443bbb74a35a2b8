import { useSelector } from 'react-redux';
import { pickBestFeedItem, useFeedQuery } from '../../core/feed';
import {
  selectAudience,
  selectContentStatus,
  selectLastSelfCheckDateTime,
  selectProvince,
} from '../../shell/state';
import { RecommendationCard } from './RecommendationCard';

const everybody = ['*', 'everyone'];

/** What was last recommended, once the app knows more of the user than that they use it. */
export function AudienceRecommendation() {
  const region = useSelector(selectProvince);
  const contentStatus = useSelector(selectContentStatus);
  const audience = useSelector(selectAudience);
  const lastSelfCheck = useSelector(selectLastSelfCheckDateTime);
  const { data: items } = useFeedQuery({ screen: 'recommendation', region, contentStatus });

  const isKnown = audience.some((tag) => !everybody.includes(tag));
  const best = isKnown ? pickBestFeedItem(items, audience) : undefined;
  if (!best?.title) return null;
  return <RecommendationCard recommendation={best} assignedDateTime={lastSelfCheck} />;
}
