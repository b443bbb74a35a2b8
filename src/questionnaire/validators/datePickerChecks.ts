/*
 * Builds the rules that keep a picked date within the configured limits, or within default limits
 * counted from today.
 */
import { DateTime } from 'luxon';
import type { Validators } from '@/core/forms';
import { readMoment } from '../answers';

type Config = Readonly<Record<string, unknown>> | undefined;

/** The first and the last date that a date picker accepts. */
export function datePickerRange(config: Config) {
  const now = DateTime.now();
  return {
    minDate: readMoment(config?.minDate) ?? now.minus({ years: 110 }).startOf('year'),
    maxDate: readMoment(config?.maxDate) ?? now.plus({ years: 50 }).endOf('year'),
  };
}

const checkDay = (isValid: (day: DateTime) => boolean) => (picked: unknown) => {
  const day = readMoment(picked);
  return !day || isValid(day);
};

/**
 * Whole days are compared: with a `maxDate` at noon on 14 March, all of 14 March is accepted.
 * Comparisons with an invalid day are false, so only `date` rejects such a day.
 */
export function datePickerValidators(config: Config): Validators {
  const { minDate, maxDate } = datePickerRange(config);
  return {
    date: checkDay((day) => day.isValid),
    maxDate: checkDay((day) => !(day.startOf('day') > maxDate)),
    minDate: checkDay((day) => !(day.endOf('day') < minDate)),
  };
}
