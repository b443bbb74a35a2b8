/*
 * Builds the table of identifier systems, each a URI with a label for people. All the URIs come
 * from one helper and differ in their last segment.
 */
import { MODEL_URL_BASE } from './urls';

/**
 * The system is what stored identifiers are matched by, so changing it would cut existing records
 * off from their lookups. The display text takes no part in that match.
 */
export type IdentifierSystem = { system: string; display: string };

const identifierSystem = (name: string, display: string): IdentifierSystem => ({
  system: `${MODEL_URL_BASE}/fhir/identifiers/${name}`,
  display,
});

/**
 * The URI follows the name passed to the helper, not the property: deviceIdentifier ends in
 * '/deviceId' and jzcReport in '/jzcreport'. employeeId and employeeIdentifier share one URI, so
 * setting an identifier through one replaces what was set through the other.
 */
export const identifierSystems = {
  userIdIdentifier: identifierSystem('userId', 'User Id'),
  deviceIdentifier: identifierSystem('deviceId', 'Device Id'),
  phnIdentifier: identifierSystem('phn', 'Health Card Number (e.g. PHN, HCN, RHP)'),
  employeeId: identifierSystem('employeeId', 'Employee Id'),
  employeeIdentifier: identifierSystem('employeeId', 'Employee Id'),
  hospitalPatientIdentifier: identifierSystem(
    'hospitalPatientIdentifier',
    'Medical Record Number (MRN)',
  ),
  collegeNumberIdentifier: identifierSystem('collegeNumberIdentifier', 'College Number'),
  rhpNumberIdentifier: identifierSystem(
    'rhpNumberIdentifier',
    'Estrevale Regional Health Plan Number (RHP)',
  ),
  taskGroupIdentifier: identifierSystem('taskGroupIdentifier', 'Task Group Identifier'),
  questionnaireFamilyIdentifier: identifierSystem(
    'questionnaireFamilyIdentifier',
    'Questionnaire Family',
  ),
  requisitionOrderId: identifierSystem('requisitionOrderId', 'Requisition Order Id'),
  solvanePatientIdentifier: identifierSystem('solvanePatientIdentifier', 'Solvane Patient Id'),
  studentIdentifier: identifierSystem('studentId', 'Student Id'),
  carnWellObservationCodes: identifierSystem(
    'carnWellObservationCodes',
    'Carn Well Observation Code',
  ),
  jzcObservationCodes: identifierSystem('jzcObservationCodes', 'JZC Observation Code'),
  universityOfQuellwoodIdentifier: identifierSystem('universityOfQuellwoodIdentifier', 'QWELid'),
  quorvelIdentifier: identifierSystem('quorvelIdentifier', 'Quorvel Id'),
  jzcReport: identifierSystem('jzcreport', 'JZC report'),
};
