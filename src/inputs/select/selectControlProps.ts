import type { ReactNode } from 'react';
import type { Glyph } from '@/ui';
import type { FieldAttributes } from '../basics/fieldAttributes';
import type { SelectOption } from './selectOption';

export type SelectSettings<Option> = Omit<FieldAttributes, 'style' | 'className'> & {
  options: readonly Option[];
  disabled?: boolean;
  /** The person may take the choice back. */
  clearable?: boolean;
  /** The person may type to find an option. */
  isSearchable?: boolean;
  isLoading?: boolean;
  /** Shows while nothing is chosen; markdown. */
  placeholder?: string;
  /** Shows when no option matches what was typed. */
  noOptionsMessage?: ReactNode;
  /** How an option looks; a text also stands in the field once it is chosen. */
  formatOptionLabel?: (option: Option) => ReactNode;
  /** Whether the option answers what was typed; otherwise its label must contain it. */
  filterOption?: (option: Option, typed: string) => boolean;
  /** Whether the typed text names the option, though it is not its label. */
  isNamedBy?: (option: Option, typed: string) => boolean;
  /** Makes an entry of the person's own from what was typed, or nothing where it makes no sense. */
  createOption?: (typed: string) => Option | null;
  /** False keeps the list open for further choices. */
  closeOnSelect?: boolean;
  /** The placeholder tells what is chosen. */
  hidesChosen?: boolean;
  /** Where the list stands when it opens and nothing is chosen. */
  opensAt?: Option;
  /** The side on which the list opens; by default where there is room. */
  menuPlacement?: 'auto' | 'top' | 'bottom';
  /** The sign at the end of the field, in place of the arrow. */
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
  /** Gets nothing when the choice is taken back. */
  onChange: (option: Option | null) => void;
};

type SeveralChoices<Option> = {
  multi: true;
  value?: readonly Option[] | null;
  onChange: (options: Option[]) => void;
};

export type SelectControlProps<Option extends SelectOption = SelectOption> =
  SelectSettings<Option> & (SingleChoice<Option> | SeveralChoices<Option>);
