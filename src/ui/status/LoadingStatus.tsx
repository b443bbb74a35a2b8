import { use, useId, useLayoutEffect } from 'react';
import { LoadingRegistryContext, type Status } from './loadingRegistry';

type Props = Partial<Status> & { name?: string };

/** Draws nothing: the nearest `LoadingStatusProvider` above shows what it reports. */
export function LoadingStatus({ name = '', loading, error }: Props) {
  const { setStatus, clearStatus } = use(LoadingRegistryContext);
  const key = name + useId();

  // Before the browser paints, so that half-loaded content never flashes up.
  useLayoutEffect(() => {
    setStatus({ name: key, loading, error });
    return () => clearStatus(key);
  }, [key, loading, error, setStatus, clearStatus]);

  return null;
}
