/*
 * Draws a search form whose text is owned by the parent. Typing and the clear button both report
 * through `onChange`, and the input changes only when the parent passes the new `value` back. The
 * Enter key and the search button both end in the form's submit event, so `onSubmit` is the one
 * place where a search starts.
 */
import IconButton from '@mui/material/IconButton';
import { styled } from '@mui/material/styles';
import { type FormEvent, useId, useRef } from 'react';
import { useIntl } from 'react-intl';
import { glyphs, InheritColourIcon } from '@/ui';
import { searchMessages } from './searchMessages';

const Label = styled('label')(({ theme }) => ({
  display: 'block',
  margin: theme.spacing(2.5, 0, 1),
  fontWeight: 'bold',
}));

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  border: `1px solid ${theme.palette.gray.mediumDark}`,
  borderRadius: theme.shape.borderRadius,
  backgroundColor: theme.palette.background.paper,
}));

/**
 * `minWidth: 0` lets the input shrink below its natural width, which keeps the buttons inside a
 * narrow row. Border and background come from `Row`.
 */
const Input = styled('input')(({ theme }) => ({
  flexGrow: 1,
  alignSelf: 'stretch',
  minWidth: 0,
  padding: theme.spacing(0, 1.5),
  border: 0,
  borderRadius: 'inherit',
  backgroundColor: 'transparent',
  color: 'inherit',
  font: 'inherit',
  fontSize: '1rem',
  '&:focus': { outline: `2px solid ${theme['button-boolean-focus']}` },
}));

/**
 * MUI gives its buttons the type `button` unless told otherwise, so the clear button does not
 * submit the form.
 */
const RowButton = styled(IconButton)({ width: 48, height: 48, fontSize: '1.125rem' });

const Separator = styled('span')(({ theme }) => ({
  width: 1,
  height: 28,
  backgroundColor: theme.palette.gray.medium,
}));

type Props = {
  label: string;
  /** Label of the search button. Defaults to the field's label. */
  submitLabel?: string;
  value: string;
  /** Also called with an empty string by the clear button. */
  onChange: (value: string) => void;
  /**
   * Gets no text, since the parent already holds it, and is called for an empty field too.
   */
  onSubmit: () => void;
  /**
   * Runs after `onChange('')`, for whatever the parent must reset besides the text.
   */
  onClear?: () => void;
  /**
   * Must be unique on the page, as it ties the label to the input. A generated id is used if it is
   * missing.
   */
  id?: string;
  placeholder?: string;
};

/** A search form: a labelled field with a clear button and a submit button. */
export function SearchField(props: Props) {
  const { label, submitLabel = label, value, onChange, onSubmit, onClear, id, placeholder } = props;
  const { formatMessage } = useIntl();
  const ownId = useId();
  const input = useRef<HTMLInputElement>(null);

  // The clear button disappears once the value is empty, and the keyboard focus would be lost with
  // it, so the focus moves to the input.
  function clear(): void {
    onChange('');
    onClear?.();
    input.current?.focus();
  }

  function submit(event: FormEvent): void {
    // Without this the browser would send the form itself and load the page anew.
    event.preventDefault();
    onSubmit();
  }

  return (
    <form onSubmit={submit}>
      <Label htmlFor={id ?? ownId}>{label}</Label>
      <Row>
        <Input
          ref={input}
          id={id ?? ownId}
          value={value}
          placeholder={placeholder ?? formatMessage(searchMessages.searchPlaceholderText)}
          enterKeyHint="search"
          autoComplete="off"
          onChange={(event) => onChange(event.target.value)}
        />
        {value && (
          <RowButton aria-label={formatMessage(searchMessages.clearSearchText)} onClick={clear}>
            <InheritColourIcon icon={glyphs.times} />
          </RowButton>
        )}
        <Separator />
        <RowButton type="submit" color="primary" aria-label={submitLabel}>
          <InheritColourIcon icon={glyphs.search} />
        </RowButton>
      </Row>
    </form>
  );
}
