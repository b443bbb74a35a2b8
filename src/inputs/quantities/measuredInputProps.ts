import type { FieldPath } from '@/core/forms';
import type { InputProps } from '../inputProps';
import type { Decimal, Typed } from './conversions';

/** Props of the inputs for height, weight and temperature. */
export type MeasuredInputProps = Pick<
  InputProps,
  'labelId' | 'questionText' | 'errorsId' | 'showValidation' | 'disabled' | 'required'
> & {
  value?: { value?: Typed; code?: string | null } | null;
  onChange: (answer: { value: Decimal; unit: string; code: string }) => void;
  onBlur?: () => void;
  /** Path of the answer, whose errors are shown. */
  name: FieldPath;
};
