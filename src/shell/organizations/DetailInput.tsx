/*
 * Adds the error look of the organisation forms to the shared LabelledInput. The error descriptor
 * becomes a ready-made line passed as errors, while the label and the input attributes go through
 * unchanged.
 */
import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { LabelledInput } from '../widgets';

const Field = styled(LabelledInput)(({ theme }) => ({
  marginBottom: theme.spacing(2),
  '& [aria-invalid=true]': { borderColor: theme.palette.error.main },
}));

const ErrorLine = styled('div')(({ theme }) => ({
  marginTop: theme.spacing(0.5),
  color: theme.palette.error.main,
}));

type Props = ComponentPropsWithRef<'input'> & {
  label: MessageDescriptor;
  error?: MessageDescriptor;
};

/** A field of the forms with which people join an organisation. */
export function DetailInput({ error, ...input }: Props) {
  const errors = error && (
    <ErrorLine>
      <FormattedMessage {...error} />
    </ErrorLine>
  );
  // Without an error, aria-invalid is false and errors is undefined, so neither the red border nor
  // the line appears.
  return <Field aria-invalid={Boolean(error)} errors={errors} {...input} />;
}
