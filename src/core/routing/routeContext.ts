/*
 * Builds links from the route that matched, so that a screen shown under several parents stays
 * within its current one. `useRouteContext` reads the match from the React context and wraps it in
 * a new `RouteContext` on each render.
 */
import { createContext, useContext } from 'react';
import { expandRoutePath } from './expandRoutePath';
import type { RouteMatch } from './routeEntry';
import { fillRoute } from './routePattern';
import { type RouteScaffoldKey, routeScaffolds } from './routeScaffolds';

type RouteContextValue = { match: RouteMatch; contextUrl: string; relativeUrl?: string };

/** The matched route of the current screen. */
export const RouteMatchContext = createContext({} as RouteContextValue);

/** Builds links relative to the route in which a screen is shown. */
export class RouteContext {
  /**
   * Stand in for ids when a link leaves the current context. They have the form that `fillRoute`
   * requires of an id.
   */
  static readonly defaultParams = {
    patientId: '_patientId_',
    relatedPersonId: '_relatedPersonId_',
    carePlanId: '_carePlanId_',
    planDefinitionId: '_planDefinitionId_',
    documentReferenceId: '_documentReferenceId_',
  };

  readonly routeContext: RouteContextValue;

  constructor(routeContext: RouteContextValue) {
    this.routeContext = routeContext;
  }

  /** Returns the matched URL without its last `count` segments. */
  up(count: number): string {
    // For `/patient/abc12/task`, `up(1)` gives `/patient/abc12`. The empty part before the first
    // slash counts too.
    const parts = this.routeContext.match.url.replace(/\/$/, '').split('/');
    return count > parts.length ? '/' : parts.slice(0, parts.length - count).join('/');
  }

  context(relativePath: string): string {
    return `${this.routeContext.contextUrl}/${relativePath}`.replace(/\/{2,}/, '/');
  }

  subContext(key: RouteScaffoldKey, relativePath: string): string {
    const { path, params } = this.routeContext.match;
    // `path` is the matched pattern, not the URL. The first pattern that begins it wins, so the
    // bare `patient` must come after the longer `patient/:patientId(id)`.
    const current = expandRoutePath(routeScaffolds[key].scaffold).find((pattern) =>
      path.startsWith(`/${pattern}`),
    );
    return current
      ? `/${fillRoute(current, params)}/${relativePath}`
      : this.changeContext(key, RouteContext.defaultParams, relativePath);
  }

  changeContext(key: RouteScaffoldKey, params: Record<string, string>, relativePath = ''): string {
    // Uses only the first pattern, so `params` must hold all its required parameters, or
    // `fillRoute` throws.
    const [pattern = ''] = expandRoutePath(routeScaffolds[key].scaffold);
    return `/${fillRoute(pattern, params)}/${relativePath}`;
  }
}

export const useRouteContext = () => new RouteContext(useContext(RouteMatchContext));
