export { sendUnsentBundle } from './sendSelfCheckBundle';
export { usePlanDefinitionBundle } from './usePlanDefinitionBundle';
