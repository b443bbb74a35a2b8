/*
 * Gives the 404 notice its alternative text and its instruction as react-intl descriptors, which
 * whoever shows them has to format.
 */
import { defineMessages } from 'react-intl';

export const notFoundMessages = defineMessages({
  notFoundAlt: {
    id: 'omv.components.notFound.altText',
    defaultMessage: 'Error code 404. Page Not Found.',
  },
  notFoundInstruction: {
    id: 'omv.components.notFound.instruction',
    defaultMessage:
      'The link you clicked may be broken or the page may have been removed or renamed.',
  },
});
