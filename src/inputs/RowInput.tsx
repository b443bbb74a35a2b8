import { useId, useMemo } from 'react';
import type { FormInputProps } from './inputProps';
import type { InputRow } from './inputRow';
import { UnsupportedInput } from './UnsupportedInput';
import { ValidationErrors } from './ValidationErrors';

/**
 * Renders an input with its errors like `FormInput`, but the caller passes the `InputRow` as `row`.
 */
export function RowInput({
  row,
  type,
  linkId,
  wrapperClassName,
  errorComponent,
  debounce = 300,
  validators,
  ...input
}: FormInputProps & { row: InputRow | undefined }) {
  const ownId = useId();
  const errorsId = `${input.labelId ?? ownId}-errors`;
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
        row.render({
          ...input,
          debounce: row.isTyped ? debounce : undefined,
          validators: allValidators,
          errorsId: input.showValidation ? errorsId : input.errorsId,
        })
      ) : (
        <UnsupportedInput type={type} />
      )}
    </div>
  );
}
