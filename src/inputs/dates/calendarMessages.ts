/*
 * Holds the calendar's translatable texts: its name, the labels for changing the month and the
 * typing hint. `react-intl` looks them up by `id` and falls back to `defaultMessage`.
 */
import { defineMessages } from 'react-intl';

export const calendarMessages = defineMessages({
  prevMonth: {
    id: 'app.components.FormInputs.calendar.prevMonth',
    defaultMessage: 'Previous Month',
  },
  nextMonth: { id: 'app.components.FormInputs.calendar.nextMonth', defaultMessage: 'Next Month' },
  datePlaceholder: {
    id: 'app.components.FormInputs.calendar.datePlaceholder',
    defaultMessage: 'YYYY/MM/DD',
    description: 'The order in which a date is typed: four digits of the year, month and day',
  },
  calendar: { id: 'app.components.FormInputs.calendar.calendar', defaultMessage: 'Calendar' },
});
