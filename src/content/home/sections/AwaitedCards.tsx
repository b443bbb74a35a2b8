import { styled } from '@mui/material/styles';

const Place = styled('div')(({ theme }) => ({
  height: 100,
  marginTop: theme.spacing(2),
  borderRadius: 18,
  backgroundColor: theme.palette.gray.lightest,
}));

/** Grey placeholders for the first cards while these are loading. */
export const AwaitedCards = () => (
  <div aria-hidden>
    <Place />
    <Place />
    <Place />
  </div>
);
