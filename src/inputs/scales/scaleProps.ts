import type { InputProps } from '../inputProps';

/** The props that `Control` passes to the inputs that are answered by tapping. */
export type ScaleProps<Value> = Pick<
  InputProps,
  'labelId' | 'questionText' | 'errorsId' | 'disabled' | 'confirmationRequired'
> & {
  value?: Value | null;
  onChange: (value: Value) => void;
};
