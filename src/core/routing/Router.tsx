import type { ReactNode } from 'react';
import { Router as ReactRouter } from 'react-router';
import { useRouter } from './useRouter';

/** Connects React Router to the store: to the location in its state, and to its history. */
export function Router({ children }: { children: ReactNode }) {
  const { location, history } = useRouter();
  return (
    <ReactRouter location={location} navigator={history}>
      {children}
    </ReactRouter>
  );
}
