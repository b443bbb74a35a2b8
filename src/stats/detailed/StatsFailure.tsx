import { LoadFailure } from '@/shell/widgets';
import { statsMessages } from '../figures/statsMessages';
import { useDetailedStatsQuery } from '../figures/useDetailedStatsQuery';
import { useRefreshStats } from './useRefreshStats';

/** Explains why panels are empty, when neither the device nor the server has their figures. */
export function StatsFailure({ province }: { province: string }) {
  const { data, error } = useDetailedStatsQuery(province, null, 'cache-first');
  const refresh = useRefreshStats();
  return error && !data && <LoadFailure message={statsMessages.loadFailed} retry={refresh} />;
}
