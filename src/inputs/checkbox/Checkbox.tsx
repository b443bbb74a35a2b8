import { styled } from '@mui/material/styles';
import type { ComponentProps } from 'react';

export const CheckboxRow = styled('div')({ display: 'flex', alignItems: 'center', gap: 8 });

const Box = styled('input')(({ theme }) => ({
  flexShrink: 0,
  width: 24,
  height: 24,
  margin: 10,
  marginInlineStart: 0,
  accentColor: theme['button-boolean-background-selected-colour'],
  // In high-contrast modes, a highlighted option around the box turns this off.
  forcedColorAdjust: 'auto',
  '&:focus-visible': { outline: `2px solid ${theme['button-boolean-focus']}`, outlineOffset: 2 },
}));

type Props = Omit<ComponentProps<'input'>, 'type' | 'onChange'> & {
  onChange: (isChecked: boolean) => void;
};

export const Checkbox = ({ onChange, ...box }: Props) => (
  <Box type="checkbox" {...box} onChange={({ target }) => onChange(target.checked)} />
);

/** A decorative checkbox. The element around it announces the state and handles the clicks. */
export const CheckedBox = ({ isChecked }: { isChecked: boolean }) => (
  <Box type="checkbox" checked={isChecked} readOnly tabIndex={-1} aria-hidden />
);
