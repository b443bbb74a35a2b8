/*
 * Holds the react-intl descriptors for the texts around an invitation token: each id is the lookup
 * key for a translation, and defaultMessage is the fallback text.
 */
import { defineMessages } from 'react-intl';

export const tokenMessages = defineMessages({
  title: { id: 'omv.containers.token.title', defaultMessage: 'Token' },
  invalidToken: { id: 'omv.containers.token.invalidToken', defaultMessage: 'Invalid Token' },
  returnToHome: { id: 'omv.containers.token.returnToHome', defaultMessage: 'Return to home' },
  unknownLink: {
    id: 'omv.containers.token.unknownLink',
    defaultMessage: 'This link is unknown or no longer valid.',
  },
});
