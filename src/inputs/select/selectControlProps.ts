import type { ReactNode } from 'react';
import type { Glyph } from '@/ui';
import type { FieldAttributes } from '../basics/fieldAttributes';
import type { SelectOption } from './selectOption';

export type SelectSettings<Option> = Omit<FieldAttributes, 'style' | 'className'> & {
  options: readonly Option[];
  disabled?: boolean;
  /** Lets the user clear the choice. */
  clearable?: boolean;
  /** Lets the user type to find an option. */
  isSearchable?: boolean;
  isLoading?: boolean;
  /** Markdown that is shown while nothing is chosen. */
  placeholder?: string;
  /** Shown when no option matches the typed text. */
  noOptionsMessage?: ReactNode;
  /**
   * Renders an option in the list. If it returns a string, the field shows this string for the
   * chosen option.
   */
  formatOptionLabel?: (option: Option) => ReactNode;
  /** Whether an option matches the typed text. By default its label must contain the text. */
  filterOption?: (option: Option, typed: string) => boolean;
  /**
   * Whether the typed text names the option although it differs from the label, such as "3" for
   * March.
   */
  isNamedBy?: (option: Option, typed: string) => boolean;
  /** Creates an option from typed text. Returns null for text that cannot be an answer. */
  createOption?: (typed: string) => Option | null;
  /** Set to false to keep the list open after a choice. */
  closeOnSelect?: boolean;
  /** Does not render the chosen options in the field, because the placeholder names them. */
  hidesChosen?: boolean;
  /** The list is scrolled to this option when it opens and nothing is chosen. */
  opensAt?: Option;
  /** Side on which the list opens. By default it opens where there is room. */
  menuPlacement?: 'auto' | 'top' | 'bottom';
  /** Icon at the end of the field, instead of the arrow. */
  indicator?: Glyph;
  /** Called with the search text at each key press, and with "" when the search ends. */
  onSearch?: (typed: string) => void;
  onOpen?: () => void;
  /** Called when the list is scrolled to its end. */
  onListEnd?: () => void;
};

type SingleChoice<Option> = {
  multi?: false;
  value?: Option | null;
  /** Called with null when the choice is cleared. */
  onChange: (option: Option | null) => void;
};

type SeveralChoices<Option> = {
  multi: true;
  value?: readonly Option[] | null;
  onChange: (options: Option[]) => void;
};

export type SelectControlProps<Option extends SelectOption = SelectOption> =
  SelectSettings<Option> & (SingleChoice<Option> | SeveralChoices<Option>);
