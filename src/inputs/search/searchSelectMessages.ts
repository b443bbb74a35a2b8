/*
 * Defines the texts of the value set search field. The noun of the result text follows `count`: 1
 * gives "1 search result", 0 and 3 give "0 search results" and "3 search results".
 */
import { defineMessages } from 'react-intl';

export const searchSelectMessages = defineMessages({
  search: { id: 'app.components.FormInputs.choice.searchSelect.search', defaultMessage: 'Search' },
  placeholder: {
    id: 'app.components.FormInputs.choice.searchSelect.placeholder',
    defaultMessage: 'Select an option',
  },
  searchResultsText: {
    id: 'app.components.FormInputs.choice.searchSelect.searchResultsText',
    defaultMessage: '{count} search {count, plural, one {result} other {results}}',
  },
  loadingText: {
    id: 'app.components.FormInputs.choice.searchSelect.loadingText',
    defaultMessage: 'Loading...',
  },
});
