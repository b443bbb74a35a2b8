import { useEffect, useState } from 'react';

type Query = { loading: boolean; error?: unknown };

const patienceInMs = 10_000;

/**
 * Whether a query that somebody's advice depends on is awaited, has failed, or has loaded. After ten
 * seconds it counts as failed, since the person may need help at once. Later advice still shows.
 */
export function useAdviceStatus({ loading, error }: Query): 'awaited' | 'failed' | 'loaded' {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!loading) return;
    const timer = setTimeout(() => setIsLate(true), patienceInMs);
    return () => clearTimeout(timer);
  }, [loading]);

  if (loading && !isLate) return 'awaited';
  return loading || error ? 'failed' : 'loaded';
}
