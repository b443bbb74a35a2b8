/*
 * Offers a menu with one entry, which shares the link of an update. A click on the button stores
 * that button as the anchor, which both opens the menu and positions it. Choosing the entry passes
 * link, title and analytics properties to `share`, then clears the anchor again.
 */
import Menu from '@mui/material/Menu';
import MenuItem from '@mui/material/MenuItem';
import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { AnalyticsEventName } from '@/core/analytics';
import { useRouter } from '@/core/routing';
import type { FeedItem } from '@/feed';
import { resourceSharingMessages, useShare } from '@/shell/sharing';
import { focusRing, glyphs, InheritColourIcon } from '@/ui';
import { updateSharePayload, updateShareUrl } from './updateSharing';
import { updatesMessages } from './updatesMessages';

const MenuButton = styled('button')(({ theme }) => ({
  // Keeps the button above the link that covers the whole card.
  position: 'relative',
  flexShrink: 0,
  width: 44,
  height: 44,
  margin: theme.spacing(-1, -1.5, 0, -1),
  border: 0,
  backgroundColor: 'transparent',
  color: theme.palette.gray.dark,
  fontSize: '1rem',
  cursor: 'pointer',
  '&:focus-visible': focusRing(theme),
}));

/**
 * `item` is optional in the type, and without one nothing is rendered.
 */
export function UpdateFeedItemMenu({ item }: { item?: FeedItem }) {
  const { formatMessage } = useIntl();
  const { location } = useRouter();
  const share = useShare(false, AnalyticsEventName.updateFeedItemLinkCopied);
  // The one state of the menu: an element means open, undefined means closed.
  const [anchor, setAnchor] = useState<HTMLElement>();
  // This check must stay below the hooks, because React needs the same hooks to run in the same
  // order on every render.
  if (!item) return null;

  const close = () => setAnchor(undefined);
  const copyLink = () => {
    const title = formatMessage(updatesMessages.readThis);
    // The promise is not awaited, so the menu closes at once, whatever the outcome of sharing.
    void share(updateShareUrl(String(item.id)), title, updateSharePayload(item, location));
    close();
  };
  return (
    <>
      <MenuButton
        type="button"
        aria-label={formatMessage(updatesMessages.menuAriaLabel)}
        aria-haspopup="menu"
        aria-expanded={Boolean(anchor)}
        onClick={(event) => setAnchor(event.currentTarget)}
      >
        <InheritColourIcon icon={glyphs.ellipsisVertical} />
      </MenuButton>
      <Menu anchorEl={anchor} open={Boolean(anchor)} onClose={close}>
        <MenuItem onClick={copyLink}>{formatMessage(resourceSharingMessages.copyLink)}</MenuItem>
      </Menu>
    </>
  );
}

export default UpdateFeedItemMenu;
