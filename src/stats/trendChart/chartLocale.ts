import { DateTime } from 'luxon';

const separators = {
  en: { thousands: ',', decimal: '.' },
  fr: { thousands: '.', decimal: ',' },
};

/** Takes a number as the scales write it, in English. */
export function localiseTick(english: string, locale: string): string {
  const { thousands, decimal } = separators[locale === 'fr' ? 'fr' : 'en'];
  return english.replace(/[,.]/g, (mark) => (mark === ',' ? thousands : decimal));
}

/** Reported dates are UTC dates, wherever the device is. */
export const reportedDate = (time: number, locale: string) =>
  DateTime.fromMillis(time, { zone: 'utc', locale });

export function timeTickLabel(tick: Date, locale: string): string {
  const date = reportedDate(tick.getTime(), locale);
  return date.toFormat(date.month === 1 ? 'yyyy' : 'MMM');
}
