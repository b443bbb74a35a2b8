import { dateCalendarClasses } from '@mui/x-date-pickers/DateCalendar';
import { DatePicker } from '@mui/x-date-pickers/DatePicker';
import type { DateTime } from 'luxon';
import { PickerLanguage } from './PickerLanguage';
import { type PickerProps, usePickerProps } from './usePickerProps';

// The open calendar grows with large text, instead of cutting off its month.
const calendarSlots = {
  layout: { sx: { [`& .${dateCalendarClasses.root}`]: { height: 'auto', maxHeight: 'none' } } },
  calendarHeader: { sx: { maxHeight: 'none' } },
};

type Props = PickerProps & { maxDate?: DateTime; minDate?: DateTime };

export default function MaterialDatePicker(props: Props) {
  const picker = usePickerProps(props);
  return (
    <PickerLanguage>
      <DatePicker
        {...picker}
        slotProps={{ ...calendarSlots, ...picker.slotProps }}
        format="yyyy/MM/dd"
      />
    </PickerLanguage>
  );
}
