import { type ResourceClient, resourceFactory } from '@/core/query';

const bundleCreation = resourceFactory.makeCustomMutationDocument<{
  created: string[];
  updated: string[];
}>(
  {
    type: 'Bundle',
    path: 'v1/ombrivo/bundle',
    method: 'POST',
    isRepeatable: true,
    mayTakeLong: true,
  },
  ['created', 'updated'],
);

/** Cache key for the id of a bundle that the server has not received yet. */
export const unsentKey = 'unsentSelfCheckBundle';

let sending: Promise<void> | undefined;

/** Sends the bundle if the server lacks it. Calls during a request share its promise. */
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

  // Send only the CarePlan and the Patient: responses in the bundle are posted on their own.
  const [carePlan, patient] = bundle.entry ?? [];
  // The cached Patient may hold a profile by now, which must not leave the device.
  const { buildDevicePatient } = await import('./buildSelfCheckBundle');
  const anonymous = { resource: buildDevicePatient(patient?.resource?.id) };
  const input = { ...bundle, entry: [carePlan, anonymous] };
  await client.mutate({ mutation: bundleCreation, variables: { input } });
  if (client.readJson(unsentKey) === id) client.writeJson(unsentKey, null);
}
