import { type ComponentProps, useEffect, useState } from 'react';
import { LoadingStatus } from '@/ui';

type Props = Pick<ComponentProps<typeof LoadingStatus>, 'name' | 'error'>;

/** Reports what is loading once that takes long enough to be noticed. */
export function LateLoadingStatus(status: Props) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), 150);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <LoadingStatus {...status} loading={!status.error} />;
}
