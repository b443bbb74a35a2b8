/*
 * Holds the text and list state of one search field and shares it, with the operations on it,
 * through two contexts. The options and the chosen value stay with the caller: choosing, searching
 * and clearing each call the caller first and then update the local state.
 */
import { type ReactNode, useId, useReducer, useState } from 'react';
import { useIntl } from 'react-intl';
import { formatMessageOrString } from '../../text/formatMessageOrString';
import {
  closedList,
  type SearchOption,
  SearchSelectDispatchContext,
  SearchSelectStateContext,
  searchSelectReducer,
} from './searchSelectState';

export type SearchSource<Option> = {
  /** The results of the last search. */
  options: readonly Option[];
  /** Compared by identity: another object resets the text and closes the list. */
  value?: Option | null;
  onSearch: (term: string) => void;
  /** Called with null when the field is cleared. */
  onSelect: (option: Option | null) => void;
};

export function SearchSelectProvider<Option extends SearchOption>(
  props: SearchSource<Option> & { children: ReactNode },
) {
  const { options, value, onSearch, onSelect, children } = props;
  const intl = useIntl();
  const searchSelectId = `searchSelect${useId()}`;
  const label = value ? formatMessageOrString(intl, value.label) : '';
  const [state, dispatch] = useReducer(searchSelectReducer, { ...closedList, searchTerm: label });
  // This action also closes the list, so it serves for leaving the field too: an unfinished term
  // gives way to the label of the current value.
  const showLabel = () => dispatch({ type: 'setSearchTerm', payload: label });

  const [shownValue, setShownValue] = useState(value);
  // Updating during rendering makes React start over before it renders the children, so the old
  // label does not appear. Storing the new value ends the repetition.
  if (shownValue !== value) {
    setShownValue(value);
    showLabel();
  }

  const operations = {
    dispatch,
    selectOption: (index: number) => {
      const option = options[index];
      if (!option) return;
      onSelect(option);
      dispatch({ type: 'closeList' });
      // Choosing the current option again brings no new `value`, so the comparison above would not
      // restore its label.
      if (option === value) showLabel();
    },
    handleSearch: () => {
      onSearch(state.searchTerm);
      // The list opens before the results arrive, which lets the popup show the loading message.
      dispatch({ type: 'openList' });
    },
    handleClear: () => {
      onSelect(null);
      dispatch({ type: 'clear' });
    },
    handleBlur: showLabel,
  };
  return (
    <SearchSelectStateContext value={{ ...state, searchSelectId, numberOfOptions: options.length }}>
      <SearchSelectDispatchContext value={operations}>{children}</SearchSelectDispatchContext>
    </SearchSelectStateContext>
  );
}
