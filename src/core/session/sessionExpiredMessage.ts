/*
 * Defines the text that `pollSessionExpiry` passes on as the logout's error.
 */
import { defineMessage } from 'react-intl';

export const sessionExpiredMessage = defineMessage({
  id: 'app.authentication.sessionExpired',
  defaultMessage: 'Your session has expired. Please login again to continue.',
});
