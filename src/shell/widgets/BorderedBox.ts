import { styled } from '@mui/material/styles';

export const BorderedBox = styled('div')(({ theme }) => ({
  marginBottom: '2em',
  padding: 24,
  border: `3px solid ${theme.palette.gray.light}`,
  borderRadius: 6,
  // On a narrow screen a border would only waste space.
  '@media (max-width: 700px)': { padding: 0, border: 0 },
}));
