import { DateTime } from 'luxon';
import { type FocusEvent, useRef } from 'react';
import { readMoment } from '@/questionnaire/answers';

export type PickerProps = {
  value?: DateTime | null;
  onChange: (moment: DateTime | null) => void;
  onBlur?: (event?: FocusEvent) => void;
  disabled?: boolean;
};

const incomplete = 'incomplete';

/**
 * Binds one of MUI's pickers. They report a half-filled field as empty, so it would be dropped
 * without a message: on blur the form gets an invalid value for it.
 */
export function usePickerProps<Props extends PickerProps>({ value, onBlur, ...picker }: Props) {
  const inputRef = useRef<HTMLInputElement>(null);
  const stored = readMoment(value);
  const moment = stored?.invalidReason === incomplete ? null : stored;

  const leave = (event: FocusEvent) => {
    const isBegun = /\d/.test(inputRef.current?.value ?? '');
    if (!moment && isBegun !== Boolean(stored)) {
      picker.onChange(isBegun ? DateTime.invalid(incomplete) : null);
    }
    onBlur?.(event);
  };
  return {
    ...picker,
    value: moment,
    inputRef,
    slotProps: { textField: { fullWidth: true, onBlur: leave } },
  };
}
