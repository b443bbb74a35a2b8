import { styled } from '@mui/material/styles';

/** Stays in view above the questions, below the header of the screen. */
export const MobileProgressHeader = styled('div')(({ theme }) => ({
  position: 'sticky',
  top: 48,
  zIndex: theme.zIndex.appBar - 1,
  display: 'grid',
  gap: theme.spacing(1),
  padding: theme.spacing(1, 2),
  backgroundColor: theme.palette.background.paper,
  boxShadow: theme.shadows[2],
}));
