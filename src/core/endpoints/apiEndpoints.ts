import { authApi } from './authApi';
import { carePlanApi } from './carePlanApi';
import { consentApi } from './consentApi';
import { deviceApi } from './deviceApi';
import { documentReferenceApi } from './documentReferenceApi';
import { immunizationApi } from './immunizationApi';
import { medicationDatabaseApi } from './medicationDatabaseApi';
import { organizationApi } from './organizationApi';
import { planDefinitionApi } from './planDefinitionApi';
import { procedureRequestApi } from './procedureRequestApi';
import { registrationCodeApi } from './registrationCodeApi';
import { shortCodeApi } from './shortCodeApi';
import { taskApi } from './taskApi';
import { tokenApi } from './tokenApi';
import { valueSetApi } from './valueSetApi';

/** Endpoint groups in one object. Screens import a single group instead, to keep chunks small. */
export const apiEndpoints = {
  authApi,
  carePlanApi,
  consentApi,
  deviceApi,
  documentReferenceApi,
  immunizationApi,
  medicationDatabaseApi,
  organizationApi,
  planDefinitionApi,
  procedureRequestApi,
  registrationCodeApi,
  shortCodeApi,
  taskApi,
  tokenApi,
  valueSetApi,
};
