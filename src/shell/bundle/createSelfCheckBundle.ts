import type { ResourceClient } from '@/core/query';
import type { RawPlanDefinition } from '@/fhir';
import { buildSelfCheckBundle } from './buildSelfCheckBundle';
import { sendUnsentBundle, unsentKey } from './sendSelfCheckBundle';

/** The bundle is in the cache at once; the promise is that of sending it. */
export function createSelfCheckBundle(
  client: ResourceClient,
  planDefinition: RawPlanDefinition,
): Promise<void> {
  const bundle = buildSelfCheckBundle(planDefinition);
  client.writeJson(unsentKey, bundle.id);
  client.writeBundleFragment(bundle);
  return sendUnsentBundle(client);
}
