/*
 * Tests the path of the device's bundle from its creation in the cache to the POST, against a
 * stubbed `fetch`. The tests share one query client, so `beforeEach` empties its cache and the
 * browser storages. `plans` and `isOnline` steer the fake server, and `posted` records what it
 * received. A later call of `openScreens` within a test acts as a new start on the same device,
 * because the cache is left in place.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { createMemoryHistory } from 'history';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { languageReducer } from '@/core/language';
import { deviceInfo } from '@/core/native';
import { extendQueryClient, QueryClientRoot, queryClient } from '@/core/query';
import { configureStore } from '@/core/store';
import { Patient, type RawBundle, type RawResource } from '@/fhir';
import { hasUnsentBundle, sendUnsentBundle, usePlanDefinitionBundle } from '.';

const client = extendQueryClient(queryClient);
const plan = { resourceType: 'PlanDefinition', id: 'plan', title: 'Plan' };
const posted: RawBundle[] = [];
let plans: object[];
let isOnline = true;

beforeEach(async () => {
  localStorage.clear();
  sessionStorage.clear();
  await client.cache.reset();
  posted.length = 0;
  plans = [plan];
  isOnline = true;
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  vi.stubGlobal('fetch', async (_address: string, { method, body }: RequestInit) => {
    // Requests other than a POST get the plans even while `isOnline` is false, so that the bundle
    // is created and just its sending fails.
    if (method !== 'POST') {
      return Response.json({ results: plans, total: 1, reverseIncludes: {} });
    }
    if (!isOnline) throw new TypeError('Failed to fetch');
    posted.push(JSON.parse(String(body)));
    return Response.json({ created: [], updated: [] });
  });
});

function openScreens(createsIfMissing: boolean) {
  const store = configureStore({
    history: createMemoryHistory(),
    slices: { language: languageReducer },
    sagas: [],
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <QueryClientRoot>{children}</QueryClientRoot>
    </Provider>
  );
  // Calls the hook twice, because an action screen and a background component use it at once.
  return renderHook(
    () => [1, 2].map(() => usePlanDefinitionBundle('VM-GL', undefined, createsIfMissing)),
    { wrapper },
  );
}

const resources = ({ entry = [] }: RawBundle) =>
  entry.map(({ resource }) => resource as RawResource & Record<string, unknown>);

test('usePlanDefinitionBundle creates one bundle for a device and sends it once', async () => {
  const { result } = openScreens(true);
  await waitFor(() => expect(posted).toHaveLength(1));
  const [bundle] = posted;
  expect(bundle).toMatchObject({
    type: 'transaction',
    link: [{ relation: 'about', url: 'PlanDefinition/plan' }],
  });
  // Relies on the entry order of `buildSelfCheckBundle`: the CarePlan first, the Patient second.
  const [carePlan, patient] = resources(bundle as RawBundle);
  expect(patient).toMatchObject({
    resourceType: 'Patient',
    active: true,
    identifier: [{ value: deviceInfo.info.uuid }],
  });
  expect(carePlan).toMatchObject({
    resourceType: 'CarePlan',
    title: 'Plan',
    subject: { reference: `Patient/${patient?.id}` },
  });
  // Both calls of the hook must return the posted bundle. The effect that runs second finds the
  // bundle of the first in the cache and creates none.
  expect(result.current.map((screen) => screen.bundle?.id)).toEqual([bundle?.id, bundle?.id]);

  openScreens(true);
  // The absence of a request cannot be awaited, so a wrong second POST gets 50 ms to show up.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(posted).toHaveLength(1);
});

test('a bundle that could not be sent is sent at the next start, with the same ids', async () => {
  isOnline = false;
  const first = openScreens(true);
  await waitFor(() => expect(first.result.current[0]?.bundle).toBeDefined());
  await waitFor(() =>
    expect(console.error).toHaveBeenCalledWith('Failed to save bundle', expect.anything()),
  );
  // Read before the answer is added. `posted` must equal this state, because `toAnonymousBundle`
  // takes just the first two entries and rebuilds the Patient with the same id.
  const [stored] = client.readBundleFragments();
  client.addBundleEntry(String(stored?.id), { resourceType: 'QuestionnaireResponse', id: 'own' });
  first.unmount();

  // The failed request left the id under `unsentKey`, since the rejection skipped the line of
  // `send` that clears it. The new start therefore sends the stored bundle instead of creating
  // another.
  isOnline = true;
  openScreens(true);
  await waitFor(() => expect(posted).toHaveLength(1));
  expect(posted).toEqual([stored]);
});

test('an unsent bundle is not sent once a restore has put the Patient of an account into it', async () => {
  isOnline = false;
  const first = openScreens(true);
  await waitFor(() => expect(first.result.current[0]?.bundle).toBeDefined());
  await waitFor(() =>
    expect(console.error).toHaveBeenCalledWith('Failed to save bundle', expect.anything()),
  );
  first.unmount();
  // A render after the first failure may have started to send the bundle again.
  await expect(sendUnsentBundle(client)).rejects.toThrow();

  const [stored] = client.readBundleFragments();
  const account = new Patient({ resourceType: 'Patient', id: 'account' });
  account.userId = 'user-1';
  // Keeps the CarePlan at index 0 and puts the account's Patient at index 1, where
  // `toAnonymousBundle` looks for a `userId`.
  const entry = [stored?.entry?.[0] ?? {}, { resource: account.resource }];
  client.writeBundleFragment({ ...stored, resourceType: 'Bundle', entry });

  isOnline = true;
  openScreens(true);
  // `send` clears the mark even if there is nothing to post. Waiting for that shows that the
  // attempt is over, so an empty `posted` means that the bundle was held back.
  await waitFor(() => expect(hasUnsentBundle(client)).toBe(false));
  expect(posted).toEqual([]);
});

test('a bundle that cannot be built is logged and does not crash the screen', async () => {
  // The malformed extension, with a number as its `url`, makes `ensureBundle` reject. Its catch
  // logs the failure, and the plan stays available.
  plans = [{ ...plan, extension: [{ url: 5 }] }];
  const { result } = openScreens(true);
  await waitFor(() =>
    expect(console.error).toHaveBeenCalledWith('Failed to save bundle', expect.anything()),
  );
  expect(result.current[0]?.plandefinition?.id).toBe('plan');
});

test('usePlanDefinitionBundle creates no bundle unless createsIfMissing is set', async () => {
  const { result } = openScreens(false);
  // Waits for the plan first, because until it arrives the bundle would be missing in either mode.
  await waitFor(() => expect(result.current[0]?.plandefinition?.id).toBe('plan'));
  expect(result.current[0]?.bundle).toBeUndefined();
  expect(posted).toEqual([]);
});
