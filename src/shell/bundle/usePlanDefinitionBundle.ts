import { useEffect, useState } from 'react';
import { useQueryClient } from '@/core/query';
import { usePlanDefinitions } from '@/feed';
import { Bundle, type RawPlanDefinition, type RawResource } from '@/fhir';
import type { ContentStatus } from '@/state';
import { appLogger } from '@/vocabulary';
import { createSelfCheckBundle } from './createSelfCheckBundle';
import { sendUnsentBundle } from './sendSelfCheckBundle';

const noResources: readonly RawResource[] = [];

/**
 * Returns the region's PlanDefinition and the device's offline bundle, which holds the answers.
 * `related` are the questionnaires and decision modules that came with the PlanDefinition.
 */
export function usePlanDefinitionBundle(
  region: string | null | undefined,
  contentStatus: ContentStatus,
  createsIfMissing = false,
) {
  const client = useQueryClient();
  const { data, ...query } = usePlanDefinitions(region, contentStatus);
  const plandefinition = data?.results[0];
  const related = data?.related ?? noResources;
  const [bundle] = client.readBundleFragments();
  // The cache does not notify React of changes. Setting this state renders the created bundle.
  const [, setCreatedId] = useState<string>();

  const createBundle = async () => {
    if (!plandefinition) throw new Error('Without a plan there is no bundle');
    createSelfCheckBundle(client, plandefinition);
    await sendUnsentBundle(client);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: rerun when the bundle is evicted.
  useEffect(() => {
    if (!createsIfMissing || !plandefinition) return;
    async function ensureBundle(plan: RawPlanDefinition) {
      // Read the cache again: another component may have created the bundle since this render.
      if (client.readBundleFragments().length === 0) createSelfCheckBundle(client, plan);
      setCreatedId(client.readBundleFragments()[0]?.id);
      await sendUnsentBundle(client);
    }
    ensureBundle(plandefinition).catch((failure) =>
      appLogger.error(failure, 'Failed to save bundle'),
    );
  }, [client, createsIfMissing, plandefinition, bundle?.id]);

  return { ...query, bundle: bundle && new Bundle(bundle), plandefinition, related, createBundle };
}
