/*
 * Column that fills the rest of a card's row; the zero minimum width lets long words shrink or
 * wrap instead of widening it.
 */
import { styled } from '@mui/material/styles';

export const FeedCardBody = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  flexGrow: 1,
  justifyContent: 'center',
  minWidth: 0,
});
