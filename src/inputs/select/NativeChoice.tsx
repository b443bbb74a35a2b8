/*
 * Renders a single select as the browser's own `<select>`. The options are numbered by their
 * position in the flat array `choices`, and the change handler turns the position back into the
 * option. The position -1 stands for no choice and belongs to the placeholder.
 */
import { styled } from '@mui/material/styles';
import { glyphs, InheritColourIcon, removeMarkdown } from '@/ui';
import { fieldAttributes } from '../basics/fieldAttributes';
import { NativeSelectField } from '../basics/nativeFields';
import type { SelectControlProps } from './selectControlProps';
import { isSameOption, plainTextOfOption, type SelectOption, textOfOption } from './selectOption';

/**
 * Greys the field while the placeholder is selected. The second rule gives the options in the open
 * list their normal colour back.
 */
const Frame = styled('div')(({ theme }) => ({
  position: 'relative',
  '& > select:has(option[value="-1"]:checked)': { color: theme.palette.text.secondary },
  '& option:enabled': { color: theme.palette.text.primary },
}));

const Chevron = styled(InheritColourIcon)({
  position: 'absolute',
  insetInlineEnd: 12,
  top: 'calc(50% - 0.5em)',
  // Lets a click on the icon reach the select below it.
  pointerEvents: 'none',
});

/**
 * Takes the single-choice variant of the props, so `value` and `onChange` deal with one option,
 * not an array.
 */
type Props<Option> = Extract<SelectControlProps<Option & SelectOption>, { multi?: false }>;

export function NativeChoice<Option extends SelectOption>(props: Props<Option>) {
  const { options, value, onChange, placeholder = '', clearable } = props;
  const choices = options.flatMap((option) => (option.options as Option[] | undefined) ?? option);
  const placeOf = (choice: SelectOption) =>
    choices.findIndex((option) => isSameOption(option, choice));
  // Add a stored choice that is no longer offered, so that it is still shown.
  const unknown = value && placeOf(value) < 0 ? value : undefined;
  // Must happen before `toElement` runs, which looks up positions here. At the end it leaves the
  // other positions alone: after three offered options it gets 3.
  if (unknown) choices.push(unknown);

  // Calls itself for the members of a group, which are numbered across groups, not within each.
  const toElement = (option: SelectOption) =>
    option.options ? (
      <optgroup key={option.label} label={option.label}>
        {option.options.map(toElement)}
      </optgroup>
    ) : (
      // The value is the position in `choices`, because two options may have the same code.
      <option
        key={choices.indexOf(option as Option)}
        value={choices.indexOf(option as Option)}
        disabled={option.isDisabled}
      >
        {option === unknown ? plainTextOfOption(option) : textOfOption(option)}
      </option>
    );

  // Picking the placeholder reports null, because `choices[-1]` is undefined. Unless `clearable`
  // is set, it is hidden and disabled, so it shows while nothing is chosen but cannot be picked.
  return (
    <Frame>
      <NativeSelectField
        {...fieldAttributes({ ...props, placeholder: undefined })}
        value={value ? placeOf(value) : -1}
        onChange={({ target }) => onChange(choices[Number(target.value)] ?? null)}
      >
        <option value={-1} hidden={!clearable} disabled={!clearable}>
          {removeMarkdown(placeholder)}
        </option>
        {options.map(toElement)}
        {unknown && toElement(unknown)}
      </NativeSelectField>
      <Chevron icon={glyphs.chevronDown} />
    </Frame>
  );
}
