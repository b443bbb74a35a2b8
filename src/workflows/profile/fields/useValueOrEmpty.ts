import { useEffect } from 'react';
import {
  type FieldPath,
  formActions,
  useFieldValue,
  useFormScope,
  useResolvedModel,
} from '@/core/forms';

/**
 * Returns the field's value. If it is missing, sets it to an empty one, without marking the form as
 * edited.
 */
export function useValueOrEmpty<Value>(
  model: FieldPath,
  buildEmpty: () => Value,
): Value | undefined {
  const { store } = useFormScope();
  const path = useResolvedModel(model);
  const value = useFieldValue<Value>(model);
  useEffect(() => {
    if (!store.valueAt(path))
      store.dispatch(formActions.change(path, buildEmpty(), { silent: true }));
  });
  return value;
}
