import { Map as ImmutableMap, type MapOf } from 'immutable';
import { type AppErrorRecord, isAppError } from './appErrorRecord';
import { appShellActionTypes as types } from './appShellActionTypes';
import type { ShellAction } from './shellActions';
import type { UserProfile } from './userProfile';

type UserState = MapOf<{ profile: UserProfile | undefined }>;

type OverlayState = MapOf<{
  loading: boolean;
  error: AppErrorRecord | false;
  /** Whether `error` is from a profile fetch. If so, the next successful fetch clears it. */
  isProfileError: boolean;
}>;

type KeyboardState = MapOf<{ visible: boolean }>;

type NetworkState = MapOf<{ connected: boolean }>;

type AppState = MapOf<{ versionSupported: boolean | undefined; queryCacheRestored: boolean }>;

declare module '../store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
  interface RootSlices {
    user: UserState;
    overlay: OverlayState;
    keyboard: KeyboardState;
    network: NetworkState;
    appState: AppState;
  }
}

const initialUser: UserState = ImmutableMap({ profile: undefined as UserProfile | undefined });

function user(slice = initialUser, event: ShellAction): UserState {
  switch (event.type) {
    case types.profileFetched:
      return slice.set('profile', event.profile);
    case types.userSignedOut:
      return initialUser;
    default:
      return slice;
  }
}

const initialOverlay: OverlayState = ImmutableMap({
  loading: false,
  error: false as AppErrorRecord | false,
  isProfileError: false,
});

function overlay(slice = initialOverlay, event: ShellAction): OverlayState {
  switch (event.type) {
    case types.fetchProfile:
      return event.backgroundFetch ? slice : slice.set('loading', true);
    case types.profileFetched: {
      const arrived = slice.set('loading', false);
      return slice.get('isProfileError')
        ? arrived.set('error', false).set('isProfileError', false)
        : arrived;
    }
    case types.profileFetchFailed:
      if (isAppError(slice.get('error'))) return slice.set('loading', false);
      return slice.set('loading', false).set('error', event.error).set('isProfileError', true);
    case types.profileFetchRefused:
      return slice.set('loading', false);
    case types.setAppError:
      return slice.set('error', event.error).set('isProfileError', false);
    default:
      return slice;
  }
}

function keyboard(slice = ImmutableMap({ visible: false }), event: ShellAction): KeyboardState {
  switch (event.type) {
    case types.keyboardShown:
      return slice.set('visible', true);
    case types.keyboardHidden:
      return slice.set('visible', false);
    default:
      return slice;
  }
}

function network(slice = ImmutableMap({ connected: true }), event: ShellAction): NetworkState {
  return event.type === types.setNetworkStatus ? slice.set('connected', event.status) : slice;
}

const initialAppState: AppState = ImmutableMap({
  versionSupported: undefined as boolean | undefined,
  queryCacheRestored: false,
});

function appState(slice = initialAppState, event: ShellAction): AppState {
  switch (event.type) {
    case types.setVersionSupported:
      return slice.set('versionSupported', event.isSupported);
    case types.queryCacheRestored:
      return slice.set('queryCacheRestored', true);
    default:
      return slice;
  }
}

export const shellSliceReducers = { user, overlay, keyboard, network, appState };
