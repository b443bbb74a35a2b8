/*
 * Combines a label, a native input and an error line, tied together by the id that the caller must
 * supply. The label points to the input, and the input points to the error line.
 */
import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { inputLook, Label } from '@/ui';

const Field = styled('div')(({ theme }) => ({
  marginBottom: theme.spacing(2),
  '& label': { marginBottom: theme.spacing(0.5) },
}));

const Input = styled('input')(inputLook, ({ theme }) => ({
  '&[aria-invalid=true]': { borderColor: theme.palette.error.main },
}));

const ErrorLine = styled('div')(({ theme }) => ({
  marginTop: theme.spacing(0.5),
  color: theme.palette.error.main,
}));

type Props = ComponentPropsWithRef<'input'> & {
  id: string;
  label: MessageDescriptor;
  error?: MessageDescriptor;
};

/** Uses a native input, because MUI's `TextField` would add its select and menu to the bundle. */
export function LabelledInput({ label, error, ...input }: Props) {
  const errorId = `${input.id}-error`;
  // The error line is rendered even when empty, because screen readers announce changes reliably
  // only in a live region that already exists. Attributes from the caller are spread last and so
  // override the two ARIA defaults.
  return (
    <Field>
      <Label htmlFor={input.id} text={label} />
      <Input aria-invalid={Boolean(error)} aria-describedby={errorId} {...input} />
      <ErrorLine id={errorId} aria-live="polite">
        {error && <FormattedMessage {...error} />}
      </ErrorLine>
    </Field>
  );
}
