import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { TextInput } from '../basics/TextInput';
import { useTyped } from '../basics/useTyped';
import { type Decimal, readDecimal, type Typed, withoutGrouping } from './conversions';
import { useDecimalFormat } from './useDecimalFormat';

type Props = Omit<ComponentProps<typeof TextInput>, 'value' | 'onChange'> & {
  value?: Typed;
  onChange: (value: Decimal) => void;
  /** Where the person sees another unit than the answer has. */
  toShown?: (value: Typed) => Decimal;
  toStored?: (shown: Typed) => Decimal;
  /** Of a computed number, after its point. */
  digits?: number;
  /** False where no answer reaches a thousand, so that any comma is a decimal one. */
  groupsThousands?: boolean;
};

/**
 * Takes a decimal comma too. So it is no field of the type "number": in a browser with an English
 * menu that drops the comma, and 37,5 becomes 375.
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
    <TextInput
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
