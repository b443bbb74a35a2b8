import { generatePath, matchPath } from 'react-router';
import type { RouteMatch } from './routeEntry';

const idForm = /^[\w:-]{5,}$/;
const constraint = '(id)';

type Params = Record<string, string | undefined>;

function hasValidIds(pattern: string, params: Params): boolean {
  const constrained = [...pattern.matchAll(/:(\w+)\(id\)/g)].map(([, name = '']) => params[name]);
  return constrained.every((id) => id === undefined || idForm.test(id));
}

function decode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

/** Matches a path with the first suitable pattern. Unless `exact`, a pattern may match a prefix. */
export function matchRoute(
  patterns: readonly string[],
  pathname: string,
  { exact = false } = {},
): RouteMatch | null {
  for (const path of patterns) {
    const match = matchPath({ path: path.replaceAll(constraint, ''), end: exact }, pathname);
    if (!match || !hasValidIds(path, match.params)) continue;

    const found = Object.entries(match.params).filter((param): param is [string, string] =>
      Boolean(param[1]),
    );
    return {
      url: match.pathname,
      path,
      params: Object.fromEntries(found.map(([name, segment]) => [name, decode(segment)])),
      isExact: match.pathname === pathname,
    };
  }
  return null;
}

/** Inserts the parameters into a pattern. Throws if one is missing or is not a valid id. */
export function fillRoute(pattern: string, params: Params): string {
  if (!hasValidIds(pattern, params)) throw new Error(`Not the ids of a "${pattern}"`);
  return generatePath(pattern.replaceAll(constraint, ''), params);
}
