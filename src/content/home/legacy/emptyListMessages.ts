/*
 * Holds the texts that NoContent and NoHistory show on an empty tab, with the ids under which
 * react-intl looks up their translations.
 */
import { defineMessages } from 'react-intl';

export const emptyListMessages = defineMessages({
  title: { id: 'omv.components.noContent.title', defaultMessage: "You're all caught up!" },
  description: {
    id: 'omv.components.noContent.description',
    defaultMessage: 'Check back later for new items.',
  },
  completedItemsAppearHere: {
    id: 'omv.components.noHistory.completedItemsAppearHere',
    defaultMessage: "The items you've completed will appear here.",
  },
});
