/*
 * Renders MUI's date picker in the app's language, with styles that leave room for large text.
 * `usePickerProps` turns the form's props into picker props, and the slot settings here are added
 * to them. It is the default export, which the dynamic import in `loadDatePicker` delivers.
 */
import { dateCalendarClasses } from '@mui/x-date-pickers/DateCalendar';
import { DatePicker, datePickerToolbarClasses } from '@mui/x-date-pickers/DatePicker';
import { yearCalendarClasses } from '@mui/x-date-pickers/YearCalendar';
import type { DateTime } from 'luxon';
import { insidePhoneDialog } from './clockSlots';
import { PickerLanguage } from './PickerLanguage';
import { type PickerProps, usePickerProps } from './usePickerProps';

// With large text, the open calendar grows instead of cutting off its month.
const calendarSlots = {
  layout: {
    sx: {
      ...insidePhoneDialog,
      [`& .${dateCalendarClasses.root}`]: { height: 'auto', maxHeight: 'none' },
      // The years of a row leave no room for larger digits.
      [`& .${yearCalendarClasses.button}`]: { fontSize: 'min(1rem, 24px)', lineHeight: 1 },
    },
  },
  toolbar: {
    sx: { [`& .${datePickerToolbarClasses.title}`]: { fontSize: 'min(2.125rem, 40px)' } },
  },
  calendarHeader: { sx: { maxHeight: 'none' } },
};

type Props = PickerProps & { maxDate?: DateTime; minDate?: DateTime };

export default function MaterialDatePicker(props: Props) {
  // The slot props are merged by slot name only: a slot that `picker.slotProps` also sets replaces
  // the one in `calendarSlots` whole, including its styles. The format comes after the spread, so
  // `picker` cannot change it.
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
