/*
 * Gathers the shared looks of links, as plain style objects and as ready components for anchors,
 * router links and buttons. The style objects are combined here and also reused by other modules.
 * Anchors and the button pass their targets through `safeLinkTarget`, directly or by way of
 * `linkProps`, before these reach the DOM.
 */
import Button, { type ButtonProps } from '@mui/material/Button';
import { type CSSObject, styled, type Theme } from '@mui/material/styles';
import type { ComponentProps } from 'react';
import { KitLink } from '../buttons/KitLink';
import { safeLinkTarget } from '../buttons/safeLinkTarget';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';
import { linkProps } from './linkProps';

type Themed = { theme: Theme };

const underlined = ({ theme }: Themed): CSSObject => ({
  fontFamily: theme.typography.fontFamily,
  textDecoration: 'underline',
  '&:hover, &:focus': { textDecoration: 'inherit' },
});

/**
 * Skips MUI buttons, which keep their own colours. The hover block replaces the one spread from
 * `underlined` as a whole, so it has to repeat `textDecoration`.
 */
const linkColoured = ({ theme }: Themed): CSSObject => ({
  '&:not(.MuiButtonBase-root)': {
    ...underlined({ theme }),
    color: theme.palette.primary.main,
    '&:hover, &:focus': { color: theme.palette.primary.dark, textDecoration: 'inherit' },
  },
});

// The doubled `&` gives these styles a higher specificity than the link styles.
const plain: CSSObject = { '&&, &&:hover, &&:focus': { color: 'inherit', textDecoration: 'none' } };

const ellipsis: CSSObject = { overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap' };

/**
 * `:not(* + *)` matches just the first child, so that one is shortened with an ellipsis while its
 * later siblings keep their width. `minWidth: 0` lets the row itself become narrower than its
 * content inside a flex parent.
 */
const ellipsisRow: CSSObject = {
  display: 'flex',
  alignItems: 'center',
  gap: '0.5em',
  minWidth: 0,
  '& > *': { flexShrink: 0 },
  '& > :not(* + *)': { flexShrink: 1, ...ellipsis },
};

/**
 * `href` comes after the spread props, and without an accepted target the anchor has no `href` at
 * all.
 */
const SafeAnchor = ({ href, ...anchor }: ComponentProps<'a'>) => (
  <a {...anchor} href={safeLinkTarget(href)?.href} />
);

type TextLeftButtonProps = Omit<ButtonProps, 'children' | 'href'> & {
  textLeft?: boolean;
  to?: string;
  href?: string;
  children?: TextOrMessage;
};

/**
 * `to` takes precedence over `href`. The caller's `style` is spread last, so it can override the
 * left alignment.
 */
function TextLeftButton({ textLeft, to, href, children, style, ...button }: TextLeftButtonProps) {
  const alignment = textLeft && ({ justifyContent: 'flex-start', textAlign: 'start' } as const);
  return (
    <Button {...button} {...linkProps(to ?? href)} style={{ ...alignment, ...style }}>
      <KitText text={children} />
    </Button>
  );
}

export const kitLinkStyles = {
  underlined,
  linkColoured,
  plain,
  ButtonLink: styled('button')(linkColoured, {
    padding: 0,
    border: 0,
    background: 'none',
    fontSize: 'inherit',
    cursor: 'pointer',
  }),
  UnderlinedAnchor: styled(SafeAnchor)(underlined),
  RouterLink: KitLink,
  UnderlinedRouterLink: styled(KitLink)(underlined),
  TextLeftButton,
  EllipsisRow: styled('div')(ellipsisRow),
  SubtextEllipsisRow: styled('div')(ellipsisRow, ({ theme }) => ({
    color: theme['default-subtext-colour'],
  })),
  EllipsisAnchor: styled(SafeAnchor)(ellipsisRow),
  BulletList: styled('ul')(({ theme }) => ({
    margin: 0,
    padding: 0,
    fontSize: '0.85em',
    lineHeight: 1.2,
    listStyle: 'none',
    '&:not(:last-child)': { marginBottom: theme.spacing(0.5) },
    '& > li': { ...ellipsis, '&::before': { content: '"● "' } },
  })),
};
