/*
 * Declares the error texts for selects of a year, month and day, which react-intl looks up by id,
 * with the default message as the fallback for a missing translation.
 */
import { defineMessages } from 'react-intl';

export const yearInputMessages = defineMessages({
  invalidYear: { id: 'app.components.formInputs.year.invalidYear', defaultMessage: 'Invalid year' },
  invalidMonth: {
    id: 'app.components.formInputs.year.invalidMonth',
    defaultMessage: 'Invalid month',
  },
});

/**
 * The id of specifyAYear ends in specifyYear, so a translation must be stored under the id and not
 * under the key.
 */
export const yearMonthMessages = defineMessages({
  yearRequired: {
    id: 'app.components.formInputs.yearMonth.yearRequired',
    defaultMessage: 'Year required',
  },
  monthRequired: {
    id: 'app.components.formInputs.yearMonth.monthRequired',
    defaultMessage: 'Month required',
  },
  specifyAYear: {
    id: 'app.components.formInputs.yearMonth.specifyYear',
    defaultMessage: 'Please specify a year',
  },
});

export const yearMonthDayMessages = defineMessages({
  invalidDate: {
    id: 'app.components.formInputs.yearMonthDay.invalidDate',
    defaultMessage: 'Invalid date',
  },
});
