import { Control } from '@/core/forms';
import { typeValidators } from '@/questionnaire/validators';
import type { InputRows } from '../inputRow';
import { DateInput } from './DateInput';
import { DatePickerInput } from './DatePickerInput';
import { DateTimeInput } from './DateTimeInput';
import { TimeInput } from './TimeInput';
import { TimePickerInput } from './TimePickerInput';

export const dateRows: InputRows = {
  date: {
    render: (props) => <Control component={DateInput} {...props} />,
    isTyped: true,
  },
  time: { render: (props) => <Control component={TimeInput} {...props} /> },
  dateTime: {
    render: (props) => <Control component={DateTimeInput} {...props} name={props.model} />,
    isTyped: true,
    showsOwnMessages: true,
  },
  datePicker: { render: (props) => <DatePickerInput {...props} />, showsOwnMessages: true },
  timePicker: {
    render: (props) => <TimePickerInput {...props} />,
    // The picker gives nothing once it is emptied.
    validators: { time: (picked) => picked === null || typeValidators.checkTime(picked) },
  },
};
