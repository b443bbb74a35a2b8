import type { Dispatch } from 'redux';
import { shellActions, type UserProfile } from '@/core/appState';

/** Fetches the user's profile. The promise stays pending while nobody is signed in. */
export function fetchProfileAsync(dispatch: Dispatch): Promise<UserProfile> {
  return new Promise((resolve, reject) => {
    dispatch(shellActions.fetchProfile(resolve, reject));
  });
}
