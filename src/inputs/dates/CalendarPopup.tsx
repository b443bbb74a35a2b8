/*
 * Shows the days of a month in a popover below the button that opened it, and hands the chosen day
 * back as text. `readDay` turns the stored text into a date and `writeDay` does the reverse, while
 * `calendarMonths` supplies the limits. It is mounted only while open, so closing is left to the
 * parent through `onClose`.
 */
import Popover from '@mui/material/Popover';
import { DateCalendar } from '@mui/x-date-pickers/DateCalendar';
import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { useIntl } from 'react-intl';
import { CalendarHeader } from './CalendarHeader';
import { calendarMessages } from './calendarMessages';
import { calendarMonths } from './calendarMonths';
import { DateOptionRange } from './dateOptionRange';
import { readDay, writeDay } from './dayText';
import { PickerLanguage } from './PickerLanguage';

type Props = {
  /** The button that opened the calendar. */
  anchor: HTMLElement;
  value?: string | null;
  /** The calendar opens at the month of this day. */
  selected: DateTime;
  /**
   * One of the two ranges compared below disables past or future days. Other values, or none,
   * disable neither.
   */
  timeRange?: string;
  onChange: (day: string) => void;
  /**
   * `DateInput` keeps this month and passes it back as `selected`, so the limits are worked out
   * anew from the month on show.
   */
  onMonthChange: (month: DateTime) => void;
  onClose: () => void;
};

export default function CalendarPopup(props: Props) {
  const { anchor, value, selected, timeRange, onChange, onMonthChange, onClose } = props;
  const { formatMessage } = useIntl();
  // Memoised: for each new object the calendar would jump back to the month of the value.
  const day = useMemo(() => readDay(value), [value]);
  const { first, last } = calendarMonths({ selected, timeRange, now: DateTime.now() });
  return (
    <Popover
      open
      anchorEl={anchor}
      onClose={onClose}
      anchorOrigin={{ vertical: 'bottom', horizontal: 'center' }}
      transformOrigin={{ vertical: 'top', horizontal: 'center' }}
      slotProps={{
        paper: { role: 'dialog', 'aria-label': formatMessage(calendarMessages.calendar) },
      }}
    >
      <PickerLanguage>
        <DateCalendar
          autoFocus
          views={['day']}
          value={day}
          referenceDate={selected}
          minDate={first}
          maxDate={last}
          disablePast={timeRange === DateOptionRange.FUTURE_ONLY}
          disableFuture={timeRange === DateOptionRange.PAST_ONLY}
          slots={{ calendarHeader: CalendarHeader }}
          onMonthChange={onMonthChange}
          onChange={(chosen) => {
            // Without a day nothing is reported, but the popover still closes.
            if (chosen) onChange(writeDay(chosen));
            onClose();
          }}
        />
      </PickerLanguage>
    </Popover>
  );
}
