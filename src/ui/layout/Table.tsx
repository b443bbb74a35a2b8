import { styled } from '@mui/material/styles';
import visuallyHidden from '@mui/utils/visuallyHidden';
import {
  Children,
  type ComponentPropsWithoutRef,
  createContext,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';

const Frame = styled('table')<{ $fullWidth?: boolean }>(({ theme, $fullWidth }) => ({
  width: $fullWidth ? '100%' : 'auto',
  borderCollapse: 'collapse',
  color: theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  fontSize: '1rem',
  '@media (max-width: 600px)': { width: '100%' },
  // A block is as wide as its surroundings allow, and its rows may be wider. The padding after the
  // last column may be cut off, as long as its texts are not.
  '&&[data-layout="measured"]': {
    display: 'block',
    overflowWrap: 'normal',
    'tr > :last-child': { paddingInlineEnd: 0 },
  },
  // Paper has room for the rows. With two classes, because the styles of the screens are for cells
  // that stand side by side.
  '@media screen': {
    '&&[data-layout="stacked"]': {
      '&, tbody, tr': { display: 'block' },
      thead: visuallyHidden,
      tr: { paddingBlock: '0.5rem' },
      'tbody th, td': {
        display: 'block',
        width: 'auto',
        padding: '0.25rem 1rem',
        textAlign: 'start',
        whiteSpace: 'normal',
      },
    },
  },
}));

const ColumnName = styled('div')(({ theme }) => ({
  color: theme.palette.text.secondary,
  fontSize: '0.8em',
  fontWeight: 'normal',
  '[data-layout="measured"] &': { display: 'none' },
  '@media print': { display: 'none' },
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

/** The names of the columns while the cells of each row stand below each other. */
const StackedColumns = createContext<readonly string[] | undefined>(undefined);

/** The column of a cell that stands below others. */
const StackedColumn = createContext<string | undefined>(undefined);

/** Returns the names of the columns if the table is too wide for its place, else undefined. */
function findStackedColumns(table: HTMLTableElement): string[] | undefined {
  const { layout } = table.dataset;
  table.dataset.layout = 'measured';
  const isTooWide = table.scrollWidth > table.clientWidth;
  if (layout) table.dataset.layout = layout;
  else delete table.dataset.layout;
  return isTooWide
    ? [...(table.tHead?.rows[0]?.cells ?? [])].map(({ textContent }) => textContent)
    : undefined;
}

type TableProps = ComponentPropsWithoutRef<'table'> & { fullWidth?: boolean };

/**
 * A table that is too wide for its place shows the cells of each row below each other, each with the
 * name of its column. The parts of the table have explicit roles, because some browsers no longer
 * tell screen readers of a table whose `display` has changed.
 */
function TableFrame({ fullWidth, ...table }: TableProps) {
  const frame = useRef<HTMLTableElement>(null);
  const [columns, setColumns] = useState<readonly string[]>();

  const arrange = useCallback(() => {
    const found = frame.current ? findStackedColumns(frame.current) : undefined;
    setColumns((current) => (current?.join() === found?.join() ? current : found));
  }, []);
  // Every render may bring other rows or other columns.
  useLayoutEffect(arrange);
  useEffect(() => {
    const observer = new ResizeObserver(arrange);
    for (const box of [frame.current, frame.current?.parentElement]) if (box) observer.observe(box);
    return () => observer.disconnect();
  }, [arrange]);

  return (
    <StackedColumns value={columns}>
      <Frame
        role="table"
        data-layout={columns && 'stacked'}
        {...table}
        ref={frame}
        $fullWidth={fullWidth}
      />
    </StackedColumns>
  );
}

const Head = (head: ComponentPropsWithoutRef<'thead'>) => <HeadFrame role="rowgroup" {...head} />;

const Body = (body: ComponentPropsWithoutRef<'tbody'>) => <BodyFrame role="rowgroup" {...body} />;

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
      {column && text && <ColumnName aria-hidden>{column}</ColumnName>}
      <KitText text={text} />
    </CellFrame>
  );
}

export const Table = Object.assign(TableFrame, { Head, HeadCell, Body, Row, Cell });
