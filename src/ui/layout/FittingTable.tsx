import { styled } from '@mui/material/styles';
import visuallyHidden from '@mui/utils/visuallyHidden';
import {
  type ComponentPropsWithoutRef,
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';

// By default, `styled` drops deprecated attributes, such as the `border` of a table in an article.
const Frame = styled('table', { shouldForwardProp: () => true })({
  borderCollapse: 'collapse',
  // A block is as wide as its surroundings allow, and its rows may be wider. The padding after the
  // last column may be cut off, as long as its texts are not.
  '&&[data-layout="measured"]': {
    display: 'block',
    overflowWrap: 'normal',
    'tr > :last-child': { paddingInlineEnd: 0 },
  },
  // Paper has room for the rows. With two classes, because the styles of the screens are for cells
  // that stand side by side. With `>`, because a cell may contain another table.
  '@media screen': {
    '&&[data-layout="stacked"]': {
      '&, & > *, & > * > tr': { display: 'block' },
      '& > * > tr': { paddingBlock: '0.5rem' },
      // The header rows, or the section that contains them.
      '& > [data-names-columns], & > * > [data-names-columns]': visuallyHidden,
      '& > * > tr > *': {
        display: 'block',
        width: 'auto',
        padding: '0.25rem 1rem',
        textAlign: 'start',
        whiteSpace: 'normal',
      },
    },
  },
});

/** The names of the columns while the cells of each row stand below each other. */
export const StackedColumns = createContext<readonly string[] | undefined>(undefined);

/**
 * Returns the names of the columns if the table is too wide for its place, else undefined. Tables in
 * its cells get the same layout while it is measured. Otherwise the layouts would depend on each
 * other, and might never stop changing.
 */
function findStackedColumns(table: HTMLTableElement): string[] | undefined {
  const layouts = [table, ...table.querySelectorAll('table')].map(
    ({ dataset }) => [dataset, dataset.layout] as const,
  );
  for (const [dataset] of layouts) dataset.layout = 'measured';
  const isTooWide = table.scrollWidth > table.clientWidth;
  for (const [dataset, layout] of layouts) {
    if (layout) dataset.layout = layout;
    else delete dataset.layout;
  }
  return isTooWide
    ? [...table.querySelectorAll('thead > :first-child > th')].map(({ textContent }) => textContent)
    : undefined;
}

/**
 * A table that is too wide for its place shows the cells of each row below each other. Each cell
 * then shows the name of its column in a `ColumnName`. The parts of the table need explicit roles,
 * because some browsers no longer tell screen readers of a table whose `display` has changed.
 */
export function FittingTable(table: ComponentPropsWithoutRef<'table'>) {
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
      <Frame role="table" data-layout={columns && 'stacked'} {...table} ref={frame} />
    </StackedColumns>
  );
}

const NameFrame = styled('div')(({ theme }) => ({
  color: theme.palette.text.secondary,
  fontSize: '0.8em',
  fontWeight: 'normal',
  '[data-layout="measured"] &': { display: 'none' },
  '@media print': { display: 'none' },
}));

/** The name of a cell's column, for people who see the table. Screen readers know it already. */
export function ColumnName({ children }: { children?: ReactNode }) {
  const isStacked = useContext(StackedColumns) !== undefined;
  return isStacked && <NameFrame aria-hidden>{children}</NameFrame>;
}
