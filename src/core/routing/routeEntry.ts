import type { History, Location } from 'history';
import type { ComponentType } from 'react';

/** The settings that must be made before a screen shows. */
export type StartupRequirement = 'language' | 'province';

export type StatusBarMode = 'DARK' | 'LIGHT' | 'CUSTOMIZE';

export type RouteMatch<Params extends Record<string, string> = Record<string, string>> = {
  url: string;
  path: string;
  params: Params;
  isExact: boolean;
};

/** What every screen of the route table receives. */
export type ScreenProps<Params extends Record<string, string> = Record<string, string>> = {
  match: RouteMatch<Params>;
  location: Location;
  history: History;
};

/** `never` lets each screen name the parameters of its own path. */
type ScreenModule = { default: ComponentType<ScreenProps<never>> };

export type RouteEntry = {
  path: string;
  /** The pattern must match the whole path, not only its beginning. */
  exact?: boolean;
  hideLoading?: boolean;
  statusBarMode: StatusBarMode;
  /** Both when absent. */
  requires?: readonly StartupRequirement[];
  loadComponent: () => Promise<ScreenModule>;
  requireAuth?: boolean;
  indexRoute?: RouteEntry;
  childRoutes?: readonly RouteEntry[];
};
