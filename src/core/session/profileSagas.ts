import type { SagaIterator } from 'redux-saga';
import { select } from 'redux-saga/effects';
import {
  appShellActionTypes,
  selectUserProfile,
  type UserProfile,
  waitForNetworkReturn,
} from '../appState';
import { takeEveryOf } from '../store';
import { checkVersionSaga } from './checkVersionSaga';
import { fetchProfileSaga, watchProfileFetches } from './fetchProfile';
import { selectIsAuthenticated } from './selectIsAuthenticated';

function* fetchProfileAtStart(): SagaIterator<void> {
  yield* fetchProfileSaga();
}

/** After a start without a network, the user's address and theme are still missing. */
function* fetchMissingProfileWhenNetworkReturns(): SagaIterator<void> {
  while (true) {
    yield* waitForNetworkReturn();
    const { userId }: UserProfile = yield select(selectUserProfile());
    if (!userId && (yield select(selectIsAuthenticated()))) yield* fetchProfileSaga();
  }
}

function* watchVersionChecks(): SagaIterator<void> {
  yield* takeEveryOf(appShellActionTypes.checkAppVersion, checkVersionSaga);
}

export const profileSagas = [
  fetchProfileAtStart,
  watchProfileFetches,
  watchVersionChecks,
  fetchMissingProfileWhenNetworkReturns,
];
