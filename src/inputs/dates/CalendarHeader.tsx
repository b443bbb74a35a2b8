/*
 * Takes the place of the picker's own header, with lists for month and year and two arrow buttons.
 * The picker's props are packed into one `CalendarNavigation`, so that lists and arrows work on
 * the same month, limits and callback.
 */
import { styled } from '@mui/material/styles';
import visuallyHidden from '@mui/utils/visuallyHidden';
import type { PickersCalendarHeaderProps } from '@mui/x-date-pickers/PickersCalendarHeader';
import type { DateTime } from 'luxon';
import { useIntl } from 'react-intl';
import { CalendarCaption } from './CalendarCaption';
import { CalendarNavbar } from './CalendarNavbar';
import type { CalendarNavigation } from './calendarNavigation';

const Row = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: '8px 4px 0 8px',
});

/**
 * Hidden from sight but read out when the month changes. Its id is the one the picker hands over
 * as `labelId`.
 */
const Announcement = styled('span')(visuallyHidden);

type Props = Pick<
  PickersCalendarHeaderProps,
  'currentMonth' | 'minDate' | 'maxDate' | 'onMonthChange' | 'labelId'
>;

export function CalendarHeader({ currentMonth, minDate, maxDate, onMonthChange, labelId }: Props) {
  const { formatDate } = useIntl();
  // The casts rest on `CalendarPopup`, which works with Luxon dates.
  const month = currentMonth as DateTime;
  const navigation: CalendarNavigation = {
    date: month,
    fromMonth: minDate as DateTime,
    toMonth: maxDate as DateTime,
    onChange: onMonthChange,
  };
  return (
    <Row>
      <CalendarCaption {...navigation} />
      <Announcement id={labelId} aria-live="polite">
        {formatDate(month.toJSDate(), { month: 'long', year: 'numeric' })}
      </Announcement>
      <CalendarNavbar {...navigation} />
    </Row>
  );
}
