/*
 * Looks up the entry for a path by trying the entries in order, so a specific path must precede
 * one that matches its beginning.
 */
import { expandRoutePath } from './expandRoutePath';
import type { RouteEntry, RouteMatch } from './routeEntry';
import { matchRoute } from './routePattern';

/** Returns the first route entry that matches the path. */
export function findRoute(
  entries: readonly RouteEntry[],
  pathname: string,
): { entry: RouteEntry; match: RouteMatch } | undefined {
  for (const entry of entries) {
    const match = matchRoute(expandRoutePath(entry.path), pathname, entry);
    if (match) return { entry, match };
  }
  return undefined;
}
