import type { History, Location } from 'history';
import type { ComponentType } from 'react';
import type { RootState } from '../store';

/** A setting that the user must have chosen before a screen opens. */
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

type ScreenModule = {
  /** With `never`, screens with any type of route parameters are accepted. */
  default: ComponentType<ScreenProps<never>>;
  /** For a tab with several layouts: preloads the one that the feature flags select. */
  preloadLayout?: (root: RootState) => Promise<unknown>;
};

export type RouteEntry = {
  path: string;
  /** The pattern must match the whole path, not only its beginning. */
  exact?: boolean;
  hideLoading?: boolean;
  statusBarMode: StatusBarMode;
  /** Defaults to both the language and the province. */
  requires?: readonly StartupRequirement[];
  loadComponent: () => Promise<ScreenModule>;
  requireAuth?: boolean;
  indexRoute?: RouteEntry;
  childRoutes?: readonly RouteEntry[];
};
