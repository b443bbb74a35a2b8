import { type ReactNode, useDeferredValue } from 'react';

type Props = {
  /** How many are drawn before the first paint. */
  atOnce: number;
  children: readonly ReactNode[];
};

/** A long page opens with its beginning; the rest follows while people read. */
export function Staged({ atOnce, children }: Props) {
  const count = useDeferredValue(children.length, Math.min(atOnce, children.length));
  return children.slice(0, count);
}
