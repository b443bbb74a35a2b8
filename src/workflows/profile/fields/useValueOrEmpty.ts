import { useEffect } from 'react';
import {
  type FieldPath,
  formActions,
  useFieldValue,
  useFormScope,
  useResolvedModel,
} from '@/core/forms';

/** The field's value. Whenever it is absent it is built anew, which does not count as an edit. */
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
