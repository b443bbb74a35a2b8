import { LoadFailure } from '@/shell/widgets';
import { statsMessages } from './statsMessages';
import { allRegions, useDetailedStatsQuery } from './useDetailedStatsQuery';
import { useRefreshStats } from './useRefreshStats';

type Props = {
  province?: string | null;
  healthRegion?: string | null;
  /** The same notice also covers the query for all regions. */
  withAllRegions?: boolean;
};

/** Says why an area's tables are empty, when neither the cache nor the server has its figures. */
export function StatsFailure({ province, healthRegion, withAllRegions }: Props) {
  const area = useDetailedStatsQuery(province, healthRegion, 'cache-first');
  const regions = useDetailedStatsQuery(allRegions, null, 'cache-first', { skip: !withAllRegions });
  const refresh = useRefreshStats();
  const hasFailed = [area, regions].some(({ data, error }) => error && !data);
  return hasFailed && <LoadFailure message={statsMessages.loadFailed} retry={refresh} />;
}
