import { jwtDecode } from 'jwt-decode';
import type { SagaIterator } from 'redux-saga';
import { delay, put, select } from 'redux-saga/effects';
import { appLogger } from '@/vocabulary';
import { waitForNetworkReturn } from '../appState';
import { selectIsAuthenticated } from '../session';
import { takeLatestOf, waitForSelector } from '../store';
import {
  downloadTokenApi,
  FETCH_DOWNLOAD_TOKEN_WHEN_AUTHENTICATED,
  fetchDownloadTokenWhenAuthenticated,
  UPDATE_DOWNLOAD_TOKEN,
  updateDownloadToken,
} from './downloadTokenActions';
import { selectDownloadToken } from './downloadTokenReducer';

const DOWNLOAD_TOKEN_REFRESH_PERIOD = 4 * 60 * 60 * 1000;
const staleMarginSeconds = 300;

function* fetchDownloadTokenOnceAuthenticated(): SagaIterator<void> {
  yield* takeLatestOf(FETCH_DOWNLOAD_TOKEN_WHEN_AUTHENTICATED, function* () {
    yield* waitForSelector(selectIsAuthenticated());
    yield put(downloadTokenApi.getDownloadToken());
  });
}

function* downloadTokenLoop(): SagaIterator<void> {
  while (true) {
    yield put(fetchDownloadTokenWhenAuthenticated());
    yield delay(DOWNLOAD_TOKEN_REFRESH_PERIOD);
    appLogger.info(`Re-fetching download token after ${DOWNLOAD_TOKEN_REFRESH_PERIOD}ms`);
  }
}

function isFresh(token = ''): boolean {
  try {
    const { exp = 0 } = jwtDecode(token);
    return Date.now() / 1000 < exp - staleMarginSeconds;
  } catch {
    return false;
  }
}

function* checkDownloadTokenFreshness(): SagaIterator<void> {
  yield* takeLatestOf(UPDATE_DOWNLOAD_TOKEN, function* (): SagaIterator<void> {
    if (isFresh(yield select(selectDownloadToken()))) return;
    appLogger.info('Download token has become stale, fetching a new one if logged in...');
    yield put(fetchDownloadTokenWhenAuthenticated());
  });
}

function* updateWhenNetworkReturns(): SagaIterator<void> {
  while (true) {
    yield* waitForNetworkReturn();
    yield put(updateDownloadToken());
  }
}

/**
 * `fetchDownloadTokenOnceAuthenticated` must start before `downloadTokenLoop`, or it would miss the
 * first action that the loop dispatches.
 */
export const downloadTokenSagas = [
  fetchDownloadTokenOnceAuthenticated,
  downloadTokenLoop,
  checkDownloadTokenFreshness,
  updateWhenNetworkReturns,
];
