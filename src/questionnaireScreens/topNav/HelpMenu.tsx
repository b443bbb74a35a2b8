/*
 * Renders the help button of the top bar, the popover menu that it opens, and the support dialog.
 * Clicking the button stores the button element itself, which both opens the popover and tells it
 * where to appear. A click on a menu item runs the item's own handler, then bubbles up to the
 * list, which closes the menu. The tutorial and support items act inside the app, while the other
 * two are links to a new window.
 */
import IconButton from '@mui/material/IconButton';
import List from '@mui/material/List';
import Popover from '@mui/material/Popover';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PRIVACY_NOTICE_URL, SUPPORT_URL } from '@/core/settings';
import { useAppDispatch } from '@/core/store';
import { startTour, TourId } from '@/core/tours';
import { ActionListItem, glyphs, InheritColourIcon } from '@/ui';
import {
  trackPatientClickedPrivacy,
  trackPatientClickedSupport,
  trackPatientClickedTutorial,
  trackPatientOpenedHelp,
} from './helpTracking';
import { SupportModal } from './SupportModal';
import { topNavMessages } from './topNavMessages';

// The support page and the privacy notice can have the same origin as the app. Without a new window
// they would replace the open questionnaire.
const newWindowLink = (href: string) => ({
  component: 'a' as const,
  href,
  target: '_blank',
  rel: 'noreferrer',
});

export function HelpMenu() {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  // The button that was clicked, or undefined while the menu is closed. There is no separate open
  // flag, so the popover can't be open without an element to attach to.
  const [anchor, setAnchor] = useState<HTMLElement>();
  // Kept apart from `anchor`, because the click on the support item also closes the menu. The
  // dialog is rendered beside the popover, not in it, so it stays when the menu goes.
  const [showsSupport, setShowsSupport] = useState(false);
  const label = formatMessage(topNavMessages.helpMenu);
  const close = () => setAnchor(undefined);

  const open = (button: HTMLElement) => {
    dispatch(trackPatientOpenedHelp());
    setAnchor(button);
  };
  const startTutorial = () => {
    dispatch(trackPatientClickedTutorial());
    dispatch(startTour(TourId.questionnaireMultiPageOnboard, true));
  };
  // Only sets the flag. The menu is closed by the same click when it reaches the list's `onClick`.
  const openSupport = () => {
    dispatch(trackPatientClickedSupport());
    setShowsSupport(true);
  };

  return (
    <>
      <IconButton
        edge="end"
        color="primary"
        // A least size instead of a padding, so that the icon fits the bar if the text is large.
        sx={{ minWidth: 40, minHeight: 40, padding: 0 }}
        aria-label={formatMessage(topNavMessages.helpButton)}
        aria-haspopup="dialog"
        aria-expanded={Boolean(anchor)}
        onClick={({ currentTarget }) => open(currentTarget)}
      >
        <InheritColourIcon icon={glyphs.questionCircle} />
      </IconButton>
      <Popover
        open={Boolean(anchor)}
        anchorEl={anchor}
        onClose={close}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }}
        transformOrigin={{ vertical: 'top', horizontal: 'right' }}
        slotProps={{ paper: { role: 'dialog', 'aria-label': label } }}
      >
        <List component="nav" aria-label={label} onClick={close}>
          <ActionListItem
            faIcon={glyphs.play}
            label={topNavMessages.tutorial}
            onClick={startTutorial}
          />
          <ActionListItem
            faIcon={glyphs.questionCircle}
            label={topNavMessages.frequentlyAskedQuestions}
            {...newWindowLink(SUPPORT_URL)}
          />
          <ActionListItem
            faIcon={glyphs.comment}
            label={topNavMessages.support}
            onClick={openSupport}
          />
          <ActionListItem
            faIcon={glyphs.lock}
            label={topNavMessages.privacyNotice}
            onClick={() => dispatch(trackPatientClickedPrivacy())}
            {...newWindowLink(PRIVACY_NOTICE_URL)}
          />
        </List>
      </Popover>
      <SupportModal show={showsSupport} onHide={() => setShowsSupport(false)} />
    </>
  );
}
