import { styled } from '@mui/material/styles';
import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { LazyComponent } from '@/core/routing';
import { appCommonMessages, Button, Dialog, DialogActions, DialogContent, glyphs } from '@/ui';
import { basicsMessages } from './basicsMessages';
import { IconLabelButton } from './IconLabelButton';
import { isHandheld } from './isHandheld';
import { turnedInRtl } from './turnedInRtl';

const TurnedButton = styled(IconLabelButton)(turnedInRtl);

const loadTooltip = () => import('./TurnedTooltip');

/** Loads the code of the tooltip, except on phones and tablets, which show a dialog instead. */
export const preloadHelp = () => (isHandheld() ? undefined : loadTooltip());

type Props = { children: ReactNode; className?: string };

/**
 * A help button beside a question. It opens a tooltip, or on touch devices a dialog, since a finger
 * would cover the tooltip.
 */
export function HelpIcon({ children, className = '' }: Props) {
  const classes = `help-wrapper ${className}`;
  const dialog = <HelpDialog className={classes}>{children}</HelpDialog>;
  return isHandheld() ? (
    dialog
  ) : (
    <LazyComponent loadComponent={loadTooltip} hideLoading fallback={dialog} className={classes}>
      {children}
    </LazyComponent>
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
