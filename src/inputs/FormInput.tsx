import type { FormInputProps } from './inputProps';
import { findInput } from './inputsByType';
import { DispatcherContext } from './MemberFormInput';
import { RowInput } from './RowInput';

/** The input for an answer of the given type, with its errors, at its place in the form. */
export function FormInput(props: FormInputProps) {
  return (
    <DispatcherContext value={FormInput}>
      <RowInput {...props} row={findInput(props.type)} />
    </DispatcherContext>
  );
}
