import { selectAuthToken, shellActions } from '../appState';
import { cachePersistor } from '../query';
import { readStoredToken } from '../storage';
import type { AppStore } from '../store';
import { getBaseUrl } from './baseUrl';
import { startLeaving } from './leavingForSignOut';
import { leaveThroughIdentityService } from './signOutEverywhere';
import { signOutMark } from './signOutMark';
import { subjectOf } from './subjectOf';

/**
 * Reloads a page from the browser's back/forward cache if, since the page was loaded, the user has
 * signed out or another user has signed in. Such a page still holds its old state in memory. Call
 * this once, at start-up.
 */
export function restartWhenRestored({ dispatch, getState, persistor }: AppStore): void {
  const markAtStart = signOutMark.read();

  function isOutdated(): boolean {
    if (signOutMark.read() !== markAtStart) return true;
    const ownToken = selectAuthToken()(getState());
    return subjectOf(ownToken || '') !== subjectOf(readStoredToken() ?? '');
  }

  window.addEventListener('pageshow', ({ persisted }) => {
    if (!persisted || !isOutdated()) return;
    // Until it is reloaded, the page must neither send, store nor show its old state.
    dispatch(shellActions.userSignedOut());
    persistor.pause();
    void cachePersistor.stop();
    if (navigator.onLine) {
      document.body.hidden = true;
      startLeaving();
      window.location.reload();
    } else {
      void leaveThroughIdentityService(getBaseUrl());
    }
  });
}
