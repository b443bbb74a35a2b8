import { useEffect, useState } from 'react';
import { LoadingStatus } from '../../../ui';

/** Reports that something is loading once that takes long enough to be noticed. */
export function LateLoadingStatus({ name }: { name: string }) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), 150);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <LoadingStatus name={name} loading />;
}
