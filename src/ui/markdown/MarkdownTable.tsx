import { styled } from '@mui/material/styles';
import { FittingTable } from '../layout/FittingTable';

export const MarkdownTable = styled(FittingTable, {
  // The parser passes its own `node` to every component.
  shouldForwardProp: (name) => name !== 'node',
})(({ theme }) => {
  const borderBottom = `1px solid ${theme.palette.grey[400]}`;
  return {
    // HTML may contain a width that suits another screen.
    maxWidth: '100%',
    '& th, & td': { padding: theme.spacing(0.5, 1), borderBottom, textAlign: 'start' },
    '@media screen': {
      '&&[data-layout="stacked"] > * > tr': {
        borderBottom,
        '& > *': {
          paddingInline: theme.spacing(1),
          border: 0,
          // The parser writes the alignment of a column into the `style` of its cells.
          textAlign: 'start!important',
        },
      },
    },
  };
});
