import { DateTime } from 'luxon';

const dayFormat = 'yyyy/MM/dd';

/**
 * Parses a full date in the format of the form's values. Returns null for a year or a month alone,
 * which stored responses may also contain.
 */
export function readDay(text: string | null | undefined): DateTime | null {
  const day = DateTime.fromFormat(text ?? '', dayFormat);
  return day.isValid ? day : null;
}

export const writeDay = (day: DateTime) => day.toFormat(dayFormat);
