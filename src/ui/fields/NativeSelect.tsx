import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import * as glyphs from '../icons/glyphs';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { onHover } from '../theme/onHover';

type Text = string | MessageDescriptor;

const Frame = styled('div')<{ $inset: boolean }>(({ $inset }) => ({
  position: 'relative',
  display: $inset ? 'inline-block' : 'block',
}));

const Select = styled('select')<{ $inset: boolean }>(({ theme, $inset }) => ({
  appearance: 'none',
  boxSizing: 'border-box',
  width: $inset ? 'auto' : '100%',
  minHeight: 44,
  paddingBlock: '11px 10px',
  paddingInline: '13px 50px',
  border: $inset ? 0 : `1px solid ${theme.palette.text.secondary}`,
  borderRadius: 4,
  backgroundColor: 'transparent',
  color: theme.palette.text.primary,
  // Colour of the placeholder. An inset select keeps the primary colour, since the secondary one
  // may lack contrast on the field around it.
  '&:has(option[hidden]:checked)': { color: theme.palette.text[$inset ? 'primary' : 'secondary'] },
  font: 'inherit',
  textOverflow: 'ellipsis',
  cursor: 'pointer',
  [onHover]: {
    '&:hover': { backgroundColor: theme.palette.grey[100], color: theme.palette.text.primary },
  },
  '&:focus': { outline: `2px solid ${theme['button-boolean-focus']}` },
  '&:disabled': {
    backgroundColor: theme['dropdown-disabled-background-colour'],
    cursor: 'not-allowed',
    opacity: 1,
  },
}));

const Chevron = styled(InheritColourIcon)(({ theme }) => ({
  position: 'absolute',
  insetInlineEnd: '0.5rem',
  top: 'calc(50% - 0.5em)',
  color: theme.palette.text.secondary,
  // Clicks pass through the icon to the select below.
  pointerEvents: 'none',
}));

type Props = Omit<ComponentPropsWithRef<'select'>, 'onChange'> & {
  options: readonly { value: string; label: Text }[];
  onChange: (value: string) => void;
  /** Shows while nothing is chosen, and cannot be chosen. */
  placeholder?: Text;
  /** The compact form, for use inside another field. */
  inset?: boolean;
};

export function NativeSelect({ options, onChange, placeholder, inset = false, ...select }: Props) {
  const { formatMessage } = useIntl();
  const textOf = (text: Text) => (typeof text === 'string' ? text : formatMessage(text));
  // With an undefined value React would keep the previous choice, and with one that is not among
  // the options it would select the first.
  const isOffered = options.some(({ value }) => value === String(select.value));
  const choice =
    'value' in select
      ? { value: isOffered ? select.value : '' }
      : { defaultValue: select.defaultValue ?? '' };
  return (
    <Frame $inset={inset}>
      <Select
        {...select}
        {...choice}
        $inset={inset}
        onChange={({ target }) => onChange(target.value)}
      >
        {placeholder && (
          // Disabled as well, since iPhones list hidden options.
          <option value="" hidden disabled>
            {textOf(placeholder)}
          </option>
        )}
        {options.map(({ value, label }) => (
          <option key={value} value={value}>
            {textOf(label)}
          </option>
        ))}
      </Select>
      <Chevron icon={glyphs.chevronDown} />
    </Frame>
  );
}
