import { type Call, matchPath, Refusal, type Route } from './route';

// Collects the routes of all files in services/, so that a new file need not be listed here.
const routes = Object.values(
  import.meta.glob<Route[]>('./services/*.ts', { eager: true, import: 'default' }),
).flat();

/** The answer of the service that has this path, or a Refusal. */
export function answerCall(method: string, path: string, call: Omit<Call, 'params'>): unknown {
  // The app joins a base URL and a path with two slashes.
  const tidyPath = path.replaceAll(/\/{2,}/g, '/');
  const found = routes
    .map((route) => ({ route, params: matchPath(route.path, tidyPath) }))
    .filter(({ params }) => params);

  const match = found.find(({ route }) => route.method === method);
  if (!match?.params) {
    throw found.length > 0
      ? new Refusal(405, `${method} is not allowed here`)
      : new Refusal(404, `No service at ${path}`);
  }
  return match.route.answer({ ...call, params: match.params });
}
