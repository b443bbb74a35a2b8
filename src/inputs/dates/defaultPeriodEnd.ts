import { DateTime } from 'luxon';
import { AnswerConverter, type DateTimeAnswer } from '@/questionnaire/answers';

const question = { inputType: 'dateTime' };

/** The start moved forward by the minutes, in the device's time with the offset of that date. */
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
