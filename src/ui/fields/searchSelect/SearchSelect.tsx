import { styled } from '@mui/material/styles';
import type { FocusEvent, FocusEventHandler } from 'react';
import { KitText } from '../../text/KitText';
import type { Message } from '../../text/message';
import { zIndex } from '../../theme/zIndex';
import { type SearchInputProps, SearchSelectInput } from './SearchSelectInput';
import { SearchSelectOption } from './SearchSelectOption';
import { SearchSelectProvider, type SearchSource } from './SearchSelectProvider';
import {
  type SearchOption,
  useSearchSelectDispatch,
  useSearchSelectState,
} from './searchSelectState';

const Frame = styled('div')({ position: 'relative' });

const Popup = styled('div')<{ $isOpen: boolean }>(({ theme, $isOpen }) => ({
  position: 'absolute',
  insetInline: 0,
  zIndex: zIndex.modal,
  display: 'flex',
  flexDirection: 'column',
  boxSizing: 'border-box',
  maxHeight: 300,
  overflow: 'hidden',
  border: $isOpen ? `1px solid ${theme.palette.grey[600]}` : 0,
  borderTop: 0,
  borderRadius: '0 0 8px 8px',
  backgroundColor: theme.palette.background.paper,
}));

const Status = styled('div')(({ theme }) => ({
  color: theme.palette.text.secondary,
  '&:not(:empty)': { padding: '12px 12px 9px' },
}));

const List = styled('ul')({ margin: 0, padding: '3px 0', overflowY: 'auto', listStyle: 'none' });

type Props<Option> = SearchSource<Option> &
  SearchInputProps & {
    /** A message gets the number of options as `count`. */
    searchResultsMessage: string | Message;
    loadingMessage?: string | Message;
    /** Called when the focus leaves the whole field. */
    onBlur?: FocusEventHandler;
  };

/**
 * A combobox that leaves the search to its caller. Enter or the search button starts the search,
 * and the caller passes the results as `options`.
 */
export function SearchSelect<Option extends SearchOption>(props: Props<Option>) {
  return (
    <SearchSelectProvider {...props}>
      <SearchSelectParts {...props} />
    </SearchSelectProvider>
  );
}

function SearchSelectParts<Option extends SearchOption>(props: Props<Option>) {
  const { options, loading, loadingMessage, searchResultsMessage: results } = props;
  const { listIsOpen, searchSelectId, numberOfOptions: count } = useSearchSelectState();
  const { handleBlur } = useSearchSelectDispatch();
  const shown = listIsOpen && !loading ? options : [];
  const resultsText = typeof results === 'string' ? results : { ...results, values: { count } };

  const leave = (event: FocusEvent) => {
    if (event.currentTarget.contains(event.relatedTarget)) return;
    handleBlur();
    props.onBlur?.(event);
  };

  return (
    <Frame onBlur={leave}>
      <SearchSelectInput {...props} />
      {/* Keeps the focus in the input, since the clicked option is removed after the choice. */}
      <Popup $isOpen={listIsOpen} onMouseDown={(event) => event.preventDefault()}>
        <Status role="status">
          {listIsOpen && <KitText text={loading ? loadingMessage : resultsText} />}
        </Status>
        <List
          role="listbox"
          id={searchSelectId}
          aria-labelledby={props['aria-labelledby']}
          aria-label={props['aria-label']}
          hidden={shown.length === 0}
          tabIndex={-1}
        >
          {shown.map((option, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two options may have the same value.
            <SearchSelectOption key={`${option.value}-${index}`} option={option} index={index} />
          ))}
        </List>
      </Popup>
    </Frame>
  );
}
