import { type ReactNode, useDeferredValue } from 'react';

type Props = {
  /** Number of children in the first render. */
  atOnce: number;
  children: readonly ReactNode[];
};

/**
 * Renders the first children at once and the others in a deferred render, so that a long page opens
 * quickly.
 */
export function Staged({ atOnce, children }: Props) {
  const count = useDeferredValue(children.length, Math.min(atOnce, children.length));
  return children.slice(0, count);
}
