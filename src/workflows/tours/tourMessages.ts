/*
 * Declares the translatable label for a guided tour, with English default text.
 */
import { defineMessages } from 'react-intl';

export const tourMessages = defineMessages({
  tour: { id: 'app.containers.tour.tour', defaultMessage: 'Guided tour' },
});
