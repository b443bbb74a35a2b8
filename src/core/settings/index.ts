export { companyUrl, PRIVACY_NOTICE_URL, SUPPORT_URL } from './companyUrls';
export { deploymentConfig } from './deploymentConfig';
export type { DeploymentEntry } from './deployments';
export { getConnectionForEmail } from './getConnectionForEmail';
export { guessTimeZone } from './guessTimeZone';
export { listSetting } from './listSetting';
export { runtimeConfig } from './runtimeConfig';
export type { Environment } from './settings';
