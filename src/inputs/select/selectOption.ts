import { removeMarkdown } from '@/ui';
import type { InputOption } from '../inputProps';

/** An option of a select, and what the form holds once it is chosen. */
export type SelectOption = {
  value?: unknown;
  label?: string;
  /** A key of the icon registry. */
  icon?: string;
  isDisabled?: boolean;
  /** Makes the option the heading of these. */
  options?: readonly SelectOption[];
  original?: unknown;
};

/** The label as markdown. In "> 5 days" the sign is a comparison, not a block quote. */
export function markdownOfOption({ label, value }: SelectOption): string {
  return (label ?? String(value)).replace(/^\s*>/, '\\>');
}

export const textOfOption = (option: SelectOption) => removeMarkdown(markdownOfOption(option));

export function toSelectOption(option: InputOption): SelectOption {
  const { code, display, icon, original, disabled, groupedOptions } = option;
  return {
    value: code,
    label: display,
    icon,
    original,
    isDisabled: disabled,
    options: groupedOptions?.map((member) => ({ value: member.code, label: member.display })),
  };
}
