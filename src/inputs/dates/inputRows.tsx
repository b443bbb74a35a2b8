import { Control } from '../../core/forms';
import { typeValidators } from '../../questionnaire/validators';
import type { InputRows } from '../inputRegistry';
import { DateInput } from './DateInput';
import { DatePickerInput } from './DatePickerInput';
import { DateTimeInput } from './DateTimeInput';
import { TimeInput } from './TimeInput';
import { TimePickerInput } from './TimePickerInput';

// The longest time that a browser can wait: a typed date counts once its field is left, or before
// the form is saved.
const untilLeft = 2 ** 31 - 1;

export const inputRows: InputRows = {
  date: {
    render: (props) => <Control component={DateInput} {...props} debounce={untilLeft} />,
  },
  time: { render: (props) => <Control component={TimeInput} {...props} /> },
  dateTime: {
    render: (props) => (
      <Control component={DateTimeInput} {...props} name={props.model} debounce={untilLeft} />
    ),
    showsOwnMessages: true,
  },
  datePicker: { render: (props) => <DatePickerInput {...props} />, showsOwnMessages: true },
  timePicker: {
    render: (props) => <TimePickerInput {...props} />,
    // The picker gives nothing once it is emptied.
    validators: { time: (picked) => picked === null || typeValidators.checkTime(picked) },
  },
};
