/*
 * Supplies the texts for resetting a password, from the form that asks for an email address,
 * through the notice that a message was sent, to the outcome and the way back to the login or the
 * mobile app. react-intl finds a translation by id and otherwise uses the English default. Some
 * texts carry a tag that the formatting caller has to turn into a link.
 */
import { defineMessages } from 'react-intl';

/**
 * loginToContinue and returnToLogin need a function under the name link at formatting time; it
 * receives the words between the tags, here "Login", and returns what to render. The sent text is
 * worded conditionally, so it doesn't tell the user whether the address was accepted.
 */
export const resetPasswordMessages = defineMessages({
  resetPasswordTitle: { id: 'app.containers.resetPasswordTitle', defaultMessage: 'Reset password' },
  resetPasswordDescription: {
    id: 'app.containers.resetPasswordDescription',
    defaultMessage:
      "Enter the email address that you used to sign up. We'll send you an email with a link to reset your password.",
  },
  documentTitle: {
    id: 'app.containers.resetPassword.documentTitle',
    defaultMessage: 'Reset Password',
  },
  returnToApp: {
    id: 'app.containers.resetPassword.returnToApp',
    defaultMessage: 'Return to Mobile App',
  },
  succeeded: {
    id: 'app.containers.resetPassword.succeeded',
    defaultMessage: 'Password Reset Success',
  },
  failed: { id: 'app.containers.resetPassword.failed', defaultMessage: 'Password Reset Failed' },
  launchApp: { id: 'app.containers.resetPassword.launchApp', defaultMessage: 'Launch Mobile App' },
  loginToContinue: {
    id: 'app.containers.resetPassword.loginToContinue',
    defaultMessage: 'Please <link>Login</link> to continue.',
  },
  send: { id: 'app.containers.resetPassword.send', defaultMessage: 'Send' },
  rememberAccount: {
    id: 'app.containers.resetPassword.rememberAccount',
    defaultMessage: 'Remember your account?',
  },
  returnToLogin: {
    id: 'app.containers.resetPassword.returnToLogin',
    defaultMessage: 'Return to <link>Login</link>',
  },
  sent: {
    id: 'app.containers.resetPassword.sent',
    defaultMessage:
      'A message has been sent to you by email with instructions on how to reset your password if you entered a valid email.',
  },
  nextSteps: { id: 'app.containers.resetPassword.nextSteps', defaultMessage: 'Next Steps:' },
  followInstructions: {
    id: 'app.containers.resetPassword.followInstructions',
    defaultMessage: 'Follow the instructions in the email to reset your password.',
  },
  useInvitation: {
    id: 'app.containers.resetPassword.useInvitation',
    defaultMessage:
      'After resetting your password, use the "Get Started" button from your invitation email to login again.',
  },
  successToast: {
    id: 'app.containers.resetPassword.successToast',
    defaultMessage: 'Password reset success!',
  },
});
