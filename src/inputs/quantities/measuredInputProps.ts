import type { FieldPath } from '@/core/forms';
import type { InputProps } from '../inputProps';
import type { Decimal, Typed } from './conversions';

/** What the inputs of measurements get from the control that binds them. */
export type MeasuredInputProps = Pick<
  InputProps,
  'labelId' | 'questionText' | 'errorsId' | 'showValidation' | 'disabled' | 'required'
> & {
  value?: { value?: Typed; code?: string | null } | null;
  onChange: (answer: { value: Decimal; unit: string; code: string }) => void;
  onBlur?: () => void;
  /** The place in the form whose errors show. */
  name: FieldPath;
};
