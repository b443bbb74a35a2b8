/*
 * Renders a single or multiple select on MUI's Autocomplete, but keeps the typed text and the
 * filtering in its own hands. The offered and chosen options become one flat list, from which
 * `matchOptions` takes the matches to show and the option that the text names. A click in the list
 * and leaving the field both report through `choose`, which ends the search before it calls
 * `onChange`.
 */
import Autocomplete from '@mui/material/Autocomplete';
import { type FocusEvent, type UIEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import {
  appCommonMessages,
  formatMessageOrString,
  glyphs,
  InheritColourIcon,
  MarkdownContent,
  removeMarkdown,
} from '@/ui';
import { ariaOf } from '../basics/fieldAttributes';
import { choiceMessages } from './choiceMessages';
import { matchOptions } from './matchOptions';
import { FormattedPlaceholder, SearchField } from './SearchField';
import { SelectOptionLabel } from './SelectOptionLabel';
import type { SelectControlProps } from './selectControlProps';
import { isSameOption, plainTextOfOption, type SelectOption, textOfOption } from './selectOption';

/**
 * A select with a search field. It also supports several choices, and options that the user types.
 */
export default function AutocompleteSelect(props: SelectControlProps) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const { formatOptionLabel, placeholder = '', isSearchable } = props;
  // An array in both modes: no value gives `[]`, and a single option gives an array of one.
  const chosen = props.multi ? [...(props.value ?? [])] : [props.value ?? []].flat();
  const { options, offered, formatted, groupOf } = listOptions(props.options, chosen);
  const isChosen = (option: SelectOption) => chosen.some((other) => isSameOption(option, other));

  // A label that `formatOptionLabel` returns as an element cannot stand in a text field, so the
  // option's own text is used then. Options outside `formatted`, such as typed ones, have no
  // markdown label and take the other function.
  const textOf = (option: SelectOption) => {
    const shown = formatOptionLabel?.(option);
    if (typeof shown === 'string') return shown;
    return formatted.has(option) ? textOfOption(option) : plainTextOfOption(option);
  };

  // Stored here, because Autocomplete resets its text whenever `value` is a new object.
  const [searchText, setSearchText] = useState<string>();
  // `undefined` means that nobody is typing, so the field shows the choice. An empty string means
  // that the user emptied the field, and it stays empty.
  const typed = searchText?.trim() ?? '';
  // Without typed text `meant` is undefined, so leaving the field selects nothing.
  const { meant, matches } = typed
    ? matchOptions({ ...props, typed, offered, chosen, textOf })
    : { matches: options };

  // Tells the caller only about a change, and reports the end of a search as an empty text.
  // Choosing an option after typing "as" therefore calls `onSearch('')`.
  const search = (text: string | undefined) => {
    setSearchText(text);
    if (text !== searchText) props.onSearch?.(text ?? '');
  };
  // Autocomplete passes null, one option or an array. Flattening makes an array of each, so
  // clearing gives `[]` with `multi` and null without.
  const choose = (choice: SelectOption | SelectOption[] | null) => {
    search(undefined);
    if (props.multi) props.onChange([choice ?? []].flat());
    else props.onChange([choice ?? []].flat()[0] ?? null);
  };

  /** On blur, selects the option that the typed text names, even if the user did not click it. */
  const leave = (event: FocusEvent<HTMLElement>) => {
    // An option that is already chosen is skipped, since with `multi` it would be added a second
    // time.
    if (isSearchable && meant && !isChosen(meant)) choose(props.multi ? [...chosen, meant] : meant);
    // Drops text that names no option, so that the field shows the choice again.
    search(undefined);
    // Comes last, so that the caller's blur handler runs after `onChange`.
    props.onBlur?.(event);
  };

  const contentOf = (option: SelectOption) => {
    const text = textOf(option);
    // `options` holds what is offered or chosen, so an option outside it was made from the typed
    // text and is shown as an offer to create it.
    if (!options.includes(option)) {
      return formatMessageOrString(intl, { ...choiceMessages.create, values: { text } });
    }
    const label = formatted.has(option) ? <SelectOptionLabel {...option} /> : text;
    return formatOptionLabel?.(option) ?? label;
  };

  const watchListEnd = ({ currentTarget: list }: UIEvent) => {
    // The one pixel allows for fractional scroll positions: 299.5 + 200 counts as the end of a
    // list 500 high. Further scroll events near the end call `onListEnd` again, so the caller must
    // cope with repeated calls.
    if (list.scrollTop + list.clientHeight >= list.scrollHeight - 1) props.onListEnd?.();
  };
  // Only a single choice is written into the text field itself.
  const shown = props.multi || props.hidesChosen ? undefined : chosen[0];
  const invitation = chosen.length === 0 && !props.hidesChosen ? placeholder : '';
  const plainInvitation = removeMarkdown(invitation);
  // "**Pick** one" differs from its plain text "Pick one", so it is drawn by
  // `FormattedPlaceholder`. The input keeps the plain text as its own placeholder, which the class
  // in `look` makes transparent.
  const isFormatted = plainInvitation !== invitation;
  const look = props.hidesChosen ? 'tells-choice' : isFormatted ? 'has-formatted-placeholder' : '';

  return (
    <Autocomplete<SelectOption, boolean, boolean, false>
      id={props.id}
      multiple={props.multi ?? false}
      value={props.multi ? chosen : (chosen[0] ?? null)}
      onChange={(_event, choice) => choose(choice)}
      inputValue={searchText ?? (shown ? textOf(shown) : '')}
      onInputChange={(_event, text, reason) => {
        // Autocomplete also reports the changes it makes itself, such as a reset for a new
        // `value`. Taking those over would wipe the text while the user types.
        if (reason !== 'input') return;
        // Emptying the field removes a single choice. This must come before `search(text)`,
        // because `choose` sets the text to undefined, and the field should stay in its emptied
        // state.
        if (text === '' && shown) choose(null);
        search(text);
      }}
      autoHighlight={typed !== ''}
      onOpen={props.onOpen}
      onBlur={leave}
      options={options}
      groupBy={groupOf.size > 0 ? (option) => groupOf.get(option) ?? '' : undefined}
      getOptionKey={(option) => options.indexOf(option)}
      getOptionLabel={textOf}
      getOptionDisabled={({ isDisabled = false }) => isDisabled}
      // While the user types, no option counts as chosen, so that the best match is highlighted.
      isOptionEqualToValue={(option, other) => !typed && isSameOption(option, other)}
      filterOptions={() => matches}
      renderOption={({ key, ...item }, option) => (
        <li
          key={key}
          {...item}
          ref={option === props.opensAt && chosen.length === 0 ? scrollToStart : undefined}
        >
          {contentOf(option)}
        </li>
      )}
      renderValue={props.hidesChosen ? () => null : undefined}
      renderInput={({ id, disabled, slotProps }) => (
        <SearchField
          {...slotProps.input}
          className={`${slotProps.input.className} ${look}`}
          id={id}
          disabled={disabled}
          fullWidth
          placeholder={props.hidesChosen ? placeholder : plainInvitation}
          endAdornment={
            <>
              {isFormatted && !searchText && (
                <FormattedPlaceholder aria-hidden>
                  <MarkdownContent source={invitation} overflowEllipsis />
                </FormattedPlaceholder>
              )}
              {slotProps.input.endAdornment}
            </>
          }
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
      slotProps={{
        listbox: { 'aria-labelledby': props.labelId, onScroll: watchListEnd },
        popper: { placement: props.menuPlacement === 'top' ? 'top' : 'bottom' },
      }}
    />
  );
}

/**
 * Scrolls the list until `item` is at the top. Waits for the next frame, because Autocomplete first
 * scrolls to the first option.
 */
function scrollToStart(item: HTMLElement | null) {
  // React passes null when the item is removed, and nothing is scrolled then.
  requestAnimationFrame(() => item?.parentElement?.scrollTo({ top: item.offsetTop }));
}

/**
 * Returns all options as a flat array, and the heading of each group. Chosen options that are not
 * offered come last, such as those that the user typed.
 */
function listOptions(options: readonly SelectOption[], chosen: readonly SelectOption[]) {
  // The keys are the option objects, not their values, so equal values in two groups keep their
  // own headings.
  const groupOf = new Map<SelectOption, string>();
  // A group is replaced by its members: `[{ label: 'A', options: [x, y] }, z]` becomes `[x, y,
  // z]`, with the heading "A" for x and y.
  const offered = options.flatMap((option) => {
    for (const member of option.options ?? []) groupOf.set(member, option.label ?? '');
    return option.options ?? option;
  });
  // Compares by content, because a stored choice may be another object than the offered option.
  // Such a choice still counts as formatted below.
  const isOffered = (option: SelectOption) => offered.some((other) => isSameOption(option, other));
  return {
    options: [...offered, ...chosen.filter((option) => !isOffered(option))],
    offered,
    /** The options whose labels are markdown. */
    formatted: new Set([...offered, ...chosen.filter(isOffered)]),
    groupOf,
  };
}
