import { Fragment } from 'react';
import {
  findRoute,
  LazyComponent,
  type RouteEntry,
  RouteMatchContext,
  type ScreenProps,
  splitContextUrl,
  useRouter,
} from '@/core/routing';
import { AppShell } from './appShell/AppShell';

type Props = { entries: readonly RouteEntry[]; isTopLevel?: boolean };

/** Renders the screen of the first route entry that matches the current path. */
export function RouteSwitch({ entries, isTopLevel = false }: Props) {
  const { location, history } = useRouter();
  const found = findRoute(entries, location.pathname);
  if (!found) return null;
  return buildRouteElement(found.entry, isTopLevel, { match: found.match, location, history });
}

function buildRouteElement(entry: RouteEntry, isTopLevel: boolean, route: ScreenProps) {
  const { path, requires = ['language', 'province'], statusBarMode } = entry;
  const { loadComponent, hideLoading, childRoutes = [], indexRoute } = entry;
  const nested = indexRoute ? [...childRoutes, { ...indexRoute, path }] : childRoutes;

  const screen = (
    <RouteMatchContext value={{ match: route.match, ...splitContextUrl(route.match.url, path) }}>
      <LazyComponent
        {...(route as ScreenProps<never>)}
        loadComponent={loadComponent}
        hideLoading={hideLoading}
      >
        {nested.length > 0 && <RouteSwitch entries={nested} />}
      </LazyComponent>
    </RouteMatchContext>
  );
  // With the route's pattern as `key`, React remounts `AppShell` for another route, but not for
  // another URL of the same route.
  return isTopLevel ? (
    <AppShell key={path} statusBarMode={statusBarMode} requires={requires}>
      {screen}
    </AppShell>
  ) : (
    <Fragment key={path}>{screen}</Fragment>
  );
}
