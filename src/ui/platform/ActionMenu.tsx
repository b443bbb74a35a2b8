/*
 * Opens a popover with a list of actions below its button. A click on the button stores that
 * element as the anchor, which both opens the popover and places it. A click on an entry bubbles
 * up to the list and clears the anchor, as does dismissing the popover.
 */
import IconButton from '@mui/material/IconButton';
import List from '@mui/material/List';
import Popover from '@mui/material/Popover';
import { styled } from '@mui/material/styles';
import { type ReactNode, useState } from 'react';
import { defineMessages, useIntl } from 'react-intl';
import * as glyphs from '../icons/glyphs';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { onHover } from '../theme/onHover';

const messages = defineMessages({
  actions: { id: 'app.components.ActionMenu.actions', defaultMessage: 'Actions' },
});

const Trigger = styled(IconButton)(({ theme }) => ({
  color: theme.palette.grey[600],
  fontSize: '1.8em',
  [onHover]: { '&:hover': { color: theme['worklist-action-icon-hover-colour'] } },
}));

/** A button that opens a list of `ActionListItem`s. A click on any of them closes the list. */
export function ActionMenu({ children }: { children?: ReactNode }) {
  // Names the button, the dialog and the list alike.
  const label = useIntl().formatMessage(messages.actions);
  // The menu is open exactly while this is set. It holds the button itself, not the icon inside it
  // that may have received the click.
  const [anchor, setAnchor] = useState<HTMLElement>();
  const isOpen = Boolean(anchor);
  const close = () => setAnchor(undefined);
  return (
    <>
      <Trigger
        aria-label={label}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        onClick={({ currentTarget }) => setAnchor(currentTarget)}
      >
        <InheritColourIcon icon={glyphs.ellipsisVertical} />
      </Trigger>
      <Popover
        open={isOpen}
        anchorEl={anchor}
        onClose={close}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'left' }}
        slotProps={{ paper: { role: 'dialog', 'aria-label': label } }}
      >
        <List component="nav" aria-label={label} onClick={close}>
          {children}
        </List>
      </Popover>
    </>
  );
}
