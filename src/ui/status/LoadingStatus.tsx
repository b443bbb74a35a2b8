import { use, useId, useLayoutEffect } from 'react';
import { LoadingRegistryContext, type Status } from './loadingRegistry';

type Props = Partial<Status> & { name?: string };

/** Renders nothing. The nearest `LoadingStatusProvider` above shows the reported status. */
export function LoadingStatus({ name = '', loading, error }: Props) {
  const { setStatus, clearStatus } = use(LoadingRegistryContext);
  const key = name + useId();

  // Reports the status before the browser paints, so that half-loaded content is never visible.
  useLayoutEffect(() => {
    setStatus({ name: key, loading, error });
    return () => clearStatus(key);
  }, [key, loading, error, setStatus, clearStatus]);

  return null;
}
