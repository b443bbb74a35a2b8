export {
  elevatePermissions,
  permissionsElevated,
  setOrganization,
  setTask,
  setWorkflowRole,
} from './appContextActions';
export { appContextReducer } from './appContextReducer';
export { appContextSagas } from './appContextSagas';
export {
  selectContextOrganization,
  selectContextRole,
  selectContextTaskId,
  selectContextWorkflowRole,
  selectOrganizationFeatures,
  selectOrganizationPreference,
} from './appContextSelectors';
export { appContextStorage } from './appContextStorage';
export { pickContextRole } from './chooseContext';
export {
  selectLabPcrEnabled,
  selectLabSelfCollectionEnabled,
  selectLabVscEnabled,
} from './laboratorySelectors';
