import { useId } from 'react';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';
import { RadioButton } from './RadioButton';
import { RadioButtonFieldset } from './RadioButtonFieldset';

type Choice = { value: string | number; label?: TextOrMessage };

type Props<Option extends Choice> = {
  options: readonly Option[];
  value?: Option['value'] | null;
  onChange: (value: Option['value']) => void;
  'aria-labelledby'?: string;
};

/** A choice of plain values; `RadioButtonGroup` is for coded answers. */
export function RadioGroup<Option extends Choice>(props: Props<Option>) {
  const { options, value, onChange, 'aria-labelledby': labelId } = props;
  const name = useId();
  return (
    <RadioButtonFieldset labelId={labelId}>
      {options.map((option) => (
        <RadioButton
          key={option.value}
          name={name}
          checked={option.value === value}
          labelText={<KitText text={option.label} />}
          onChange={() => onChange(option.value)}
        />
      ))}
    </RadioButtonFieldset>
  );
}
