import { styled } from '@mui/material/styles';
import { type ComponentProps, type FocusEvent, useRef, useState } from 'react';
import { LinkButton } from '../../buttons/LinkButton';
import { KitText } from '../../text/KitText';
import type { TextOrMessage } from '../../text/message';
import { inputLook } from '../inputLook';

const Input = styled('input')(inputLook);

const Suggestion = styled('p')(({ theme }) => ({
  margin: '8px 0 0',
  fontSize: '0.75rem',
  '& > button': { color: theme.palette.primary.main, textDecoration: 'underline' },
}));

type Props = Omit<ComponentProps<'input'>, 'value' | 'onChange' | 'ref'> & {
  value?: string;
  onChange: (address: string) => void;
  /** Rendered before the suggested address. Without it nothing is suggested. */
  suggestionText?: TextOrMessage;
};

/** An e-mail input that checks the address on blur and suggests a corrected one. */
export function EmailSuggestionField({
  value = '',
  onChange,
  onBlur,
  suggestionText,
  ...input
}: Props) {
  const [suggestion, setSuggestion] = useState('');
  const field = useRef<HTMLInputElement>(null);
  /** The address that is being checked. */
  const checked = useRef<string>(undefined);

  const check = (event: FocusEvent<HTMLInputElement>) => {
    onBlur?.(event);
    checked.current = value;
    // Offline the code of `suggestEmail` may fail to load. Then the field suggests nothing.
    import('./suggestEmail').then(
      ({ suggestEmail }) => {
        if (checked.current === value) setSuggestion(suggestEmail(value));
      },
      () => {},
    );
  };
  const accept = () => {
    // The click on the suggestion blurred the input, which started a check of the old address.
    // Without `checked` the result of that check is ignored.
    checked.current = undefined;
    onChange(suggestion);
    setSuggestion('');
    field.current?.focus();
  };

  return (
    <div>
      <Input
        {...input}
        ref={field}
        type="email"
        value={value}
        onChange={({ target }) => onChange(target.value)}
        onBlur={check}
      />
      <div role="status">
        {suggestion && suggestionText && (
          <Suggestion data-qa-id="suggestion-container">
            <KitText text={suggestionText} /> <LinkButton onClick={accept}>{suggestion}</LinkButton>
            ?
          </Suggestion>
        )}
      </div>
    </div>
  );
}
