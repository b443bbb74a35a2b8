import {
  type ResourceQueryOptions,
  type ResourceQueryResult,
  type ResourceSearchResult,
  useResourceQuery,
} from '@/core/query';
import type { RawComposition } from '@/fhir';
import type { ContentStatus } from '@/state';
import { compositionsQuery } from './compositionsQuery';
import { useContentQueryParams } from './useContentQueryParams';

/** `results[0]` is the root, and `related` holds every page below it. */
export type Library = ResourceSearchResult<RawComposition, RawComposition>;

/**
 * Fetches the resource library of a region, or of the country for "VM". With `id`, fetches only the
 * page with this id and all pages below it.
 */
export function useCompositions(
  region: string | null | undefined,
  contentStatus: ContentStatus,
  options?: ResourceQueryOptions<Library>,
  id?: string,
): ResourceQueryResult<Library> {
  return useResourceQuery(compositionsQuery, {
    fetchPolicy: 'cache-and-network',
    refetchOnVisibleMs: 1000,
    variables: { qs: { ...useContentQueryParams(region, contentStatus), _id: id } },
    ...options,
  });
}
