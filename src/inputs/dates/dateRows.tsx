/*
 * Maps each question type for dates and times to the component that renders it, with settings
 * about its messages, validators and members. Some inputs are imported directly, while the period,
 * the separate selects and the countdown go through onDemand with a dynamic import, so that their
 * modules can load later. The two pickers differ from both: their components are imported
 * directly, but their rows also name a preload function.
 */
import { Control } from '@/core/forms';
import { typeValidators } from '@/questionnaire/validators';
import type { InputRows } from '../inputRow';
import { onDemand } from '../onDemand';
import { DateInput } from './DateInput';
import { DatePickerInput, loadDatePicker } from './DatePickerInput';
import { DateTimeInput } from './DateTimeInput';
import { TimeInput } from './TimeInput';
import { loadTimePicker, TimePickerInput } from './TimePickerInput';

/**
 * Shared by the year, yearMonth and yearMonthDay rows, so a change here affects all three.
 */
const selects = { showsOwnMessages: true, members: ['choice'] };

export const dateRows: InputRows = {
  date: {
    render: (props) => <Control component={DateInput} {...props} />,
    isTyped: true,
  },
  time: { render: (props) => <Control component={TimeInput} {...props} />, members: ['choice'] },
  dateTime: {
    // The name comes after the spread, so that the model path replaces any name in the props.
    render: (props) => <Control component={DateTimeInput} {...props} name={props.model} />,
    members: ['time'],
    isTyped: true,
    showsOwnMessages: true,
  },
  datePicker: {
    render: (props) => <DatePickerInput {...props} />,
    preload: loadDatePicker,
    showsOwnMessages: true,
  },
  timePicker: {
    render: (props) => <TimePickerInput {...props} />,
    preload: loadTimePicker,
    validators: typeValidators.timePicker,
  },
  period: onDemand(
    () => import('./PeriodInput'),
    ({ PeriodInput }, props) => <PeriodInput {...props} {...props.controlProps} />,
    { isTyped: true, showsOwnMessages: true, members: ['dateTime'] },
  ),
  year: onDemand(
    () => import('./YearInput'),
    ({ YearInput }, props) => <YearInput {...props} />,
    selects,
  ),
  yearMonth: onDemand(
    () => import('./YearMonthInput'),
    ({ YearMonthInput }, props) => <YearMonthInput {...props} />,
    selects,
  ),
  yearMonthDay: onDemand(
    () => import('./YearMonthDayInput'),
    ({ YearMonthDayInput }, props) => <YearMonthDayInput {...props} {...props.controlProps} />,
    selects,
  ),
  durationCountdown: onDemand(
    () => import('./DurationCountdown'),
    ({ DurationCountdown }, props) => <DurationCountdown {...props} />,
  ),
};
