/*
 * Narrows useFeedQuery to the notification screen. The `locale` given here wins over the store's,
 * because useFeedQuery spreads the caller's parameters after the common ones.
 */
import type { ResourceQueryOptions, ResourceQueryResult } from '@/core/query';
import type { ContentStatus } from '@/state';
import type { FeedItem } from './feedItem';
import { useFeedQuery } from './useFeedQuery';

export function useNotificationFeed(
  contentStatus: ContentStatus,
  locale: string,
  minDate: string | undefined,
  region: string | null | undefined,
  options?: ResourceQueryOptions<FeedItem[]>,
): ResourceQueryResult<FeedItem[]> {
  const query = { screen: 'notification', contentStatus, locale, minDate, region };
  return useFeedQuery(query, options);
}
