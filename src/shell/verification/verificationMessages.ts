/*
 * Holds the texts for requesting a verification, entering another address and reporting the
 * outcome of a send. The screen shows some of them in place and others as short notifications.
 */
import { defineMessages } from 'react-intl';

/**
 * `sendFailed` covers both the automatic send, as an alert in the page, and a send to a new
 * address, as a notification; `resendFailed` belongs to the resend button. `enterEmail` is shown
 * for an empty field and for a malformed address alike, so its wording has to suit both. The tests
 * find elements by several of these default texts, and a rewording has to be repeated there.
 */
export const verificationMessages = defineMessages({
  prompt: {
    id: 'app.containers.registration.components.verification.prompt',
    defaultMessage: 'To keep your account secure, please verify your email address:',
  },
  checkInbox: {
    id: 'app.containers.registration.components.verification.checkInbox',
    defaultMessage:
      "Check your inbox. If you didn't receive the verification email, check your spam or junk folder.",
  },
  reEnter: {
    id: 'app.containers.registration.components.verification.reEnter',
    defaultMessage: 'Re-enter email',
  },
  resend: {
    id: 'app.containers.registration.components.verification.resend',
    defaultMessage: 'Resend verification email',
  },
  skip: {
    id: 'app.containers.registration.components.verification.skip',
    defaultMessage: 'Continue using app',
  },
  newEmail: {
    id: 'app.containers.registration.components.verification.newEmail',
    defaultMessage: 'New Email',
  },
  enterEmail: {
    id: 'app.containers.registration.components.verification.enterEmail',
    defaultMessage: 'Please enter your email address',
  },
  timedOut: {
    id: 'app.containers.registration.components.verification.timedOut',
    defaultMessage: 'Your session has timed out, please refresh the page to continue.',
  },
  refresh: {
    id: 'app.containers.registration.components.verification.refresh',
    defaultMessage: 'Click here to Refresh page',
  },
  sent: {
    id: 'app.containers.registration.components.verification.sent',
    defaultMessage: 'Email successfully sent!',
  },
  resendFailed: {
    id: 'app.containers.registration.components.verification.resendFailed',
    defaultMessage: 'Failed to resend email',
  },
  sendFailed: {
    id: 'app.containers.registration.components.verification.sendFailed',
    defaultMessage: 'Failed to send verification email',
  },
});
