import { useRef } from 'react';
import { queryClient } from '@/core/query';
import { detailedStatsResource } from './detailedStatsResource';

// Each query reports its own failure.
const refetchAll = () =>
  queryClient.refetchQueries({ include: [detailedStatsResource] }).catch(() => []);

/** Fetches every statistics query on the screen again, so that date and figures move together. */
export function useRefreshStats(): () => void {
  // A refetch during another would only join its requests, which may be older than the press.
  const latest = useRef<Promise<unknown>>(Promise.resolve());
  return () => {
    latest.current = latest.current.then(refetchAll);
  };
}
