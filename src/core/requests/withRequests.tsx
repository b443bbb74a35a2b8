import type { ComponentType } from 'react';
import { type Requests, useRequests } from './useRequests';

/** Gives a component what `useRequests` offers, as properties. */
export function withRequests<Props extends object>(Component: ComponentType<Props & Requests>) {
  return function WithRequests(props: Props) {
    return <Component {...props} {...useRequests()} />;
  };
}
