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
