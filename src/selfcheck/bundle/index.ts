export type { SelfCheckBundle } from './buildSelfCheckBundle';
export { usePlanDefinitionBundle } from './usePlanDefinitionBundle';
