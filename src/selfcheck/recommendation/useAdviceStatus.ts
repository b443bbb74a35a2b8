import { useEffect, useState } from 'react';
import type { ResourceQueryResult } from '@/core/query';

const patienceInMs = 10_000;

/**
 * Whether the query for somebody's advice is still awaited, has failed, or has loaded. It counts as
 * failed after ten seconds, since the person may need help at once; advice that comes later shows.
 */
export function useAdviceStatus({
  loading,
  error,
}: Pick<ResourceQueryResult<unknown>, 'loading' | 'error'>): 'awaited' | 'failed' | 'loaded' {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!loading) return;
    const timer = setTimeout(() => setIsLate(true), patienceInMs);
    return () => clearTimeout(timer);
  }, [loading]);

  if (loading && !isLate) return 'awaited';
  return loading || error ? 'failed' : 'loaded';
}
