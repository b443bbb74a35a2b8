/*
 * Joins the search field and the results on one screen and holds the state they share. The type in
 * the URL selects the label, the frame and the content to search.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/routing';
import { NotFoundPage } from '@/shell/frame';
import { Container } from '@/ui';
import { SearchField } from './SearchField';
import { readSearchType, SearchFrame } from './SearchFrame';
import { SearchResultsScreen } from './SearchResultsScreen';
import { searchMessages } from './searchMessages';

export function SearchScreen({ location }: ScreenProps) {
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  // Text and flag change in one update. Typing after a search resets the flag, which removes the
  // results until the next submit, so they always belong to a submitted text.
  const [{ searchText, isSubmitted }, setSearch] = useState({ searchText: '', isSubmitted: false });
  const type = readSearchType(location);
  // Must stay below the hooks, which have to run on every render.
  if (!type) return <NotFoundPage />;

  // Logs each submit, even if the text is empty or unchanged.
  function submit(): void {
    logEvent(AnalyticsEventName.termSearched, { searchText, type });
    setSearch({ searchText, isSubmitted: true });
  }

  return (
    <SearchFrame type={type}>
      <Container.Basic>
        <SearchField
          id="search-input"
          label={formatMessage(searchMessages.searchLabel, {
            type: formatMessage(searchMessages[type]),
          })}
          value={searchText}
          onChange={(text) => setSearch({ searchText: text, isSubmitted: false })}
          onSubmit={submit}
        />
      </Container.Basic>
      {isSubmitted && <SearchResultsScreen location={location} searchText={searchText} />}
    </SearchFrame>
  );
}

export default SearchScreen;
