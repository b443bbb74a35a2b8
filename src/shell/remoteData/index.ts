export { buildProfileBundle } from './buildProfileBundle';
export { fetchProfileAsync } from './fetchProfileAsync';
export { resourcesOfType } from './resourcesOfType';
export { firstSearchResult, firstSearchResultModel, relatedResourcesOfType } from './searchResults';
export { selectUserPatient } from './selectUserPatient';
export { toOrganizationRegistrations } from './toOrganizationRegistrations';
export { ClaimPatientResource, useClaimPatient } from './useClaimPatient';
export { useRemoteUserData } from './useRemoteUserData';
export { useRestore, useRestoreOnOpen } from './useRestore';
