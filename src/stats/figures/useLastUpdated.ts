import { allRegions, useDetailedStatsQuery } from './useDetailedStatsQuery';

/**
 * Returns the time at which the figures on the screen were updated, usually that of the figures for
 * all regions. While new figures for the selected area are loading, or if they fail to load, the
 * screen keeps the area's older figures, so their time is returned.
 */
export function useLastUpdated(province?: string | null, healthRegion?: string | null) {
  const regions = useDetailedStatsQuery(allRegions);
  const area = useDetailedStatsQuery(province, healthRegion);
  const isAreaBehind = area.data && (area.loading || area.error);
  return (isAreaBehind ? area : regions).data?.results[0]?.lastUpdated;
}
