import AppBar from '@mui/material/AppBar';
import { styled } from '@mui/material/styles';

export const FeedTabsBar = styled(AppBar)(({ theme }) => ({
  // Below the bar of the screen and above its cards.
  zIndex: 1090,
  backgroundColor: theme.palette.tabs.background,
}));
