import { matchPath } from 'react-router';
import {
  authorizeWithConnection,
  IdentityError,
  type SignInAttempt,
  verifyReturn,
} from '@/core/identity';
import { parseQuery, stringifyQuery } from '@/core/query';
import { selectIsAuthenticated } from '@/core/session';
import { runtimeConfig } from '@/core/settings';
import { isStorageFull } from '@/core/storage';
import { type AppStore, replace, selectLocation, selectRouterPath } from '@/core/store';
import { appLogger } from '@/vocabulary';
import {
  type AuthenticationState,
  saveAuthenticationState,
  takeAuthenticationState,
  unfinishedSignIn,
} from './authenticationState';
import {
  type AfterSignInSteps,
  announceSession,
  completeSignIn,
  startSession,
} from './completeSignIn';
import { givenConsents } from './givenConsents';
import { readLoginQuery } from './loginQuery';
import { selectSignInProgress, signInProgressed, signInRefused } from './loginSlice';
import { takeHandedTokens } from './nativeHandOff';
import { signInFailureMessages, storageFullCode } from './signInFailureMessages';
import { createSignInRun, type SignInRun } from './signInRun';

const lastErrorKey = 'lastSignInError';
const minuteInMs = 60_000;

/**
 * Handles the URL of the sign-in screen: completes a return from the identity service, resumes an
 * unfinished sign-in or opens a forced connection, which is an identity provider that the settings
 * or the URL prescribe. Does nothing while another call is running.
 */
export async function handleLoginRedirect(store: AppStore, steps: AfterSignInSteps) {
  const { dispatch, getState } = store;
  const { status } = selectSignInProgress(getState());
  if (status === 'running' || status === 'failed') return;

  const run = createSignInRun(store);
  const { pathname, search, hash } = selectLocation(getState());
  const { state: stateKey, error, error_description: description } = parseQuery(hash);
  const saved = stateKey ? takeAuthenticationState(stateKey) : undefined;
  // The tokens in the fragment must not stay in the history.
  if (hash) dispatch(replace(pathname + search));

  if (!stateKey || !saved) {
    if (!selectIsAuthenticated()(getState())) return maybeRequireSSOLogin(run);
    const unfinished = unfinishedSignIn.read();
    if (unfinished) {
      announceSession(store);
      return finish(run, unfinished, steps);
    }
    run.toast('warning', signInFailureMessages.alreadyLoggedIn);
    // Not `push`: the Back button would return to this screen, which would redirect again.
    dispatch(replace('/'));
    return;
  }
  const refusal = description || error;
  if (refusal) return showErrorReturn(run, 'refused', saved, refusal);

  dispatch(signInProgressed({ status: 'running' }));
  try {
    const tokens = takeHandedTokens(stateKey) ?? (await verifyReturn(hash, stateKey, saved.nonce));
    await startSession(store, tokens, saved);
  } catch (failure) {
    return showFailure(run, failure, saved);
  }
  await finish(run, saved, steps);
}

async function finish(run: SignInRun, state: AuthenticationState, steps: AfterSignInSteps) {
  const { dispatch, getState } = run.store;
  dispatch(signInProgressed({ status: 'running' }));
  try {
    const navigation = await completeSignIn(run, state, steps);
    // Don't redirect if the user has navigated back in the meantime.
    if (matchPath('/login', selectRouterPath(getState()))) dispatch(navigation);
    dispatch(signInProgressed({ status: 'idle' }));
  } catch (failure) {
    await showFailure(run, failure, state);
  } finally {
    unfinishedSignIn.remove();
    givenConsents.remove();
  }
}

function showFailure(run: SignInRun, failure: unknown, state: AuthenticationState) {
  appLogger.error(`The sign-in could not be completed: ${IdentityError.codeOf(failure)}`);
  run.store.dispatch(signInProgressed({ status: 'idle' }));
  return showErrorReturn(run, isStorageFull(failure) ? storageFullCode : 'unverified', state);
}

/** `refusal` is the text of the identity service. It is not put into the address, only kept. */
async function showErrorReturn(
  run: SignInRun,
  error: string,
  state: AuthenticationState,
  refusal?: string,
) {
  const { token, action, email } = state;
  appLogger.error(`Auth0 login error: ${refusal ?? error}`);
  run.store.dispatch(signInRefused(refusal));
  run.store.dispatch(replace(`/login?${stringifyQuery({ error, token, action, email })}`));

  // After two errors within a minute, stay on the sign-in screen. A prescribed identity provider
  // that always fails would otherwise redirect in an endless loop.
  const isRepeated = Date.now() - Number(sessionStorage.getItem(lastErrorKey)) < minuteInMs;
  sessionStorage.setItem(lastErrorKey, String(Date.now()));
  if (isRepeated) run.store.dispatch(signInProgressed({ status: 'idle' }));
  else await maybeRequireSSOLogin(run);
}

async function maybeRequireSSOLogin({ store, untilDone }: SignInRun): Promise<void> {
  const query = readLoginQuery(selectLocation(store.getState()).search);
  const connection = runtimeConfig.settings.FORCE_LOGIN_CONNECTION || query.connection;
  store.dispatch(signInProgressed({ status: connection ? 'leaving' : 'idle' }));
  if (!connection) return;

  let attempt: SignInAttempt;
  try {
    attempt = saveAuthenticationState(query.authenticationState);
  } catch (failure) {
    const code = isStorageFull(failure) ? storageFullCode : 'unverified';
    store.dispatch(replace(`/login?${stringifyQuery({ error: code })}`));
    store.dispatch(signInProgressed({ status: 'idle' }));
    return;
  }
  await untilDone(signInFailureMessages.unavailable, () =>
    // Not `assign`: the Back button would return to this screen, which would redirect again.
    authorizeWithConnection(connection, attempt, (url) => window.location.replace(url)),
  );
  store.dispatch(signInProgressed({ status: 'leaving' }));
}
