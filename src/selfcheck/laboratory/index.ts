export { carePlanHomeMessages } from './messages/carePlanHomeMessages';
export { CarePlanActions } from './organization/carePlanActions';
export { LabOrderTable } from './organization/LabOrderTable';
export {
  ReportState,
  ResultsSource,
  StatusFilter,
  TestKind,
} from './organization/organizationEnums';
export { ResultsTable } from './organization/ResultsTable';
