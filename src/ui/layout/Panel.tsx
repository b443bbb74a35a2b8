/*
 * Frames content in a rounded box with a grey border, under an optional title bar. The caller
 * places the title and the content as children of the box, which stacks them in a column.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { Heading3 } from '../text/Headings';
import { kitTextClass } from '../text/kitTextClass';
import type { TextOrMessage } from '../text/message';
import { CaptionText } from '../text/Paragraphs';
import { boxRadius } from './raisedBox';

/**
 * `overflow` also clips the grey title bar to the rounded corners, and gives content that is too
 * wide a scrollbar inside the box.
 */
const Box = styled('div')(({ theme }) => ({
  display: 'flex',
  flexFlow: 'column wrap',
  border: `1px solid ${theme.palette.grey[300]}`,
  borderRadius: boxRadius,
  overflow: 'auto',
  // On paper, a table or chart stays with its title.
  breakInside: 'avoid',
}));

const Header = styled('div')(({ theme }) => ({
  boxSizing: 'border-box',
  width: '100%',
  padding: '0.75rem',
  borderBottom: `1px solid ${theme.palette.grey[300]}`,
  backgroundColor: theme.palette.grey[100],
  [`& .${kitTextClass}`]: { margin: 0 },
}));

const Content = styled('div')({ flexGrow: 1, alignSelf: 'center', width: '100%' });

type TitleProps = { text?: TextOrMessage; subtitle?: TextOrMessage; as?: 'h2' };

/**
 * Without a subtitle, no caption is rendered, so the bar is only as tall as its heading and
 * padding.
 */
const Title = ({ text, subtitle, as }: TitleProps) => (
  <Header>
    <Heading3 as={as} text={text} />
    {subtitle && <CaptionText text={subtitle} />}
  </Header>
);

const PanelBox = ({ children }: { children?: ReactNode }) => <Box>{children}</Box>;

export const Panel = Object.assign(PanelBox, { Title, Content });
