import type { ComponentType, FocusEvent, SyntheticEvent } from 'react';
import type { FieldPath } from './fieldPath';
import { useField } from './useField';
import type { Validators } from './validation';

/** The props that `Control` passes to its input. */
export type BoundInputProps<Value> = {
  value?: Value;
  onChange: (change: Value | SyntheticEvent) => void;
  onBlur: (event?: FocusEvent) => void;
};

type OwnProps<Props> = Omit<Props, 'value' | 'onChange' | 'onBlur'>;
type ValueOf<Props> = Props extends { value?: infer Value } ? NonNullable<Value> : never;

type ControlProps<Props> = {
  model: FieldPath;
  component: ComponentType<Props>;
  /** Milliseconds to wait after the last change before the form gets the value. */
  debounce?: number;
  validators?: Validators;
  /** Called with each value that the user enters, even an unchanged one. */
  onChange?: (value: ValueOf<Props>) => void;
  onBlur?: (event: FocusEvent) => void;
  /** Props for the input. They override props of the same name that `Control` itself was given. */
  controlProps?: Partial<OwnProps<Props>>;
} & OwnProps<Props>;

/** Binds an input to a field of the form. */
export function Control<Props extends { value?: unknown }>({
  model,
  component,
  debounce,
  validators,
  onChange,
  onBlur,
  controlProps,
  ...inputProps
}: ControlProps<Props>) {
  const field = useField<ValueOf<Props>>(model, { debounce, validators, onChange });
  const Input = component as unknown as ComponentType<BoundInputProps<ValueOf<Props>>>;

  return (
    <Input
      {...inputProps}
      {...controlProps}
      value={field.value}
      onChange={(change) => field.change(givenValue<ValueOf<Props>>(change))}
      onBlur={(event) => {
        if (event) onBlur?.(event);
        field.leave();
      }}
    />
  );
}

function givenValue<Value>(change: Value | SyntheticEvent): Value {
  if (typeof change !== 'object' || change === null || !('nativeEvent' in change)) {
    return change as Value;
  }
  const input = change.target as HTMLInputElement;
  return (input.type === 'checkbox' ? input.checked : input.value) as Value;
}
