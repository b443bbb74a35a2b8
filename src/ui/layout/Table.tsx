import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef } from 'react';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';

const Frame = styled('table')<{ $fullWidth?: boolean }>(({ theme, $fullWidth }) => ({
  width: $fullWidth ? '100%' : 'auto',
  borderCollapse: 'collapse',
  color: theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  fontSize: '1rem',
  '@media (max-width: 600px)': { width: '100%' },
}));

const HeadCellFrame = styled('th')(({ theme }) => ({
  padding: '0.5rem 1rem',
  borderBottom: `1px solid ${theme.palette.grey[400]}`,
  fontWeight: 700,
  textAlign: 'start',
}));

const CellFrame = styled('td')({ padding: '0.5rem 1rem' });

type HeadCellProps = { text?: TextOrMessage; id?: string; scope?: string };

const HeadCell = ({ text, id, scope }: HeadCellProps) => (
  <HeadCellFrame id={id} scope={scope}>
    <KitText text={text} />
  </HeadCellFrame>
);

type CellProps = {
  text?: TextOrMessage;
  align?: 'left' | 'center' | 'right';
  /** Ids of the header cells of this cell, for screen readers. */
  headers?: string;
};

const Cell = ({ text, align, headers }: CellProps) => (
  <CellFrame headers={headers} style={{ textAlign: align }}>
    <KitText text={text} />
  </CellFrame>
);

type TableProps = ComponentPropsWithRef<'table'> & { fullWidth?: boolean };

const TableFrame = ({ fullWidth, ...table }: TableProps) => (
  <Frame {...table} $fullWidth={fullWidth} />
);

export const Table = Object.assign(TableFrame, {
  Head: styled('thead')(),
  HeadCell,
  Body: styled('tbody')(),
  Row: styled('tr')(),
  Cell,
});
