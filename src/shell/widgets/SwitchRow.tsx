import { ButtonBase, type ButtonBaseProps, Switch } from '@mui/material';
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { inForcedColours } from '@/ui';

const Row = styled(ButtonBase)(({ theme }) => ({
  display: 'flex',
  justifyContent: 'space-between',
  width: '100%',
  minHeight: theme.spacing(6),
  font: 'inherit',
  textAlign: 'start',
}));

const Lines = styled('span')(({ theme }) => ({
  display: 'grid',
  '& > * + *': { color: theme.palette.text.secondary },
}));

const Mark = styled(Switch)({
  [inForcedColours]: {
    // Important, because MUI's own styles for this state are more specific.
    '& .Mui-checked + .MuiSwitch-track': {
      backgroundColor: 'Highlight!important',
      opacity: '1!important',
    },
  },
});

type Props = ButtonBaseProps & {
  isOn: boolean;
  /** Rendered instead of the switch, such as a loader. */
  indicator?: ReactNode;
};

/** A full-width toggle button. The children are its label, and a switch icon shows its state. */
export function SwitchRow({ isOn, indicator, children, ...button }: Props) {
  const state = button.role === 'switch' ? { 'aria-checked': isOn } : { 'aria-pressed': isOn };
  return (
    <Row {...state} {...button}>
      <Lines>{children}</Lines>
      <span aria-hidden inert>
        {/* MUI's focus trap does not see that the switch is inert, and would get stuck at it. */}
        {indicator || <Mark checked={isOn} readOnly slotProps={{ input: { tabIndex: -1 } }} />}
      </span>
    </Row>
  );
}
