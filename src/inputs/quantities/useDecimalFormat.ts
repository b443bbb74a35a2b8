import { useIntl } from 'react-intl';
import type { Decimal } from './conversions';

/** Writes an answer as the person does: a computed one is rounded, a typed one keeps its digits. */
export function useDecimalFormat() {
  const { locale } = useIntl();
  return (decimal: Decimal, digits = 2): string => {
    const number = Number(decimal ?? Number.NaN);
    if (Number.isNaN(number)) return String(decimal ?? '');
    return new Intl.NumberFormat(locale, {
      maximumFractionDigits: typeof decimal === 'string' ? 20 : digits,
      useGrouping: false,
      numberingSystem: 'latn',
    }).format(number);
  };
}
