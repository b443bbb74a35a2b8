import AppBar from '@mui/material/AppBar';
import { styled } from '@mui/material/styles';

export const FeedTabsBar = styled(AppBar)(({ theme }) => ({
  // In the stacking order, the tabs are below the screen's header and above the cards.
  zIndex: 1090,
  backgroundColor: theme.palette.tabs.background,
  color: theme.palette.getContrastText(theme.palette.tabs.background),
  // The selected tab is marked by a line below it. MUI also fades the other tabs, which would make
  // them hard to read.
  '& .MuiTab-root': { color: 'inherit', opacity: 1 },
}));
