import { type ComponentProps, useEffect, useState } from 'react';
import { LoadingStatus } from '@/ui';

type Props = Pick<ComponentProps<typeof LoadingStatus>, 'name' | 'error'>;

/** Renders a `LoadingStatus` after a delay, so that a short loading time goes unnoticed. */
export function LateLoadingStatus(status: Props) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), 150);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <LoadingStatus {...status} loading={!status.error} />;
}
