/*
 * Renders a table whose rows are sorted and paged in the browser from the full `data` array. The
 * component holds just two pieces of state, the sort order and the wanted page; everything else is
 * derived again on each render, in the order sort, slice, render. Header cells report a new order
 * upwards and the pager reports a new page, so neither keeps state of its own. A notice for
 * loading, an error or empty data takes the place of the rows, while the header and pager stay
 * visible.
 */
import Button from '@mui/material/Button';
import { styled } from '@mui/material/styles';
import Table from '@mui/material/Table';
import TableBody from '@mui/material/TableBody';
import TableCell from '@mui/material/TableCell';
import TableHead from '@mui/material/TableHead';
import TableRow from '@mui/material/TableRow';
import TableSortLabel from '@mui/material/TableSortLabel';
import { type ComponentType, type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { Spinner } from '../layout/Spinner';
import { appCommonMessages } from '../messages/appCommonMessages';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';
import { tableMessages } from './tableMessages';

type CellValue = string | number | undefined;

export type PagedColumn<Row> = {
  id: string;
  Header?: TextOrMessage;
  /** What the column shows and sorts by. */
  accessor?: (row: Row) => CellValue;
  /** Renders the cell in place of the plain value. */
  Cell?: ComponentType<{ row: Row; value: CellValue }>;
  minWidth?: number;
  maxWidth?: number;
  /** True by default for a column with an `accessor`. */
  sortable?: boolean;
};

/**
 * Yields the optional props `previousText`, `nextText`, `pageText`, `ofText` and `rowsText`, each
 * replacing one translated pager text.
 */
type PagerTexts = Partial<Record<`${'previous' | 'next' | 'page' | 'of' | 'rows'}Text`, string>>;

type Props<Row> = PagerTexts & {
  columns: readonly PagedColumn<Row>[];
  data: readonly Row[];
  loading?: boolean;
  /** Why the data could not be loaded. */
  error?: string;
  pageSize?: number;
  className?: string;
};

type Order = { id: string; direction: 'asc' | 'desc' };

const Scroller = styled('div')({ overflowX: 'auto', '& th': { fontWeight: 'bold' } });

const PagerRow = styled('div')(({ theme }) => ({
  ...theme.typography.body2,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.spacing(1),
  paddingBlock: theme.spacing(1),
  textAlign: 'center',
}));

/**
 * Returns the rows in their given order when there is no order yet, or when the ordered column is
 * gone or has no accessor.
 */
function sortRows<Row>(rows: readonly Row[], { columns }: Props<Row>, order?: Order) {
  const accessor = columns.find(({ id }) => id === order?.id)?.accessor;
  if (!accessor) return rows;
  const sign = order?.direction === 'desc' ? -1 : 1;
  // Sorts a copy, because `sort` works in place and `data` belongs to the caller.
  return [...rows].sort((one, other) => {
    // A missing value counts as empty text, so it comes first in ascending order and last in
    // descending order.
    const [a = '', b = ''] = [accessor(one), accessor(other)];
    if (typeof a === 'number' && typeof b === 'number') return sign * (a - b);
    // The `numeric` option compares digits inside text by value, so "item 2" comes before "item
    // 10". A number paired with text is compared as text too.
    return sign * String(a).localeCompare(String(b), undefined, { numeric: true });
  });
}

type HeadCellProps<Row> = {
  column: PagedColumn<Row>;
  order?: Order;
  onSort: (order: Order) => void;
};

function HeadCell<Row>({ column, order, onSort }: HeadCellProps<Row>) {
  // An explicit `sortable` wins over the default, which depends on the accessor because `sortRows`
  // can't order a column without one.
  const { id, Header, minWidth, maxWidth, accessor, sortable = Boolean(accessor) } = column;
  // Stays undefined unless this column is the sorted one. The first click therefore asks for
  // ascending order, and later clicks alternate between descending and ascending.
  const direction = order?.id === id ? order.direction : undefined;
  const text = <KitText text={Header} />;
  return (
    <TableCell
      component={Header ? 'th' : 'td'}
      sortDirection={direction}
      style={{ minWidth, maxWidth }}
    >
      {sortable ? (
        <TableSortLabel
          active={Boolean(direction)}
          direction={direction}
          onClick={() => onSort({ id, direction: direction === 'asc' ? 'desc' : 'asc' })}
        >
          {text}
        </TableSortLabel>
      ) : (
        text
      )}
    </TableCell>
  );
}

function BodyCell<Row>({
  column: { accessor, Cell },
  row,
}: {
  column: PagedColumn<Row>;
  row: Row;
}) {
  // Without an accessor the value is undefined, so the column shows something only if its `Cell`
  // draws it from `row`.
  const value = accessor?.(row);
  return <TableCell>{Cell ? <Cell row={row} value={value} /> : value}</TableCell>;
}

type PagerProps = PagerTexts & {
  page: number;
  pageCount: number;
  rowCount: number;
  onPage: (page: number) => void;
};

/**
 * `page` counts from 0 and is shown from 1. The row count appears only with several pages: 3 rows
 * at 2 per page give "Page 2 of 2 (3 rows)" for `page` 1, while a single page gives "Page 1 of 1".
 */
function Pager({ page, pageCount, rowCount, onPage, ...texts }: PagerProps) {
  const { formatMessage } = useIntl();
  const text = (name: 'previous' | 'next' | 'page' | 'of' | 'rows') =>
    texts[`${name}Text`] ?? formatMessage(tableMessages[name]);
  return (
    <PagerRow>
      <Button disabled={page === 0} onClick={() => onPage(page - 1)}>
        {text('previous')}
      </Button>
      <span role="status">
        {`${text('page')} ${page + 1} ${text('of')} ${pageCount}`}
        {pageCount > 1 && ` (${rowCount} ${text('rows')})`}
      </span>
      <Button disabled={page + 1 === pageCount} onClick={() => onPage(page + 1)}>
        {text('next')}
      </Button>
    </PagerRow>
  );
}

/** The content to render instead of the rows, if any. */
function useNotice<Row>({ loading, error, data }: Props<Row>): ReactNode {
  // Read before the early returns, since hooks must run on every render. Loading takes precedence
  // over an error, and an error over empty data.
  const label = useIntl().formatMessage(appCommonMessages.loadingDotDotDot);
  if (loading) return <Spinner extraSmall role="img" aria-hidden={false} aria-label={label} />;
  if (error) return <KitText text={{ ...tableMessages.error, values: { error } }} />;
  return data.length === 0 && <KitText text={tableMessages.noData} />;
}

/** A table that sorts by a column and shows its rows page by page. */
export function PagedTable<Row>(props: Props<Row>) {
  // `loading` and `error` are taken out here so that `texts` holds just the pager texts that are
  // passed on to `Pager`.
  const { columns, data, pageSize = 20, className, loading, error, ...texts } = props;
  const [order, setOrder] = useState<Order>();
  const [wantedPage, setPage] = useState(0);
  const notice = useNotice(props);
  // At least 1, so empty data still has a page: 3 rows at 2 per page give 2, and 0 rows give 1.
  const pageCount = Math.max(1, Math.ceil(data.length / pageSize));
  // Limits the page when `data` shrinks: a wanted page 4 with 2 pages left becomes page 1, the
  // last one. The pager steps from this limited value, not from the wanted one.
  const page = Math.min(wantedPage, pageCount - 1);
  // Page 1 with a size of 2 takes the sorted rows from index 2 up to, but not including, 4.
  const rows = sortRows(data, props, order).slice(page * pageSize, (page + 1) * pageSize);
  const sort = (next: Order) => {
    setOrder(next);
    setPage(0);
  };

  return (
    <div className={className}>
      <Scroller>
        <Table size="small">
          <TableHead>
            <TableRow>
              {columns.map((column) => (
                <HeadCell key={column.id} column={column} order={order} onSort={sort} />
              ))}
            </TableRow>
          </TableHead>
          <TableBody>
            {notice ? (
              <TableRow>
                <TableCell colSpan={columns.length} align="center">
                  {notice}
                </TableCell>
              </TableRow>
            ) : (
              rows.map((row) => (
                <TableRow key={data.indexOf(row)}>
                  {columns.map((column) => (
                    <BodyCell key={column.id} column={column} row={row} />
                  ))}
                </TableRow>
              ))
            )}
          </TableBody>
        </Table>
      </Scroller>
      <Pager {...texts} page={page} pageCount={pageCount} rowCount={data.length} onPage={setPage} />
    </div>
  );
}
