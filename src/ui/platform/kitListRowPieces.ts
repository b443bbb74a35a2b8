/*
 * Provides the styled parts of selectable list rows and cards, plus a drawer with rounded top
 * corners. Highlighting is shared: `frame` draws the active outline for both `ListRow` and cards
 * shown as a list. `SelectableCard` layers three style steps, and their order matters, because
 * later rules of equal specificity override earlier ones.
 */
import Card from '@mui/material/Card';
import CardContent from '@mui/material/CardContent';
import Chip from '@mui/material/Chip';
import Drawer from '@mui/material/Drawer';
import ListItem from '@mui/material/ListItem';
import { type CSSObject, styled, type Theme } from '@mui/material/styles';
import { KitLink } from '../buttons/KitLink';
import { platformTheme } from '../theme/platformTheme';
import { transientProps } from '../theme/transientProps';
import { kitLinkStyles } from './kitLinkStyles';

/** Draws the border as an overlay, so that highlighting an item does not shift its content. */
const frame = (colour: string): CSSObject => ({
  position: 'relative',
  '&::after': {
    content: '""',
    position: 'absolute',
    inset: 0,
    border: `3px solid ${colour}`,
    borderRadius: 'inherit',
    pointerEvents: 'none',
  },
});

/**
 * `$asListItem` joins a card to its neighbours, and `$active` marks the selected one.
 */
type ListItemLook = { $asListItem?: boolean; $active?: boolean };

/** Makes adjacent cards look like one list, with rounded corners only at its ends. */
export function listItemStyles({ theme, $asListItem, $active }: ListItemLook & { theme: Theme }) {
  // A standalone card gets no overlay frame and keeps its own corners.
  if (!$asListItem) return {};
  const { borderRadius } = theme.shape;
  // Undefined when inactive, so each edge picks its own fallback: transparent between cards, and
  // grey below the last one to close the list.
  const activeColour = $active ? theme.palette.primary.main : undefined;
  return {
    ...frame(activeColour ?? 'transparent'),
    borderBottomColor: 'transparent',
    borderRadius: 0,
    '&:first-of-type': {
      borderBottomColor: activeColour ?? 'transparent',
      borderTopLeftRadius: borderRadius,
      borderTopRightRadius: borderRadius,
    },
    '&:last-of-type': {
      borderBottomColor: activeColour ?? theme.palette.grey[300],
      borderBottomLeftRadius: borderRadius,
      borderBottomRightRadius: borderRadius,
    },
  };
}

type CardLook = ListItemLook & { $backgroundColor?: string; $border?: boolean };

/**
 * `ListRow` pads itself only when it has an `onClick`; `RowLink` brings the same 1.5 units, so a
 * row that wraps a link isn't padded twice. In `SelectableCard` the `border` shorthand must come
 * first, since it would reset the bottom colour set by `listItemStyles`. The final step then
 * colours the whole border of an active card, including the bottom edge made transparent before.
 * `CardBody` names `:last-child` because MUI gives a last card content extra bottom padding.
 */
export const kitListRowPieces = {
  ListRow: styled(ListItem, { shouldForwardProp: (name) => name !== 'active' })<{
    active?: boolean;
  }>(({ theme, active, onClick }) => ({
    padding: onClick ? theme.spacing(1.5) : 0,
    '&:last-child': { borderBottom: 0 },
    ...(active && frame(theme.palette.primary.main)),
  })),

  RowLink: styled(KitLink)(kitLinkStyles.plain, ({ theme }) => ({
    display: 'flex',
    flexGrow: 1,
    alignItems: 'center',
    padding: theme.spacing(1.5),
  })),

  SelectableCard: styled(Card, transientProps)<CardLook>(
    ({ theme, $active, $backgroundColor = 'inherit', $border }) => ({
      border: $border ? `1px solid ${theme.palette.grey[300]}` : undefined,
      // Taken from `platformTheme`, since the themes of the editions have no `translucent` colours.
      backgroundColor: $active
        ? platformTheme.palette.translucent?.primary.main[10]
        : $backgroundColor,
    }),
    listItemStyles,
    ({ theme, $active }) => $active && { borderColor: theme.palette.primary.main },
  ),

  CardBody: styled(CardContent)(({ theme }) => ({
    '&, &:last-child': { padding: theme.spacing(1.5) },
  })),

  /** Part of a card that can be clicked. */
  CardChip: styled(Chip)(({ theme }) => ({
    backgroundColor: theme.palette.grey[200],
    cursor: 'pointer',
    '& .MuiChip-icon': { marginInlineStart: theme.spacing(1), fontSize: '1.25em' },
  })),

  RoundedDrawer: styled(Drawer)(({ theme }) => ({
    '& .MuiDrawer-paper': { borderRadius: theme.spacing(2, 2, 0, 0) },
  })),
};
