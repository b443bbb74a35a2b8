/*
 * Fetches a region's plan definitions with the common content parameters and nothing else, which
 * is also what usePreloadContent sends for them.
 */
import {
  type ResourceQueryOptions,
  type ResourceQueryResult,
  type ResourceSearchResult,
  useResourceQuery,
} from '@/core/query';
import type { RawPlanDefinition, RawResource } from '@/fhir';
import type { ContentStatus } from '@/state';
import { PlanDefinitionResource } from './planDefinitionResource';
import { useContentQueryParams } from './useContentQueryParams';

type PlanDefinitions = ResourceSearchResult<RawPlanDefinition, RawResource>;

export function usePlanDefinitions(
  region: string | null | undefined,
  contentStatus: ContentStatus,
  options?: ResourceQueryOptions<PlanDefinitions>,
): ResourceQueryResult<PlanDefinitions> {
  // `options` comes last, so `variables` in it would replace the parameters given here as a whole
  // instead of being merged with them.
  return useResourceQuery(PlanDefinitionResource, {
    fetchPolicy: 'cache-and-network',
    refetchOnVisibleMs: 1000,
    variables: { qs: useContentQueryParams(region, contentStatus) },
    ...options,
  });
}
