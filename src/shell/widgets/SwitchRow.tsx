import { ButtonBase, type ButtonBaseProps, Switch } from '@mui/material';
import { styled } from '@mui/material/styles';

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

/** A toggle button as wide as its row: the children label it, a switch shows its state. */
export function SwitchRow({ isOn, children, ...button }: ButtonBaseProps & { isOn: boolean }) {
  return (
    <Row aria-pressed={isOn} {...button}>
      <Lines>{children}</Lines>
      <span aria-hidden inert>
        <Switch checked={isOn} readOnly />
      </span>
    </Row>
  );
}
