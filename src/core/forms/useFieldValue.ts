import { useSyncExternalStore } from 'react';
import { type FieldPath, resolvePath } from './fieldPath';
import { useFormScope } from './formScope';

/** The value as the form holds it; the type is the caller's promise about his own field. */
export function useFieldValue<Value>(model: FieldPath): Value | undefined {
  const { store, base } = useFormScope();
  const path = resolvePath(base, model);
  return useSyncExternalStore(
    (listener) => store.subscribe(path, listener),
    () => store.valueAt(path),
  ) as Value | undefined;
}
