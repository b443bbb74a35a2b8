/*
 * Renders a single or multiple select on MUI's Autocomplete, which keeps the typed text itself.
 * `textOf` supplies the text of an option for the field, for the default filter and for the
 * comparison on blur, so these agree on what an option is called. `createOption` can turn typed
 * text into a new option, either as the last entry of the list or when the field is left. Choices
 * from the list and from leaving the field both go out through `choose`.
 */
import Autocomplete, { createFilterOptions } from '@mui/material/Autocomplete';
import type { FocusEvent } from 'react';
import { useIntl } from 'react-intl';
import {
  appCommonMessages,
  formatMessageOrString,
  glyphs,
  InheritColourIcon,
  removeMarkdown,
} from '@/ui';
import { ariaOf } from '../basics/fieldAttributes';
import { choiceMessages } from './choiceMessages';
import { SearchField } from './SearchField';
import { SelectOptionLabel } from './SelectOptionLabel';
import type { SelectControlProps } from './selectControlProps';
import type { SelectOption } from './selectOption';

/** A select that can be searched and takes several choices or entries of the person's own. */
export default function SearchSelect(props: SelectControlProps) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const { createOption, filterOption, formatOptionLabel, placeholder, isSearchable } = props;
  // An array in both modes, so the code below need not tell them apart: null becomes `[]`.
  const chosen = props.multi ? [...(props.value ?? [])] : [props.value ?? []].flat();
  const { options, groupOf } = listOptions(props.options, chosen);

  const textOf = (option: SelectOption) => {
    // May be an element instead of a string. The field needs text, so the label without its
    // markdown is used then, or the value if there is no label.
    const shown = formatOptionLabel?.(option);
    return typeof shown === 'string' ? shown : removeMarkdown(option.label ?? String(option.value));
  };
  // Languages, say, are found by their own names and by those that are stored.
  const wordsOf = (option: SelectOption) => `${textOf(option)} ${option.label ?? ''}`;

  // Clearing passes null, which becomes `[]` with `multi` and stays null without it.
  const choose = (choice: SelectOption | SelectOption[] | null) => {
    if (props.multi) props.onChange([choice ?? []].flat());
    else props.onChange([choice ?? []].flat()[0] ?? null);
  };

  /** What was typed counts, though nobody pressed on it in the list. */
  const leave = (event: FocusEvent<HTMLElement>) => {
    // The text is read from the field, because this component holds no copy of it. If the focus
    // leaves something other than an input, there is no text to consider.
    const typed = event.target instanceof HTMLInputElement ? event.target.value.trim() : '';
    // The whole text must agree, apart from upper and lower case: "ASTHMA" means the option
    // "Asthma", but "asth" does not. Disabled options cannot be chosen this way.
    const isMeant = (option: SelectOption) =>
      !option.isDisabled && textOf(option).toLowerCase() === typed.toLowerCase();
    // A single select still shows the text of its choice when it is left, so without this check
    // each blur would report the same choice again.
    if (isSearchable && typed && !chosen.some(isMeant)) {
      // An existing option goes first, so that typing its name does not create a second one. If
      // nothing fits and `createOption` is absent or returns nothing, the choice stays as it was.
      const choice = options.find(isMeant) ?? createOption?.(typed);
      if (choice) choose(props.multi ? [...chosen, choice] : choice);
    }
    // Comes after the choice, so that the caller's blur handler runs after `onChange`.
    props.onBlur?.(event);
  };

  // The default filter, used when the caller passes no `filterOption`. It finds the text anywhere
  // in the words of an option and ignores case and accents.
  const search = createFilterOptions<SelectOption>({ stringify: wordsOf });

  return (
    <Autocomplete<SelectOption, boolean, boolean, false>
      id={props.id}
      multiple={props.multi ?? false}
      value={props.multi ? chosen : (chosen[0] ?? null)}
      onChange={(_event, choice) => choose(choice)}
      onBlur={leave}
      options={options}
      groupBy={groupOf.size > 0 ? (option) => groupOf.get(option) ?? '' : undefined}
      getOptionKey={(option) => options.indexOf(option)}
      getOptionLabel={textOf}
      getOptionDisabled={({ isDisabled = false }) => isDisabled}
      isOptionEqualToValue={(option, other) => option.value === other.value}
      filterOptions={(all, state) => {
        // Blank text keeps the whole list, without asking `filterOption`.
        const typed = state.inputValue.trim();
        const found = filterOption
          ? all.filter((option) => !typed || filterOption(option, typed))
          : search(all, state);
        // Stands after the matches. It is not in `options`, which is how `renderOption` knows to
        // show it as an offer to create. Whether text equal to an existing option is offered is up
        // to `createOption`.
        const own = typed ? createOption?.(typed) : null;
        return own ? [...found, own] : found;
      }}
      renderOption={({ key, ...item }, option) => (
        <li
          key={key}
          {...item}
          ref={option === props.opensAt && chosen.length === 0 ? scrollToStart : undefined}
        >
          {options.includes(option)
            ? (formatOptionLabel?.(option) ?? <SelectOptionLabel {...option} />)
            : formatMessageOrString(intl, {
                ...choiceMessages.create,
                values: { text: textOf(option) },
              })}
        </li>
      )}
      renderValue={props.hidesChosen ? () => null : undefined}
      renderInput={({ id, disabled, slotProps }) => (
        <SearchField
          {...slotProps.input}
          className={`${slotProps.input.className} ${props.hidesChosen ? 'tells-choice' : ''}`}
          id={id}
          disabled={disabled}
          fullWidth
          placeholder={chosen.length === 0 || props.hidesChosen ? placeholder : undefined}
          slotProps={{
            input: { ...slotProps.htmlInput, ...ariaOf(props), readOnly: !isSearchable },
          }}
        />
      )}
      disabled={props.disabled}
      disableClearable={!props.clearable}
      disableCloseOnSelect={props.closeOnSelect === false}
      popupIcon={<InheritColourIcon icon={props.indicator ?? glyphs.chevronDown} />}
      loading={props.isLoading}
      loadingText={formatMessage(appCommonMessages.loadingDotDotDot)}
      noOptionsText={props.noOptionsMessage ?? formatMessage(choiceMessages.noResultsFound)}
      openText={formatMessage(appCommonMessages.open)}
      closeText={formatMessage(appCommonMessages.close)}
      clearText={formatMessage(appCommonMessages.clear)}
      slotProps={{ listbox: { 'aria-labelledby': props.labelId } }}
    />
  );
}

/** After the list has placed itself at its first option. */
function scrollToStart(item: HTMLElement | null) {
  // `item` is null when React removes the entry, and the optional chain then does nothing.
  requestAnimationFrame(() => item?.parentElement?.scrollTo({ top: item.offsetTop }));
}

/** All that can be chosen, each under its heading; choices that are no longer offered come last. */
function listOptions(options: readonly SelectOption[], chosen: readonly SelectOption[]) {
  // Keyed by the option object, which `groupBy` passes back unchanged. It stays empty if there are
  // no groups, and then no headings are drawn.
  const groupOf = new Map<SelectOption, string>();
  // Puts the members in the place of their group: `[{ label: 'A', options: [x] }, y]` becomes `[x,
  // y]`.
  const offered = options.flatMap((option) => {
    for (const member of option.options ?? []) groupOf.set(member, option.label ?? '');
    return option.options ?? option;
  });
  // Compared by value, since a stored choice may be another object than the offered one. With "a"
  // and "b" offered and "c" chosen, the list becomes a, b, c, so Autocomplete still finds the
  // choice among its options.
  const vanished = chosen.filter(({ value }) => !offered.some((option) => option.value === value));
  return { options: [...offered, ...vanished], groupOf };
}
