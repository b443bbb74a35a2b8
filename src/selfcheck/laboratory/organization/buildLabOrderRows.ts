/*
 * Turns an individual's orders and observations into the flat rows that `LabOrderTable` displays.
 * Each order becomes one row, with its observations looked up in the shared result list, and the
 * finished rows are then sorted by requisition date. The inputs are read-only and are not
 * modified.
 */
import { documentDownloadUrl } from '@/core/endpoints';
import { type Observation, type Patient, type ProcedureRequest, Reference } from '@/fhir';
import type { TestingFrequency } from '@/vocabulary';
import {
  latestObservationForOrder,
  newestFirst,
  observationsForOrder,
  orderTestResult,
} from '../labTestResult';

/** One individual's orders and results. */
export type LabOrders = {
  procedureRequests: readonly ProcedureRequest[];
  /**
   * Results for all the orders together; `buildRow` picks out those belonging to its own request.
   */
  testResults: readonly Observation[];
  patient?: Patient;
  orgFrequency?: TestingFrequency;
  downloadToken?: string;
};

/**
 * Derived from `buildRow`, so a field added or renamed there changes the type that the table's
 * columns are checked against.
 */
export type LabOrderRow = ReturnType<typeof buildRow>;

function buildRow(request: ProcedureRequest, orders: LabOrders) {
  const { testResults, patient, orgFrequency, downloadToken } = orders;
  const latestObservation = latestObservationForOrder(testResults, request);
  // Stays undefined for an order without a PDF reference, which in turn leaves `downloadUrl` unset
  // and hides the menu item for viewing the order.
  const pdfId =
    request.requisitionOrderPDFRef && Reference.getReferenceId(request.requisitionOrderPDFRef);
  // `localRename` is meaningful only together with `downloadUrl`, since it is built even without a
  // `pdfId`. For id "abc" and the display name "Ana Lee" it is "Ana Lee-abc.pdf"; without a
  // display name it is "-abc.pdf". The collection date and result status come from the latest
  // observation alone and are undefined without one, whereas `testResult` is worked out from the
  // whole list plus patient and frequency.
  return {
    requisitionDate: request.occurrenceDateTime,
    collectionDate: latestObservation?.issued,
    orderId: request.requisitionOrderId,
    status: request.status,
    testResult: orderTestResult(testResults, request, patient, orgFrequency),
    testResultStatus: latestObservation?.status,
    downloadUrl: pdfId && documentDownloadUrl(pdfId, downloadToken, `${pdfId}.pdf`),
    localRename: `${patient?.display ?? ''}-${pdfId}.pdf`,
    observations: observationsForOrder(testResults, request),
    latestObservation,
    request,
  };
}

export function buildLabOrderRows(orders: LabOrders): LabOrderRow[] {
  const rows = orders.procedureRequests.map((request) => buildRow(request, orders));
  // Sorting uses the raw `requisitionDate`, not the formatted text shown in the cell, so the
  // display format can't affect the order.
  return newestFirst(rows, ({ requisitionDate }) => requisitionDate);
}
