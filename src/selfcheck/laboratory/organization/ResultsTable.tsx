/*
 * Connects `LabOrderTable` to the application: it reads the organisation's feature settings from
 * the store, wraps the request hook into the two fetch functions the table needs, and passes the
 * orders through unchanged. Keeping store selection and endpoints here lets the table work from
 * props for its settings and fetching.
 */
import {
  selectLabPcrEnabled,
  selectLabSelfCollectionEnabled,
  selectLabVscEnabled,
  selectOrganizationFeatures,
} from '@/core/appContext';
import { procedureRequestApi } from '@/core/endpoints';
import { HttpMethod, useRequests } from '@/core/requests';
import { type RootState, useAppSelector } from '@/core/store';
import type { LabOrders } from './buildLabOrderRows';
import { LabOrderTable } from './LabOrderTable';
import type { PaperRequests } from './useOrderPapers';

/**
 * These are selector factories, not selectors, hence the double call `select()(root)` below. A
 * switch added here also makes the test type column appear.
 */
const laboratorySwitches = [
  selectLabPcrEnabled,
  selectLabVscEnabled,
  selectLabSelfCollectionEnabled,
];

/**
 * One enabled switch is enough. The result is a plain boolean, so the component re-renders for
 * this selector only when the answer flips, not on each store change.
 */
const selectHasTestTypes = (root: RootState) => laboratorySwitches.some((select) => select()(root));

/** An individual's laboratory orders, as a coordinator of their organisation sees them. */
export function ResultsTable(orders: LabOrders) {
  const { dunmireLabels } = useAppSelector(selectOrganizationFeatures());
  const showsTestType = useAppSelector(selectHasTestTypes);
  const { requestAsync } = useRequests();
  // The two functions take different arguments: `fetchLabelHtml` gets an order id and builds the
  // endpoint itself, while `fetchPdf` gets a finished endpoint and asks for the response as a PDF.
  const requests: PaperRequests = {
    fetchLabelHtml: (orderId) => requestAsync('fetchLabel', procedureRequestApi.label(orderId)),
    fetchPdf: (endpoint) =>
      requestAsync('fetchPdf', { method: HttpMethod.get, endpoint, type: 'pdf' }),
  };
  // `orders` is spread first so that the explicit props after it win. `Boolean` turns an unset
  // feature flag into the `false` that the table's prop type requires.
  return (
    <LabOrderTable
      {...orders}
      requests={requests}
      showsTestType={showsTestType}
      offersLabels={Boolean(dunmireLabels)}
    />
  );
}
