import type { Dispatch } from 'redux';
import type { ContentStatus } from '@/state';
import { usePlanDefinitionBundle } from '../bundle';
import { useRestore } from './useRestore';

/** The device's bundle, and the way to bring the signed-in user's data from the server into it. */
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
