/*
 * Renders laboratory orders as a paged table with a menu of actions on each row.
 * `buildLabOrderRows` turns the orders and results into flat rows, and the column definitions read
 * their cells from those rows. The columns are built once at module level, so they can't close
 * over props; the patient and the print and download callbacks reach the action cells through a
 * React context instead. Choosing the details action dispatches to the store, and the single
 * `TestDetailsModal` mounted beside the table shows the chosen order.
 */
import { DateTime } from 'luxon';
import { createContext, use } from 'react';
import { FormattedDate } from 'react-intl';
import { useAppDispatch } from '@/core/store';
import type { Patient } from '@/fhir';
import { ActionListItem, ActionMenu, glyphs, type PagedColumn, PagedTable } from '@/ui';
import { testDateFormat } from '../../testDateFormat';
import { OrderStatus } from '../labTestResult';
import { individualDetailsMessages } from '../messages/individualDetailsMessages';
import { organizationTablesMessages as messages } from '../messages/organizationTablesMessages';
import { TestResultDisplay } from '../TestResultDisplay';
import { buildLabOrderRows, type LabOrderRow, type LabOrders } from './buildLabOrderRows';
import { TestDetailsModal } from './TestDetailsModal';
import { TestTypeCell } from './TestTypeCell';
import { type PaperRequests, useOrderPapers } from './useOrderPapers';

/**
 * Partial because the context starts as an empty object and because label printing is left out
 * when the organisation doesn't offer it. Consumers must therefore check each callback before
 * using it.
 */
type RowActions = Partial<ReturnType<typeof useOrderPapers>> & { patient?: Patient };

const RowActionsContext = createContext<RowActions>({});

/**
 * Builds the row's menu from two sources: the order's own data comes from `row`, the shared
 * patient and callbacks from the context. Viewing details is offered on every row, the other two
 * items only under their conditions. The order document needs a `downloadUrl`, which is unset for
 * an order without a PDF reference. A label needs both the callback and an order still in `DRAFT`;
 * for any other status the item is absent, not disabled.
 */
function ActionsCell({ row }: { row: LabOrderRow }) {
  const { request, observations, downloadUrl, localRename, status } = row;
  const { patient, printOrderLabel, saveOrderPdf } = use(RowActionsContext);
  const dispatch = useAppDispatch();
  // The keys must stay equal to the prop names of `TestDetails`, since this object is the payload
  // for showing that dialog.
  const details = { patient, procedureRequest: request, results: observations };
  return (
    <ActionMenu>
      <ActionListItem
        label={messages.viewTestDetails}
        faIcon={glyphs.clipboardCheck}
        onClick={() => dispatch(TestDetailsModal.actions.show(details))}
      />
      {downloadUrl && (
        <ActionListItem
          label={messages.viewOrder}
          faIcon={glyphs.fileUser}
          onClick={() => saveOrderPdf?.(downloadUrl, localRename)}
        />
      )}
      {printOrderLabel && status === OrderStatus.DRAFT && (
        <ActionListItem
          label={individualDetailsMessages.generateLabel}
          faIcon={glyphs.barcode}
          onClick={() => printOrderLabel(request)}
        />
      )}
    </ActionMenu>
  );
}

/**
 * A missing value becomes an empty string, which Luxon parses as an invalid date, so the cell
 * returns `false` and React renders nothing. Parsing with Luxon also matters for date-only text:
 * "2024-03-05" is read as midnight in Luxon's default zone, normally the local one, whereas `new
 * Date` would take it as UTC midnight and could show 4 March west of Greenwich.
 */
function DateCell({ value = '' }: { value?: string | number }) {
  const date = DateTime.fromISO(String(value));
  return date.isValid && <FormattedDate value={date.toJSDate()} {...testDateFormat} />;
}

/**
 * The one `id` serves as column id, as message key and as row field, so a further date column
 * needs a matching entry in both the messages and `LabOrderRow` before its name can join the
 * union.
 */
const dateColumn = (id: 'requisitionDate' | 'collectionDate'): PagedColumn<LabOrderRow> => ({
  id,
  Header: messages[id],
  accessor: (row) => row[id],
  Cell: DateCell,
  minWidth: 140,
  maxWidth: 300,
});

/**
 * Array order is display order. The ids matter beyond labelling: `LabOrderTable` drops the test
 * type column by comparing with `'testType'`, so renaming it here alone would leave the column
 * permanently visible.
 */
const columns: PagedColumn<LabOrderRow>[] = [
  dateColumn('requisitionDate'),
  dateColumn('collectionDate'),
  { id: 'orderId', Header: messages.orderId, accessor: ({ orderId }) => orderId, maxWidth: 200 },
  {
    id: 'testType',
    Header: messages.testType,
    Cell: ({ row }) => <TestTypeCell procedureRequest={row.request} />,
    minWidth: 100,
    maxWidth: 150,
  },
  {
    id: 'testResult',
    Header: messages.testResults,
    // Two different statuses go in: one belongs to the latest observation and is undefined while
    // the order has none, the other belongs to the order itself and is passed even then.
    Cell: ({ row: { testResult, testResultStatus, status } }) => (
      <TestResultDisplay
        testResult={testResult}
        observationStatus={testResultStatus}
        orderStatus={status}
      />
    ),
    minWidth: 150,
  },
  { id: 'manageActions', Cell: ActionsCell, maxWidth: 200 },
];

/**
 * Once the three settings are destructured, the rest of the props is exactly the `LabOrders` that
 * `buildLabOrderRows` expects.
 */
type Props = LabOrders & { requests: PaperRequests; showsTestType: boolean; offersLabels: boolean };

/** A table of laboratory orders. `ResultsTable` passes the requests and the settings to it. */
export function LabOrderTable({ requests, showsTestType, offersLabels, ...orders }: Props) {
  const { printOrderLabel, saveOrderPdf } = useOrderPapers(requests);
  // When `offersLabels` is false the spread adds nothing, so `printOrderLabel` is missing from the
  // context and `ActionsCell` hides the label item without knowing about the setting.
  const actions = {
    patient: orders.patient,
    saveOrderPdf,
    ...(offersLabels && { printOrderLabel }),
  };
  // The provider has to enclose the table, otherwise the cells would read the empty default and
  // lose the patient and callbacks. Without test types, five of the six columns remain.
  return (
    <RowActionsContext value={actions}>
      <PagedTable
        columns={columns.filter(({ id }) => showsTestType || id !== 'testType')}
        data={buildLabOrderRows(orders)}
      />
      <TestDetailsModal />
    </RowActionsContext>
  );
}
