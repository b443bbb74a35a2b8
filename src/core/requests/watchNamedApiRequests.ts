/*
 * Performs each request that arrives as an `APP/API/REQUEST` action and reports its outcome twice:
 * to the handler in the action's options, and to the store as a success or failure action. The
 * result is also returned, for sagas that call `performNamedApiRequest` directly.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { takeEveryOf } from '../store';
import { apiRequestFailure, apiRequestSuccess, type NamedRequest } from './namedRequestActions';
import { performRequest } from './performRequest';
import type { RequestError, RequestResult } from './requestResult';

export function* watchNamedApiRequests(): SagaIterator<void> {
  yield* takeEveryOf('APP/API/REQUEST', performNamedApiRequest);
}

export function* performNamedApiRequest(event: NamedRequest): SagaIterator<RequestResult> {
  const { name, apiOptions, options } = event;
  const result: RequestResult = yield call(performRequest, apiOptions.endpoint, apiOptions);
  const { data, headers, error } = result;

  // Values such as 0, false or an empty string count as data. A result with neither data nor error
  // takes the failure path, with an undefined error.
  if (data !== undefined && data !== null) {
    const { handler, meta } = options.success ?? {};
    // Runs before the action is dispatched, so if the handler throws, no success action follows.
    handler?.(data, headers);
    const outcomeMeta = typeof meta === 'function' ? meta(data) : meta;
    yield put(apiRequestSuccess(name, data, headers, outcomeMeta, event));
  } else {
    const { handler, meta } = options.failure ?? {};
    handler?.(error, headers);
    const outcomeMeta = typeof meta === 'function' ? meta(error) : meta;
    yield put(apiRequestFailure(name, toRecord(error), headers, outcomeMeta, event));
  }
  return result;
}

/** Adds the message explicitly, because the spread of an `Error` does not include it. */
function toRecord(error: RequestError | undefined): RequestError | undefined {
  return error instanceof Error ? { ...error, message: error.message } : error;
}
