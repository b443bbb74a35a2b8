/*
 * Provides the two parts of a postal code search: the input field and the status of the lookup.
 * They don't know each other; the screen that uses them receives the submitted code, runs the
 * lookup and passes it to the status.
 */
import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { SearchField, SearchResultHeading, searchMessages } from '@/content/search';
import { LoadFailure } from '@/shell/widgets';
import { appCommonMessages, SmallText, Spinner } from '@/ui';
import type { Lookup } from './useLookup';
import { vaccineMessages } from './vaccineMessages';

type FieldProps = {
  initialValue?: string;
  onSubmit: (postalCode: string) => void;
  onClear?: () => void;
};

/**
 * Typing changes only the local text, so the parent hears of a code when it is submitted, without
 * spaces at its ends. `initialValue` is read on the first render only; a later change of it does
 * not alter the field.
 */
export function PostalCodeField({ initialValue = '', onSubmit, onClear }: FieldProps) {
  const { formatMessage } = useIntl();
  const [text, setText] = useState(initialValue);
  return (
    <SearchField
      id="search-input"
      label={formatMessage(vaccineMessages.postalCodeDescription)}
      placeholder={formatMessage(vaccineMessages.postalCodeSearchPlaceholder)}
      submitLabel={formatMessage(searchMessages.searchPlaceholderText)}
      value={text}
      onChange={setText}
      onSubmit={() => onSubmit(text.trim())}
      onClear={onClear}
    />
  );
}

const Waiting = styled('div')(({ theme }) => ({
  display: 'grid',
  justifyItems: 'center',
  gap: theme.spacing(1),
  marginTop: theme.spacing(2.5),
}));

/**
 * Accepts a lookup of any value, because only its status and `retry` are used; the caller counts
 * the results. The `status` element stays in place while its content changes, since screen readers
 * announce changes within an existing live region.
 */
type StatusProps = { lookup: Lookup<unknown>; count: number; failure: MessageDescriptor };

/**
 * Shows whether a search is loading, has failed or has results. It leaves the search field usable,
 * so that a slow search can be replaced by another.
 */
export const SearchStatus = ({ lookup, count, failure }: StatusProps) => (
  <>
    <div role="status">
      {lookup.status === 'loading' && (
        <Waiting>
          <Spinner extraSmall />
          <SmallText text={appCommonMessages.loadingDotDotDot} />
        </Waiting>
      )}
      {lookup.status === 'ready' && <SearchResultHeading resultsCount={count} />}
    </div>
    {lookup.status === 'failed' && <LoadFailure message={failure} retry={lookup.retry} />}
  </>
);
