import { styled, type Theme } from '@mui/material/styles';
import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import {
  appCommonMessages,
  Button,
  Dialog,
  DialogActions,
  DialogContent,
  glyphs,
  HelpTooltip,
} from '@/ui';
import { basicsMessages } from './basicsMessages';
import { IconLabelButton } from './IconLabelButton';
import { isHandheld } from './isHandheld';

// The question mark itself is written the other way round there.
const turned = ({ theme }: { theme: Theme }) =>
  theme.direction === 'rtl' && { '& svg': { transform: 'scaleX(-1)' } };

const TurnedTooltip = styled(HelpTooltip)(turned);
const TurnedButton = styled(IconLabelButton)(turned);

type Props = { children: ReactNode; className?: string };

/** Explains the question beside it: in a dialog where a finger would cover a tooltip. */
export function HelpIcon({ children, className = '' }: Props) {
  const classes = `help-wrapper ${className}`;
  return isHandheld() ? (
    <HelpDialog className={classes}>{children}</HelpDialog>
  ) : (
    <TurnedTooltip className={classes}>{children}</TurnedTooltip>
  );
}

function HelpDialog({ children, className }: Props) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const help = formatMessage(basicsMessages.help);
  const close = () => setIsOpen(false);
  return (
    <>
      <TurnedButton
        icon={glyphs.questionCircle}
        className={className}
        aria-label={help}
        onClick={() => setIsOpen(true)}
      />
      <Dialog open={isOpen} onClose={close} aria-label={help}>
        <DialogContent>{children}</DialogContent>
        <DialogActions>
          <Button.Primary text={appCommonMessages.close} onClick={close} />
        </DialogActions>
      </Dialog>
    </>
  );
}
