/*
 * Converts dates, times and periods between the form's values and FHIR, with one `AnswerKind` for
 * each sort of input. Kinds for whole dates and for separate date parts share `toFhirDate`, which
 * shortens a date until it is valid. `dateTime` and `period` share `toFhirDateTime` and
 * `fromFhirDateTime`, which must stay in step so that the clock time and its offset survive a
 * round trip. The pickers store plain strings instead of FHIR dates.
 */
import { DateTime, FixedOffsetZone } from 'luxon';
import { isEmptyAnswer } from '../model';
import { type AnswerKind, showsAll } from './answerKind';
import { filledFields } from './filledFields';
import { nanToNull } from './nanToNull';
import { readMoment } from './readMoment';
import { readText } from './textKinds';
import { zeroPad } from './zeroPad';

/** Luxon's format for a FHIR date without a day, such as "2021-03". */
export const FHIR_DATE_FORMAT_YEAR_MONTH = 'yyyy-MM';
const dayFormat = 'yyyy/MM/dd';

type DatePart = string | number | null;

export type DatePartsAnswer = { year?: DatePart; month?: DatePart; day?: DatePart };

/** A time of day, with the UTC offset in minutes that applies on the chosen day. */
type ClockTime = {
  hours?: number;
  minutes?: number;
  seconds?: number;
  offset?: number | null;
};
export type TimeAnswer = { value?: ClockTime; label?: string };
export type DateTimeAnswer = { date?: string | null; time?: TimeAnswer | null };
type PeriodAnswer = { start?: DateTimeAnswer | null; end?: DateTimeAnswer | null };

/** Returns the longest valid date: "2021-03-14", "2021-03" or "2021". */
function toFhirDate(year: unknown, month?: unknown, day?: unknown): string | undefined {
  // Parsing first makes the text "03" and the number 3 come out alike.
  const [yyyy, MM, dd] = [year, month, day].map((part) =>
    zeroPad(Number.parseInt(String(part), 10), 2),
  );
  // Tried from longest to shortest: 2021, 2 and 30 fail as "2021-02-30", so the result is
  // "2021-02". The pattern demands a year of exactly four digits, so a half-typed "202" yields
  // undefined.
  return [`${yyyy}-${MM}-${dd}`, `${yyyy}-${MM}`, `${yyyy}`].find(
    (text) => /^\d{4}\b/.test(text) && DateTime.fromISO(text).isValid,
  );
}

const dateAnswer = (valueDate: string | undefined) => (valueDate ? { valueDate } : null);

const date: AnswerKind = {
  toFhir: (text: string | number) => {
    const [year, month, day] = String(text).split(/[/-]/);
    return dateAnswer(toFhirDate(year, month, day));
  },
  fromFhir: ({ valueDate }) => valueDate?.replaceAll('-', '/') ?? null,
  isShown: showsAll,
};

/**
 * The parts must be named in the order year, month, day, because `fromFhir` matches them by
 * position with the pieces of the stored date. For a stored "2021", `yearMonth` leaves the month
 * undefined.
 */
function dateParts(...parts: (keyof DatePartsAnswer)[]): AnswerKind {
  const [, month, day] = parts;
  return {
    toFhir: (answer: DatePartsAnswer) =>
      dateAnswer(toFhirDate(answer.year, month && answer.month, day && answer.day)),
    fromFhir: ({ valueDate }): DatePartsAnswer | null => {
      if (!valueDate) return null;
      const texts = valueDate.split('-').map(nanToNull);
      return Object.fromEntries(parts.map((part, place) => [part, texts[place]]));
    },
    isShown: showsAll,
  };
}

function toClockText({ hours, minutes, seconds }: ClockTime): string {
  // Parts that were not entered count as zero, so 9 hours and 5 minutes become "09:05:00".
  return [hours, minutes, seconds].map((part) => zeroPad(part ?? 0, 2)).join(':');
}

const time: AnswerKind = {
  toFhir: ({ value }: TimeAnswer) => (value ? { valueTime: toClockText(value) } : null),
  fromFhir: ({ valueTime }): TimeAnswer | null => {
    if (!valueTime) return null;
    const [hours, minutes] = valueTime.split(':').map(Number);
    return { value: { hours, minutes }, label: valueTime };
  },
  // `isFinite` accepts midnight, whose hours are 0, but refuses undefined and NaN.
  isShown: ({ value }: TimeAnswer) =>
    Number.isFinite(value?.hours) && Number.isFinite(value?.minutes),
};

function toOffsetText(offset: number | null | undefined): string {
  if (offset === null || offset === undefined) return '';
  // An offset of -420 minutes becomes "-07:00". Zero is written as "Z", which `fromFhirDateTime`
  // looks for to tell UTC from a time without an offset.
  return offset === 0 ? 'Z' : FixedOffsetZone.instance(offset).formatOffset(0, 'short');
}

/** Keeps the time of day as it was entered, whatever the time zone of the device. */
function toFhirDateTime({ date: day, time: chosen }: DateTimeAnswer): string | undefined {
  const text = DateTime.fromFormat(day ?? '', dayFormat, { zone: 'utc' }).toISODate();
  if (!text) return undefined;
  const clock = chosen?.value;
  return clock ? `${text}T${toClockText(clock)}${toOffsetText(clock.offset)}` : text;
}

function fromFhirDateTime(text: string | undefined): DateTimeAnswer {
  // `setZone` keeps the offset found in the text, so "09:30:00-07:00" stays half past nine instead
  // of becoming 16:30 in UTC.
  const stored = DateTime.fromISO(text ?? '', { zone: 'utc', setZone: true });
  if (!text || !stored.isValid) return { date: undefined, time: {} };

  const day = stored.toFormat(dayFormat);
  // Without a time part no `time` is set, so `toFhirDateTime` writes a date alone again instead of
  // midnight.
  if (!text.includes('T')) return { date: day };

  const { hour: hours, minute: minutes, second: seconds } = stored;
  // Luxon reports 0 both for UTC and for a text without an offset. Only the "Z" tells them apart;
  // otherwise the offset stays undefined and none is added on writing.
  const offset = stored.offset !== 0 || text.endsWith('Z') ? stored.offset : undefined;
  return {
    date: day,
    time: { label: stored.toFormat('H:mm:ss'), value: { hours, minutes, seconds, offset } },
  };
}

const dateTime: AnswerKind = {
  toFhir: (answer: DateTimeAnswer) => {
    const valueDateTime = toFhirDateTime(answer);
    return valueDateTime ? { valueDateTime } : null;
  },
  // Without a stored value this gives an object with an empty `time`, not null as `date` and
  // `period` do.
  fromFhir: ({ valueDateTime }) => fromFhirDateTime(valueDateTime),
  isShown: showsAll,
};

const period: AnswerKind = {
  toFhir: ({ start, end }: PeriodAnswer) => {
    // Both ends must be present, but each is converted on its own and turns undefined if its date
    // is invalid.
    if (!start || !end) return null;
    const valuePeriod = filledFields({ start: toFhirDateTime(start), end: toFhirDateTime(end) });
    return isEmptyAnswer(valuePeriod) ? null : { valuePeriod };
  },
  fromFhir: ({ valuePeriod }): PeriodAnswer | null =>
    valuePeriod
      ? { start: fromFhirDateTime(valuePeriod.start), end: fromFhirDateTime(valuePeriod.end) }
      : null,
  isShown: showsAll,
};

/** Stores the value of a date or time picker as an ISO string, which `readMoment` can parse. */
const picker = (toText: (moment: DateTime) => string | null): AnswerKind => ({
  toFhir: (picked: unknown) => {
    const moment = readMoment(picked);
    const valueString = moment && toText(moment);
    return valueString ? { valueString } : null;
  },
  fromFhir: readText,
  // A picked value that cannot be read as a moment counts as not shown.
  isShown: (picked: unknown) => readMoment(picked)?.isValid ?? false,
});

/**
 * The date picker stores text such as "2021-03-14", the time picker "09:30" without seconds or
 * offset.
 */
export const dateKinds = {
  date,
  datePicker: picker((day) => day.toISODate()),
  timePicker: picker((clock) => clock.toISOTime({ includeOffset: false, precision: 'minute' })),
  year: dateParts('year'),
  yearMonth: dateParts('year', 'month'),
  yearMonthDay: dateParts('year', 'month', 'day'),
  time,
  dateTime,
  period,
};
