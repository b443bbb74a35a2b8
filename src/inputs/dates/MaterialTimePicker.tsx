import { TimePicker } from '@mui/x-date-pickers/TimePicker';
import type { DateTime } from 'luxon';
import type { FocusEvent } from 'react';
import { PickerLanguage } from './PickerLanguage';
import { readMoment } from './pickedMoment';

type Props = {
  value?: DateTime | null;
  onChange: (time: DateTime | null) => void;
  onBlur?: (event?: FocusEvent) => void;
  disabled?: boolean;
};

export default function MaterialTimePicker({ value, onBlur, ...picker }: Props) {
  return (
    <PickerLanguage>
      <TimePicker
        {...picker}
        value={readMoment(value)}
        ampm
        slotProps={{ textField: { fullWidth: true, onBlur } }}
      />
    </PickerLanguage>
  );
}
