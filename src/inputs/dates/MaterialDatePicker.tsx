import { DatePicker } from '@mui/x-date-pickers/DatePicker';
import type { DateTime } from 'luxon';
import { PickerLanguage } from './PickerLanguage';
import { type PickerProps, usePickerProps } from './usePickerProps';

type Props = PickerProps & { maxDate?: DateTime; minDate?: DateTime };

export default function MaterialDatePicker(props: Props) {
  const picker = usePickerProps(props);
  return (
    <PickerLanguage>
      <DatePicker {...picker} format="yyyy/MM/dd" />
    </PickerLanguage>
  );
}
