import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { runtimeConfig } from '@/core/settings';
import { solvanePalette } from '@/ui';
import { StatusCardFooterLogo } from './StatusCardFooterLogo';

const Frame = styled('div')(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: theme.spacing(2),
  boxSizing: 'border-box',
  width: '100vw',
  maxWidth: 403,
  padding: 16,
  border: `15px solid ${solvanePalette.frameBlue}`,
  backgroundColor: solvanePalette.white,
  // Others look at the image, so it keeps its colours in the user's high-contrast mode.
  '&, & svg': { forcedColorAdjust: 'none' },
}));

const Content = styled('div')({ width: '100%' });

const Footer = styled('div')(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.spacing(1),
  width: '100%',
  paddingTop: theme.spacing(1),
  borderTop: `1px solid ${theme.palette.gray.light}`,
  color: theme.palette.text.secondary,
  // With large text, the app's URL still fits on one line of the card.
  fontSize: 'min(0.75rem, 4.8vw)',
  '& > span': { minWidth: 0 },
}));

type Props = {
  /** Element id, by which the frame is found and saved as an image. */
  id: string;
  children: ReactNode;
};

/** Frames a status or recommendation that is saved as an image, with a logo and the app's URL. */
export const ShareableStatusFrame = ({ id, children }: Props) => (
  <Frame id={id}>
    <Content>{children}</Content>
    <Footer>
      <StatusCardFooterLogo />
      <span>{runtimeConfig.settings.APP_LANDING?.replace(/^https?:\/\//, '')}</span>
    </Footer>
  </Frame>
);
