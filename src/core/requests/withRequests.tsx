import type { ComponentType } from 'react';
import { type Requests, useRequests } from './useRequests';

/** Passes the result of `useRequests` to a component as props. */
export function withRequests<Props extends object>(Component: ComponentType<Props & Requests>) {
  return function WithRequests(props: Props) {
    return <Component {...props} {...useRequests()} />;
  };
}
