import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { appLogger } from '@/vocabulary';
import { appShellActionTypes, shellActions, type UserProfile } from '../appState';
import { profileApi } from '../endpoints';
import { performRequest, type RequestResult } from '../requests';
import { takeLatestOf, waitForSelector } from '../store';
import { parseProfile } from './parseProfile';
import { selectIsAuthenticated } from './selectIsAuthenticated';
import { watchForSignOut } from './signOutMark';

type FetchProfile = ReturnType<typeof shellActions.fetchProfile>;
type Caller = Pick<FetchProfile, 'resolve' | 'reject'>;

const profileRequest = profileApi.getInfo(true);

/** A profile that arrives after a sign-out gives the same result as a reply with status 401. */
export function* requestProfile(): SagaIterator<RequestResult<UserProfile>> {
  const hasSignedOut = watchForSignOut();
  const { data: reply, error }: RequestResult = yield call(
    performRequest,
    profileRequest.endpoint,
    profileRequest,
  );
  // The page may take a while to close, and would store the profile for the next user.
  if (hasSignedOut()) return { error: { status: 401 } };
  if (reply === undefined) return { error };
  const data = parseProfile(reply);
  return data ? { data } : { error: { message: 'The profile has the wrong shape' } };
}

/** Waits until the user is signed in, then fetches the profile and settles the caller's promise. */
export function* fetchProfileSaga(caller?: Caller): SagaIterator<RequestResult<UserProfile>> {
  yield* waitForSelector(selectIsAuthenticated());
  const result = yield* requestProfile();
  const { data, error } = result;
  if (data) {
    caller?.resolve?.(data);
    yield put(shellActions.profileFetched(data));
    return result;
  }
  caller?.reject?.(error);
  if (error && error.status !== 401) {
    yield put(shellActions.profileFetchFailed(error));
  } else {
    appLogger.error('attempted to fetch profile while unauthenticated');
    if (caller) yield put(shellActions.profileFetchRefused());
  }
  return result;
}

/** A new fetch cancels the previous one, and passes its result to the earlier callers too. */
export function* watchProfileFetches(): SagaIterator<void> {
  let callers: Caller[] = [];
  const answer = (tell: (caller: Caller) => void) => {
    const waiting = callers;
    callers = [];
    waiting.forEach(tell);
  };

  yield* takeLatestOf(appShellActionTypes.fetchProfile, function* (event: FetchProfile) {
    callers.push(event);
    yield* fetchProfileSaga({
      resolve: (profile) => answer(({ resolve }) => resolve?.(profile)),
      reject: (error) => answer(({ reject }) => reject?.(error)),
    });
  });
}
