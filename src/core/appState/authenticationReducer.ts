import { Map as ImmutableMap, type MapOf } from 'immutable';
import { readStoredToken } from '../storage';

/** The id token, which may have expired. Null if none was stored, false after a sign-out. */
export type AuthToken = string | false | null;

type AuthenticationState = MapOf<{ token: AuthToken }>;

type AuthenticationEvent =
  | { type: 'app/Authentication/AUTH_SUCCESS'; token: string }
  | { type: 'app/Authentication/AUTH_LOGOUT' | 'app/shell/userSignedOut' };

declare module '../store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
  interface RootSlices {
    authentication: AuthenticationState;
  }
}

export function authenticationReducer(
  slice: AuthenticationState = ImmutableMap({ token: readStoredToken() as AuthToken }),
  event: AuthenticationEvent,
): AuthenticationState {
  switch (event.type) {
    case 'app/Authentication/AUTH_SUCCESS':
      return slice.set('token', event.token);
    case 'app/Authentication/AUTH_LOGOUT':
    case 'app/shell/userSignedOut':
      return slice.set('token', false);
    default:
      return slice;
  }
}
