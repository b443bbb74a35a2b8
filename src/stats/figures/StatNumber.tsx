/*
 * Renders a number in the reader's locale, or `naDisplay` when the value is null, undefined, NaN
 * or infinite.
 */
import { useIntl } from 'react-intl';

type Props = {
  value: number | null | undefined;
  signDisplay?: 'always';
  /** Shown for a value that is not available. */
  naDisplay?: string;
  allowNegative?: boolean;
};

export function StatNumber({ value, signDisplay, naDisplay = '', allowNegative = true }: Props) {
  const { formatNumber } = useIntl();
  if (typeof value !== 'number' || !Number.isFinite(value)) return naDisplay;
  // Without negatives, both -3 and 0 give a plain '0', which has no sign even under `signDisplay`.
  return !allowNegative && value <= 0 ? '0' : formatNumber(value, { signDisplay });
}
