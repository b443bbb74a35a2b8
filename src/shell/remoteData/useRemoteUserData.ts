import type { Dispatch } from 'redux';
import type { ContentStatus } from '@/state';
import { usePlanDefinitionBundle } from '../bundle';
import { useRestore } from './useRestore';

/** Returns the device's offline bundle and a function that restores the user's data into it. */
export function useRemoteUserData(
  dispatch: Dispatch,
  region: string | null | undefined,
  contentStatus: ContentStatus,
) {
  const { bundle, plandefinition, createBundle, ...plan } = usePlanDefinitionBundle(
    region,
    contentStatus,
  );
  const { restoreRemoteUserData, search } = useRestore(dispatch, region, contentStatus);
  return {
    bundle,
    plandefinition,
    createBundle,
    loading: plan.loading || search.loading,
    error: plan.error ?? search.error,
    restoreRemoteUserData,
  };
}
