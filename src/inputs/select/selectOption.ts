import { removeMarkdown } from '@/ui';
import type { InputOption } from '../inputProps';

/** An option of a select. The form stores this object when the option is chosen. */
export type SelectOption = {
  value?: unknown;
  label?: string;
  /** A key of the icon registry. */
  icon?: string;
  isDisabled?: boolean;
  /** Options that are listed below this option, which then serves as their heading. */
  options?: readonly SelectOption[];
  original?: unknown;
};

/**
 * Returns the label as markdown. A ">" at its start is escaped: in "> 5 days" it is a comparison,
 * not a block quote.
 */
export function markdownOfOption({ label, value }: SelectOption): string {
  return (label ?? String(value)).replace(/^\s*>/, '\\>');
}

export const textOfOption = (option: SelectOption) => removeMarkdown(markdownOfOption(option));

/**
 * Returns the label as it is, for an answer that is not among the offered options. The user may
 * have typed it, so it is not markdown: "2*500mg, 3*250mg" would become "2500mg, 3250mg".
 */
export const plainTextOfOption = ({ label, value }: SelectOption) => label ?? String(value);

const hasCode = ({ value }: SelectOption) => value !== undefined && value !== null && value !== '';

/**
 * Compares codes only, because labels change with the language. Options without a code are told
 * apart by their labels.
 */
export function isSameOption(one: SelectOption, other: SelectOption): boolean {
  return hasCode(one) || hasCode(other) ? one.value === other.value : one.label === other.label;
}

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
