import type { FormInputProps } from './inputProps';
import { findInput } from './inputsByType';
import { DispatcherContext } from './MemberFormInput';
import { RowInput } from './RowInput';

/**
 * Renders the input for an answer of the given `type`, bound to the form at `model`, with its
 * errors.
 */
export function FormInput(props: FormInputProps) {
  return (
    <DispatcherContext value={FormInput}>
      <RowInput {...props} row={findInput(props.type)} />
    </DispatcherContext>
  );
}
