import { useEffect, useState } from 'react';
import { type FieldPath, resolvePath } from './fieldPath';
import { formActions } from './formActions';
import { useFormScope } from './formScope';
import { createPendingWrite } from './pendingWrites';
import { useFieldValue } from './useFieldValue';
import type { Validators } from './validation';

export type FieldOptions<Value> = {
  /** Milliseconds without a further change before the form gets the value. */
  pause?: number;
  validators?: Validators;
  /** Hears each value that a person gave, also the same one again. */
  onChange?: (value: Value) => void;
};

export type Field<Value> = {
  /** What the person sees: also what the form does not hold yet. */
  value: Value | undefined;
  change: (value: Value) => void;
  /** Writes at once and remembers that the person was here. */
  leave: () => void;
};

export function useField<Value>(
  model: FieldPath,
  { pause = 0, validators, onChange }: FieldOptions<Value> = {},
): Field<Value> {
  const { store, base } = useFormScope();
  const path = resolvePath(base, model);
  const stored = useFieldValue<Value>(model);
  const [pending] = useState(createPendingWrite);
  const [typed, setTyped] = useState<{ value: Value; over: Value | undefined } | null>(null);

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

  return {
    // A value that came from elsewhere meanwhile wins over the one being typed.
    value: typed && Object.is(typed.over, stored) ? typed.value : stored,
    change: (value) => {
      const over = store.valueAt(path) as Value | undefined;
      setTyped({ value, over });
      pending.schedule(() => {
        if (Object.is(store.valueAt(path), over)) write(value);
        else setTyped(null);
      }, pause);
    },
    leave: () => {
      pending.settle();
      store.dispatch(formActions.touch(path));
    },
  };
}
