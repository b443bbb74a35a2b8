import type { DateTime } from 'luxon';

export type CalendarNavigation = {
  /** The month that the calendar shows. */
  date: DateTime;
  fromMonth: DateTime;
  toMonth: DateTime;
  onChange: (month: DateTime) => void;
};
