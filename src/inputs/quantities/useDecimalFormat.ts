import { useIntl } from 'react-intl';
import { type Decimal, formatTwoDecimals } from './conversions';

/**
 * Returns a function that formats an answer for the user's locale. Computed answers are numbers and
 * get rounded. Typed answers are strings and keep their digits.
 */
export function useDecimalFormat() {
  const { locale } = useIntl();
  return (answer: Decimal, digits?: number): string => {
    const decimal = digits === undefined ? formatTwoDecimals(answer) : answer;
    const number = Number(decimal ?? Number.NaN);
    if (Number.isNaN(number)) return String(decimal ?? '');
    return new Intl.NumberFormat(locale, {
      maximumFractionDigits: typeof decimal === 'string' ? 20 : digits,
      useGrouping: false,
      numberingSystem: 'latn',
    }).format(number);
  };
}
