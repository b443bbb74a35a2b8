import { routeScaffolds } from './routeScaffolds';

/**
 * Replaces the scaffolds in a route's path, which are the placeholders from `routeScaffolds`.
 * Returns a pattern for each combination of their paths, or only the path if it has no scaffold.
 */
export function expandRoutePath(path: string | readonly string[]): string[] {
  if (typeof path !== 'string') return path.flatMap(expandRoutePath);

  const found = Object.values(routeScaffolds).find(({ scaffold }) => path.includes(scaffold));
  if (!found) return [path];
  return [found.path].flat().flatMap((part) => expandRoutePath(path.replace(found.scaffold, part)));
}
