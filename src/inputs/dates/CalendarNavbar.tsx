/*
 * Moves the calendar one month back or forward and stops at its limits. The new date goes to
 * `onChange`, and the buttons follow the `date` that comes back.
 */
import MuiIconButton from '@mui/material/IconButton';
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { glyphs, InheritColourIcon } from '@/ui';
import { calendarMessages } from './calendarMessages';
import type { CalendarNavigation } from './calendarNavigation';

const Buttons = styled('div')({ display: 'flex', flexShrink: 0 });

/**
 * Buttons for the previous and the next month. In right-to-left languages the left one is "next".
 */
export function CalendarNavbar({ date, fromMonth, toMonth, onChange }: CalendarNavigation) {
  // Whole months are compared. If `fromMonth` is 1 March, each day of March starts its month
  // there, so "previous" is disabled. Luxon shortens the day if needed: 31 March minus one month
  // is the last of February.
  const { formatMessage } = useIntl();
  return (
    <Buttons>
      <MuiIconButton
        aria-label={formatMessage(calendarMessages.prevMonth)}
        disabled={date.startOf('month') <= fromMonth}
        onClick={() => onChange(date.minus({ months: 1 }))}
      >
        <InheritColourIcon icon={glyphs.chevronLeft} />
      </MuiIconButton>
      <MuiIconButton
        aria-label={formatMessage(calendarMessages.nextMonth)}
        disabled={date.endOf('month') >= toMonth}
        onClick={() => onChange(date.plus({ months: 1 }))}
      >
        <InheritColourIcon icon={glyphs.chevronRight} />
      </MuiIconButton>
    </Buttons>
  );
}
