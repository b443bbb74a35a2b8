import type { Action, History, Location, MemoryHistory, To } from 'history';
import { Map as ImmutableMap, type MapOf } from 'immutable';
import type { Middleware } from 'redux';
import { safeAppPath } from '../safety';
import type { SliceReducer } from './commands';
import type { RootState } from './rootState';

type RouterState = MapOf<{ location: Location; action: Action }>;

declare module './rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: module augmentation
  interface RootSlices {
    router: RouterState;
  }
}

export function push(to: To, state?: unknown) {
  return { type: 'router/push', to, state } as const;
}

export function replace(to: To, state?: unknown) {
  return { type: 'router/replace', to, state } as const;
}

export function goBack() {
  return { type: 'router/goBack' } as const;
}

/**
 * Goes back. If the screen was opened from outside the app, opens the path in the query parameter
 * `from` instead, or else the home screen.
 */
export function leaveScreen() {
  return { type: 'router/leaveScreen' } as const;
}

export function locationChanged({ location, action }: { location: Location; action: Action }) {
  return { type: 'router/locationChanged', location, action } as const;
}

export type LocationChanged = ReturnType<typeof locationChanged>;

type RouterAction =
  ReturnType<typeof push | typeof replace | typeof goBack | typeof leaveScreen> | LocationChanged;

/** `history` numbers the app's own entries from 0. In a browser, the number survives a reload. */
function hasEarlierEntry(history: History | MemoryHistory): boolean {
  return ('index' in history ? history.index : window.history.state?.idx) > 0;
}

function originOf({ search }: Location): string {
  const from = new URLSearchParams(search).get('from');
  // Some links pass an identifier as `from`, such as "recommendationCard", not a path.
  return from?.startsWith('/') ? safeAppPath(from, '/home') : '/home';
}

export function createRouterReducer(history: History): SliceReducer<RouterState, RouterAction> {
  const start = ImmutableMap({ location: history.location, action: history.action });
  return (router = start, event) =>
    event.type === 'router/locationChanged'
      ? router.set('location', event.location).set('action', event.action)
      : router;
}

/** Maps router actions to `history` calls. The history listener dispatches the new location. */
export function createRouterMiddleware(history: History): Middleware {
  return () => (next) => (action) => {
    const event = action as RouterAction;
    switch (event.type) {
      case 'router/push':
        return history.push(event.to, event.state);
      case 'router/replace':
        return history.replace(event.to, event.state);
      case 'router/goBack':
        return history.back();
      case 'router/leaveScreen':
        return hasEarlierEntry(history)
          ? history.back()
          : history.replace(originOf(history.location));
      default:
        return next(action);
    }
  };
}

export function selectLocation(root: RootState): Location {
  return root.get('router').get('location');
}

export function selectRouterPath(root: RootState): string {
  return selectLocation(root).pathname;
}
