import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { selectRouterPath } from '../../store';

export function ScrollToTop() {
  const path = useSelector(selectRouterPath);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new path begins at its top.
  useLayoutEffect(() => {
    window.scrollTo(0, 0);
  }, [path]);
  return null;
}
