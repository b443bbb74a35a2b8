/*
 * Queries the categories with the same sort parameter as usePreloadContent, so that a preloaded
 * reply can be shown while the network refreshes it.
 */
import { type ResourceQueryResult, useResourceQuery } from '@/core/query';
import { Category, type FeedCategoryRecord } from './category';

/** Returns the feed categories, highest priority first. */
export function useCategories(): ResourceQueryResult<FeedCategoryRecord[]> {
  return useResourceQuery(Category, {
    fetchPolicy: 'cache-and-network',
    variables: { qs: { _sort: 'priority:DESC' } },
  });
}
