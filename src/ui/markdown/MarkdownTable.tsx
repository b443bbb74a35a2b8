import { styled } from '@mui/material/styles';
import { FittingTable } from '../layout/FittingTable';

export const MarkdownTable = styled(FittingTable)(({ theme }) => ({
  // The text may come with a width for another screen.
  maxWidth: '100%',
  '& tr': { borderBottom: `1px solid ${theme.palette.grey[400]}` },
  '& th, & td': { padding: theme.spacing(0.5, 1), textAlign: 'start' },
  '@media screen': {
    '&&[data-layout="stacked"] > * > tr > *': {
      paddingInline: theme.spacing(1),
      // The parser writes the alignment of a column into the `style` of its cells.
      textAlign: 'start!important',
    },
  },
}));
