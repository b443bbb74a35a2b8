import { LoadFailure } from '@/shell/widgets';
import { useRefreshStats } from './StatsRefresher';
import { statsMessages } from './statsMessages';
import { allRegions, useDetailedStatsQuery } from './useDetailedStatsQuery';

type Props = {
  province?: string | null;
  healthRegion?: string | null;
  /** Whether to offer a retry also when the query for all regions fails. */
  withAllRegions?: boolean;
};

/** Offers a retry when the figures of an area could not be fetched or updated. */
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
