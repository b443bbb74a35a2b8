/*
 * Performs each `app/api/request` action and passes the outcome to the promise callbacks, if there
 * are any, and to the store.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { appLogger } from '@/vocabulary';
import { scrubAddress } from '../safety';
import { type RootState, takeEveryOf } from '../store';
import { performRequest } from './performRequest';
import { type request, requestFailure, requestSuccess } from './requestActions';
import type { RequestResult } from './requestResult';

export function* watchRequests(): SagaIterator<void> {
  yield* takeEveryOf('app/api/request', runRequest);
}

function* runRequest({ id, options, resolve, reject }: ReturnType<typeof request>): SagaIterator {
  const { data, error }: RequestResult = yield call(performRequest, options.endpoint, options);
  // The id is looked up only after the response, because the request may have been reset in the
  // meantime. Neither callback is called then, so the promise stays pending.
  const isWanted = yield select((root: RootState) => root.get('app/api').has(id));
  if (!isWanted) {
    if (reject) appLogger.warn(`Request cancelled: ${scrubAddress(options.endpoint)}`);
    return;
  }
  if (data !== undefined && data !== null) {
    resolve?.(data);
    yield put(requestSuccess(id, options, data));
  } else {
    reject?.(error);
    yield put(requestFailure(id, options, error));
  }
}
