export { expandRoutePath } from './expandRoutePath';
export { findRoute } from './findRoute';
export { LazyComponent, LoadingIndicatorContext, useLoadedComponent } from './LazyComponent';
export { Router } from './Router';
export { reloadForMissingCode } from './reloadForMissingCode';
export {
  RouteContext,
  type RouteContextValue,
  RouteMatchContext,
  useRouteContext,
} from './routeContext';
export type {
  RouteEntry,
  RouteMatch,
  ScreenModule,
  ScreenProps,
  StartupRequirement,
  StatusBarMode,
} from './routeEntry';
export { matchRoute } from './routePattern';
export { splitContextUrl } from './splitContextUrl';
export { useRouter } from './useRouter';
