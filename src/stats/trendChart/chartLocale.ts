import type { IntlShape } from 'react-intl';
import { statsMessages } from '../figures/statsMessages';

const separators = {
  en: { thousands: ',', decimal: '.' },
  fr: { thousands: '.', decimal: ',' },
};

/** Takes a number as the scales write it, in English. */
export function localiseTick(english: string, locale: string): string {
  const { thousands, decimal } = separators[locale === 'fr' ? 'fr' : 'en'];
  return english.replace(/[,.]/g, (mark) => (mark === ',' ? thousands : decimal));
}

// Reported dates are UTC dates, wherever the device is.
const timeZone = 'UTC';

export function timeTickLabel(tick: Date, { formatDate }: IntlShape): string {
  return formatDate(
    tick,
    tick.getUTCMonth() === 0 ? { timeZone, year: 'numeric' } : { timeZone, month: 'short' },
  );
}

/** "January 31st". */
export function tooltipDate(time: number, { formatDate, formatMessage }: IntlShape): string {
  const month = formatDate(time, { timeZone, month: 'long' });
  return formatMessage(statsMessages.tooltipDate, { month, day: new Date(time).getUTCDate() });
}
