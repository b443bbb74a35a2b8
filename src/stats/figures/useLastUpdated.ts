import { allRegions, useDetailedStatsQuery } from './useDetailedStatsQuery';

/**
 * Returns the time at which the figures on the screen were updated. That is the time in the reply
 * for all regions, unless the area's own figures are still loading or failed. Then its older
 * figures are shown, with their own time.
 */
export function useLastUpdated(province?: string | null, healthRegion?: string | null) {
  const regions = useDetailedStatsQuery(allRegions);
  const area = useDetailedStatsQuery(province, healthRegion);
  const isAreaBehind = area.data && (area.loading || area.error);
  return (isAreaBehind ? area : regions).data?.results[0]?.lastUpdated;
}
