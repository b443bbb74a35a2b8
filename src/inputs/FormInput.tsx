import { useId, useMemo } from 'react';
import type { FormInputProps } from './inputProps';
import { findInput } from './inputsByType';
import { DispatcherContext } from './MemberFormInput';
import { UnsupportedInput } from './UnsupportedInput';
import { ValidationErrors } from './ValidationErrors';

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
  // Memoised: a new object would register the validators again.
  const allValidators = useMemo(
    () => (row?.validators ? { ...validators, ...row.validators } : validators),
    [row, validators],
  );

  return (
    <div
      id={`${linkId ?? ownId}-noFocus`}
      className={wrapperClassName}
      style={{ outline: 'none' }}
      // A screen moves the focus here when the answer is missing.
      tabIndex={-1}
    >
      <ValidationErrors
        model={input.model}
        showValidation={input.showValidation}
        messages={row?.takesMessages ? undefined : input.messages}
        noDefaultMessage={row?.showsOwnMessages}
        component={errorComponent}
        id={errorsId}
      />
      {row ? (
        <DispatcherContext value={FormInput}>
          {row.render({
            ...input,
            debounce: row.isTyped ? debounce : undefined,
            validators: allValidators,
            errorsId: input.showValidation ? errorsId : input.errorsId,
          })}
        </DispatcherContext>
      ) : (
        <UnsupportedInput type={type} />
      )}
    </div>
  );
}
