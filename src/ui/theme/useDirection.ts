import type { Direction } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { Languages } from '@/vocabulary';

/** The text direction of the current language. */
export function useDirection(): Direction {
  return Languages.isRtl(useIntl().locale) ? 'rtl' : 'ltr';
}
