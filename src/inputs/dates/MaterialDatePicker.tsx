import { DatePicker } from '@mui/x-date-pickers/DatePicker';
import type { DateTime } from 'luxon';
import type { FocusEvent } from 'react';
import { PickerLanguage } from './PickerLanguage';
import { readMoment } from './pickedMoment';

type Props = {
  value?: DateTime | null;
  onChange: (day: DateTime | null) => void;
  onBlur?: (event?: FocusEvent) => void;
  disabled?: boolean;
  maxDate?: DateTime;
  minDate?: DateTime;
};

export default function MaterialDatePicker({ value, onBlur, ...picker }: Props) {
  return (
    <PickerLanguage>
      <DatePicker
        {...picker}
        value={readMoment(value)}
        format="yyyy/MM/dd"
        slotProps={{ textField: { fullWidth: true, onBlur } }}
      />
    </PickerLanguage>
  );
}
