/*
 * Lets the user type a postal code and stores it in its normal form. The raw text stays in local
 * state, and both the error and the state of the button are derived from it on each render. Saving
 * dispatches the code, empties the field and then calls onSaved.
 */
import FormControl from '@mui/material/FormControl';
import FormHelperText from '@mui/material/FormHelperText';
import OutlinedInput from '@mui/material/OutlinedInput';
import { styled } from '@mui/material/styles';
import { type FormEvent, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectPostalCode, setPostalCode } from '@/state';
import { appCommonMessages, Button, Label } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { settingsMessages } from '../settingsMessages';
import { formatPostalCode } from './formatPostalCode';

const Form = styled('form')(({ theme }) => ({
  display: 'grid',
  justifyItems: 'start',
  gap: theme.spacing(2),
}));

const Field = styled('div')({ width: '100%' });

/**
 * Links the input to its error text through aria-describedby, which is set only while that text is
 * rendered.
 */
const errorId = 'postalCodeInput-error';

export function PostalCodeForm({ onSaved }: { onSaved: () => void }) {
  const dispatch = useAppDispatch();
  const hasPostalCode = Boolean(useAppSelector(selectPostalCode));
  const [typed, setTyped] = useState('');
  // Set on blur or Enter and not reset, so that nobody sees an error while still typing a first
  // code.
  const [wasLeft, setWasLeft] = useState(false);
  // Undefined until the text is a complete code: "d1f" gives undefined, "d1f-2q3" gives "D1F 2Q3".
  const postalCode = formatPostalCode(typed);
  // A blank field is not an error, though it keeps the button disabled.
  const isInvalid = wasLeft && typed.trim() !== '' && !postalCode;

  function save(event: FormEvent): void {
    event.preventDefault();
    // Narrows the type for the dispatch, and keeps an incomplete code out of the store however the
    // submit came about.
    if (!postalCode) return;
    dispatch(setPostalCode(postalCode));
    // The parent may keep the form mounted after a save, and the old text would then still be
    // there.
    setTyped('');
    onSaved();
  }

  return (
    <Form onSubmit={save}>
      <Field>
        <Label
          htmlFor="postalCodeInput"
          text={
            hasPostalCode
              ? settingsMessages.postalCodeUpdateDialogDescription
              : settingsMessages.postalCodeDialogDescription
          }
        />
        <FormControl fullWidth error={isInvalid}>
          <OutlinedInput
            id="postalCodeInput"
            autoComplete="postal-code"
            aria-describedby={isInvalid ? errorId : undefined}
            value={typed}
            onChange={(event) => setTyped(event.target.value)}
            onBlur={() => setWasLeft(true)}
            // Enter submits nothing while the button is disabled.
            onKeyDown={({ key }) => key === 'Enter' && setWasLeft(true)}
          />
          {isInvalid && (
            <FormHelperText id={errorId}>
              <FormattedMessage {...appCommonMessages.invalid} />
            </FormHelperText>
          )}
        </FormControl>
      </Field>
      <Button.Primary
        type="submit"
        disabled={!postalCode}
        text={hasPostalCode ? settingsMessages.update : commonMessages.add}
      />
    </Form>
  );
}
