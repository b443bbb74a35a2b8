/*
 * Builds a raised, pressable box and attaches the parts for its content to the component, so that
 * callers need one import and write `Card.Image` or `Card.Title`.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { Heading3 } from '../text/Headings';
import { CaptionText } from '../text/Paragraphs';
import { pressable } from './pressable';
import { raisedBox } from './raisedBox';

const Box = styled('div')(({ theme }) => ({
  ...raisedBox,
  minHeight: 85,
  margin: '16px 0',
  overflow: 'hidden',
  ...pressable(theme, theme.palette.secondary.light),
}));

const Image = styled('img')({
  flexShrink: 0,
  alignSelf: 'center',
  width: 65,
  marginInlineEnd: 5,
});

/**
 * As a flex item, it could not become narrower than its longest word without `minWidth: 0`.
 */
const Content = styled('div')({ flexGrow: 1, alignSelf: 'center', minWidth: 0, padding: 10 });

const CardBox = ({ children }: { children?: ReactNode }) => <Box>{children}</Box>;

export const Card = Object.assign(CardBox, {
  Image,
  Content,
  Title: Heading3,
  Description: CaptionText,
});
