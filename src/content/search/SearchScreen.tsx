import { useState } from 'react';
import { useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/routing';
import type { SearchType } from '@/shell/appBar';
import { NotFoundPage, Screen } from '@/shell/frame';
import { Container } from '@/ui';
import { TitleBar } from '../feedWidgets';
import { SearchField } from './SearchField';
import { SearchResultsScreen } from './SearchResultsScreen';
import { searchMessages } from './searchMessages';

const exits: Record<SearchType, string> = {
  resources: '/resources',
  updates: '/updates',
  vaccineFaq: '/vaccines/faq',
};

const isSearchType = (type: string | null): type is SearchType =>
  Object.keys(exits).includes(type ?? '');

const SearchHeader = ({ type }: { type: SearchType }) => (
  <TitleBar title={searchMessages[`${type}Heading`]} to={exits[type]} timesIcon />
);

export function SearchScreen({ location }: ScreenProps) {
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  const [{ searchText, isSubmitted }, setSearch] = useState({ searchText: '', isSubmitted: false });
  const type = new URLSearchParams(location.search).get('type');
  if (!isSearchType(type)) return <NotFoundPage />;

  function submit(): void {
    logEvent(AnalyticsEventName.termSearched, { searchText, type });
    setSearch({ searchText, isSubmitted: true });
  }

  return (
    <Screen title={searchMessages[`${type}Heading`]}>
      <SearchHeader type={type} />
      <main>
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
      </main>
    </Screen>
  );
}

export default SearchScreen;
