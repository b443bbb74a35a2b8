/*
 * Default text of the button in LimitedList, which supplies the number of items as `count`.
 */
import { defineMessages } from 'react-intl';

export const limitedListMessages = defineMessages<{ loadMore: { count: number } }>({
  loadMore: {
    id: 'app.components.LimitedList.loadMore',
    defaultMessage: 'Show {count} More',
  },
});
