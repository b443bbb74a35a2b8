/*
 * Connects a labelled input of the account forms to the value and the errors kept under its
 * `model` path. Typing calls `change`, leaving the field calls `leave`, and `showValidation`
 * decides whether the field is marked as invalid. `EmailInput` is the same field with the rules
 * and browser settings for e-mail addresses preset.
 */
import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef, ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { useField, useFieldErrors, type Validators } from '@/core/forms';
import { type ErrorMessages, ValidationErrors } from '@/inputs';
import { checkEmail, isNotEmpty } from '@/questionnaire/validators';
import { LabelledInput } from '../widgets';

/**
 * The empty text after the slash is the alternative for screen readers, which therefore skip the
 * asterisk.
 */
const Field = styled(LabelledInput)({
  textAlign: 'start',
  '&:has(:required) label::after': { content: '" *" / ""' },
});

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

/** A field of the account forms. */
export function AccountInput(props: Props) {
  const { model, validators, showValidation, errorMessages, ...input } = props;
  const { value = '', change, leave } = useField<string>(model, { validators });
  const isInvalid = useFieldErrors(model).length > 0 && showValidation;
  return (
    <Field
      value={value}
      onChange={({ target }) => change(target.value)}
      onBlur={leave}
      aria-invalid={isInvalid}
      errors={
        <ValidationErrors model={model} showValidation={showValidation} messages={errorMessages} />
      }
      {...input}
    />
  );
}

/**
 * `props` come last, so a caller can override the preset type, autocompletion or validators.
 */
export function EmailInput(props: Props) {
  return <AccountInput type="email" autoComplete="email" validators={emailValidators} {...props} />;
}
