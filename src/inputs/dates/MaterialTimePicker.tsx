/*
 * Renders MUI's time picker with a 12-hour clock in the app's language; a slot set by
 * `usePickerProps` replaces the whole slot of that name in `clockSlots`.
 */
import { TimePicker } from '@mui/x-date-pickers/TimePicker';
import { clockSlots } from './clockSlots';
import { PickerLanguage } from './PickerLanguage';
import { type PickerProps, usePickerProps } from './usePickerProps';

export default function MaterialTimePicker(props: PickerProps) {
  const picker = usePickerProps(props);
  return (
    <PickerLanguage>
      <TimePicker {...picker} slotProps={{ ...clockSlots, ...picker.slotProps }} ampm />
    </PickerLanguage>
  );
}
