import type { ResourceClient } from '@/core/query';
import type { RawPlanDefinition } from '@/fhir';
import { buildSelfCheckBundle } from './buildSelfCheckBundle';
import { unsentKey } from './sendSelfCheckBundle';

/** Writes a new bundle to the cache, from where `sendUnsentBundle` sends it. */
export function createSelfCheckBundle(
  client: ResourceClient,
  planDefinition: RawPlanDefinition,
): void {
  const bundle = buildSelfCheckBundle(planDefinition);
  client.writeJson(unsentKey, bundle.id);
  client.writeBundleFragment(bundle);
}
