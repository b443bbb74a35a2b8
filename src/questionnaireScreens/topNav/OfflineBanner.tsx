/*
 * Shows the offline message in a bar with the theme's error colours, built on the shared `TopBar`.
 */
import { styled } from '@mui/material/styles';
import type { ComponentProps } from 'react';
import { FormattedMessage } from 'react-intl';
import { TopBar } from '@/ui';
import { offlineBannerHeight } from './topNavBottom';
import { topNavMessages } from './topNavMessages';

/**
 * The height of 50 from the medium breakpoint up must stay the shared constant, because
 * `topNavBottom` adds it to its offset.
 */
const Bar = styled(TopBar)(({ theme }) => ({
  backgroundColor: theme.palette.error.main,
  color: theme.palette.error.contrastText,
  '& .MuiToolbar-root': {
    justifyContent: 'center',
    minHeight: offlineBannerHeight,
    [theme.breakpoints.down('md')]: { minHeight: 30, fontSize: theme.typography.body2.fontSize },
  },
}));

/**
 * The caller's props are spread last, so they override the defaults.
 */
export function OfflineBanner(bar: ComponentProps<typeof TopBar>) {
  return (
    <Bar component="div" position="static" elevation={0} isErrorBanner {...bar}>
      <FormattedMessage {...topNavMessages.offline} />
    </Bar>
  );
}
