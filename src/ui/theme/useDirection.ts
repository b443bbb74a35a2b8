import type { Direction } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { Languages } from '@/vocabulary';

/** Where the current language's lines begin. */
export function useDirection(): Direction {
  return Languages.isRtl(useIntl().locale) ? 'rtl' : 'ltr';
}
