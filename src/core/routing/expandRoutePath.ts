import { routeScaffolds } from './routeScaffolds';

/**
 * Replaces the scaffolds in a route's path, and returns a pattern for each combination of their
 * paths. A path without scaffolds is returned as the only pattern.
 */
export function expandRoutePath(path: string | readonly string[]): string[] {
  if (typeof path !== 'string') return path.flatMap(expandRoutePath);

  const found = Object.values(routeScaffolds).find(({ scaffold }) => path.includes(scaffold));
  if (!found) return [path];
  return [found.path].flat().flatMap((part) => expandRoutePath(path.replace(found.scaffold, part)));
}
