import { DateTime } from 'luxon';

const dayFormat = 'yyyy/MM/dd';

/** A day as the form holds it. Years and months, which a response may hold too, are none. */
export function readDay(text: string | null | undefined): DateTime | null {
  const day = DateTime.fromFormat(text ?? '', dayFormat);
  return day.isValid ? day : null;
}

export const writeDay = (day: DateTime) => day.toFormat(dayFormat);
