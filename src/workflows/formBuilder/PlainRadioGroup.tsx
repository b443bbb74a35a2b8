/*
 * Adapts form options to the kit's radio buttons. The button's code is text, but the original
 * value travels along with it, so choosing `false` stores the boolean and not "false".
 */
import type { BoundInputProps } from '@/core/forms';
import { MessageOrText, RadioButtonGroup } from '@/ui';
import type { FormOption } from './formQuestion';

type Props = BoundInputProps<FormOption['value']> & {
  options: readonly FormOption[];
  labelId: string;
};

/** Radio buttons for options with string or boolean values. */
export function PlainRadioGroup({ options, value, onChange, labelId }: Props) {
  const choices = options.map((option) => ({
    code: String(option.value),
    display: <MessageOrText>{option.label}</MessageOrText>,
    value: option.value,
  }));
  // The match is strict; an answer that equals no option leaves all buttons unselected.
  return (
    <RadioButtonGroup
      labelId={labelId}
      layout="two-column"
      options={choices}
      value={choices.find((choice) => choice.value === value)}
      onChange={(choice) => onChange(choice.value)}
    />
  );
}
