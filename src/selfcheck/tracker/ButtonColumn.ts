import { styled } from '@mui/material/styles';

/** Buttons of one width, centred below one another. */
export const ButtonColumn = styled('div')(({ theme }) => ({
  display: 'grid',
  gap: theme.spacing(1.5),
  width: 'fit-content',
  minWidth: 250,
  margin: theme.spacing(3, 'auto'),
}));
