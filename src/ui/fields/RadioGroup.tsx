import { type ComponentProps, useEffect, useId, useRef } from 'react';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';
import { RadioButton } from './RadioButton';
import { RadioButtonFieldset } from './RadioButtonFieldset';

type Choice = { value: string | number; label?: TextOrMessage };

function FollowedRadioButton({ checked, ...button }: ComponentProps<typeof RadioButton>) {
  const input = useRef<HTMLInputElement>(null);
  // The focus goes with the choice, also when the choice was not made here.
  useEffect(() => {
    if (checked) input.current?.focus();
  }, [checked]);
  return <RadioButton {...button} checked={checked} ref={input} />;
}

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
        <FollowedRadioButton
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
