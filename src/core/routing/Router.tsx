import type { ReactNode } from 'react';
import { Router as ReactRouter } from 'react-router';
import { useRouter } from './useRouter';

/** Shows the place that the store knows; its links move the store's history. */
export function Router({ children }: { children: ReactNode }) {
  const { location, history } = useRouter();
  return (
    <ReactRouter location={location} navigator={history}>
      {children}
    </ReactRouter>
  );
}
