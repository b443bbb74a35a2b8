/*
 * Collects styled building blocks for navigation entries, avatars and bold text, grouped in one
 * object. They hold no state: each turns its `$` props and the theme into CSS. An optional prop
 * that is left out mostly yields an undefined value, which drops that CSS rule.
 */
import Avatar from '@mui/material/Avatar';
import BottomNavigationAction from '@mui/material/BottomNavigationAction';
import { styled } from '@mui/material/styles';
import { transientProps } from '../theme/transientProps';

/**
 * `$size` sets both width and height: 5 gives 40px where the spacing unit is 8px. The border
 * exists only when `$borderColor` is given.
 */
type AvatarProps = { $size: number; $backgroundColor?: string; $borderColor?: string };
/**
 * `$spacing` becomes a negative margin, so avatars after the first overlap their neighbour.
 * `$size` only scales the text, with 5 giving 1rem.
 */
type GroupProps = { $spacing?: number; $size?: number; $zIndex?: number };

/** Sizes and spacings are in the theme's spacing units. */
export const kitAlertPieces = {
  NavigationAction: styled(
    BottomNavigationAction,
    transientProps,
  )<{ $active?: boolean }>(
    ({ theme, $active }) =>
      $active && {
        color: theme.palette.primary.main,
        '& .MuiBottomNavigationAction-label': { fontSize: theme.typography.body2.fontSize },
      },
  ),

  NavigationColumn: styled('nav')({ display: 'flex', flexDirection: 'column' }),

  MinWidthBox: styled('div')(({ theme }) => ({ minWidth: theme.spacing(6) })),

  SizedAvatar: styled(
    Avatar,
    transientProps,
  )<AvatarProps>(({ theme, $size, $backgroundColor, $borderColor }) => ({
    width: theme.spacing($size),
    height: theme.spacing($size),
    border: $borderColor && `1px solid ${$borderColor}`,
    backgroundColor: $backgroundColor,
  })),

  AvatarGroup: styled('div')<GroupProps>(({ theme, $spacing = 1, $size, $zIndex }) => ({
    display: 'flex',
    '& > .MuiAvatar-root': {
      zIndex: $zIndex,
      boxShadow: `0 0 0 2px ${theme.palette.common.white}`,
      fontSize: $size && `${$size / 5}rem`,
    },
    '& > * + *': { marginInlineStart: theme.spacing(-$spacing) },
  })),

  BoldParagraph: styled('p')<{ $color?: string; $size?: number }>(({ $color, $size }) => ({
    margin: 0,
    color: $color,
    fontSize: $size && `${$size / 6}rem`,
    fontWeight: 'bold',
  })),
};
