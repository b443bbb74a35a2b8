import { styled } from '@mui/material/styles';
import type { ComponentProps, ReactNode } from 'react';
import { baseButtonStyles } from '../buttons/baseButtonStyles';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { ListItem } from '../layout/ListItem';
import { pressable } from '../layout/pressable';
import { boxRadius, raisedBox } from '../layout/raisedBox';
import { largeTextOnPhone } from '../theme/largeTextOnPhone';
import { onHover } from '../theme/onHover';

const Box = styled('div')(raisedBox, ({ theme }) => ({
  // The hover ring surrounds the whole card. Around the link alone it would cut through the card.
  [onHover]: {
    '&:has(> :is(a, button):hover)': { boxShadow: theme.palette.action.hoverRing },
    '& > :is(a, button):hover:not(:focus-visible, :active)': { boxShadow: 'none' },
  },
}));

const LinkWrapper = styled(ListItem.LinkWrapper, {
  shouldForwardProp: (name) => name !== 'noButton',
})<{ noButton?: boolean }>(({ noButton }) => ({
  width: '100%',
  borderRadius: noButton ? boxRadius : `${boxRadius} 0 0 ${boxRadius}`,
}));

const Image = styled(ListItem.Image)({
  borderRadius: 13,
  [largeTextOnPhone]: { width: 40, height: 40, marginInline: 8 },
});

const Content = styled(ListItem.Content)({
  alignSelf: 'center',
  paddingInlineStart: 15,
  // No padding beside an image, which has a margin of its own.
  'img + &': { paddingInlineStart: 0 },
  // With large text, a word such as "Renseignements" still fits beside the image.
  '& h3': { fontSize: 'min(1rem, 7.6vw)', lineHeight: 1.25 },
});

const Separator = styled('span')(({ theme }) => ({
  flexShrink: 0,
  margin: '0.75rem 0',
  borderInlineStart: `1px solid ${theme.palette.grey[400]}`,
}));

const SideButton = styled(baseButtonStyles.BaseButton)(({ theme }) => ({
  flexShrink: 0,
  minHeight: 0,
  // In px, because large text needs the room.
  paddingInline: 16,
  borderRadius: `0 ${boxRadius} ${boxRadius} 0`,
  backgroundColor: 'transparent',
  ...pressable(theme, theme.palette.grey[100]),
}));

type ButtonProps = { onClick?: () => void; 'aria-label'?: string; children?: ReactNode };

const Button = (button: ButtonProps) => (
  <>
    <Separator />
    <SideButton type="button" {...button} />
  </>
);

type BoxProps = Pick<ComponentProps<'div'>, 'role' | 'children'>;

const Card = ({ role, children }: BoxProps) => <Box role={role}>{children}</Box>;

/** A row with a link and, optionally, a separate button at its end. */
export const ListCard = Object.assign(Card, {
  LinkWrapper,
  Image,
  Content,
  Title: ListItem.Title,
  Description: ListItem.Description,
  Footer: ListItem.Footer,
  FooterItem: ListItem.FooterItem,
  Button,
  Icon: styled(InheritColourIcon)(({ theme }) => ({ color: theme.palette.grey[800] })),
});
