import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { SingleLineField } from '../basics/SingleLineField';
import { useTyped } from '../basics/useTyped';
import { type Decimal, readDecimal, type Typed, withoutGrouping } from './conversions';
import { useDecimalFormat } from './useDecimalFormat';

type Props = Omit<ComponentProps<typeof SingleLineField>, 'value' | 'onChange'> & {
  value?: Typed;
  onChange: (value: Decimal) => void;
  /** Converts the stored value for display in another unit. `toStored` converts it back. */
  toShown?: (value: Typed) => Decimal;
  toStored?: (shown: Typed) => Decimal;
  /** Maximum number of decimals of a computed number. */
  digits?: number;
  /** Set to false where no valid answer reaches 1,000, so that every comma is a decimal comma. */
  groupsThousands?: boolean;
};

/**
 * A text field for numbers, which accepts a decimal comma. An `<input type="number">` would drop
 * the comma in an English browser, and 37,5 would become 375.
 */
export function NumericUnitInput(props: Props) {
  const {
    value,
    onChange,
    toShown = readDecimal,
    toStored = readDecimal,
    digits,
    groupsThousands = true,
    ...field
  } = props;
  const { locale } = useIntl();
  const format = useDecimalFormat();
  const [typed, remember] = useTyped<string>(value);
  return (
    <SingleLineField
      {...field}
      inputMode="decimal"
      value={typed ?? format(toShown(value), digits)}
      onChange={(text) => {
        const answer = toStored(groupsThousands ? withoutGrouping(text, locale) : text);
        remember(text, answer);
        onChange(answer);
      }}
    />
  );
}
