import { createFilterOptions } from '@mui/material/Autocomplete';
import type { SelectSettings } from './selectControlProps';
import { isSameOption, type SelectOption } from './selectOption';

type Search = Pick<SelectSettings<SelectOption>, 'createOption' | 'filterOption' | 'isNamedBy'> & {
  /** Without white space at its ends, and not empty. */
  typed: string;
  offered: readonly SelectOption[];
  chosen?: readonly SelectOption[];
  /** Whether several options may be chosen. The list then leaves out those that are. */
  multi?: boolean;
  textOf: (option: SelectOption) => string;
};

type Matches = {
  /** The option that the typed text names, or else a new one with this text. */
  meant: SelectOption | undefined;
  /** The options to list. The first one is chosen by Enter. */
  matches: SelectOption[];
};

/** Finds the options that match the typed text, and puts the best match first. */
export function matchOptions({ typed, offered, chosen = [], multi, ...search }: Search): Matches {
  const { textOf, createOption, filterOption, isNamedBy } = search;
  const lowerCase = typed.toLowerCase();
  // The stored label counts too. For a language it is the English name, and the shown text is
  // translated.
  const hasText = (option: SelectOption) =>
    [textOf(option), option.label].some((text) => text?.toLowerCase() === lowerCase);
  const isChosen = (option: SelectOption) => chosen.some((other) => isSameOption(option, other));

  const named = [...offered, ...chosen].filter(
    (option) => !option.isDisabled && (hasText(option) || isNamedBy?.(option, typed)),
  );
  const exact = named.find(isChosen) ?? named[0];
  const own = exact || offered.some(hasText) ? undefined : (createOption?.(typed) ?? undefined);

  const found = filterOption
    ? offered.filter((option) => filterOption(option, typed))
    : createFilterOptions({
        stringify: (option: SelectOption) => `${textOf(option)} ${option.label ?? ''}`,
      })([...offered], { inputValue: typed, getOptionLabel: textOf });
  // "Urd" finds Urdu before Kurdish.
  const beginsAsTyped = (option: SelectOption) =>
    textOf(option).toLowerCase().startsWith(lowerCase);
  const others = found
    .filter((option) => option !== exact)
    .sort((one, other) => Number(beginsAsTyped(other)) - Number(beginsAsTyped(one)));

  const matches = [exact ?? [], others, own ?? []].flat();
  return {
    meant: exact ?? own,
    // Enter would remove an option that is already chosen.
    matches: multi ? matches.filter((option) => !isChosen(option)) : matches,
  };
}
