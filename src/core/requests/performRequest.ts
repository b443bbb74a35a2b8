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

/**
 * Makes a request for a saga. Never throws: a failure is returned as `error`. For a file upload, it
 * returns the channel of upload events instead of a result.
 */
export function* performRequest<Data>(
  endpoint: string,
  description: RequestDescription,
  succeeded?: (data: Data) => UnknownAction,
  failed?: (error: RequestError) => UnknownAction,
  mayRepeat = repeatableMethods.includes(description.method),
): SagaIterator<RequestResult<Data>> {
  const { method, body, headers, type, noRedirectToLogin, signal } = description;
  const token = yield select(selectAuthToken());
  const url = resolveEndpoint(endpoint);
  const authorization = token && mayReceiveToken(url) && authHeaders(token);
  const options: HttpOptions = {
    method,
    ...((headers || authorization) && { headers: { ...headers, ...authorization } }),
    ...(body && method !== HttpMethod.get && { body }),
    ...(signal && { signal }),
  };

  let result: RequestResult<Data>;
  try {
    result = yield call(type ? readers[type] : fetchJson, url, options);
  } catch (reason) {
    const error = reason as RequestError;
    if (!error?.status) {
      if (mayRepeat) {
        appLogger.warn(error, 'request failed without a status, retrying once');
        return yield* performRequest(endpoint, description, succeeded, failed, false);
      }
      const isRepeated = repeatableMethods.includes(method);
      appLogger.warn(error, isRepeated ? 'Failed to fetch after retrying' : 'Failed to fetch');
    }
    if (error?.status === 401 && !noRedirectToLogin && endRefusedSession()) return {};
    if (failed) yield put(failed(error));
    return { error };
  }
  if (succeeded) yield put(succeeded(result.data as Data));
  return result;
}
