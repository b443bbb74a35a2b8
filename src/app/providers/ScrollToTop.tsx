import { useLayoutEffect } from 'react';
import { selectRouterPath, useAppSelector } from '@/core/store';

export function ScrollToTop() {
  const path = useAppSelector(selectRouterPath);
  // biome-ignore lint/correctness/useExhaustiveDependencies: scroll up when the path changes.
  useLayoutEffect(() => {
    window.scrollTo(0, 0);
  }, [path]);
  return null;
}
