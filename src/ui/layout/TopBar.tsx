/*
 * Shows a sticky app bar with a centred toolbar, and a coloured strip behind the notch or status
 * bar above it. The strip is fixed on its own, so it keeps its colour there while the page
 * scrolls.
 */
import AppBar, { type AppBarProps } from '@mui/material/AppBar';
import Container, { type ContainerProps } from '@mui/material/Container';
import { styled } from '@mui/material/styles';
import Toolbar from '@mui/material/Toolbar';
import { transientProps } from '../theme/transientProps';
import { barTexts } from './barTexts';
import { headerBarHeight } from './headerBarHeight';
import { SafeAreaStrip } from './SafeAreaSpacer';

/**
 * The strip of an error banner lies above ordinary strips, 10000 against 9999, so its colour wins
 * when both are on the page.
 */
const Strip = styled(
  SafeAreaStrip,
  transientProps,
)<{ $isErrorBanner: boolean }>(({ theme, $isErrorBanner }) => ({
  zIndex: $isErrorBanner ? 10000 : 9999,
  backgroundColor: theme.palette[$isErrorBanner ? 'error' : 'primary'].main,
}));

const Bar = styled(AppBar)(barTexts);

const Row = styled(Toolbar)({ minHeight: headerBarHeight });

type Props = AppBarProps & Pick<ContainerProps, 'maxWidth'> & { isErrorBanner?: boolean };

/**
 * `isErrorBanner` affects only the strip. The remaining props go to the bar after `position`, so a
 * caller can replace "sticky".
 */
export const TopBar = ({ children, maxWidth = 'md', isErrorBanner = false, ...bar }: Props) => (
  <>
    <Strip $isErrorBanner={isErrorBanner} />
    <Bar position="sticky" {...bar}>
      <Container maxWidth={maxWidth} disableGutters>
        <Row variant="dense">{children}</Row>
      </Container>
    </Bar>
  </>
);
