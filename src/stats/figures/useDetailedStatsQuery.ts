import { type ResourceQueryOptions, useResourceQuery } from '@/core/query';
import { useContentQueryParams } from '@/feed';
import { country } from './areas';
import { type DetailedStats, detailedStatsResource } from './detailedStatsResource';
import { useRefreshRound } from './StatsRefresher';

type Options = ResourceQueryOptions<DetailedStats>;

/** Passed as `province`, requests one result for each region and none for the country. */
export const allRegions = '*';

/**
 * Fetches the statistics of a province or health region, or of the country if neither is given.
 */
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
  // Apollo merges equal requests and cancels a query's request when its variables change. The
  // refresh count as a variable gives each refresh its own request: it does not wait for a slow
  // earlier one, whose late reply cannot overwrite the new figures.
  const variables = { qs, round: useRefreshRound() };
  return useResourceQuery(detailedStatsResource, { variables, fetchPolicy, ...options });
}
