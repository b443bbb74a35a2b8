/*
 * Loads the user's profile at start-up, answers later requests for it and for version checks, and
 * retries after a failure. `fetchProfileSaga` reports a failure as `profileFetchFailed`, which
 * wakes `repeatFailedFetches`. Its retries call `requestProfile` directly, so a failed retry
 * doesn't start another round.
 */
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, race, select, take } from 'redux-saga/effects';
import { appShellActionTypes, shellActions, waitForNetworkReturn } from '../appState';
import { takeEveryOf } from '../store';
import { AUTH_LOGOUT } from './authActions';
import { checkVersionSaga } from './checkVersionSaga';
import { fetchProfileSaga, requestProfile, watchProfileFetches } from './fetchProfile';
import { selectIsAuthenticated } from './selectIsAuthenticated';

function* fetchProfileAtStart(): SagaIterator<void> {
  yield* fetchProfileSaga();
}

const { fetchProfile, profileFetched, profileFetchFailed } = appShellActionTypes;

const firstPauseInMs = 5_000;
/**
 * The pauses double up to this limit: 5, 10, 20, 40, 80, 160 and then 300 seconds.
 */
const longestPauseInMs = 300_000;

/** Repeats a failed fetch until the profile arrives, another fetch begins or the user signs out. */
function* repeatFailedFetches(): SagaIterator<void> {
  while (true) {
    yield take(profileFetchFailed);
    // The race cancels the side that loses, so a new fetch or a sign-out also stops a retry in the
    // middle of its pause or request.
    yield race([call(repeatFetch), take([fetchProfile, profileFetched, AUTH_LOGOUT])]);
  }
}

/** Repeats the profile fetch. Reports no errors, because the first fetch's error is still shown. */
function* repeatFetch(): SagaIterator<void> {
  let pauseInMs = firstPauseInMs;
  while (true) {
    // `isPauseOver` stays undefined if the network returns first, and the next pause is then the
    // shortest one again.
    const { isPauseOver } = yield race({
      isPauseOver: delay(pauseInMs),
      networkReturn: call(waitForNetworkReturn),
    });
    // The session may have ended during the pause.
    if (!(yield select(selectIsAuthenticated()))) return;

    const { data, error } = yield* requestProfile();
    if (data) yield put(shellActions.profileFetched(data));
    if (data || error?.status === 401) return;
    pauseInMs = isPauseOver ? Math.min(2 * pauseInMs, longestPauseInMs) : firstPauseInMs;
  }
}

function* watchVersionChecks(): SagaIterator<void> {
  yield* takeEveryOf(appShellActionTypes.checkAppVersion, checkVersionSaga);
}

export const profileSagas = [
  fetchProfileAtStart,
  watchProfileFetches,
  watchVersionChecks,
  repeatFailedFetches,
];
