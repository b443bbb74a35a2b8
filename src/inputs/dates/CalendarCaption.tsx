/*
 * Lets the user jump to a month or year without stepping through those between. Both lists pass on
 * the shown `date` with one part replaced and the day set to 1. Luxon counts months from 1 but the
 * list values start at 0, hence the shifts by one: March is the value "2" and becomes month 3.
 */
import { styled } from '@mui/material/styles';
import { Info } from 'luxon';
import { useIntl } from 'react-intl';
import { appCommonMessages, NativeSelect } from '@/ui';
import type { CalendarNavigation } from './calendarNavigation';

const Selects = styled('div')({
  display: 'flex',
  minWidth: 0,
  '& select': { paddingInline: '8px 30px' },
});

/** Two drop-down lists, which choose the month and the year that the calendar shows. */
export function CalendarCaption({ date, fromMonth, toMonth, onChange }: CalendarNavigation) {
  const { formatMessage, locale } = useIntl();
  // Both end years are included: 2020 to 2023 gives a length of 4.
  const years = Array.from({ length: toMonth.year - fromMonth.year + 1 }, (_, place) =>
    String(fromMonth.year + place),
  );
  return (
    <Selects>
      <NativeSelect
        inset
        name="month"
        aria-label={formatMessage(appCommonMessages.month)}
        options={Info.months('long', { locale }).map((label, place) => ({
          value: String(place),
          label,
        }))}
        value={date.month - 1}
        onChange={(month) => onChange(date.set({ month: Number(month) + 1, day: 1 }))}
      />
      <NativeSelect
        inset
        name="year"
        aria-label={formatMessage(appCommonMessages.year)}
        options={years.map((year) => ({ value: year, label: year }))}
        value={date.year}
        onChange={(year) => onChange(date.set({ year: Number(year), day: 1 }))}
      />
    </Selects>
  );
}
