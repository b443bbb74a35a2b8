import { type ResourceQueryOptions, useResourceQuery } from '@/core/query';
import { useContentQueryParams } from '@/feed';
import { country } from './areas';
import { type DetailedStats, detailedStatsResource } from './detailedStatsResource';
import { useRefreshRound } from './StatsRefresher';

type Options = ResourceQueryOptions<DetailedStats>;

/** Passed as `province`, requests one result for each region and none for the country. */
export const allRegions = '*';

/** Without a province, the figures of the whole country. */
export function useDetailedStatsQuery(
  province?: string | null,
  healthRegion?: string | null,
  fetchPolicy: Options['fetchPolicy'] = 'cache-and-network',
  options?: Options,
) {
  const qs = {
    ...useContentQueryParams(),
    country: country.regionId,
    province: province || undefined,
    healthRegion: healthRegion || undefined,
    startDate: '2020-03-01',
  };
  // Apollo joins equal requests, and cancels a query's request when its variables change. With the
  // round as a variable, a refresh neither waits for a hanging request nor is undone by its reply.
  const variables = { qs, round: useRefreshRound() };
  return useResourceQuery(detailedStatsResource, { variables, fetchPolicy, ...options });
}
