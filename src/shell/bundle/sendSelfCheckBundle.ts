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

export const hasUnsentBundle = (client: ResourceClient) => Boolean(client.readJson(unsentKey));

let sending: Promise<void> | undefined;

/** Sends the bundle if the server lacks it. Calls during a request share its promise. */
export function sendUnsentBundle(client: ResourceClient): Promise<void> {
  sending ??= send(client).finally(() => {
    sending = undefined;
  });
  return sending;
}

async function send(client: ResourceClient): Promise<void> {
  if (!hasUnsentBundle(client)) return;
  const { toAnonymousBundle } = await import('./toAnonymousBundle');
  // Read after the import, because a restore may have changed the bundle in the meantime.
  const id = client.readJson<string>(unsentKey);
  const bundle = id && client.readBundleFragment(id);
  if (!bundle) return;

  const input = toAnonymousBundle(bundle);
  if (input) await client.mutate({ mutation: bundleCreation, variables: { input } });
  if (client.readJson(unsentKey) === id) client.writeJson(unsentKey, null);
}
