import type { ReactNode } from 'react';
import { Router as ReactRouter } from 'react-router';
import { useRouter } from './useRouter';

/** Gives React Router the location from the store, and the `history` with which to navigate. */
export function Router({ children }: { children: ReactNode }) {
  const { location, history } = useRouter();
  return (
    <ReactRouter location={location} navigator={history}>
      {children}
    </ReactRouter>
  );
}
