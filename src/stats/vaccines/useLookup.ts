/*
 * Runs an asynchronous lookup for a key and reports it as loading, failed or ready, along with a
 * way to retry. Each attempt is an object of its own, and an answer counts only while it belongs
 * to the current object. Attempts are therefore told apart by identity, even if their keys are
 * equal.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { appLogger } from '@/vocabulary';

type Outcome<Value> = { status: 'failed' } | { status: 'ready'; value: Value };

export type Lookup<Value> = ({ status: 'loading' } | Outcome<Value>) & { retry: () => void };

/** Calls `load` for each new key, without a cache. Replies for earlier keys are ignored. */
export function useLookup<Value>(
  key: string,
  load: (key: string) => Promise<Value>,
): Lookup<Value> {
  const [request, setRequest] = useState({ key });
  const [answer, setAnswer] = useState<{ request: object; outcome: Outcome<Value> }>();
  // Setting state while rendering makes React drop this render and start again at once, so the old
  // key's answer is not shown under the new key. The condition keeps this from looping.
  if (request.key !== key) setRequest({ key });

  // Callers may pass a new `load` function on each render: as an effect event it is not a
  // dependency, so the lookup does not start again.
  const start = useEffectEvent(load);
  useEffect(() => {
    let isCurrent = true;
    const settle = (outcome: Outcome<Value>) => isCurrent && setAnswer({ request, outcome });
    start(request.key).then(
      (value) => settle({ status: 'ready', value }),
      (error) => {
        // This comes before `settle`, so the failure of an outdated request is logged too,
        // although it is not shown.
        appLogger.warn(error, 'a lookup of the vaccine screens failed');
        settle({ status: 'failed' });
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [request]);

  // A new object with the same key is enough to run the effect again. The old answer no longer
  // matches it, so the status returns to loading until the new reply arrives.
  const retry = () => setRequest({ key });
  return answer?.request === request ? { ...answer.outcome, retry } : { status: 'loading', retry };
}
