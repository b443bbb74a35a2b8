import { styled } from '@mui/material/styles';
import { type ComponentPropsWithRef, type ReactNode, useId } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { inputLook, Label } from '@/ui';

const Input = styled('input')(inputLook);

const Field = styled('div')(({ theme }) => ({
  '& label': { marginBottom: theme.spacing(0.5) },
}));

type Props = ComponentPropsWithRef<'input'> & {
  label: MessageDescriptor;
  /** What is wrong with the value. Screen readers announce it as soon as it appears. */
  errors?: ReactNode;
  help?: ReactNode;
};

/**
 * A text field with its label and notes. It uses a native input, because MUI's `TextField` would add
 * its select and menu to the bundle.
 */
export function LabelledInput({ label, errors, help, className, ...input }: Props) {
  const ownId = useId();
  const { id = ownId } = input;
  return (
    <Field className={className}>
      <Label htmlFor={id} text={label} />
      <Input id={id} aria-describedby={`${id}-notes`} {...input} />
      <div id={`${id}-notes`}>
        <div aria-live="polite">{errors}</div>
        {help}
      </div>
    </Field>
  );
}
