/*
 * Supplies the texts that ask a returning user to log in again or offer to go on without it, each
 * found by id with an English default.
 */
import { defineMessages } from 'react-intl';

/**
 * None has a placeholder, so they format without values.
 */
export const sessionExpiredMessages = defineMessages({
  expiredTitle: {
    id: 'omv.containers.authentication.intro.expiredTitle',
    defaultMessage: "Please verify that it's you",
  },
  expiredReason: {
    id: 'omv.containers.authentication.intro.expiredReason',
    defaultMessage: "To help keep your account secure, we need to verify that it's you.",
  },
  expiredAction: {
    id: 'omv.containers.authentication.intro.expiredAction',
    defaultMessage: 'Please log in again to access your information on this device.',
  },
  continue: {
    id: 'omv.containers.authentication.intro.continue.withoutLoggingIn',
    defaultMessage: 'Continue without logging in',
  },
});
