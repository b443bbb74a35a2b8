/*
 * Holds the translatable texts for a failed fetch and for an application error, each with its
 * English default.
 */
import { defineMessages } from 'react-intl';

export const loaderMessages = defineMessages({
  networkError: {
    id: 'omv.components.errorToastLoader.networkError',
    defaultMessage: 'Error fetching content. Please check your network connection.',
  },
  applicationError: {
    id: 'omv.components.errorToastLoader.applicationError',
    defaultMessage: 'The application encountered an error.',
  },
});
