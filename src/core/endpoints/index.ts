export { alertApi } from './alertApi';
export { apiEndpoints } from './apiEndpoints';
export { authApi } from './authApi';
export { calendarApi } from './calendarApi';
export { carePlanApi } from './carePlanApi';
export { consentApi } from './consentApi';
export { deviceApi } from './deviceApi';
export { documentReferenceApi } from './documentReferenceApi';
export {
  ACCESS_ENDPOINT,
  documentDownloadUrl,
  documentReferenceEndpoints,
  taskHospitalPath,
  taskSummaryUrl,
} from './endpointUrls';
export { immunizationApi } from './immunizationApi';
export { medicationDatabaseApi } from './medicationDatabaseApi';
export { medicationStatementApi } from './medicationStatementApi';
export { organizationApi } from './organizationApi';
export { planDefinitionApi } from './planDefinitionApi';
export { procedureRequestApi } from './procedureRequestApi';
export { profileApi } from './profileApi';
export { registrationCodeApi } from './registrationCodeApi';
export { shortCodeApi } from './shortCodeApi';
export { taskApi } from './taskApi';
export { tokenApi } from './tokenApi';
export { valueSetApi } from './valueSetApi';
export { versionApi } from './versionApi';
