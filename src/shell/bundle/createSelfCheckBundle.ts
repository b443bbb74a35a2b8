import type { ResourceClient } from '@/core/query';
import type { RawPlanDefinition } from '@/fhir';
import { buildSelfCheckBundle } from './buildSelfCheckBundle';
import { sendUnsentBundle, unsentKey } from './sendSelfCheckBundle';

/** Writes a new bundle to the cache synchronously. The promise resolves when the bundle is sent. */
export function createSelfCheckBundle(
  client: ResourceClient,
  planDefinition: RawPlanDefinition,
): Promise<void> {
  const bundle = buildSelfCheckBundle(planDefinition);
  client.writeJson(unsentKey, bundle.id);
  client.writeBundleFragment(bundle);
  return sendUnsentBundle(client);
}
