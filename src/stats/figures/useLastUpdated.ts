import { allRegions, useDetailedStatsQuery } from './useDetailedStatsQuery';

/**
 * When the figures were updated. The time of the regions counts, unless the area's own figures are
 * still those of an earlier reply: the regions' time would pass for theirs.
 */
export function useLastUpdated(province?: string | null, healthRegion?: string | null) {
  const regions = useDetailedStatsQuery(allRegions);
  const area = useDetailedStatsQuery(province, healthRegion);
  const isAreaBehind = area.data && (area.loading || area.error);
  return (isAreaBehind ? area : regions).data?.results[0]?.lastUpdated;
}
