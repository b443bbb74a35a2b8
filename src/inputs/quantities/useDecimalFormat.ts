import { useIntl } from 'react-intl';
import { isHandheld } from '../basics/isHandheld';
import type { Decimal } from './conversions';

/** How a number field shows an answer: a computed one is rounded, a typed one keeps its digits. */
export function useDecimalFormat() {
  const { locale } = useIntl();
  return (decimal: Decimal, digits = 2): string => {
    const number = Number(decimal ?? Number.NaN);
    if (Number.isNaN(number)) return String(decimal ?? '');
    const format = new Intl.NumberFormat(
      // On phones the field is one for numbers, which goes blank over a decimal comma.
      isHandheld() ? 'en' : locale,
      {
        maximumFractionDigits: typeof decimal === 'string' ? 20 : digits,
        useGrouping: false,
        numberingSystem: 'latn',
      },
    );
    return format.format(number);
  };
}
