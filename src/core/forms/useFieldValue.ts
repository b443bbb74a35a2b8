import { useMemo, useSyncExternalStore } from 'react';
import { type FieldPath, resolvePath } from './fieldPath';
import { toPlain } from './fieldValue';
import { useFormScope } from './formScope';

/** The field's value as plain objects and arrays. Nothing checks that it has the type `Value`. */
export function useFieldValue<Value>(model: FieldPath): Value | undefined {
  const stored = useStoredValue(model);
  return useMemo(() => toPlain(stored), [stored]) as Value | undefined;
}

/** The field's value as it is stored, which may be an immutable collection. */
export function useStoredValue(model: FieldPath): unknown {
  const { store, base } = useFormScope();
  const path = resolvePath(base, model);
  return useSyncExternalStore(
    (listener) => store.subscribe(path, listener),
    () => store.valueAt(path),
  );
}
