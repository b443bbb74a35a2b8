import type { InputProps } from '../inputProps';

/** What the inputs that are answered by tapping get from the control that binds them. */
export type ScaleProps<Value> = Pick<
  InputProps,
  'labelId' | 'questionText' | 'errorsId' | 'disabled' | 'confirmationRequired'
> & {
  value?: Value | null;
  onChange: (value: Value) => void;
};
