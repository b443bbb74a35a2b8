import { styled } from '@mui/material/styles';

/** As tall as the notch or the status bar that the device lays over the top of the page. */
export const SafeAreaSpacer = styled('div')({ height: 'env(safe-area-inset-top)' });

/** Fixed at the top, so that the scrolling page is not visible beside the notch. */
export const SafeAreaStrip = styled(SafeAreaSpacer)({
  position: 'fixed',
  top: 0,
  left: 0,
  width: '100%',
  zIndex: 9999,
});
