/*
 * Renders a top bar with a back button, a title and an options menu. A single piece of state, the
 * element that the menu is anchored to, also tells whether the menu is open.
 */
import { IconButton, Menu } from '@mui/material';
import { styled } from '@mui/material/styles';
import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { BackButton, glyphs, InheritColourIcon, TopBar } from '@/ui';
import { organizationScreenMessages } from './organizationScreenMessages';

const menuId = 'menu-list-grow';

const Title = styled('span')(({ theme }) => ({
  flexGrow: 1,
  fontFamily: theme.typography.h1.fontFamily,
  fontWeight: 'bold',
}));

/** A header with a menu. The children are the menu's entries; a click on one closes the menu. */
export function OrganizationHeaderBar({ title, children }: { title: string; children: ReactNode }) {
  const { formatMessage } = useIntl();
  // Null means closed. Opening stores the button itself through currentTarget, since target could
  // be the icon inside it.
  const [anchor, setAnchor] = useState<HTMLElement | null>(null);
  const label = formatMessage(organizationScreenMessages.options);
  const close = () => setAnchor(null);

  // aria-controls is set only while the menu is open, as MUI does not keep a closed menu in the
  // DOM by default. Clicks on the entries bubble up to the list, so an entry's own handler runs
  // before close.
  return (
    <TopBar>
      <BackButton to="/settings/registrationCodes" />
      <Title>{title}</Title>
      <IconButton
        edge="end"
        color="inherit"
        aria-label={label}
        aria-haspopup="menu"
        aria-expanded={anchor !== null}
        aria-controls={anchor ? menuId : undefined}
        onClick={({ currentTarget }) => setAnchor(currentTarget)}
      >
        <InheritColourIcon icon={glyphs.ellipsisVertical} />
      </IconButton>
      <Menu
        open={anchor !== null}
        anchorEl={anchor}
        onClose={close}
        slotProps={{ list: { id: menuId, 'aria-label': label, onClick: close } }}
      >
        {children}
      </Menu>
    </TopBar>
  );
}
