/*
 * Defines the texts of a card about the last recommendation, as react-intl messages.
 */
import { defineMessages, type NoMessageValues } from 'react-intl';

/**
 * Gives the values that each message takes: `asOfDateTime` needs a `dateTime` already formatted as
 * a string, and the others take none.
 */
type Values = {
  cardTitle: NoMessageValues;
  asOfDateTime: { dateTime: string };
  swipeArchiveLabel: NoMessageValues;
  recommendationWord: NoMessageValues;
};

export const recommendationCardMessages = defineMessages<Values>({
  cardTitle: {
    id: 'omv.components.recommendationCard.cardTitle',
    defaultMessage: 'Your last recommendation',
  },
  asOfDateTime: {
    id: 'omv.components.recommendationCard.asOfDateTime',
    defaultMessage: 'As of {dateTime}',
  },
  swipeArchiveLabel: {
    id: 'omv.components.recommendationCard.archive',
    defaultMessage: 'Archive',
    description: 'Verb',
  },
  recommendationWord: {
    id: 'omv.components.recommendationCard.recommendationWord',
    defaultMessage: 'Recommendation',
  },
});
