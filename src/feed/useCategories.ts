import { type ResourceQueryResult, useResourceQuery } from '@/core/query';
import { Category, type FeedCategoryRecord } from './category';

/** Highest priority first. */
export function useCategories(): ResourceQueryResult<FeedCategoryRecord[]> {
  return useResourceQuery(Category, {
    fetchPolicy: 'cache-and-network',
    variables: { qs: { _sort: 'priority:DESC' } },
  });
}
