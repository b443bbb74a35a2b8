import { styled } from '@mui/material/styles';

/** The last row of the top bar on phones: the progress beside the page menu. */
export const MobileProgressHeader = styled('div')(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.spacing(2),
  padding: theme.spacing(0, 2, 1),
  backgroundColor: theme.palette.background.paper,
  boxShadow: theme.shadows[2],
  // With large text, the menu moves to a line of its own.
  '& > :last-child': { flex: '1 1 8rem', minWidth: 0 },
}));
