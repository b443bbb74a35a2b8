/*
 * Binds a labelled input to one field of the surrounding form. The `model` path links the value,
 * its validators and the errors shown below the input, and `showValidation` decides when those
 * errors become visible.
 */
import { styled } from '@mui/material/styles';
import { type ComponentPropsWithRef, type ReactNode, useId } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { useField, useFieldErrors, type Validators } from '@/core/forms';
import { type ErrorMessages, ValidationErrors } from '@/inputs';
import { checkEmail, isNotEmpty } from '@/questionnaire/validators';
import { inputLook, Label } from '@/ui';

const Input = styled('input')(inputLook);

/**
 * Adds an asterisk to the label if the input is required. The empty text after the slash is its
 * spoken alternative, because the `required` attribute already tells screen readers.
 */
const Field = styled('div')(({ theme }) => ({
  textAlign: 'start',
  '& label': { marginBottom: theme.spacing(0.5) },
  '&:has(:required) label::after': { content: '" *" / ""' },
}));

const emailValidators = { required: isNotEmpty, email: checkEmail } as Validators;

type Props = ComponentPropsWithRef<'input'> & {
  /** Path of the value within the form's model, such as ".password". */
  model: string;
  label: MessageDescriptor;
  validators?: Validators;
  showValidation?: boolean;
  errorMessages?: ErrorMessages;
  help?: ReactNode;
};

/** A labelled field of the account forms. */
export function TextInput(props: Props) {
  // The remaining props are spread last on the input and win over the ones set here, so passing
  // `id`, `value` or `onChange` would cut the link to the label or the form.
  const { model, label, validators, showValidation, errorMessages, help, ...input } = props;
  const id = useId();
  const { value = '', change, leave } = useField<string>(model, { validators });
  const isInvalid = useFieldErrors(model).length > 0 && showValidation;
  return (
    <Field>
      <Label htmlFor={id} text={label} />
      <Input
        id={id}
        value={value}
        onChange={({ target }) => change(target.value)}
        onBlur={leave}
        aria-invalid={isInvalid}
        aria-describedby={`${id}-notes`}
        {...input}
      />
      <div id={`${id}-notes`}>
        <div aria-live="polite">
          <ValidationErrors
            model={model}
            showValidation={showValidation}
            messages={errorMessages}
          />
        </div>
        {help}
      </div>
    </Field>
  );
}

/**
 * Presets come before the spread, so a caller's own `validators` replace both e-mail checks
 * instead of adding to them.
 */
export function EmailInput(props: Props) {
  return <TextInput type="email" autoComplete="email" validators={emailValidators} {...props} />;
}
