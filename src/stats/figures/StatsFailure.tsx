import { LoadFailure } from '@/shell/widgets';
import { useRefreshStats } from './StatsRefresher';
import { statsMessages } from './statsMessages';
import { allRegions, useDetailedStatsQuery } from './useDetailedStatsQuery';

type Props = {
  province?: string | null;
  healthRegion?: string | null;
  /** The same notice also covers the query for all regions. */
  withAllRegions?: boolean;
};

/** Reports that an area's figures could not be fetched: its tables are empty, or older than others. */
export function StatsFailure({ province, healthRegion, withAllRegions }: Props) {
  const area = useDetailedStatsQuery(province, healthRegion);
  const regions = useDetailedStatsQuery(allRegions, null, undefined, { skip: !withAllRegions });
  const refresh = useRefreshStats();
  return (
    (area.error || regions.error) && (
      <LoadFailure message={statsMessages.loadFailed} retry={refresh} />
    )
  );
}
