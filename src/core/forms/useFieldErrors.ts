import { useSyncExternalStore } from 'react';
import { type FieldPath, resolvePath } from './fieldPath';
import { useFormScope } from './formScope';

const separator = '\n';

/** The keys of the field's failing validators; by default also those of its descendants. */
export function useFieldErrors(model: FieldPath, { withInner = true } = {}): string[] {
  const { store, base } = useFormScope();
  const path = resolvePath(base, model);
  // Joined to a string, so that equal errors are the same snapshot.
  const keys = useSyncExternalStore(
    (listener) => store.subscribeErrors(path, listener),
    () => store.errorsAt(path, withInner).join(separator),
  );
  return keys === '' ? [] : keys.split(separator);
}
