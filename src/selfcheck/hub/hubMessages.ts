/*
 * Holds the translatable description for the self-check header, with an English default that names
 * the organisation.
 */
import { defineMessages } from 'react-intl';

export const hubMessages = defineMessages({
  description: {
    id: 'omv.containers.selfCheck.header.description',
    defaultMessage:
      "View your symptom history and latest recommendation. We use your anonymous information to help guide Velmora's COVID-19 response.",
  },
});
