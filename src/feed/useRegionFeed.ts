import type { ResourceQueryOptions, ResourceQueryResult } from '@/core/query';
import { useAppSelector } from '@/core/store';
import { selectContentStatus, selectProvince } from '@/state';
import type { FeedItem } from './feedItem';
import { type FeedQuery, useFeedQuery } from './useFeedQuery';

/** The items of a screen for the user's region. Testers get drafts too. */
export function useRegionFeed(
  screen: string,
  query?: FeedQuery,
  options?: ResourceQueryOptions<FeedItem[]>,
): ResourceQueryResult<FeedItem[]> {
  const region = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  return useFeedQuery({ screen, region, contentStatus, ...query }, options);
}
