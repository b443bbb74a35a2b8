/*
 * Supplies the texts for the organisation's tables, their filters, bulk actions and toasts as
 * react-intl descriptors. `LabOrderTable` takes its column headers and most of its row action
 * labels from here, and the remaining entries follow the same pattern of an `id` for translation
 * lookup plus an English default. Entries with braces are ICU templates that are filled in when
 * the text is formatted, so the caller must pass values under exactly those names. Nothing is
 * computed here, and the object is shared by its importers.
 */
import { defineMessages } from 'react-intl';

/**
 * Two keys are tied to code by name: `LabOrderTable` indexes this object with `requisitionDate`
 * and `collectionDate`, so these must keep matching the row fields. Ids can't be rebuilt from
 * keys; `eligibilityAssignedToastMessage`, for instance, has an id ending in
 * `eligibilityAssignedToastTitle.message`. The plural templates choose their words from `changed`:
 * in `checkRedStatusToast`, 1 gives "1 self-assessment status has changed" and 3 gives "3
 * self-assessment statuses have changed". In `checkRedStatusToastJzc` the `#` prints the number
 * itself, so 2 starts with "2 new positive test results". Translations must keep the placeholder
 * names and an `other` branch.
 */
export const organizationTablesMessages = defineMessages({
  filtersApplied: {
    id: 'app.containers.Organization.components.tables.patientsTable.filtersApplied',
    defaultMessage: 'Filters applied:',
  },
  clearAllFilters: {
    id: 'app.containers.Organization.components.tables.patientsTable.clearAllFilters',
    defaultMessage: 'Clear all filters',
  },
  advancedFiltersTitle: {
    id: 'app.containers.Organization.components.tables.patientsTable.AdvancedFilters.title',
    defaultMessage: 'Advanced filters',
  },
  applyFilters: {
    id: 'app.containers.Organization.components.tables.patientsTable.AdvancedFilters.applyFilters',
    defaultMessage: 'Apply filters',
  },
  clearFilters: {
    id: 'app.containers.Organization.components.tables.patientsTable.AdvancedFilters.clearFilters',
    defaultMessage: 'Clear filters',
  },
  fewSecondsAgo: {
    id: 'app.containers.Organization.components.tables.patientsTable.AdvancedFilters.fewSecondsAgo',
    defaultMessage: 'a few seconds ago',
  },
  automationsToastCsvExport: {
    id: 'app.containers.Organization.components.tables.patientsTable.automationsToastCsvExport',
    defaultMessage: 'The CSV export has started.',
  },
  automationsToastBulkRequisition: {
    id: 'app.containers.Organization.components.tables.patientsTable.automationsToastBulkRequisition',
    defaultMessage: 'The requisitions are being generated.',
  },
  automationsToastInfo: {
    id: 'app.containers.Organization.components.tables.patientsTable.automationsToastInfo',
    defaultMessage: 'Click here to see progress on the Automations page.',
  },
  automationsToastBulkAssignRequisition: {
    id: 'app.containers.Organization.components.tables.patientsTable.automationsToastBulkAssignRequisition',
    defaultMessage: 'The requisitions are being assigned.',
  },
  exportCsvButton: {
    id: 'app.containers.Organization.components.tables.patientsTable.exportCsvButton',
    defaultMessage: 'Export CSV',
  },
  exportDataReportButton: {
    id: 'app.containers.Organization.components.tables.patientsTable.exportDataReportButton',
    defaultMessage: 'Export data report',
  },
  bulkGenerateRequisitionsButton: {
    id: 'app.containers.Organization.components.tables.patientsTable.bulkGenerateRequisitionsButton',
    defaultMessage: 'Bulk generate requisitions',
  },
  checkRedStatusToast: {
    id: 'app.containers.Organization.components.tables.patientsTable.checkRedStatusToast',
    defaultMessage:
      '{changed} self-assessment {changed, plural, one{status has} other{statuses have}} changed to Red within the last 24 hours.',
  },
  checkRedStatusToastJzc: {
    id: 'app.containers.Organization.components.tables.patientsTable.checkRedStatusToastJzc',
    defaultMessage:
      '{changed, plural, one{# new positive test result} other{# new positive test results}} since last viewed',
  },
  firstName: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.firstName',
    defaultMessage: 'First name',
  },
  lastName: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.lastName',
    defaultMessage: 'Last name',
  },
  email: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.email',
    defaultMessage: 'Email',
  },
  status: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.status',
    defaultMessage: 'Status',
  },
  statusUpdated: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.statusUpdated',
    defaultMessage: 'Status updated',
  },
  upcomingTimeSlot: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.upcomingTimeSlot',
    defaultMessage: 'Upcoming time slot',
  },
  testResults: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.testResults',
    defaultMessage: 'Test results',
  },
  lastRequisition: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.lastRequisition',
    defaultMessage: 'Last requisition',
  },
  lastCollection: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.lastCollection',
    defaultMessage: 'Last collection',
  },
  homeCollection: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.homeCollection',
    defaultMessage: 'Home collection',
  },
  homeCollectionKitOrdered: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.homeCollectionKitOrdered',
    defaultMessage: 'Kit ordered',
  },
  homeCollectionKitReceived: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.homeCollectionKitReceived',
    defaultMessage: 'Kit received',
  },
  homeCollectionAppointmentBooked: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.homeCollectionAppointmentBooked',
    defaultMessage: 'Appointment booked',
  },
  homeCollectionShippingBooked: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.homeCollectionShippingBooked',
    defaultMessage: 'Pickup booked',
  },
  name: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.name',
    defaultMessage: 'Name',
  },
  selfAssessment: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.selfAssessment',
    defaultMessage: 'Self-assessment',
  },
  selfAssessmentDate: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.selfAssessmentDate',
    defaultMessage: 'Self-assessment date',
  },
  latestTestResult: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.latestTestResult',
    defaultMessage: 'Latest test result',
  },
  testType: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.testType',
    defaultMessage: 'Test type',
  },
  testDate: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.testDate',
    defaultMessage: 'Test date',
  },
  checkedIn: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.checkedIn',
    defaultMessage: 'Checked in',
  },
  assessment: {
    id: 'app.containers.Organization.components.tables.patientsTable.assessment',
    defaultMessage: 'Assessment',
  },
  confirmationCode: {
    id: 'app.containers.Organization.components.tables.Filters.confirmationCode',
    defaultMessage: 'Confirmation code',
  },
  selectDates: {
    id: 'app.containers.Organization.components.tables.Filters.selectDates',
    defaultMessage: 'Select date(s)',
  },
  allTypes: {
    id: 'app.containers.Organization.components.tables.Filters.allTypes',
    defaultMessage: 'All types',
  },
  groups: {
    id: 'app.containers.Organization.components.tables.Filters.groups',
    defaultMessage: 'Groups',
  },
  group: {
    id: 'app.containers.Organization.components.tables.PatientsTableFilterSubHeading.group',
    defaultMessage: 'Group',
  },
  lastUpdated: {
    id: 'app.containers.Organization.components.tables.PatientsTableFilterSubHeading.lastUpdated',
    defaultMessage: 'Last updated',
  },
  result: {
    id: 'app.containers.Organization.components.tables.PatientsTableFilterSubHeading.result',
    defaultMessage: 'Result',
  },
  date: {
    id: 'app.containers.Organization.components.tables.columns.date',
    defaultMessage: 'Date',
  },
  hidden: {
    id: 'app.containers.Organization.components.tables.columns.hidden',
    defaultMessage: 'HIDDEN',
  },
  type: {
    id: 'app.containers.Organization.components.tables.CovidResultsTable.columns.type',
    defaultMessage: 'Type',
  },
  tested: {
    id: 'app.containers.Organization.components.tables.CovidResultsTable.columns.tested',
    defaultMessage: 'Tested',
  },
  testDetails: {
    id: 'app.containers.Organization.components.tables.CovidResultsTable.columns.testDetails',
    defaultMessage: 'Test details',
  },
  covidResultsTableNoDataPermission: {
    id: 'app.containers.Organization.components.tables.CovidResultsTable.noDataPermission',
    defaultMessage:
      'You do not have sufficient permissions to view this individual’s screening or test results.',
  },
  covidResultsTableNoDataFound: {
    id: 'app.containers.Organization.components.tables.CovidResultsTable.noDataFound',
    defaultMessage: 'No data found',
  },
  selfAdministered: {
    id: 'app.containers.Organization.components.tables.CovidResultsTable.selfAdministered',
    defaultMessage: 'Self-administered',
  },
  viewOrder: {
    id: 'app.containers.Organization.components.tables.ResultsTable.viewOrder',
    defaultMessage: 'View order',
  },
  viewTestDetails: {
    id: 'app.containers.Organization.components.tables.ResultsTable.viewTestDetails',
    defaultMessage: 'View test details',
  },
  collectionDate: {
    id: 'app.containers.Organization.components.tables.ResultsTable.columns.collectionDate',
    defaultMessage: 'Collection date',
  },
  requisitionDate: {
    id: 'app.containers.Organization.components.tables.ResultsTable.columns.requisitionDate',
    defaultMessage: 'Requisition date',
  },
  orderId: {
    id: 'app.containers.Organization.components.tables.ResultsTable.columns.orderId',
    defaultMessage: 'Order ID',
  },
  locationDiaryLocation: {
    id: 'app.containers.Organization.components.tables.PatientsTableFilterSubHeading.locationDiaryLocation',
    defaultMessage: 'Check-in location',
  },
  locationDiaryPeriod: {
    id: 'app.containers.Organization.components.tables.PatientsTableFilterSubHeading.locationDiaryPeriod',
    defaultMessage: 'Check-in period',
  },
  pcrTest: {
    id: 'app.containers.Organization.components.tables.patientsTable.columns.pcrTest',
    defaultMessage: 'PCR test',
  },
  observedEligibility: {
    id: 'app.containers.Organization.components.tables.patientsTable.observedEligibility',
    defaultMessage: 'observed (virtual)',
  },
  unobservedEligibility: {
    id: 'app.containers.Organization.components.tables.patientsTable.unobservedEligibility',
    defaultMessage: 'unobserved',
  },
  assignHomeCollection: {
    id: 'app.containers.Organization.components.tables.patientsTable.assignHomeCollection',
    defaultMessage: 'Assign {type} home collection',
  },
  bulkAssignHomeCollection: {
    id: 'app.containers.Organization.components.tables.patientsTable.bulkAssignHomeCollection',
    defaultMessage: '{count} individuals have been assigned',
  },
  removeHomeCollection: {
    id: 'app.containers.Organization.components.tables.patientsTable.removeHomeCollection',
    defaultMessage: 'Remove {type} home collection',
  },
  bulkRemoveHomeCollection: {
    id: 'app.containers.Organization.components.tables.patientsTable.bulkRemoveHomeCollection',
    defaultMessage: '{count} individuals have been updated',
  },
  bulkUnableToAssignHomeCollection: {
    id: 'app.containers.Organization.components.tables.patientsTable.bulkUnableToAssignHomeCollection',
    defaultMessage:
      "{count} individuals' eligibility cannot be changed since they have started the collection process.",
  },
  eligibilityAssignedToastTitle: {
    id: 'app.containers.Organization.components.tables.patientsTable.eligibilityAssignedToastTitle.title',
    defaultMessage: 'Eligibility assigned',
  },
  eligibilityAssignedToastMessage: {
    id: 'app.containers.Organization.components.tables.patientsTable.eligibilityAssignedToastTitle.message',
    defaultMessage: 'Access to {type} home collection has been assigned for {name}',
  },
  eligibilityRemovedToastTitle: {
    id: 'app.containers.Organization.components.tables.patientsTable.eligibilityRemovedToastTitle.title',
    defaultMessage: 'Eligibility removed',
  },
  eligibilityRemovedToastMessage: {
    id: 'app.containers.Organization.components.tables.patientsTable.eligibilityRemovedToastTitle.message',
    defaultMessage: 'Access to {type} home collection has been removed for {name}',
  },
  eligibilityErrorToastTitle: {
    id: 'app.containers.Organization.components.tables.patientsTable.eligibilityErrorToast.title',
    defaultMessage: 'Failed to assign eligibility',
  },
  eligibilityChangeErrorToastTitle: {
    id: 'app.containers.Organization.components.tables.patientsTable.eligibilityChangeErrorToastTitle.title',
    defaultMessage: 'Failed to change eligibility',
  },
  eligibilityRemoveErrorToastTitle: {
    id: 'app.containers.Organization.components.tables.patientsTable.eligibilityRemoveErrorToastTitle.title',
    defaultMessage: 'Failed to remove eligibility',
  },
  eligibilityProcessStartedErrorToast: {
    id: 'app.containers.Organization.components.tables.patientsTable.eligibilityProcessStartedErrorToast.message',
    defaultMessage:
      'Individuals can not change eligibility when the collection process has started.',
  },
  bulkActions: {
    id: 'app.containers.Organization.components.tables.patientsTable.bulkActions',
    defaultMessage: 'Bulk actions',
  },
  bulkEligibilityConfirmationTitle: {
    id: 'app.containers.Organization.components.tables.patientsTable.bulkActions.bulkEligibilityConfirmationTitle',
    defaultMessage: 'Confirm {type} home collection eligibility ',
  },
  bulkEligibilityConfirmationText: {
    id: 'app.containers.Organization.components.tables.patientsTable.bulkActions.bulkEligibilityConfirmationText',
    defaultMessage:
      'Are you sure you want to grant access to {type} home collection to these individuals?',
  },
  bulkEligibilityIndividual: {
    id: 'app.containers.Organization.components.tables.patientsTable.bulkActions.bulkEligibilityIndividual',
    defaultMessage: 'Number of individuals that will be eligible: {count}',
  },
});
