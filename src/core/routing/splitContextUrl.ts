import { expandRoutePath } from './expandRoutePath';
import { matchRoute } from './routePattern';

type SplitUrl = { contextUrl: string; relativeUrl?: string };

/** Splits a URL after the part that matches the route's path up to its last scaffold. */
export function splitContextUrl(url: string, routePath: string): SplitUrl {
  if (!routePath) return { contextUrl: '', relativeUrl: '' };

  const contextPath = routePath.replace(/__[^_]*$/, '__');
  const match = matchRoute(expandRoutePath(contextPath), url);
  if (!match) throw new Error(`"${routePath}" is not the route of this URL`);
  const contextUrl = match.url.replace(/\/$/, '');
  return { contextUrl, relativeUrl: url.split(contextUrl)[1] };
}
