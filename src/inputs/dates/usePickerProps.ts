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
 * Returns the props for one of MUI's pickers. These report a half-filled field as empty, which
 * would drop the typed text without an error. So on blur the form gets an invalid value instead.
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
