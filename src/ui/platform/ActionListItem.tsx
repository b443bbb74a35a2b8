/*
 * Draws one menu entry: an icon and a label in a list button, which links to `to` or `href` if
 * given. The icon is either a component or a glyph. An entry with neither still keeps the icon's
 * column, so that the labels line up. The remaining props go to the button.
 */
import ListItemButton, { type ListItemButtonProps } from '@mui/material/ListItemButton';
import ListItemIcon from '@mui/material/ListItemIcon';
import ListItemText from '@mui/material/ListItemText';
import { styled } from '@mui/material/styles';
import type { ComponentType } from 'react';
import type { Glyph } from '../icons/glyph';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';
import { transientProps } from '../theme/transientProps';
import { variables } from '../theme/variables';
import { linkProps } from './linkProps';

export const actionIconColours = {
  Default: variables['worklist-action-icon-hover-colour'],
  LightPurple: variables['icon-default-purple-colour'],
  DarkBlue: variables['icon-default-dark-blue-colour'],
  Orange: variables['icon-default-yellow-colour'],
  Teal: variables['icon-default-teal-colour'],
  Red: variables['icon-default-red-colour'],
};

/**
 * The hover and focus rule sits on the whole item, so the icon takes its colour wherever the item
 * is pointed at.
 */
const Item = styled(
  ListItemButton,
  transientProps,
)<{ $iconColour: string }>(({ theme, $iconColour }) => ({
  '& .MuiListItemIcon-root': { minWidth: 36, color: theme.palette.grey[600], fontSize: 20 },
  '&:is(:hover, :focus) .MuiListItemIcon-root': { color: $iconColour },
}));

type Props = Omit<ListItemButtonProps, 'children'> & {
  label: TextOrMessage;
  faIcon?: Glyph;
  /** Takes the place of `faIcon`. */
  Icon?: ComponentType<{ className?: string }>;
  /**
   * Props for the icon. A `className` in here replaces the item's own `className`.
   */
  iconParams?: object;
  /** Colour of the icon while the item is hovered or focused. */
  iconColor?: string;
  /** A route of the app, to which the item links. */
  to?: string;
  /**
   * Ignored if `to` is given.
   */
  href?: string;
};

/** An entry of an `ActionMenu`. `className` goes to its icon. */
export function ActionListItem(props: Props) {
  const { label, faIcon, Icon, iconParams, iconColor, className, to, href, ...item } = props;
  const icon = { className, ...iconParams };
  // `linkProps` is spread after `item`, so its props win over those of the caller.
  return (
    <Item {...item} {...linkProps(to ?? href)} $iconColour={iconColor ?? actionIconColours.Default}>
      <ListItemIcon>
        {Icon ? <Icon {...icon} /> : faIcon && <InheritColourIcon icon={faIcon} {...icon} />}
      </ListItemIcon>
      <ListItemText primary={<KitText text={label} />} />
    </Item>
  );
}
