import { DateTime } from 'luxon';
import { AnswerConverter, type DateTimeAnswer } from '@/questionnaire/answers';

const question = { inputType: 'dateTime' };

/**
 * Returns the start plus the given minutes, in the device's time zone and with the UTC offset of
 * the resulting date.
 */
export function defaultPeriodEnd(
  start: DateTimeAnswer | null | undefined,
  minutes?: number,
): DateTimeAnswer | undefined {
  if (!start?.time?.value || (minutes !== undefined && minutes <= 0)) return undefined;
  const startsAt = AnswerConverter.toFhir(question, start)?.valueDateTime;
  if (!startsAt) return undefined;
  const end = DateTime.fromISO(startsAt).plus({ minutes: minutes ?? 0 });
  const valueDateTime = end.toISO() ?? undefined;
  return AnswerConverter.fromFhir(question, { valueDateTime }) as DateTimeAnswer;
}
