/*
 * Lays out one row of a list: an image, then a column of texts, with a line below the row. A
 * caller composes the parts as children, and wraps them in a link or a button if the row can be
 * pressed. Both wrappers share one set of styles.
 */
import { styled, type Theme } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { KitLink } from '../buttons/KitLink';
import { Heading3 } from '../text/Headings';
import { kitTextClass } from '../text/kitTextClass';
import { CaptionText } from '../text/Paragraphs';
import { pressable } from './pressable';

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  padding: 2,
  borderBottom: `1px solid ${theme.palette.grey[300]}`,
}));

const Image = styled('img')({
  flexShrink: 0,
  width: 55,
  height: 55,
  margin: '10px 15px 10px 10px',
  borderRadius: '28px',
  objectFit: 'cover',
});

const Content = styled('div')({ minWidth: 0, paddingInlineEnd: 10, paddingBottom: '0.625rem' });

/**
 * The texts stand inline, with a bullet before each direct child except the first, so three items
 * get two bullets.
 */
const Footer = styled('div')({
  [`& .${kitTextClass}`]: { display: 'inline', margin: 0 },
  '& > * + *::before': { content: '"•"', margin: '0 0.25rem' },
});

/**
 * `minWidth: 0` lets the wrapper become narrower than its longest word, which a flex item
 * otherwise refuses.
 */
const wrapper = ({ theme }: { theme: Theme }) => ({
  display: 'flex',
  flexGrow: 1,
  minWidth: 0,
  color: 'inherit',
  textDecoration: 'none',
  ...pressable(theme, theme.palette.grey[100]),
});

const LinkWrapper = styled(KitLink)(wrapper);

const ButtonWrapper = styled('button')(
  {
    padding: 0,
    border: 0,
    background: 'none',
    font: 'inherit',
    textAlign: 'start',
    cursor: 'pointer',
  },
  wrapper,
);

const ListItemRow = ({ children }: { children?: ReactNode }) => <Row>{children}</Row>;

export const ListItem = Object.assign(ListItemRow, {
  Image,
  Content,
  Title: Heading3,
  Description: CaptionText,
  Footer,
  FooterItem: CaptionText,
  LinkWrapper,
  ButtonWrapper,
});
