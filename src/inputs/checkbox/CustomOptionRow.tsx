import { useIntl } from 'react-intl';
import { glyphs } from '@/ui';
import { IconLabelButton } from '../basics/IconLabelButton';
import { NativeField } from '../basics/nativeFields';
import { Checkbox, CheckboxRow } from './Checkbox';
import { checkboxGroupMessages } from './checkboxGroupMessages';
import type { OptionRowProps } from './OptionRow';

type Props = Omit<OptionRowProps, 'formatDisplay'> & { onRemove: () => void };

/** A checkbox with a text field, for an option that the user adds. */
export function CustomOptionRow({ id, value, onChange, onRemove, disabled }: Props) {
  const { formatMessage } = useIntl();
  const { checked = false, code: text = '' } = value;
  const invitation = formatMessage(checkboxGroupMessages.addAnOption);
  return (
    <CheckboxRow>
      <Checkbox
        id={id}
        checked={checked}
        disabled={disabled}
        aria-label={text || invitation}
        onChange={(isChecked) => onChange({ ...value, checked: isChecked })}
      />
      <NativeField
        value={text}
        placeholder={invitation}
        disabled={disabled}
        aria-label={formatMessage(checkboxGroupMessages.customOption)}
        // Focus and blur change the checkbox only while the text is empty. So an unchecked option
        // that still has its text stays unchecked when the user tabs through the field.
        onFocus={() => !text && onChange({ ...value, checked: true })}
        onBlur={() => !text && onChange({ ...value, checked: false })}
        onChange={({ target }) =>
          onChange({ checked: target.value !== '', code: target.value, display: target.value })
        }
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
