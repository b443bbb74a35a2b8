import { useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { makeSelectFeatureFlag, selectAudience } from '@/state';
import { AppConfigOMVFeature } from '@/vocabulary';
import { buildTrendsToolUrl } from '../../trendsTool';

const selectUsesNewPage = makeSelectFeatureFlag(AppConfigOMVFeature.newPulseBoardUrl);

/** The items that present the trends tool lead to the figures of the person's own region. */
const trendsToolGuids = [
  'bb64e3a1-292a-4b8f-bb57-1f20ff1bed27',
  '45d53f97-6e89-40c0-95a7-c13de0b5ba7a',
];

/** Where an item leads; nowhere when empty. */
export function useItemTarget({ guid, link }: FeedItem): string {
  const { locale } = useIntl();
  const audience = useAppSelector(selectAudience);
  const usesNewPage = useAppSelector(selectUsesNewPage);
  if (trendsToolGuids.includes(guid)) return buildTrendsToolUrl(locale, audience, usesNewPage);
  return link ?? '';
}
