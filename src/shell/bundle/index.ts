export { BundleCreator } from './BundleCreator';
export { hasUnsentBundle, sendUnsentBundle } from './sendSelfCheckBundle';
export { useEnsureBundle } from './useEnsureBundle';
export { usePlanDefinitionBundle } from './usePlanDefinitionBundle';
