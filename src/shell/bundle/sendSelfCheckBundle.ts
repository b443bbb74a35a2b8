import { type ResourceClient, resourceFactory } from '@/core/query';

const bundleCreation = resourceFactory.makeCustomMutationDocument<{
  created: string[];
  updated: string[];
}>({ type: 'Bundle', path: 'v1/ombrivo/bundle', method: 'POST', isRepeatable: true }, [
  'created',
  'updated',
]);

/** Holds the id of the bundle that the server doesn't know yet. */
export const unsentKey = 'unsentSelfCheckBundle';

let sending: Promise<void> | undefined;

/** Several screens may ask for it at once: it goes out once. */
export function sendUnsentBundle(client: ResourceClient): Promise<void> {
  sending ??= send(client).finally(() => {
    sending = undefined;
  });
  return sending;
}

async function send(client: ResourceClient): Promise<void> {
  const id = client.readJson<string>(unsentKey);
  const bundle = id && client.readBundleFragment(id);
  if (!bundle) return;

  // Answers given in the meantime have a way of their own.
  const [carePlan, patient] = bundle.entry ?? [];
  // A profile that was filled in meanwhile stays on the device.
  const { buildDevicePatient } = await import('./buildSelfCheckBundle');
  const anonymous = { resource: buildDevicePatient(patient?.resource?.id) };
  const input = { ...bundle, entry: [carePlan, anonymous] };
  await client.mutate({ mutation: bundleCreation, variables: { input } });
  if (client.readJson(unsentKey) === id) client.writeJson(unsentKey, null);
}
