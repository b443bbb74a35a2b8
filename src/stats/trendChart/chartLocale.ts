import type { IntlShape } from 'react-intl';
import { statsMessages } from '../figures/statsMessages';

const separators = {
  en: { thousands: ',', decimal: '.' },
  fr: { thousands: '.', decimal: ',' },
};

/** Converts an English number from a d3 scale to the separators of the locale. */
export function localiseTick(english: string, locale: string): string {
  const { thousands, decimal } = separators[locale === 'fr' ? 'fr' : 'en'];
  return english.replace(/[,.]/g, (mark) => (mark === ',' ? thousands : decimal));
}

// The reported dates are in UTC, whatever the device's time zone.
const timeZone = 'UTC';

export function timeTickLabel(tick: Date, { formatDate }: IntlShape): string {
  return formatDate(
    tick,
    tick.getUTCMonth() === 0 ? { timeZone, year: 'numeric' } : { timeZone, month: 'short' },
  );
}

/** Returns a date such as "January 31st". */
export function tooltipDate(time: number, { formatDate, formatMessage }: IntlShape): string {
  const month = formatDate(time, { timeZone, month: 'long' });
  return formatMessage(statsMessages.tooltipDate, { month, day: new Date(time).getUTCDate() });
}
