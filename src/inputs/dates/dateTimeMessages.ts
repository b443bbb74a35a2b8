/*
 * Declares the labels, the placeholder and the error texts for inputs of a date and a time.
 * react-intl looks a text up by its id and falls back to the default message, while the
 * descriptions are hints for translators.
 */
import { defineMessages } from 'react-intl';

/**
 * The last two ids lie under datePicker instead of dateTime, so translations of afterMaxDate and
 * beforeMinDate must be stored there.
 */
export const dateTimeMessages = defineMessages({
  date: {
    id: 'app.components.FormInputs.dateTime.date',
    defaultMessage: 'Date',
    description: 'Names the first of two fields, which ask for a date and a time',
  },
  time: {
    id: 'app.components.FormInputs.dateTime.time',
    defaultMessage: 'Time',
    description: 'Names the second of two fields, which ask for a date and a time',
  },
  timePlaceholder: {
    id: 'app.components.FormInputs.dateTime.timePlaceholder',
    defaultMessage: 'HH:MM',
    description: 'Two digits for the hour and two for the minute',
  },
  requiredDate: {
    id: 'app.components.FormInputs.dateTime.requiredDate',
    defaultMessage: 'Date required',
  },
  requiredTime: {
    id: 'app.components.FormInputs.dateTime.requiredTime',
    defaultMessage: 'Time required',
  },
  invalidDate: {
    id: 'app.components.FormInputs.dateTime.invalidDate',
    defaultMessage: 'Invalid Date',
  },
  afterMaxDate: {
    id: 'app.components.FormInputs.datePicker.afterMaxDate',
    defaultMessage: 'Date should not be after the maximal date',
  },
  beforeMinDate: {
    id: 'app.components.FormInputs.datePicker.beforeMinDate',
    defaultMessage: 'Date should not be before the minimal date',
  },
});
