/*
 * Holds the texts for logging in and signing up with an email address, Google or SSO, together
 * with the password hints and the notices about used invitations, used email addresses and
 * unsupported browsers. The object contains descriptors only: a component passes one to
 * react-intl, which finds the translation by `id`, fills in the placeholders and falls back to
 * `defaultMessage` when the locale has no entry. An `id` therefore has to stay in step with the
 * translation catalogues, whereas the property name matters only to the code that imports the
 * object.
 */
import { defineMessages } from 'react-intl';

/**
 * Some entries need values from whoever formats them: `emailUsedHeader` needs `email`,
 * `unsupportedBrowser` needs `supportEmail`, and `differentAccount` needs a `link` function that
 * renders the text between the tags. Without them react-intl reports a formatting error instead of
 * filling the gap. `passwordRequirements` is Markdown, so its line breaks and leading spaces carry
 * meaning: the two spaces before the four character types nest them below "at least 3 of the
 * following 4". The numbers in it are mere text, so a changed password rule has to be changed here
 * as well.
 */
export const loginPageMessages = defineMessages({
  logInHeader: {
    id: 'app.containers.loginPage.logInHeader',
    defaultMessage: 'Login to your account',
  },
  emailUsedHeader: {
    id: 'app.containers.loginPage.emailUsedHeader',
    defaultMessage: 'An account already exists with the email address {email}',
  },
  completeAccountDetailsHeader: {
    id: 'app.containers.loginPage.completeAccountDetailsHeader',
    defaultMessage: 'Create an account',
  },
  passwordRequirements: {
    id: 'app.containers.loginPage.passwordRequirements',
    defaultMessage:
      '**Password Requirements:**\n* At least 8 characters in length\n* Contain at least 3 of the following 4 types of characters:\n  * lower case letters (a-z)\n  * upper case letters (A-Z)\n  * numbers (i.e. 0-9)\n  *  special characters (e.g. !@#$%^&*)',
  },
  signUp: { id: 'app.containers.loginPage.signUp', defaultMessage: 'Sign Up' },
  inviteUsedTitle: {
    id: 'app.containers.loginPage.inviteUsedTitle',
    defaultMessage: 'Invitation Already Used',
  },
  inviteUsed: {
    id: 'app.containers.loginPage.inviteUsed',
    defaultMessage: 'Someone has already used this invitation to sign up.',
  },
  inviteUsedLogin: {
    id: 'app.containers.loginPage.inviteUsedLogin',
    defaultMessage: 'If this is you, please login below.',
  },
  inviteUsedHelp: {
    id: 'app.containers.loginPage.inviteUsedHelp',
    defaultMessage:
      "If you forgot your email address or require further assistance, contact your care team's office to get help.",
  },
  usingGoogle: {
    id: 'app.containers.loginPage.usingGoogle',
    defaultMessage: 'Using your Google Account',
  },
  usingSSO: { id: 'app.containers.loginPage.usingSSO', defaultMessage: 'Using your SSO Account' },
  usingEmail: { id: 'app.containers.loginPage.usingEmail', defaultMessage: 'Using your Email' },
  loginWithGoogle: {
    id: 'app.containers.loginPage.loginWithGoogle',
    defaultMessage: 'Login with Google',
  },
  loginWithSSO: { id: 'app.containers.loginPage.loginWithSSO', defaultMessage: 'Login with SSO' },
  signInWithGoogle: {
    id: 'app.containers.loginPage.signInWithGoogle',
    defaultMessage: 'Sign in with Google',
  },
  signInWithSSO: {
    id: 'app.containers.loginPage.signInWithSSO',
    defaultMessage: 'Sign in with SSO',
  },
  googleSignUpNote: {
    id: 'app.containers.loginPage.googleSignUpNote',
    defaultMessage: 'Create a Solvane Health account using your Google Account information.',
  },
  or: { id: 'app.containers.loginPage.or', defaultMessage: 'OR' },
  differentAccount: {
    id: 'app.containers.loginPage.differentAccount',
    defaultMessage: 'Or you can <link>Sign Up</link> a different account instead',
  },
  noAccount: { id: 'app.containers.loginPage.noAccount', defaultMessage: "Don't have an account?" },
  forgotPassword: {
    id: 'app.containers.loginPage.forgotPassword',
    defaultMessage: 'Forgot your password?',
  },
  email: { id: 'app.containers.loginPage.email', defaultMessage: 'Email' },
  ssoEmail: { id: 'app.containers.loginPage.ssoEmail', defaultMessage: 'Organization Email' },
  password: { id: 'app.containers.loginPage.password', defaultMessage: 'Password' },
  createPassword: {
    id: 'app.containers.loginPage.createPassword',
    defaultMessage: 'Create Password',
  },
  confirmPassword: {
    id: 'app.containers.loginPage.confirmPassword',
    defaultMessage: 'Confirm Password',
  },
  passwordsMatch: {
    id: 'app.containers.loginPage.passwordsMatch',
    defaultMessage: 'The two passwords do not match.',
  },
  unsupportedBrowser: {
    id: 'app.containers.loginPage.unsupportedBrowser',
    defaultMessage:
      'Sorry, it looks like you are running a web browser that we do not fully support. We currently support the latest desktop versions of Chrome, Firefox, Safari, Edge, and Internet Explorer 11. If you have questions, write to us at {supportEmail}.',
  },
});
