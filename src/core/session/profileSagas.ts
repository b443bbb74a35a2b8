import type { SagaIterator } from 'redux-saga';
import { appShellActionTypes } from '../appState';
import { takeEveryOf } from '../store';
import { checkVersionSaga } from './checkVersionSaga';
import { fetchProfileSaga, watchProfileFetches } from './fetchProfile';

function* fetchProfileAtStart(): SagaIterator<void> {
  yield* fetchProfileSaga();
}

function* watchVersionChecks(): SagaIterator<void> {
  yield* takeEveryOf(appShellActionTypes.checkAppVersion, checkVersionSaga);
}

export const profileSagas = [fetchProfileAtStart, watchProfileFetches, watchVersionChecks];
