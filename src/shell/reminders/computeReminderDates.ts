import { DateTime } from 'luxon';
import {
  convertFhirTimeUnitToMoment,
  type RawTiming,
  TIMING_DISABLED_REMINDER_TIMES_EXT_URL,
} from '@/fhir';

/** Limit for a timing with a very short period, which could have millions of slots. */
const maxSlots = 10_000;

const readUtc = (text: string) => DateTime.fromISO(text, { zone: 'utc' });

/**
 * Returns the future dates of a FHIR Timing: first its events, then its repetitions. Throws on an
 * unknown unit or a negative period.
 */
export function computeReminderDates(timing: RawTiming, now = new Date()): Date[] {
  const from = DateTime.fromJSDate(now, { zone: 'utc' });
  const disabledUtcTimes = (timing.extension ?? [])
    .filter(({ url }) => url === TIMING_DISABLED_REMINDER_TIMES_EXT_URL)
    .map(({ valueTime }) => valueTime);
  const events = (timing.event ?? [])
    .map(readUtc)
    .filter((event) => event >= from.startOf('minute'));

  return [...events, ...comingSlots(timing.repeat ?? {}, from)]
    .filter((time) => !disabledUtcTimes.includes(time.toFormat('HH:mm:ss', { locale: 'en' })))
    .map((time) => time.toJSDate());
}

function comingSlots(repeat: NonNullable<RawTiming['repeat']>, now: DateTime): DateTime[] {
  const { boundsPeriod, duration, period } = repeat;
  const durationUnit = convertFhirTimeUnitToMoment(repeat.durationUnit);
  const periodUnit = convertFhirTimeUnitToMoment(repeat.periodUnit);
  if (!boundsPeriod?.start || !duration || !durationUnit || !period || !periodUnit) return [];
  if (period < 0) throw new Error(`Negative period ${period}`);

  const start = readUtc(boundsPeriod.start);
  const end = start.plus({ [durationUnit]: duration });
  if (!(end > now)) return [];
  const pastSlots =
    start < now ? Math.ceil(now.diff(start, periodUnit).get(periodUnit) / period) : 0;

  const slots: DateTime[] = [];
  while (slots.length < maxSlots) {
    // Count from `start`. Counted from the previous slot, a monthly slot on the 31st would move to
    // the 28th in February and stay there.
    const slot = start.plus({ [periodUnit]: (pastSlots + slots.length) * period });
    if (!(slot < end)) break;
    slots.push(slot);
  }
  return slots;
}
