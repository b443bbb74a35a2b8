/*
 * Wraps a multi-select so that each option appears with a checkbox, and adds a first entry that
 * empties the answer instead of joining it. The checked options come in as `value` and each new
 * list goes out through `onChange`, so no state is kept here. The same `value` decides which boxes
 * look checked and what the closed field says.
 */
import { useIntl } from 'react-intl';
import type { InputOption } from '../inputProps';
import { choiceMessages } from '../select/choiceMessages';
import { SelectControl } from '../select/SelectControl';
import type { SelectSettings } from '../select/selectControlProps';
import { isSameOption, type SelectOption, toSelectOption } from '../select/selectOption';
import { CheckboxRow, CheckedBox } from './Checkbox';

type Props = Omit<SelectSettings<SelectOption>, 'options'> & {
  options?: readonly InputOption[];
  value?: readonly SelectOption[];
  onChange: (value: readonly SelectOption[]) => void;
  /** Label of the first option, which clears the selection. */
  showAllOptionText?: string;
};

/** A dropdown of checkboxes. The closed field shows the labels of the checked ones. */
export function CheckboxSelect(props: Props) {
  const { options = [], value = [], onChange, showAllOptionText, ...settings } = props;
  const { formatMessage } = useIntl();
  // Its label is also the placeholder while nothing is checked.
  const showAll: SelectOption = {
    value: '__showAll',
    label: showAllOptionText || formatMessage(choiceMessages.select),
  };
  // `showAll` is a new object at each render, so options are compared by content. A chosen list
  // that contains `showAll` is sent as [], whatever else is in it.
  const isIn = (list: readonly SelectOption[], option: SelectOption) =>
    list.some((other) => isSameOption(option, other));

  return (
    <SelectControl
      {...settings}
      multi
      hidesChosen
      options={[showAll, ...options.map(toSelectOption)]}
      value={value}
      onChange={(chosen) => onChange(isIn(chosen, showAll) ? [] : chosen)}
      placeholder={value.map(({ label }) => label).join(', ') || showAll.label}
      formatOptionLabel={(option) =>
        option.value === showAll.value ? (
          option.label
        ) : (
          <CheckboxRow>
            <CheckedBox isChecked={isIn(value, option)} />
            {option.label}
          </CheckboxRow>
        )
      }
    />
  );
}
