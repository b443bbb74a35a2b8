import { useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { makeSelectFeatureFlag, selectAudience } from '@/state';
import { AppConfigOMVFeature } from '@/vocabulary';
import { buildTrendsToolUrl } from '../../trendsTool';

const selectUsesNewPage = makeSelectFeatureFlag(AppConfigOMVFeature.newPulseBoardUrl);

/** Items about the trends tool. They open it at the person's own region instead of their `link`. */
const trendsToolGuids = [
  'bb64e3a1-292a-4b8f-bb57-1f20ff1bed27',
  '45d53f97-6e89-40c0-95a7-c13de0b5ba7a',
];

/** The URL or path that an item opens, or an empty string if it has no link. */
export function useItemTarget({ guid, link }: FeedItem): string {
  const { locale } = useIntl();
  const audience = useAppSelector(selectAudience);
  const usesNewPage = useAppSelector(selectUsesNewPage);
  if (trendsToolGuids.includes(guid)) return buildTrendsToolUrl(locale, audience, usesNewPage);
  return link ?? '';
}
