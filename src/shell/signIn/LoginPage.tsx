/*
 * Shows the login or sign-up form, a loading sign or a failure with a retry, depending on the
 * sign-in progress in the store. `useSignInProgress` starts `handleLoginRedirect` and returns that
 * progress to `Page`. The form is mounted just while the status is 'idle', so any other status
 * unmounts it, which also empties the passwords.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { formActions } from '@/core/forms';
import { useRouter } from '@/core/routing';
import { useAppSelector, useAppStore, withInjectedReducer } from '@/core/store';
import { LoadingStatus } from '@/ui';
import { CenteredContainer, LoadFailure } from '../widgets';
import { handleLoginRedirect } from './handleLoginRedirect';
import { LoginView } from './LoginView';
import { LogoBanner } from './LogoBanner';
import { isSignUpMode, type LoginQuery } from './loginQuery';
import { loginModel, loginReducer, selectSignInProgress } from './loginSlice';
import { SignUpView } from './SignUpView';
import { UnsupportedBrowserNotice } from './UnsupportedBrowserNotice';
import { useAfterSignInSteps } from './useAfterSignInSteps';
import { useSignInActions } from './useSignInActions';

type Props = { query: LoginQuery };

/**
 * The mode as `key` mounts the form anew on a switch between modes, so neither local state nor a
 * typed password carries over.
 */
function Page({ query }: Props) {
  const progress = useSignInProgress();
  return (
    <CenteredContainer component="main" hcenter>
      {progress.status === 'idle' && <SignInViews key={query.mode} query={query} />}
      {progress.status === 'failed' && (
        <LoadFailure message={progress.message} retry={progress.retry} />
      )}
      <LoadingStatus loading={progress.status === 'running' || progress.status === 'leaving'} />
    </CenteredContainer>
  );
}

export const LoginPage = withInjectedReducer({ key: 'login', reducer: loginReducer }, Page);

/** Calls `handleLoginRedirect` on mount and whenever the URL gets a new fragment. */
function useSignInProgress() {
  const store = useAppStore();
  const { hash } = useRouter().location;
  const progress = useAppSelector(selectSignInProgress);
  const steps = useAfterSignInSteps();
  // An effect event sees the latest `steps` without making them a dependency, which could rerun
  // the redirect handling when they change.
  const handle = useEffectEvent(() => void handleLoginRedirect(store, steps));
  const hasOpened = useRef(false);

  // A layout effect, so that the form does not flash up on a return from the identity service.
  useLayoutEffect(() => {
    // The first run handles even an empty fragment. When a fragment later disappears from the URL,
    // the effect runs again, but `hash` is '' and nothing is handled.
    if (hash || !hasOpened.current) handle();
    hasOpened.current = true;
  }, [hash]);

  return progress;
}

function SignInViews({ query }: Props) {
  const { dispatch } = useAppStore();
  const actions = useSignInActions(query);
  const View = isSignUpMode(query.mode) ? SignUpView : LoginView;

  useEffect(
    () => () => {
      // The store keeps the form's values after the screen closes, so remove the passwords.
      dispatch(formActions.merge(loginModel, { password: '', passwordConfirmation: '' }));
    },
    [dispatch],
  );

  return (
    <>
      <UnsupportedBrowserNotice />
      <LogoBanner />
      <View query={query} actions={actions} />
    </>
  );
}
