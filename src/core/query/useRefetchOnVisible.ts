/*
 * Notes when the page was hidden, and compares that time with the limit once it is visible again.
 */
import { useEffect } from 'react';
import { appLogger } from '@/vocabulary';

/** Refetches when the page becomes visible after being hidden for longer than `afterMs`. */
export function useRefetchOnVisible(
  afterMs: number | undefined,
  refetch: () => Promise<{ error?: Error }>,
): void {
  useEffect(() => {
    if (afterMs === undefined) return;
    // Counts from here if the page is already hidden when the effect runs.
    let hiddenSince = Date.now();

    const onVisibilityChange = async () => {
      if (document.visibilityState === 'hidden') {
        hiddenSince = Date.now();
      } else if (Date.now() - hiddenSince > afterMs) {
        const { error } = await refetch();
        if (error) appLogger.error(error, 'Failed to refetch on visibility change');
      }
    };
    document.addEventListener('visibilitychange', onVisibilityChange);
    // A new `refetch` function also resubscribes and resets `hiddenSince`, so callers should pass
    // a stable one.
    return () => document.removeEventListener('visibilitychange', onVisibilityChange);
  }, [afterMs, refetch]);
}
