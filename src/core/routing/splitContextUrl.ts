import { expandRoutePath } from './expandRoutePath';
import { matchRoute } from './routePattern';

type SplitUrl = { contextUrl: string; relativeUrl?: string };

/**
 * Splits a URL in two. `contextUrl` is the part that matches `routePath` up to its last placeholder
 * from `routeScaffolds`, such as "/patient/ab-12".
 */
export function splitContextUrl(url: string, routePath: string): SplitUrl {
  if (!routePath) return { contextUrl: '', relativeUrl: '' };

  const contextPath = routePath.replace(/__[^_]*$/, '__');
  const match = matchRoute(expandRoutePath(contextPath), url);
  if (!match) throw new Error(`"${routePath}" is not the route of this URL`);
  const contextUrl = match.url.replace(/\/$/, '');
  return { contextUrl, relativeUrl: url.split(contextUrl)[1] };
}
