/*
 * Renders one radio button for each option and reports the `value` of the chosen one. The group
 * keeps no state: the parent passes the new value back, which changes `checked` and so moves the
 * focus.
 */
import { useEffect, useId, useRef } from 'react';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';
import { RadioButton, type RadioButtonProps } from './RadioButton';
import { RadioButtonFieldset } from './RadioButtonFieldset';

type Choice = { value: string | number; label?: TextOrMessage };

type Props<Option extends Choice> = {
  options: readonly Option[];
  /**
   * Compared strictly with each option, so null checks nothing and '1' does not match 1. Option
   * values are also the React keys and must be unique.
   */
  value?: Option['value'] | null;
  onChange: (value: Option['value']) => void;
  'aria-labelledby'?: string;
};

/** A choice of plain values; `RadioButtonGroup` is for coded answers. */
export function RadioGroup<Option extends Choice>(props: Props<Option>) {
  const { options, value, onChange, 'aria-labelledby': labelId } = props;
  // A shared name makes the browser treat the radios as one group, and a unique one keeps other
  // groups apart.
  const name = useId();
  return (
    <RadioButtonFieldset labelId={labelId}>
      {options.map((option) => (
        <OptionButton
          key={option.value}
          name={name}
          checked={option.value === value}
          option={option}
          onChange={() => onChange(option.value)}
        />
      ))}
    </RadioButtonFieldset>
  );
}

type ButtonProps = RadioButtonProps & { option: Choice };

/** Takes the focus when it is checked, also at mount. The browser handles the arrow keys. */
function OptionButton({ option, checked, ...input }: ButtonProps) {
  const radio = useRef<HTMLInputElement>(null);
  // Runs only when `checked` changes, so that other renders do not pull the focus back.
  useEffect(() => {
    if (checked) radio.current?.focus({ preventScroll: true });
  }, [checked]);
  return (
    <RadioButton
      {...input}
      ref={radio}
      checked={checked}
      labelText={<KitText text={option.label} />}
    />
  );
}

RadioGroup.Button = OptionButton;
