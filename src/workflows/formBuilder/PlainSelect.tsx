/*
 * Adapts form options to the kit's select, which takes its labels as plain strings, so messages
 * are formatted here and not rendered as elements.
 */
import { useIntl } from 'react-intl';
import type { BoundInputProps } from '@/core/forms';
import { SelectControl } from '@/inputs';
import { formatMessageOrString, type Message } from '@/ui';
import type { FormOption } from './formQuestion';

type Props = BoundInputProps<FormOption['value'] | undefined> & {
  options: readonly FormOption[];
  labelId: string;
  placeholder?: string | Message;
  isSearchable: boolean;
};

/** A select for options with string or boolean values. The person can clear the selection. */
export function PlainSelect({ options, value, onChange, placeholder, ...select }: Props) {
  const intl = useIntl();
  // `localLabel` comes first; `label` is used when it is absent or returns undefined.
  const choices = options.map((option) => ({
    value: option.value,
    label: option.localLabel?.(intl) ?? formatMessageOrString(intl, option.label),
  }));
  // Clearing gives no choice, so the answer becomes undefined.
  return (
    <SelectControl
      {...select}
      options={choices}
      value={choices.find((choice) => choice.value === value)}
      onChange={(choice) => onChange(choice?.value)}
      placeholder={placeholder && formatMessageOrString(intl, placeholder)}
      clearable
    />
  );
}
