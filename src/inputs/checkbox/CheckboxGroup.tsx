/*
 * Renders a question with several answers as a list of checkboxes, followed by rows for options of
 * the user's own. Each render merges the given options, the form's entries and the blank entries
 * into rows. A change in a row goes through `changeEntry` into the form, whose new value leads to
 * the next render.
 */
import { useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { useField, useResolvedModel } from '@/core/forms';
import type { CheckboxAnswer } from '@/questionnaire/answers';
import { glyphs } from '@/ui';
import { IconLabelButton } from '../basics/IconLabelButton';
import { InputParts } from '../basics/InputParts';
import { nextInputId } from '../basics/nextInputId';
import { ValidationErrorText } from '../basics/ValidationErrorText';
import type { InputOption, InputProps } from '../inputProps';
import { CustomOptionRow } from './CustomOptionRow';
import {
  type CheckboxEntries,
  type CheckboxEntry,
  changeEntry,
  listEntries,
} from './checkboxEntries';
import { checkboxGroupMessages } from './checkboxGroupMessages';
import { OptionRow, type OptionRowProps } from './OptionRow';
import { useBlankEntries } from './useBlankEntries';

type Props = InputProps & {
  /** Lets the user add options of their own. */
  openChoice?: boolean;
  formatDisplay?: OptionRowProps['formatDisplay'];
};

/**
 * The check for options has a component of its own, so that the hooks in `Checkboxes` run
 * unconditionally.
 */
export function CheckboxGroup({ options, ...props }: Props) {
  return options ? (
    <Checkboxes {...props} options={options} />
  ) : (
    <ValidationErrorText>Missing options for CheckboxGroup</ValidationErrorText>
  );
}

function Checkboxes(props: Props & { options: readonly InputOption[] }) {
  const { model, validators, onChange, options, openChoice, formatDisplay, disabled } = props;
  const resolvedModel = useResolvedModel(model);
  const field = useField<CheckboxEntries>(model, { validators, onChange });
  const answers = field.value ?? {};
  const blank = useBlankEntries(field.value);
  const newIdOf = useNewIds();
  const addButton = useRef<HTMLButtonElement>(null);

  const { offered, custom } = listEntries({ options, answers, newIdOf });
  // Custom entries from the answers and blank ones share one kind of row, with the blank ones
  // last.
  const own = [...custom, ...blank.entries];
  const entries = [...offered, ...own];
  const rowOf = ({ id, value }: CheckboxEntry) => ({
    id: `${resolvedModel}.${id}`,
    value,
    disabled,
    // Hands over all entries on display besides the answers, since a row can be shown before the
    // form has an entry for it.
    onChange: (changed: CheckboxAnswer) =>
      field.change(changeEntry(answers, entries, { id, value: changed })),
  });
  const remove = (id: string) => {
    // The focused button disappears with its row.
    addButton.current?.focus();
    // Copies the other entries into a new object and leaves the form's current value unmodified.
    const { [id]: _removed, ...left } = answers;
    field.change(left);
  };

  return (
    <InputParts {...props} onLeave={field.leave}>
      {offered.map((entry) => (
        <OptionRow key={entry.id} {...rowOf(entry)} formatDisplay={formatDisplay} />
      ))}
      {own.map((entry) => (
        <CustomOptionRow
          key={entry.id}
          {...rowOf(entry)}
          options={options}
          onRemove={() => remove(entry.id)}
        />
      ))}
      {openChoice && (
        <IconLabelButton
          ref={addButton}
          style="link"
          icon={glyphs.plus}
          label={<FormattedMessage {...checkboxGroupMessages.addOther} />}
          disabled={disabled}
          onClick={blank.add}
        />
      )}
    </InputParts>
  );
}

/**
 * Returns a function that gives an option the same new id at each render, until the form has an
 * entry for it.
 */
function useNewIds(): (option: InputOption) => string {
  // The map is kept in state to outlast a render, and is filled in place, which causes no render
  // of its own.
  const [ids] = useState(() => new Map<string | undefined, string>());
  // An option without a code is known by its display text. Options with the same key would share
  // an id.
  return ({ display, code = display }) => {
    // The first call for an option may store "x7", and later calls return "x7" again. A fresh id
    // each time would change the row's React key, so the row would be mounted anew and lose the
    // focus.
    const id = ids.get(code) ?? nextInputId();
    ids.set(code, id);
    return id;
  };
}
