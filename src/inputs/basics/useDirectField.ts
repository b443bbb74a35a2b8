import { formActions, useField, useFormScope, useResolvedModel } from '@/core/forms';
import type { InputProps } from '../inputProps';

/**
 * Connects an input without typed text, such as a file or a diagram, to the form. `write` changes
 * the form at once, without a debounce.
 */
export function useDirectField<Value>({ model, validators, onChange }: InputProps) {
  const { store } = useFormScope();
  const resolvedModel = useResolvedModel(model);
  const { value } = useField<Value | null>(model, { validators });
  const write = (changed: Value | null) => {
    store.dispatch(formActions.change(resolvedModel, changed));
    onChange?.(changed);
  };
  return { value, write, store, resolvedModel };
}
