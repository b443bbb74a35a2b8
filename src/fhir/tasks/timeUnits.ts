/*
 * Translates between FHIR time units and luxon's unit names, and builds date arithmetic on top of
 * that. Quantities pass through one helper that turns value and unit into a luxon duration, which
 * the callers then return, add to a date or measure in milliseconds. The search for the next clock
 * time stands apart and works on dates alone.
 */
import { type DateTime, Duration } from 'luxon';
import type { RawQuantity } from '../base/raw';

const units = {
  s: 'seconds',
  min: 'minutes',
  h: 'hours',
  d: 'days',
  wk: 'weeks',
  mo: 'months',
  a: 'years',
} as const;

type FhirTimeUnit = keyof typeof units;
type DateUnit = (typeof units)[FhirTimeUnit];

/**
 * Both directions search this one list, so a unit added to the table above works both ways.
 */
const pairs = Object.entries(units) as [FhirTimeUnit, DateUnit][];

export function convertFhirTimeUnitToMoment(unit: string | undefined): DateUnit | undefined {
  if (!unit) return undefined;
  const pair = pairs.find(([fhirUnit]) => fhirUnit === unit.toLowerCase());
  if (!pair) throw new Error(`Unknown unit of time ${unit}`);
  return pair[1];
}

export function convertMomentTimeUnitToFhir(unit: string | undefined): FhirTimeUnit | undefined {
  if (!unit) return undefined;
  const pair = pairs.find(([, dateUnit]) => dateUnit === unit.toLowerCase());
  if (!pair) throw new Error(`Unknown unit of time ${unit}`);
  return pair[0];
}

/**
 * A missing unit gives an empty duration and a missing value counts as zero, while an unknown unit
 * throws.
 */
function inUnit(value: number | undefined, unit: string | undefined): Duration {
  const dateUnit = convertFhirTimeUnitToMoment(unit);
  // By default, luxon counts 30 days a month, so that twelve months are shorter than a year.
  return Duration.fromObject(dateUnit ? { [dateUnit]: value ?? 0 } : {}, {
    conversionAccuracy: 'longterm',
  });
}

export function convertFhirDurationToMoment({ value, unit, code }: RawQuantity): Duration {
  return inUnit(value, code ?? unit);
}

/**
 * Reads `unit` and not `code`, so `unit` must hold a FHIR code such as `d`; `days` would throw.
 */
export function calculateRelativeDate(date: DateTime, duration?: RawQuantity): DateTime {
  return duration ? date.plus(inUnit(duration.value, duration.unit)) : date;
}

// Sorts the shortest duration first and those without a value last.
export function compareDuration(a: RawQuantity, b: RawQuantity): number {
  // A finite maximum matters here: two durations without a value subtract to 0, whereas two
  // infinities would give NaN.
  const length = ({ value, unit }: RawQuantity) =>
    value === undefined ? Number.MAX_VALUE : inUnit(value, unit).toMillis();
  return length(a) - length(b);
}

export function nextOccurrenceOfTime(from: DateTime, timeOfDay: DateTime): DateTime {
  const { hour, minute, second, millisecond } = timeOfDay;
  const onDayOf = (date: DateTime) => date.set({ hour, minute, second, millisecond });

  // The calendar day must be taken in the zone of `timeOfDay`, because `from` may already be on
  // another date in its own zone.
  const day = from.setZone(timeOfDay.zone);
  const sameDay = onDayOf(day);
  // A time equal to `from` counts as today. For tomorrow the clock time is set again, since adding
  // a day to `day` keeps the clock time of `from`.
  return sameDay >= from ? sameDay : onDayOf(day.plus({ days: 1 }));
}
