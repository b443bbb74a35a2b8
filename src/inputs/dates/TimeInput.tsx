/*
 * Offers the times of a day in a searchable select and turns the chosen one into a time answer.
 * `timesOfDay` lists the clock times and `toOption` adds a label and disables those outside the
 * time range. Typed text first filters this list, and `readClock` can turn it into an extra
 * option. Either kind of option ends in `onChange`, where `timeAnswerOf` adds the UTC offset for
 * the selected date.
 */
import { useIntl } from 'react-intl';
import { type TimeAnswer, zeroPad } from '@/questionnaire/answers';
import { appCommonMessages, glyphs } from '@/ui';
import { latinDigits } from '../basics/latinDigits';
import { SelectControl } from '../select/SelectControl';
import type { SelectSettings } from '../select/selectControlProps';
import type { SelectOption } from '../select/selectOption';
import { type Clock, clockTexts, isTimeAllowed, readClock, timeAnswerOf } from './clock';
import { dateTimeMessages } from './dateTimeMessages';

/**
 * `isTyped` marks an option made from typed text and affects only the label that is stored.
 */
type TimeOption = SelectOption & Clock & { isTyped?: boolean };

type Props = Omit<SelectSettings<TimeOption>, 'options'> & {
  value?: TimeAnswer | null;
  onChange: (time: TimeAnswer | null) => void;
  /** Minutes between the options. */
  interval?: number;
  /** Date that the time belongs to. */
  selectedDate?: string | null;
  timeRange?: string;
};

/** A select for a time of day, which also accepts typed times that are not among the options. */
export function TimeInput(props: Props) {
  const { value, onChange, interval = 15, selectedDate, timeRange, ...select } = props;
  const { formatTime, formatMessage } = useIntl();

  // Used for listed, typed and stored times alike, so equal times get the same `value`, such as
  // "07:15". Without a selected date no option is disabled.
  const toOption = ({ hours, minutes }: Clock): TimeOption => ({
    hours,
    minutes,
    value: `${zeroPad(hours, 2)}:${zeroPad(minutes, 2)}`,
    // Formatted in UTC, because a zone with daylight saving time skips an hour on some days.
    label: formatTime(Date.UTC(2000, 0, 1, hours, minutes), { timeZone: 'UTC' }),
    isDisabled: !isTimeAllowed({ hours, minutes }, { date: selectedDate, timeRange }),
  });
  const options = timesOfDay(interval).map(toOption);
  // Hour 0 is midnight, so an absent time has to be recognised by undefined and not by a falsy
  // hour.
  const { hours, minutes = 0 } = value?.value ?? {};

  return (
    <SelectControl<TimeOption>
      {...select}
      options={options}
      value={hours === undefined ? null : toOption({ hours, minutes })}
      onChange={(time) => {
        // A disabled time leaves the answer as it is. Clearing gives null, which passes this check
        // and is handed on as null.
        if (time?.isDisabled) return;
        onChange(time && timeAnswerOf(labelOf(time), time, selectedDate));
      }}
      clearable
      isSearchable
      filterOption={(time, typed) => {
        // Matches any part of any form, so "715" finds 7:15, 19:15 (as "715pm") and 17:15 (as
        // "1715").
        const text = latinDigits(typed).toLowerCase();
        return [...clockTexts(time), time.label?.toLowerCase()].some((form) =>
          form?.includes(text),
        );
      }}
      isNamedBy={(time, typed) => {
        // Stricter than the filter: "715" is read as 7:15 only. For unreadable text the first
        // comparison is already false, so `clock.minutes` is not reached.
        const clock = readClock(typed);
        return clock?.hours === time.hours && clock.minutes === time.minutes;
      }}
      createOption={(typed) => {
        // Text that is no time, or a time outside the range, creates no option.
        const clock = readClock(typed);
        const time = clock && toOption(clock);
        return time && !time.isDisabled ? { ...time, isTyped: true } : null;
      }}
      formatOptionLabel={({ label }) => label}
      opensAt={options.find((time) => time.hours === 6)}
      indicator={glyphs.clock}
      placeholder={select.placeholder || formatMessage(dateTimeMessages.timePlaceholder)}
      noOptionsMessage={formatMessage(appCommonMessages.invalid)}
    />
  );
}

function timesOfDay(interval: number): Clock[] {
  // Rounded up, and the minutes start again with each hour: 15 gives 4 options an hour, so place
  // 29 is 7:15, and 25 gives :00, :25 and :50. An interval above 60 still gives one option an
  // hour.
  const perHour = Math.ceil(60 / interval);
  return Array.from({ length: 24 * perHour }, (_, place) => ({
    hours: Math.floor(place / perHour),
    minutes: (place % perHour) * interval,
  }));
}

/**
 * Typed hours keep a single digit: a typed 7:05 is stored as "7:05:00", but the listed 7:15 as
 * "07:15:00".
 */
function labelOf({ hours, minutes, isTyped }: TimeOption): string {
  return `${zeroPad(hours, isTyped ? 1 : 2)}:${zeroPad(minutes, 2)}:00`;
}
