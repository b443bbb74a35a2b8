/*
 * Draws the text input with its clear and search buttons, and turns keys and clicks into the
 * operations of the surrounding `SearchSelectProvider`. The keyboard focus stays in the input
 * while the arrow keys move an index through the options, and `aria-activedescendant` tells screen
 * readers which option that is. Enter searches while the list is closed and chooses the marked
 * option while it is open.
 */
import { styled } from '@mui/material/styles';
import { type FocusEventHandler, type KeyboardEvent, type MouseEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { IconButton } from '../../buttons/IconButton';
import * as glyphs from '../../icons/glyphs';
import { formatMessageOrString } from '../../text/formatMessageOrString';
import type { Message } from '../../text/message';
import { focusRing } from '../../theme/focusRing';
import { inputLook } from '../inputLook';
import { useSearchSelectDispatch, useSearchSelectState } from './searchSelectState';

/**
 * The lower corners become square while the list is open, so that the popup joins on without a
 * gap. The rules for `span > button` reach only the search button, since the clear button sits
 * inside `Field`.
 */
const Row = styled('div')<{ $isOpen: boolean }>(({ theme, $isOpen }) => ({
  display: 'flex',
  '& input, & > span > button': { border: `1px solid ${theme.palette.grey[600]}`, borderRadius: 0 },
  '& input': { borderStartStartRadius: 8, borderEndStartRadius: $isOpen ? 0 : 8 },
  '& > span': { display: 'flex' },
  '& > span > button': {
    margin: 0,
    borderInlineStartWidth: 0,
    borderStartEndRadius: 8,
    borderEndEndRadius: $isOpen ? 0 : 8,
  },
}));

/**
 * The doubled `&&` raises the specificity above the button's own single-class styles. The clear
 * button is 44px high, so 22px above the middle centres it.
 */
const Field = styled('div')({
  position: 'relative',
  display: 'flex',
  flexGrow: 1,
  minWidth: 0,
  '&& > button': {
    position: 'absolute',
    zIndex: 1,
    insetInlineEnd: 4,
    top: 'calc(50% - 22px)',
    minWidth: 44,
    minHeight: 44,
    margin: 0,
  },
});

/**
 * The padding keeps text from running under the clear button, which takes up 44px plus its 4px
 * distance from the edge.
 */
const Input = styled('input')(inputLook, ({ theme }) => ({
  paddingInlineEnd: 50,
  textOverflow: 'ellipsis',
  '&:focus': { ...focusRing(theme), zIndex: 1 },
}));

export type SearchInputProps = {
  inputId?: string;
  'aria-labelledby'?: string;
  'aria-label'?: string;
  'aria-describedby'?: string;
  placeholderMessage: string | Message;
  /**
   * This and the next message are the accessible names of buttons that show only an icon.
   */
  clearButtonMessage: string | Message;
  searchButtonMessage: string | Message;
  loading?: boolean;
  disabled?: boolean;
  onFocus?: FocusEventHandler;
};

/**
 * `as const` keeps the literal action names, which the type of `dispatch` requires.
 */
const moves = { ArrowDown: 'focusNextOption', ArrowUp: 'focusPreviousOption' } as const;

export function SearchSelectInput(props: SearchInputProps) {
  const { loading, disabled } = props;
  const intl = useIntl();
  const input = useRef<HTMLInputElement>(null);
  const { searchTerm, focusedIndex, listIsOpen, searchSelectId, numberOfOptions } =
    useSearchSelectState();
  const { dispatch, selectOption, handleSearch, handleClear } = useSearchSelectDispatch();
  // While a search loads, the previous search's options are hidden, so Enter must not choose one.
  const hasFocusedOption =
    listIsOpen && !loading && focusedIndex >= 0 && focusedIndex < numberOfOptions;

  // Serves both the input and the search button, so the arrow keys lead from the button back into
  // the list.
  const moveFocus = (event: KeyboardEvent) => {
    if (event.key !== 'ArrowDown' && event.key !== 'ArrowUp') return;
    // Keeps the caret from jumping to the start or end of the text, even while the list is closed.
    event.preventDefault();
    if (!listIsOpen) return;
    // Coming from the search button, this fires the input's `onFocus`, which resets the index to
    // -1 before the move below. So ArrowDown starts at the first option and ArrowUp at the last.
    // If the input already has the focus, nothing is reset.
    input.current?.focus();
    dispatch({ type: moves[event.key], numberOfOptions });
  };
  const handleKey = (event: KeyboardEvent) => {
    moveFocus(event);
    // Closes the list but leaves the typed text.
    if (event.key === 'Escape') dispatch({ type: 'closeList' });
    if (event.key !== 'Enter') return;
    // Enter would submit the form around the field.
    event.preventDefault();
    // Editing the text closes the list, so Enter then starts a new search. In an open list without
    // a marked option, Enter does nothing.
    if (!listIsOpen) handleSearch();
    else if (hasFocusedOption) selectOption(focusedIndex);
  };
  // Safari does not focus a pressed button, which would count as leaving the field.
  const keepFocus = (event: MouseEvent) => {
    // A press in the input itself needs the browser's default, which places the caret and selects
    // text.
    if (event.target === input.current) return;
    event.preventDefault();
    input.current?.focus();
  };

  return (
    <Row $isOpen={listIsOpen} onMouseDown={keepFocus}>
      <Field>
        <Input
          ref={input}
          id={props.inputId}
          role="combobox"
          aria-haspopup="listbox"
          aria-controls={searchSelectId}
          aria-expanded={listIsOpen}
          aria-autocomplete="list"
          aria-activedescendant={hasFocusedOption ? `${searchSelectId}-${focusedIndex}` : ''}
          aria-labelledby={props['aria-labelledby']}
          aria-label={props['aria-label']}
          aria-describedby={props['aria-describedby']}
          autoComplete="off"
          enterKeyHint="search"
          placeholder={formatMessageOrString(intl, props.placeholderMessage)}
          disabled={disabled}
          value={searchTerm}
          onChange={({ target }) => dispatch({ type: 'setSearchTerm', payload: target.value })}
          onKeyDown={handleKey}
          onFocus={(event) => {
            props.onFocus?.(event);
            // No option is marked when the user enters the field, so Enter cannot choose one left
            // over from an earlier visit.
            dispatch({ type: 'setFocusedIndex', payload: -1 });
          }}
        />
        <IconButton.Secondary
          aria-label={formatMessageOrString(intl, props.clearButtonMessage)}
          disabled={disabled}
          onClick={() => {
            // Clearing also empties the text and closes the list; the focus then returns to the
            // input for the next term.
            handleClear();
            input.current?.focus();
          }}
        >
          <IconButton.SecondaryIcon icon={glyphs.times} />
        </IconButton.Secondary>
      </Field>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: handles the keys of the button in it. */}
      <span onKeyDown={moveFocus}>
        <IconButton.Secondary
          aria-label={formatMessageOrString(intl, props.searchButtonMessage)}
          disabled={disabled}
          onClick={handleSearch}
        >
          <IconButton.SecondaryIcon icon={glyphs.search} />
        </IconButton.Secondary>
      </span>
    </Row>
  );
}
