/*
 * Lets the user type an answer that is not in the list, beside a checkbox that turns it on or off.
 * Both controls report a whole new answer: the checkbox keeps the text, while each change of the
 * text goes through `ownAnswer`, which also checks the box unless the text is blank. No state is
 * held here.
 */
import { useIntl } from 'react-intl';
import { glyphs } from '@/ui';
import { IconLabelButton } from '../basics/IconLabelButton';
import { NativeField } from '../basics/nativeFields';
import type { InputOption } from '../inputProps';
import { Checkbox, CheckboxRow } from './Checkbox';
import { ownAnswer } from './checkboxEntries';
import { checkboxGroupMessages } from './checkboxGroupMessages';
import type { OptionRowProps } from './OptionRow';

type Props = Omit<OptionRowProps, 'formatDisplay'> & {
  options: readonly InputOption[];
  onRemove: () => void;
};

/** A checkbox with a text field, for an option that the user adds. */
export function CustomOptionRow({ id, value, options, onChange, onRemove, disabled }: Props) {
  const { formatMessage } = useIntl();
  // The code wins over the display. `ownAnswer` leaves the code undefined if the text equals the
  // code of an option, and then the field still shows the typed text from `display`.
  const { checked = false, display = '', code: text = display } = value;
  const invitation = formatMessage(checkboxGroupMessages.addAnOption);
  return (
    <CheckboxRow>
      <Checkbox
        id={id}
        checked={checked}
        // Only text makes an answer of it.
        disabled={disabled || !text.trim()}
        aria-label={text || invitation}
        onChange={(isChecked) => onChange({ ...value, checked: isChecked })}
      />
      <NativeField
        value={text}
        placeholder={invitation}
        disabled={disabled}
        aria-label={formatMessage(checkboxGroupMessages.customOption)}
        onChange={({ target }) => onChange(ownAnswer(target.value, options))}
      />
      <IconLabelButton
        icon={glyphs.times}
        disabled={disabled}
        aria-label={formatMessage(checkboxGroupMessages.removeCustomOption)}
        onClick={onRemove}
      />
    </CheckboxRow>
  );
}
