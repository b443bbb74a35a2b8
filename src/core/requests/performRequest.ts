import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { appLogger } from '@/vocabulary';
import { selectAuthToken } from '../appState';
import { authHeaders } from './authHeaders';
import { mayReceiveToken, resolveEndpoint } from './backEndAddress';
import { fetchJson } from './fetchJson';
import { fetchBlob, fetchText } from './fetchText';
import { endRefusedSession } from './refusedSession';
import { HttpMethod, type RequestDescription } from './requestDescription';
import type { RequestError, RequestResult } from './requestResult';
import { startTimeLimit } from './startTimeLimit';
import { uploadWithProgress } from './uploadWithProgress';

type HttpOptions = {
  method: HttpMethod;
  headers?: Record<string, string>;
  body?: string | FormData;
  signal?: AbortSignal;
};

type Reader = (url: string, options: HttpOptions) => unknown;

const readers: Record<NonNullable<RequestDescription['type']>, Reader> = {
  fileUpload: uploadWithProgress,
  pdf: fetchBlob,
  blob: fetchBlob,
  html: fetchText,
};

// A POST or PATCH without a response may have reached the server. A retry could apply it twice.
const repeatableMethods: readonly HttpMethod[] = [
  HttpMethod.get,
  HttpMethod.put,
  HttpMethod.delete,
];

/** How long a file takes depends on its size, so its request has no time limit. */
const transfersFile = ({ type, body }: RequestDescription) =>
  type === 'fileUpload' || type === 'pdf' || type === 'blob' || body instanceof FormData;

/**
 * Makes a request for a saga. Never throws: a failure is returned as `error`. For a file upload, it
 * returns the channel of upload events instead of a result.
 */
export function* performRequest<Data>(
  endpoint: string,
  description: RequestDescription,
  succeeded?: (data: Data) => UnknownAction,
  failed?: (error: RequestError) => UnknownAction,
): SagaIterator<RequestResult<Data>> {
  const mayRepeat = repeatableMethods.includes(description.method);
  const limit = transfersFile(description) ? undefined : startTimeLimit();
  let result = yield* attempt<Data>(endpoint, description, limit?.signal);
  if ('error' in result && !result.error?.status && mayRepeat) {
    appLogger.warn(result.error, 'request failed without a status, retrying once');
    result = yield* attempt<Data>(endpoint, description, limit?.signal);
  }
  // Not in a `finally`: the request of a cancelled saga goes on, and still needs its limit.
  limit?.end();

  if (!('error' in result)) {
    if (succeeded) yield put(succeeded(result.data as Data));
    return result;
  }
  const error = result.error as RequestError;
  if (!error?.status) {
    appLogger.warn(error, mayRepeat ? 'Failed to fetch after retrying' : 'Failed to fetch');
  }
  if (error?.status === 401 && !description.noRedirectToLogin && endRefusedSession()) return {};
  if (failed) yield put(failed(error));
  return result;
}

function* attempt<Data>(
  endpoint: string,
  { method, body, headers, type }: RequestDescription,
  signal?: AbortSignal,
): SagaIterator<RequestResult<Data>> {
  const token = yield select(selectAuthToken());
  const url = resolveEndpoint(endpoint);
  const authorization = token && mayReceiveToken(url) && authHeaders(token);
  const options: HttpOptions = {
    method,
    ...((headers || authorization) && { headers: { ...headers, ...authorization } }),
    ...(body && method !== HttpMethod.get && { body }),
    ...(signal && { signal }),
  };
  try {
    return yield call(type ? readers[type] : fetchJson, url, options);
  } catch (error) {
    return { error: error as RequestError };
  }
}
