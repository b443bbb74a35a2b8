/*
 * Builds a table whose cells can name their own columns. `FittingTable` measures the rendered
 * table and, if it is too wide, publishes the column names in a context. Each row then hands every
 * cell the name at its position, and the cell shows it above its text. The names come from the
 * first row of the head, so a table without a head still stacks, but its cells show no names.
 */
import { styled } from '@mui/material/styles';
import { Children, type ComponentPropsWithoutRef, createContext, useContext } from 'react';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';
import { ColumnName, FittingTable, StackedColumns } from './FittingTable';

const TableFrame = styled(FittingTable, {
  // `FittingTable` spreads its props onto the `table` element, so `fullWidth` has to stop here.
  shouldForwardProp: (name) => name !== 'fullWidth',
})<{ fullWidth?: boolean }>(({ theme, fullWidth }) => ({
  width: fullWidth ? '100%' : 'auto',
  color: theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  fontSize: '1rem',
  '@media (max-width: 600px)': { width: '100%' },
}));

const HeadFrame = styled('thead')();
const BodyFrame = styled('tbody')();
const RowFrame = styled('tr')();

const HeadCellFrame = styled('th')(({ theme }) => ({
  padding: '0.5rem 1rem',
  borderBottom: `1px solid ${theme.palette.grey[400]}`,
  fontWeight: 700,
  textAlign: 'start',
}));

const CellFrame = styled('td')({ padding: '0.5rem 1rem', textAlign: 'start' });

/** The column of a cell that stands below others. */
const StackedColumn = createContext<string | undefined>(undefined);

/**
 * `data-names-columns` marks the section that is visually hidden while the rows are stacked, when
 * the cells show the names instead.
 */
const Head = (head: ComponentPropsWithoutRef<'thead'>) => (
  <HeadFrame role="rowgroup" data-names-columns {...head} />
);

const Body = (body: ComponentPropsWithoutRef<'tbody'>) => <BodyFrame role="rowgroup" {...body} />;

/**
 * Matches cells to columns by position alone: with the columns "Name" and "Size", the second child
 * gets "Size". Cells must therefore be direct children in the order of the header. A child that is
 * null still takes up a position, while a fragment counts as one child. Without stacking, each
 * cell gets undefined.
 */
function Row({ children, ...row }: ComponentPropsWithoutRef<'tr'>) {
  const columns = useContext(StackedColumns);
  return (
    <RowFrame role="row" {...row}>
      {Children.map(children, (cell, index) => (
        <StackedColumn value={columns?.[index]}>{cell}</StackedColumn>
      ))}
    </RowFrame>
  );
}

type HeadCellProps = { text?: TextOrMessage; id?: string; scope?: string };

const HeadCell = ({ text, id, scope }: HeadCellProps) => (
  <HeadCellFrame role="columnheader" id={id} scope={scope}>
    <KitText text={text} />
  </HeadCellFrame>
);

type CellProps = {
  text?: TextOrMessage;
  align?: 'left' | 'center' | 'right';
  /** Ids of the header cells of this cell, for screen readers. */
  headers?: string;
  /** Makes the cell the header of its row. */
  scope?: 'row';
  className?: string;
};

/**
 * A stacked cell drops `align`, because an inline style would override the start alignment of the
 * stacked layout. A cell without text shows no column name either.
 */
function Cell({ text, align, scope, ...cell }: CellProps) {
  const column = useContext(StackedColumn);
  return (
    <CellFrame
      {...cell}
      as={scope && 'th'}
      scope={scope}
      role={scope ? 'rowheader' : 'cell'}
      style={{ textAlign: column ? undefined : align }}
    >
      {column && text && <ColumnName>{column}</ColumnName>}
      <KitText text={text} />
    </CellFrame>
  );
}

export const Table = Object.assign(TableFrame, { Head, HeadCell, Body, Row, Cell });
