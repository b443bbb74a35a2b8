import { styled } from '@mui/material/styles';
import { useId, useMemo } from 'react';
import type { FormInputProps } from './inputProps';
import { findInput } from './inputRegistry';
import { UnsupportedInput } from './UnsupportedInput';
import { ValidationErrors } from './ValidationErrors';

const Frame = styled('div')({ outline: 'none' });

/** The input for an answer of the given type, with its errors, at its place in the form. */
export function FormInput({
  type,
  linkId,
  wrapperClassName,
  errorComponent,
  debounce = 300,
  validators,
  ...input
}: FormInputProps) {
  const ownId = useId();
  const errorsId = `${input.labelId ?? ownId}-errors`;
  const row = findInput(type);
  // The form takes another object for other rules.
  const allValidators = useMemo(
    () => (row?.validators ? { ...validators, ...row.validators } : validators),
    [row, validators],
  );

  return (
    <Frame id={`${linkId ?? ownId}-noFocus`} className={wrapperClassName} tabIndex={-1}>
      <ValidationErrors
        model={input.model}
        showValidation={input.showValidation}
        messages={input.messages}
        noDefaultMessage={row?.showsOwnMessages}
        component={errorComponent}
        id={errorsId}
      />
      {row ? (
        row.render({
          ...input,
          debounce: row.isTyped ? debounce : undefined,
          validators: allValidators,
          errorsId,
        })
      ) : (
        <UnsupportedInput type={type} />
      )}
    </Frame>
  );
}
