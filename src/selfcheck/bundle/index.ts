export { usePlanDefinitionBundle } from './usePlanDefinitionBundle';
