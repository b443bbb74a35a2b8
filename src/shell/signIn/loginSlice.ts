/*
 * Keeps the two sign-in forms, the progress of a sign-in and the last refusal in one slice of the
 * store. The action creators are dispatched by the redirect handling, the reducer folds them in
 * beside the form events, and the selectors read the result. The slice may be absent from the root
 * state, so both selectors cope with that.
 */
import type { MessageDescriptor } from 'react-intl';
import type { Action } from 'redux';
import { createFormReducer, type FormState } from '@/core/forms';
import type { RootState } from '@/core/store';

/**
 * The path mirrors the state below: slice `login`, then `forms`, then the form's own key.
 */
export const loginModel = 'login.forms.login';
export const ssoLoginModel = 'login.forms.ssoLogin';

export type LoginValues = { email: string; password: string; passwordConfirmation: string };
export type SsoLoginValues = { ssoEmail: string };

/** Progress of a return from the identity service. Kept in the store to outlive the screen. */
type SignInProgress =
  /** "leaving": the app is opening the sign-in page of a prescribed identity provider. */
  | { status: 'idle' | 'leaving' | 'running' }
  | { status: 'failed'; message: MessageDescriptor; retry: () => void };

type LoginState = {
  forms: { login: FormState; ssoLogin: FormState };
  /**
   * A failed progress carries a `retry` function, so this part of the state can't be serialised.
   */
  progress: SignInProgress;
  /** What the identity service said when it refused the last sign-in. */
  refusal?: string;
};

declare module '@/core/store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
  interface RootSlices {
    login?: LoginState;
  }
}

/**
 * One shared object, so that repeated reads without a slice return the same reference.
 */
const idle: SignInProgress = { status: 'idle' };

const loginForm = createFormReducer(loginModel, {
  email: '',
  password: '',
  passwordConfirmation: '',
} satisfies LoginValues);
const ssoLoginForm = createFormReducer(ssoLoginModel, { ssoEmail: '' } satisfies SsoLoginValues);

export function signInProgressed(progress: SignInProgress) {
  return { type: 'app/login/progressed', progress } as const;
}

/**
 * Without an argument this clears the former refusal, as happens when a return fails for another
 * reason.
 */
export function signInRefused(refusal?: string) {
  return { type: 'app/login/refused', refusal } as const;
}

const isRefusal = (event: Action): event is ReturnType<typeof signInRefused> =>
  event.type === 'app/login/refused';

const isProgress = (event: Action): event is ReturnType<typeof signInProgressed> =>
  event.type === 'app/login/progressed';

export function loginReducer(slice: LoginState | undefined, event: Action): LoginState {
  const login = loginForm(slice?.forms.login, event);
  const ssoLogin = ssoLoginForm(slice?.forms.ssoLogin, event);
  const progress = isProgress(event) ? event.progress : (slice?.progress ?? idle);
  const refusal = isRefusal(event) ? event.refusal : slice?.refusal;
  // Compares by reference. With no slice yet, the first comparison is already false, so the later
  // ones never read from undefined.
  const isSame =
    login === slice?.forms.login &&
    ssoLogin === slice.forms.ssoLogin &&
    progress === slice.progress &&
    refusal === slice.refusal;
  return isSame ? slice : { forms: { login, ssoLogin }, progress, refusal };
}

export function selectSignInProgress(root: RootState): SignInProgress {
  return root.get('login')?.progress ?? idle;
}

export const selectSignInRefusal = (root: RootState) => root.get('login')?.refusal;
