import { useEffect, useMemo, useState } from 'react';
import { type FieldPath, resolvePath } from './fieldPath';
import { toPlain } from './fieldValue';
import { formActions } from './formActions';
import { useFormScope } from './formScope';
import { createPendingWrite } from './pendingWrites';
import { useStoredValue } from './useFieldValue';
import type { Validators } from './validation';

type FieldOptions<Value> = {
  /** Milliseconds to wait after the last change before the form gets the value. */
  debounce?: number;
  validators?: Validators;
  /** Called with each value that the user enters, even an unchanged one. */
  onChange?: (value: Value) => void;
};

type Field<Value> = {
  /** The value as plain objects and arrays. Includes a change that is still debounced. */
  value: Value | undefined;
  change: (value: Value) => void;
  /** Writes a debounced change now and marks the field as touched. */
  leave: () => void;
};

export function useField<Value>(
  model: FieldPath,
  { debounce = 0, validators, onChange }: FieldOptions<Value> = {},
): Field<Value> {
  const { store, base } = useFormScope();
  const path = resolvePath(base, model);
  const stored = useStoredValue(model);
  const [pending] = useState(createPendingWrite);
  const [typed, setTyped] = useState<{ value: Value; over: unknown } | null>(null);

  useEffect(
    () => (validators ? store.addValidators(path, validators) : undefined),
    [store, path, validators],
  );
  useEffect(() => pending.flush, [pending]);

  const write = (value: Value) => {
    store.dispatch(formActions.change(path, value));
    setTyped(null);
    onChange?.(value);
  };

  // If other code writes the field during the debounce, that value replaces the one being typed.
  const shown = typed && Object.is(typed.over, stored) ? typed.value : stored;
  const value = useMemo(() => toPlain(shown) as Value | undefined, [shown]);

  return {
    value,
    change: (value) => {
      const over = store.valueAt(path);
      setTyped({ value, over });
      pending.schedule(() => {
        if (Object.is(store.valueAt(path), over)) write(value);
        else setTyped(null);
      }, debounce);
    },
    leave: () => {
      pending.settle();
      store.dispatch(formActions.touch(path));
    },
  };
}
