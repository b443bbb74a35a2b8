import Button, { type ButtonProps } from '@mui/material/Button';
import { styled } from '@mui/material/styles';
import type { ElementType, MouseEvent, ReactNode } from 'react';
import { Link } from 'react-router';
import { safeLinkTarget } from './safeLinkTarget';
import { useClickLimiter } from './useClickLimiter';

const Root = styled(Button)<{ component?: ElementType }>(({ theme: { palette }, variant }) => {
  const look =
    variant === 'contained'
      ? { color: palette.primary.contrastText }
      : { color: palette.text.primary, borderColor: palette.secondary.dark };
  return { '&, &:hover, &:focus': { ...look, textDecoration: 'none' } };
});

const IconSpace = styled('span')(({ theme }) => ({
  display: 'inline-flex',
  margin: theme.spacing(0, 1),
}));

type Props = Omit<ButtonProps, 'onClick'> & {
  /** "primary" fills the button; it is outlined otherwise. */
  bsStyle?: string;
  flat?: boolean;
  to?: string;
  /** With a route in `to`: replaces the current history entry instead of adding one. */
  replace?: boolean;
  onClick?: (event: MouseEvent<HTMLButtonElement>) => void;
  startIcon?: ReactNode;
  endIcon?: ReactNode;
};

/** A route in `to` renders a router link. `href` always renders a plain anchor, even for a path. */
function linkProps(to: string | undefined, href: string | undefined) {
  const target = safeLinkTarget(to ?? href);
  if (to && target?.kind === 'route') return { component: Link, to: target.href };
  return target && { href: target.href };
}

export function BsStyleButton(props: Props) {
  const { bsStyle, flat, to, href, disabled, onClick, startIcon, endIcon, children, ...others } =
    props;
  const limitedClick = useClickLimiter(onClick);
  return (
    <Root
      {...(bsStyle === 'primary'
        ? { variant: 'contained', color: 'primary' }
        : { variant: 'outlined', color: 'inherit' })}
      {...(!disabled && linkProps(to, href))}
      disableElevation={flat}
      disabled={disabled}
      onClick={limitedClick}
      {...others}
    >
      {startIcon && <IconSpace>{startIcon}</IconSpace>}
      {children}
      {endIcon && <IconSpace>{endIcon}</IconSpace>}
    </Root>
  );
}
