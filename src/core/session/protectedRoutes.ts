/*
 * Decides which pages need a sign-in and ends the session when the back end refuses it on such a
 * page. `setProtectedRoutes` has to run first: until then the list is empty, no route counts as
 * protected and the handler isn't registered.
 */
import { setRefusedSessionHandler } from '../requests';
import { expandRoutePath } from '../routing/expandRoutePath';
import type { RouteEntry } from '../routing/routeEntry';
import { matchRoute } from '../routing/routePattern';
import { endSession, LogoutReason } from './endSession';

type ProtectedRoute = Pick<RouteEntry, 'path' | 'exact' | 'requireAuth'>;

let protectedRoutes: readonly ProtectedRoute[] = [];

/** Sets the routes that need a sign-in. On them, a response with status 401 ends the session. */
export function setProtectedRoutes(routes: readonly ProtectedRoute[]) {
  protectedRoutes = routes.filter(({ requireAuth }) => requireAuth);
  setRefusedSessionHandler(endRefusedSession);
}

export function routeRequiresAuth(pathname: string): boolean {
  // The route itself serves as the match options, so its own `exact` applies.
  return protectedRoutes.some((route) => matchRoute(expandRoutePath(route.path), pathname, route));
}

function endRefusedSession(): boolean {
  if (!routeRequiresAuth(window.location.pathname)) return false;
  // This promise never settles, so it must not be awaited.
  void endSession({
    redirectAfterLogin: true,
    reason: LogoutReason.unauthenticated,
    prevLoginEmail: localStorage.getItem('prevLoginEmail') ?? undefined,
  });
  return true;
}
