/*
 * Draws a thin grey line across the full width, with 20px above and below.
 */
import { styled } from '@mui/material/styles';

const Rule = styled('hr')(({ theme }) => ({
  width: '100%',
  margin: '20px 0',
  border: 0,
  borderTop: `1px solid ${theme.palette.grey[300]}`,
}));

export const Divider = () => <Rule />;
