import { useIntl } from 'react-intl';
import { type Decimal, formatTwoDecimals } from './conversions';

/** Writes an answer as the person does: a computed one is rounded, a typed one keeps its digits. */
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
