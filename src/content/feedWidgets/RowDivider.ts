import { styled } from '@mui/material/styles';

/** A line between rows. It has no margins. */
export const RowDivider = styled('hr')(({ theme }) => ({
  margin: 0,
  border: 0,
  borderTop: `1px solid ${theme.palette.grey[300]}`,
}));
