/*
 * Holds the texts for what can go wrong in a sign-in, and turns a code found in an address into
 * one of them. The login and sign-up forms map error codes to these texts, the steps after a
 * sign-in show one until the user tries again, and failureOfCode serves codes that arrive in an
 * address. Callers can pass a descriptor on unformatted, so the language is chosen only when the
 * text is shown.
 */
import { defineMessages, type MessageDescriptor } from 'react-intl';
import { LogoutReason, sessionExpiredMessage } from '@/core/session';

/**
 * profile, consent and organization belong to steps that run once the account exists, and their
 * texts say so first, so that the user doesn't register again. unavailable is the forms' fallback
 * for an unknown code, while unverified is the fallback for an unknown code in an address.
 */
export const signInFailureMessages = defineMessages({
  wrongCredentials: {
    id: 'app.containers.loginPage.failure.wrongCredentials',
    defaultMessage: 'Wrong email or password.',
  },
  weakPassword: {
    id: 'app.containers.loginPage.failure.weakPassword',
    defaultMessage: 'This password does not meet the requirements.',
  },
  signUpRefused: {
    id: 'app.containers.loginPage.failure.signUpRefused',
    defaultMessage: 'We could not create this account. If you already have one, please log in.',
  },
  tooManyAttempts: {
    id: 'app.containers.loginPage.failure.tooManyAttempts',
    defaultMessage: 'There were too many attempts. Please try again later.',
  },
  invalidCode: {
    id: 'app.containers.loginPage.failure.invalidCode',
    defaultMessage: 'Registration Code is invalid',
  },
  invalidConnection: {
    id: 'app.containers.loginPage.failure.invalidConnection',
    defaultMessage: 'Invalid SSO connection',
  },
  unavailable: {
    id: 'app.containers.loginPage.failure.unavailable',
    defaultMessage: 'The service could not be reached. Check your connection and try again.',
  },
  storageFull: {
    id: 'app.containers.loginPage.failure.storageFull',
    defaultMessage:
      "The app's storage in this browser is full. Delete the data of this site in the settings of your browser, then log in again.",
  },
  unreadableInvitation: {
    id: 'app.containers.loginPage.failure.unreadableInvitation',
    defaultMessage: 'We could not read your invitation. You can still enter your email address.',
  },
  unverified: {
    id: 'app.containers.loginPage.failure.unverified',
    defaultMessage: 'We could not confirm this sign-in. Please log in again.',
  },
  profile: {
    id: 'app.containers.loginPage.failure.profile',
    defaultMessage: 'You are logged in, but we could not load your account.',
  },
  consent: {
    id: 'app.containers.loginPage.failure.consent',
    defaultMessage: 'Your account was created, but we could not save your consent.',
  },
  organization: {
    id: 'app.containers.loginPage.failure.organization',
    defaultMessage: 'Your account was created, but we could not register your organization.',
  },
  noRegistrationTask: {
    id: 'app.containers.loginPage.failure.noRegistrationTask',
    defaultMessage: 'No registration task found',
  },
  alreadyLoggedIn: {
    id: 'app.containers.loginPage.failure.alreadyLoggedIn',
    defaultMessage:
      "You're already logged in. To switch user, log out first using the navigation menu.",
  },
});

/** Code of a full storage in the address of the sign-in screen. */
export const storageFullCode = 'storageFull';

/**
 * A code needs an entry here to get its own text: storageFull gives the one about full storage,
 * while a code without an entry ends as unverified.
 */
const failuresByCode = new Map<string, MessageDescriptor>([
  [LogoutReason.authExpired, sessionExpiredMessage],
  [storageFullCode, signInFailureMessages.storageFull],
]);

/** Returns the text for a code from an address. The app never shows a text from an address. */
export const failureOfCode = (code: string): MessageDescriptor =>
  failuresByCode.get(code) ?? signInFailureMessages.unverified;
