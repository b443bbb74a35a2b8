import { styled } from '@mui/material/styles';

const Place = styled('div')(({ theme }) => ({
  height: 100,
  marginTop: theme.spacing(2),
  borderRadius: 18,
  backgroundColor: theme.palette.gray.lightest,
}));

/** Keeps the place of the first cards until they are there. */
export const AwaitedCards = () => (
  <div aria-hidden>
    <Place />
    <Place />
    <Place />
  </div>
);
