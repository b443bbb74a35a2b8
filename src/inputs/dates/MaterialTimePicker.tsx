import { TimePicker } from '@mui/x-date-pickers/TimePicker';
import { PickerLanguage } from './PickerLanguage';
import { type PickerProps, usePickerProps } from './usePickerProps';

export default function MaterialTimePicker(props: PickerProps) {
  const picker = usePickerProps(props);
  return (
    <PickerLanguage>
      <TimePicker {...picker} ampm />
    </PickerLanguage>
  );
}
