import { formActions, useField, useFormScope, useResolvedModel } from '@/core/forms';
import type { InputProps } from '../inputProps';

/** A field for values that are not typed: `write` reaches the form at once, even during a press. */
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
