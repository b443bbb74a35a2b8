import { createContext, type ReactNode, use, useMemo, useState } from 'react';

const RefreshContext = createContext({ round: 0, refresh: () => {} });

/**
 * Lets the components in `children` refresh all statistics at once, so that the figures match the
 * "last updated" date beside them.
 */
export function StatsRefresher({ children }: { children: ReactNode }) {
  const [round, setRound] = useState(0);
  const value = useMemo(() => ({ round, refresh: () => setRound((last) => last + 1) }), [round]);
  return <RefreshContext value={value}>{children}</RefreshContext>;
}

/** Returns a function that fetches every statistics query on the screen again. */
export const useRefreshStats = () => use(RefreshContext).refresh;

/** How many times the statistics were refreshed on this screen. */
export const useRefreshRound = () => use(RefreshContext).round;
