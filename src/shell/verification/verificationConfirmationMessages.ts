/*
 * Holds the texts of the confirmation screen, including the two alternative labels of its button
 * and the alternative text of the logo.
 */
import { defineMessages } from 'react-intl';

/**
 * react-intl looks up translations by `id`, so a changed id loses its translation and falls back
 * to `defaultMessage`.
 */
export const verificationConfirmationMessages = defineMessages({
  emailVerified: {
    id: 'app.containers.registration.components.verificationConfirmation.emailVerified',
    defaultMessage: 'Your email address has been verified',
  },
  thankYou: {
    id: 'app.containers.registration.components.verificationConfirmation.thankYou',
    defaultMessage: 'Thank you for verifying your email',
  },
  loginToContinue: {
    id: 'app.containers.registration.components.verificationConfirmation.loginToContinue',
    defaultMessage: 'Login to Continue',
  },
  continue: {
    id: 'app.containers.registration.components.verificationConfirmation.continue',
    defaultMessage: 'Continue',
  },
  logo: {
    id: 'app.containers.registration.components.verificationConfirmation.logo',
    defaultMessage: 'Solvane Health logo',
  },
});
