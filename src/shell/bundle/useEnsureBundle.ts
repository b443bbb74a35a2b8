/*
 * Makes sure that a bundle exists when a caller asks for it. The returned function loads the
 * region's plans only if the cache holds no bundle, and builds one from the first plan.
 */
import { useLazyResourceQuery, useQueryClient } from '@/core/query';
import { useAppSelector } from '@/core/store';
import { PlanDefinitionResource, useContentQueryParams } from '@/feed';
import { selectContentStatus, selectProvince } from '@/state';

/**
 * Returns a function that creates the device's bundle, unless there is one already. It does not
 * send the bundle.
 */
export function useEnsureBundle(): () => Promise<void> {
  const client = useQueryClient();
  const qs = useContentQueryParams(
    useAppSelector(selectProvince),
    useAppSelector(selectContentStatus),
  );
  const [loadPlans] = useLazyResourceQuery(PlanDefinitionResource, { variables: { qs } });
  const hasBundle = () => client.readBundleFragments().length > 0;

  return async () => {
    if (hasBundle()) return;
    const { data, error } = await loadPlans();
    const plan = data?.results[0];
    // A failed load rejects with its own error, an empty result with the general one.
    if (!plan) throw error ?? new Error('Without a plan there is no bundle');
    const { createSelfCheckBundle } = await import('./createSelfCheckBundle');
    // Checked again, because another component may have created a bundle during the awaits above.
    if (!hasBundle()) createSelfCheckBundle(client, plan);
  };
}
