import { routeScaffolds } from './routeScaffolds';

/** The patterns that a path with scaffolds stands for; a plain path stands for itself. */
export function expandRoutePath(path: string | readonly string[]): string[] {
  if (typeof path !== 'string') return path.flatMap(expandRoutePath);

  const found = Object.values(routeScaffolds).find(({ scaffold }) => path.includes(scaffold));
  if (!found) return [path];
  return [found.path].flat().flatMap((part) => expandRoutePath(path.replace(found.scaffold, part)));
}
