/*
 * Draws one search result, with the part of its label that matches the search term in bold. A
 * click chooses the option by its index. The row's id is built from the same list id and index as
 * the input's `aria-activedescendant`, so the two must change together.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { formatMessageOrString } from '../../text/formatMessageOrString';
import { focusRing } from '../../theme/focusRing';
import { onHover } from '../../theme/onHover';
import {
  type SearchOption,
  useSearchSelectDispatch,
  useSearchSelectState,
} from './searchSelectState';

/**
 * The highlight depends on `aria-selected`, so what is seen and what is announced agree.
 */
const Row = styled('li')(({ theme }) => ({
  margin: '0 3px',
  padding: '12px 9px',
  cursor: 'pointer',
  [onHover]: { '&:hover': { backgroundColor: theme.palette.grey[300] } },
  '&[aria-selected=true]': {
    ...focusRing(theme),
    position: 'relative',
    backgroundColor: theme.palette.grey[300],
  },
}));

/**
 * Runs as a ref when the row becomes the marked one. Being the same function on each render, it
 * does not scroll again until the mark moves; `nearest` leaves a fully visible row in place.
 */
const scrollIntoView = (row: HTMLElement | null) => row?.scrollIntoView({ block: 'nearest' });

export function SearchSelectOption({ option, index }: { option: SearchOption; index: number }) {
  const { searchSelectId, searchTerm, focusedIndex } = useSearchSelectState();
  const { selectOption } = useSearchSelectDispatch();
  const label = formatMessageOrString(useIntl(), option.label);
  const isFocused = index === focusedIndex;

  // For the label "Blue cheese" and the term "che", `start` is 5 and `end` is 8. Without a term or
  // a match, -1 leaves the label plain.
  const start = searchTerm ? label.toLowerCase().indexOf(searchTerm.toLowerCase()) : -1;
  const end = start + searchTerm.length;
  return (
    <Row
      ref={isFocused ? scrollIntoView : undefined}
      role="option"
      id={`${searchSelectId}-${index}`}
      aria-selected={isFocused}
      tabIndex={-1}
      onClick={() => selectOption(index)}
    >
      {start < 0 ? (
        label
      ) : (
        <>
          {label.slice(0, start)}
          <b>{label.slice(start, end)}</b>
          {label.slice(end)}
        </>
      )}
    </Row>
  );
}
