import { useEffect, useState } from 'react';

type Query = { loading: boolean; error?: unknown };

const patienceInMs = 10_000;

/**
 * Returns the status of a query that loads advice. After ten seconds it counts as failed, since the
 * person may need help at once. Advice that arrives later is still shown.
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
