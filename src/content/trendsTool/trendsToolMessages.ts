/*
 * Holds the link text, author and description of the trends tool card as English defaults with
 * their translation ids; none has placeholders, so the card can use them without passing values.
 */
import { defineMessages } from 'react-intl';

export const trendsToolMessages = defineMessages({
  dasmereLink: {
    id: 'omv.containers.stats.dasmereLink',
    defaultMessage: 'Click here to follow PulseBoard in your area',
  },
  dasmereAuthor: {
    id: 'omv.containers.stats.dasmereAuthor',
    defaultMessage: 'Public Health Agency of Velmora',
  },
  dasmereInfo: {
    id: 'omv.containers.stats.dasmereInfo',
    defaultMessage:
      'PulseBoard is a tool that provides summary data about COVID-19 in your area. When you search by municipality (city, town), or by the first 3 characters of your postal code, data from your health region will appear.',
  },
});
