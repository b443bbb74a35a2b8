/*
 * Holds the user-visible texts of the organisation's dialogs as react-intl descriptors, each
 * pairing a stable `id` with an English `defaultMessage`. A component picks a descriptor by its
 * key and hands it to something that formats it; `TestDetailsModal` does so for its title, field
 * labels and empty-state texts. At that point react-intl looks up the `id` in the messages loaded
 * for the current locale and falls back to `defaultMessage` when it finds none. The object has no
 * state and no logic, so the order of the entries has no effect.
 */
import { defineMessages } from 'react-intl';

/**
 * Keys are what the code refers to, while ids are what translations are stored under, so a key can
 * be renamed with its usages but a changed id loses its existing translations and shows the
 * English default. The two don't mirror each other: `testResultsDetails` sits under
 * `covidTestDetails`, `orderId` under `testDetails`. Placeholders are a contract with the caller:
 * `testDetailsTitle` needs `patientName`, `confirmBulkRequisitionsTotal` needs `total` and
 * `editConfirmationPreamble` needs `name`. With `total` 12 the line ends in "generated: 12". The
 * apostrophe after `{name}` prints literally, because ICU syntax treats a single one as quoting
 * only directly before a brace.
 */
export const organizationModalsMessages = defineMessages({
  confirmExport: {
    id: 'app.containers.Organization.components.modals.exportDialog.title',
    defaultMessage: 'Confirm export',
  },
  confirmBulkRequisitions: {
    id: 'app.containers.Organization.components.modals.bulkRequisitionDialog.title',
    defaultMessage: 'Confirm bulk requisition generation',
  },
  confirmBulkRequisitionsAreYouSure: {
    id: 'app.containers.Organization.components.modals.bulkRequisitionDialog.areYouSure',
    defaultMessage: 'Are you sure you want to bulk generate requisitions?',
  },
  confirmBulkRequisitionsTotal: {
    id: 'app.containers.Organization.components.modals.bulkRequisitionDialog.total',
    defaultMessage: 'Number of requisitions that will be generated: {total}',
  },
  confirmBulkRequisitionsButton: {
    id: 'app.containers.Organization.components.modals.bulkRequisitionDialog.button',
    defaultMessage: 'Confirm bulk generation',
  },
  editConfirmationTitle: {
    id: 'app.containers.Organization.components.modals.editIndividualConfirmation.title',
    defaultMessage: 'Edit details',
  },
  editConfirmationHeader: {
    id: 'app.containers.Organization.components.modals.editIndividualConfirmation.header',
    defaultMessage: 'Review summary',
  },
  editConfirmationPreamble: {
    id: 'app.containers.Organization.components.modals.editIndividualConfirmation.preamble',
    defaultMessage: "Summary of changes to {name}'s personal information",
  },
  editConfirmationWarningNotice: {
    id: 'app.containers.Organization.components.modals.editIndividualConfirmation.warningNotice',
    defaultMessage:
      "Please confirm you would like to proceed with editing this individual's demographics and these changes are applicable for this individual.",
  },
  editConfirmationWarningNotice2: {
    id: 'app.containers.Organization.components.modals.editIndividualConfirmation.warningNotice2',
    defaultMessage: 'You should never change the identity of a profile.',
  },
  editConfirmationConfirm: {
    id: 'app.containers.Organization.components.modals.editIndividualConfirmation.confirm',
    defaultMessage: 'Confirm changes',
  },
  noEntry: {
    id: 'app.containers.Organization.components.modals.editIndividualConfirmation.noEntry',
    defaultMessage: 'No entry',
  },
  testResultsDetails: {
    id: 'app.containers.Organization.components.modals.covidTestDetails.testResultsDetails',
    defaultMessage: 'Test results details',
  },
  orderId: {
    id: 'app.containers.Organization.components.modals.testDetails.orderId',
    defaultMessage: 'Order ID',
  },
  noTestDataFound: {
    id: 'app.containers.Organization.components.modals.testDetails.noTestDataFound',
    defaultMessage: 'No test data found',
  },
  testDetailsTitle: {
    id: 'app.containers.Organization.components.modals.testDetails.title',
    defaultMessage: '{patientName} test details',
  },
  testDetailsLastUpdatedAt: {
    id: 'app.containers.Organization.components.modals.testDetails.lastUpdatedAt',
    defaultMessage: 'Last updated at',
  },
  testDetailsCollectedOn: {
    id: 'app.containers.Organization.components.modals.testDetails.collectedOn',
    defaultMessage: 'Collected on',
  },
  testDetailsReportedOn: {
    id: 'app.containers.Organization.components.modals.testDetails.reportedOn',
    defaultMessage: 'Reported on',
  },
  testDetailsResults: {
    id: 'app.containers.Organization.components.modals.testDetails.results',
    defaultMessage: 'Results',
  },
  testDetailsComments: {
    id: 'app.containers.Organization.components.modals.testDetails.comments',
    defaultMessage: 'Comments',
  },
  noResultsAdded: {
    id: 'app.containers.Organization.components.modals.testDetails.noResultsAdded',
    defaultMessage: 'No results added',
  },
  noCommentsAdded: {
    id: 'app.containers.Organization.components.modals.testDetails.noCommentsAdded',
    defaultMessage: 'No comments added',
  },
  enteredInError: {
    id: 'app.containers.Organization.components.modals.testDetails.enteredInError',
    defaultMessage: 'Entered in error',
  },
  scheduleAppointmentQuestion: {
    id: 'app.containers.Organization.components.modals.slotConfirm.scheduleAppointmentQuestion',
    defaultMessage: 'Schedule appointment?',
  },
  slotAtCapacity: {
    id: 'app.containers.Organization.components.modals.slotConfirm.slotAtCapacity',
    defaultMessage: 'This slot is already at capacity.',
  },
  overbookConfirmationMessage: {
    id: 'app.containers.Organization.components.modals.slotConfirm.overbookConfirmationMessage',
    defaultMessage:
      'Please confirm that you wish to overbook the slot and schedule this appointment.',
  },
});
