/*
 * Holds the texts of the search feature and merges them with those of the search button, so that
 * callers need a single object. Each entry pairs a translation id with an English default text.
 */
import { defineMessages, type NoMessageValues } from 'react-intl';
import { searchButtonMessages } from '@/shell/appBar';

/**
 * The keys in the record are texts without placeholders. A placeholder added to a text below must
 * be added here too.
 */
type Values = Record<
  | 'searchPlaceholderText'
  | 'clearSearchText'
  | 'noSearchResultsTitle'
  | 'noSearchResultsHint'
  | 'resourcesHeading'
  | 'updatesHeading'
  | 'vaccineFaqHeading',
  NoMessageValues
> & {
  /**
   * `count` is printed and also selects the plural form: in English, 1 gives "1 search result",
   * while 0 and 5 give "0 search results" and "5 search results".
   */
  searchResultsLabel: { count: number };
  /**
   * The value is inserted unchanged, so it must already be in the reader's language: "updates"
   * gives "Search updates".
   */
  searchLabel: { type: string };
  searchExit: { type: string };
  searchPlaceholder: { type: string };
};

/**
 * The spread order matters: on a shared key, the entry defined here replaces the one from the
 * search button.
 */
export const searchMessages = {
  ...searchButtonMessages,
  ...defineMessages<Values>({
    searchPlaceholderText: {
      id: 'omv.containers.search.searchPlaceholderText',
      defaultMessage: 'Search',
    },
    clearSearchText: { id: 'omv.containers.search.clearSearchText', defaultMessage: 'Clear' },
    noSearchResultsTitle: {
      id: 'omv.containers.search.noSearchResultsTitle',
      defaultMessage: 'No search results',
    },
    noSearchResultsHint: {
      id: 'omv.containers.search.noSearchResultsHint',
      defaultMessage: 'Try searching another keyword.',
    },
    searchResultsLabel: {
      id: 'omv.containers.search.searchResultsLabel',
      defaultMessage: '{count} search {count, plural, one {result} other {results}}',
    },
    resourcesHeading: {
      id: 'omv.containers.search.searchTypes.resourcesHeading',
      defaultMessage: 'Resources search',
    },
    updatesHeading: {
      id: 'omv.containers.search.searchTypes.updatesHeading',
      defaultMessage: 'Updates search',
    },
    vaccineFaqHeading: {
      id: 'omv.containers.search.searchTypes.vaccineFaqHeading',
      defaultMessage: 'Vaccines FAQ search',
    },
    searchLabel: {
      id: 'omv.containers.search.searchTypes.searchLabel',
      defaultMessage: 'Search {type}',
    },
    searchExit: {
      id: 'omv.containers.search.searchTypes.searchExit',
      defaultMessage: 'Return to {type} page',
    },
    searchPlaceholder: {
      id: 'omv.containers.search.searchTypes.searchPlaceholder',
      defaultMessage: 'Type here to search {type}',
    },
  }),
};
