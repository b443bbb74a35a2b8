import { styled } from '@mui/material/styles';

/** The last row of the top bar on phones: the progress beside the page menu. */
export const MobileProgressHeader = styled('div')(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: 'auto minmax(0, 1fr)',
  alignItems: 'center',
  gap: theme.spacing(2),
  padding: theme.spacing(0, 2, 1),
  backgroundColor: theme.palette.background.paper,
  boxShadow: theme.shadows[2],
}));
