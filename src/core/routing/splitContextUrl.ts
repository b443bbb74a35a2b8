import { expandRoutePath } from './expandRoutePath';
import { matchRoute } from './routePattern';

type SplitUrl = { contextUrl: string; relativeUrl?: string };

/** Cuts a URL into the part that its route's last scaffold covers, and the rest. */
export function splitContextUrl(url: string, routePath: string): SplitUrl {
  if (!routePath) return { contextUrl: '', relativeUrl: '' };

  const contextPath = routePath.replace(/__[^_]*$/, '__');
  const match = matchRoute(expandRoutePath(contextPath), url);
  if (!match) throw new Error(`"${routePath}" is not the route of this URL`);
  const contextUrl = match.url.replace(/\/$/, '');
  return { contextUrl, relativeUrl: url.split(contextUrl)[1] };
}
