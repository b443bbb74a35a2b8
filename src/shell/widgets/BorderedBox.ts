import { styled } from '@mui/material/styles';

export const BorderedBox = styled('div')(({ theme }) => ({
  marginBottom: '2em',
  padding: 24,
  border: `3px solid ${theme.palette.gray.light}`,
  borderRadius: 6,
  // A narrow screen is frame enough.
  '@media (max-width: 700px)': { padding: 0, border: 0 },
}));
