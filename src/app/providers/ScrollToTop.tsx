import { useLayoutEffect } from 'react';
import { selectRouterPath, useAppSelector } from '@/core/store';

export function ScrollToTop() {
  const path = useAppSelector(selectRouterPath);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new path begins at its top.
  useLayoutEffect(() => {
    window.scrollTo(0, 0);
  }, [path]);
  return null;
}
