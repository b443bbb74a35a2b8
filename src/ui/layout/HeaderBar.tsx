import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { barTexts } from './barTexts';
import { headerBarHeight, headerHeight } from './headerBarHeight';
import { SafeAreaStrip } from './SafeAreaSpacer';
import { shareHeight } from './shareHeight';

const Strip = styled(SafeAreaStrip)(({ theme }) => ({
  backgroundColor: theme.palette.primary.main,
}));

const Header = styled('header')(
  ({ theme }) => ({
    position: 'sticky',
    top: 0,
    zIndex: theme.zIndex.appBar,
    flexShrink: 0,
    width: '100%',
    backgroundColor: theme.palette.primary.main,
    color: theme.palette.primary.contrastText,
    boxShadow: theme.shadows[4],
    // French titles are longer, so phones show them in a smaller font: they fit on one line, and
    // the bar has room for two.
    [theme.breakpoints.down('sm')]: {
      '& h1:lang(fr)': { fontSize: 'min(1.25rem, 10vw)', lineHeight: 1.1 },
    },
  }),
  barTexts,
);

const Row = styled('div')({
  display: 'flex',
  alignItems: 'center',
  maxWidth: '690px',
  minHeight: headerBarHeight,
  margin: '0 auto',
  // Lets a long word wrap when the text is large.
  '& > h1': { minWidth: 0 },
});

// The header of a dialog is not measured: the screen behind it keeps the height of its own.
const measure = (header: HTMLElement | null) =>
  header && !header.closest('[role="dialog"]') ? shareHeight(header, headerHeight) : undefined;

/** The top bar of a screen. */
export const HeaderBar = ({ children }: { children?: ReactNode }) => (
  <>
    <Strip />
    <Header ref={measure}>
      <Row>{children}</Row>
    </Header>
  </>
);
