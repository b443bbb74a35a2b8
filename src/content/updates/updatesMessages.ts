/*
 * Defines the texts of the updates screens as descriptors for `formatMessage`. `Values` ties each
 * key to the placeholders of its text.
 */
import { defineMessages, type NoMessageValues } from 'react-intl';

/**
 * Every key in this union has a text without placeholders. A new message needs an entry here as
 * well as its descriptor below.
 */
type Values = Record<
  | 'todayUpdates'
  | 'previousUpdates'
  | 'all'
  | 'headerDescription'
  | 'updatesFeedDescription'
  | 'title'
  | 'menuAriaLabel'
  | 'readThis',
  NoMessageValues
> & {
  /**
   * Callers must supply the count: with 3 the default text reads "Show 3 more updates".
   */
  showMore: { count: number };
};

/**
 * The ids cannot be derived from the keys: `title` has an id ending in "singleUpdate.title", and
 * `readThis` sits under "updateFeedItemMenu". Renaming a key therefore leaves its id as it is.
 */
export const updatesMessages = defineMessages<Values>({
  todayUpdates: { id: 'omv.containers.updates.todayUpdates', defaultMessage: "Today's updates" },
  previousUpdates: {
    id: 'omv.containers.updates.previousUpdates',
    defaultMessage: 'Previous updates',
  },
  all: { id: 'omv.containers.updates.all', defaultMessage: 'All' },
  headerDescription: {
    id: 'omv.containers.updates.headerDescription',
    defaultMessage:
      'Get the latest updates and news about COVID-19 from the Government of Velmora and your local health authority.',
  },
  showMore: { id: 'omv.containers.updates.showMore', defaultMessage: 'Show {count} more updates' },
  updatesFeedDescription: {
    id: 'omv.containers.updates.updatesFeedDescription',
    defaultMessage: 'Updates feed',
  },
  title: { id: 'omv.containers.updates.singleUpdate.title', defaultMessage: 'Recent Update' },
  menuAriaLabel: {
    id: 'omv.containers.updates.updateFeedItemMenu.ariaLabel',
    defaultMessage: 'See available options for the selected item',
  },
  readThis: {
    id: 'omv.containers.updates.updateFeedItemMenu.readThis',
    defaultMessage: 'Read this COVID-19 update',
  },
});
