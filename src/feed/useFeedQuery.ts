import { useMemo } from 'react';
import {
  type QueryParameters,
  type ResourceQueryOptions,
  type ResourceQueryResult,
  useResourceQuery,
} from '@/core/query';
import type { ContentStatus } from '@/state';
import type { FeedItem } from './feedItem';
import { feedListResource } from './feedResources';
import { useContentQueryParams } from './useContentQueryParams';

export type FeedQuery = {
  screen?: string;
  region?: string | null;
  contentStatus?: ContentStatus;
  /** Text that the title must contain. */
  searchText?: string;
  /** The earliest publication time. */
  minDate?: string;
} & QueryParameters;

/** False for an unparsable date: such an item has passed the server's own date filter. */
const isOutdated = ({ pubDate }: FeedItem, minDate: string) =>
  Date.parse(pubDate) <= Date.parse(minDate);

/** The items of a screen, newest first. */
export function useFeedQuery(
  { searchText, minDate, contentStatus, ...parameters }: FeedQuery,
  options?: ResourceQueryOptions<FeedItem[]>,
): ResourceQueryResult<FeedItem[]> {
  const contentParams = useContentQueryParams(undefined, contentStatus);
  const { data, ...query } = useResourceQuery(feedListResource, {
    fetchPolicy: 'cache-and-network',
    refetchOnVisibleMs: 1000,
    variables: {
      qs: {
        ...contentParams,
        title_contains: searchText,
        pubDate_gt: minDate,
        _sort: 'pubDate:DESC',
        ...parameters,
      },
    },
    ...options,
  });
  // The cache key leaves the date out, so a cached reply may contain items before `minDate`.
  const items = useMemo(
    () => (minDate ? data?.filter((item) => !isOutdated(item, minDate)) : data),
    [data, minDate],
  );
  return { ...query, data: items };
}
