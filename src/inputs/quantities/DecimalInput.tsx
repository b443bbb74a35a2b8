import type { ComponentProps } from 'react';
import { NumericUnitInput } from '../basics/NumericUnitInput';
import { type Decimal, readDecimal, type Typed } from './conversions';
import { useDecimalFormat } from './useDecimalFormat';
import { useTyped } from './useTyped';

type Props = Omit<ComponentProps<typeof NumericUnitInput>, 'value' | 'onChange'> & {
  value?: Typed;
  onChange: (value: Decimal) => void;
  /** Where the person sees another unit than the answer has. */
  toShown?: (value: Typed) => Decimal;
  toStored?: (shown: Typed) => Decimal;
  /** Of a computed number, after its point. */
  digits?: number;
};

/** A number field that also takes a decimal comma. */
export function DecimalInput(props: Props) {
  const {
    value,
    onChange,
    toShown = readDecimal,
    toStored = readDecimal,
    digits,
    ...field
  } = props;
  const format = useDecimalFormat();
  const [typed, remember] = useTyped<string>(value);
  return (
    <NumericUnitInput
      {...field}
      value={typed ?? format(toShown(value), digits)}
      onChange={(text) => {
        const answer = toStored(text);
        remember(text, answer);
        onChange(answer);
      }}
    />
  );
}
