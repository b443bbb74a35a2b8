/*
 * Tests how the query cache survives restarts and stays equal between tabs. Each simulated tab
 * loads its own copy of the modules, while all of them share the storage of one page. A typical
 * test writes through one tab, persists or purges, and then opens another tab to see what it
 * restores. Changes between open tabs arrive asynchronously, so the tests wait for them.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';

type Answers = { resourceType: string; id: string; status?: string };

const response = (id: string, status = 'completed'): Answers => ({
  resourceType: 'QuestionnaireResponse',
  id,
  status,
});

/** Simulates a new tab: imports the query cache with an empty memory, but the same storage. */
async function openTab({ canRead = true, isListening = true } = {}) {
  // Without the reset, the imports below would return the modules of the previous tab, including
  // its filled cache.
  vi.resetModules();
  const { persistStorage } = await import('../storage');
  // Replaced before the cache is restored, so the first read already fails. `./index` gets this
  // same storage object, because both imports follow the reset.
  if (!canRead) persistStorage.getItem = () => Promise.reject(new Error('The database is closed'));
  const query = await import('./index');
  // Listens before restoring, so that a change posted during the restore is not missed.
  if (isListening) query.syncCacheWithOtherTabs();
  await query.restoreQueryCache();
  return { ...query, client: query.extendQueryClient(query.queryClient) };
}

/**
 * Joins the values under all keys, so a test need not know which key holds a record.
 */
const stored = () => Object.values(sessionStorage).join('');

// The first import can be slow. Done here, it does not count towards the timeout of a test.
beforeAll(() => import('./index').then(() => undefined), 60_000);

beforeEach(() => {
  sessionStorage.clear();
  localStorage.clear();
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

test('the offline bundle shows the newest version of its resources, also after a restart', async () => {
  const { client, cachePersistor } = await openTab();
  expect(client.readBundleFragments()).toEqual([]);
  expect(client.readBundleFragment('b1')).toBeNull();

  const link = [{ relation: 'about', url: 'PlanDefinition/p1' }];
  const bundle = { id: 'b1', resourceType: 'Bundle', type: 'transaction', link };
  // The entry holds an older status of `r1`. The direct write of `r1` below must show up in the
  // bundle too.
  client.writeBundleFragment({ ...bundle, entry: [{ resource: response('r1', 'in-progress') }] });
  client.addBundleEntry('b1', response('r2', 'in-progress'));
  // The second `r2` must replace the first one: `expected` has two entries, not three.
  client.addBundleEntry('b1', response('r2'));
  client.writeResource(response('r1'));
  client.writeJson('province', 'region:VM-AB');

  const expected = {
    ...bundle,
    entry: [{ resource: response('r1') }, { resource: response('r2') }],
  };
  expect(client.readBundleFragment('b1')).toEqual(expected);
  await cachePersistor.persist();

  const later = await openTab();
  expect(later.client.readBundleFragments()).toEqual([expected]);
  expect(later.client.readAllResources('QuestionnaireResponse')).toEqual([
    response('r1'),
    response('r2'),
  ]);
  expect(later.client.readJson('province')).toBe('region:VM-AB');
  expect(later.client.readJson('never written')).toBeUndefined();

  // Evicting the bundle also removes the resources of its entries, from storage as well, without a
  // separate `persist`.
  await later.client.evictBundleFragment('b1');
  expect(later.client.readResource('QuestionnaireResponse/r2')).toBeUndefined();
  expect(stored()).not.toContain('QuestionnaireResponse');
});

test('Endpoint resources, which hold credentials, are never stored', async () => {
  const { client, cachePersistor } = await openTab();
  client.writeResource({ resourceType: 'Endpoint', id: 'e1' });
  client.writeResource(response('r1'));
  // Gives the direct writes a turn to reach storage, so `pending` is the text saved before the
  // whole cache is persisted. Both ways of saving must leave out the Endpoint.
  await Promise.resolve();
  const pending = stored();
  await cachePersistor.persist();
  for (const text of [pending, stored()]) {
    expect(text).toContain('QuestionnaireResponse/r1');
    expect(text).not.toContain('Endpoint');
  }
});

// There is no call of `persist` here. The record can only come from the immediate saving of direct
// writes.
test('a resource that is written just before the page closes is still stored', async () => {
  const { client } = await openTab();
  client.writeResource(response('r1'));
  await Promise.resolve();
  const { client: later } = await openTab();
  expect(later.readResource('QuestionnaireResponse/r1')).toEqual(response('r1'));
});

test('a long text, such as a photo, is stored in ASCII and read back unchanged', async () => {
  const { client, cachePersistor } = await openTab();
  // The text mixes quotes, which JSON must escape, with characters outside ASCII. The photo has 2
  // + 4 × 50,000 = 200,002 characters.
  const answers = { ...response('r1'), status: 'l’été "1"', photo: `"’${'QUJD'.repeat(50_000)}` };
  client.writeResource(answers);
  await cachePersistor.persist();
  // The repeated text must be found as it is, so the long value is not stored in a compressed
  // form.
  expect(stored()).toContain('QUJDQUJD');
  expect(/[\u0080-\uffff]/.test(stored())).toBe(false);
  const { client: later } = await openTab();
  expect(later.readResource('QuestionnaireResponse/r1')).toEqual(answers);
});

test('the cache keeps old and new records when storage cannot be read during a start', async () => {
  const first = await openTab();
  first.client.writeResource(response('r1'));
  await first.cachePersistor.persist();

  // Two starts in a row fail to read. Neither tab knows the older records, so its `persist` must
  // reject instead of replacing them, yet its own record must be kept for a later start.
  for (const id of ['r2', 'r3']) {
    const { client, cachePersistor } = await openTab({ canRead: false });
    client.writeResource(response(id));
    await expect(cachePersistor.persist()).rejects.toThrow('closed');
  }

  const { client } = await openTab();
  expect(client.readAllResources('QuestionnaireResponse')).toEqual(
    ['r1', 'r2', 'r3'].map((id) => response(id)),
  );
});

test('a stored cache with invalid JSON is kept under another key until the next purge', async () => {
  // The outer JSON is a valid string, but its content `{"cut off` cannot be parsed.
  sessionStorage.setItem('query-cache', JSON.stringify('{"cut off'));
  const { cachePersistor } = await openTab();
  // Persisting writes the current cache, which must not cost the unreadable text.
  await cachePersistor.persist();
  expect(stored()).toContain('cut off');
  await cachePersistor.purge();
  expect(stored()).toBe('');
});

test('a tab that persists its cache keeps the records written by another tab', async () => {
  const one = await openTab();
  const other = await openTab();
  one.client.writeResource(response('r1'));
  await vi.waitFor(() =>
    expect(other.client.readResource('QuestionnaireResponse/r1')).toEqual(response('r1')),
  );
  // This tab writes its whole cache. Had it not taken over `r1` from the other tab, the record
  // would be lost here.
  await other.cachePersistor.persist();
  const { client } = await openTab();
  expect(client.readResource('QuestionnaireResponse/r1')).toEqual(response('r1'));
});

test('a page from the back/forward cache keeps the records that a later page has stored', async () => {
  // Without listening, this tab misses the later write, like a page that is frozen in the
  // back/forward cache.
  const restored = await openTab({ isListening: false });
  restored.client.writeResource(response('r1', 'in-progress'));
  await restored.cachePersistor.persist();
  const later = await openTab();
  later.client.writeResource(response('r1'));
  await later.cachePersistor.persist();

  // `persisted` is true when a page returns from the back/forward cache. The `Event` constructor
  // does not set it, so it is assigned. After this event, the completed `r1` must win over the
  // in-progress one in this tab's memory.
  window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
  restored.client.writeResource(response('r2'));
  await restored.cachePersistor.persist();
  const { client } = await openTab();
  expect(client.readAllResources('QuestionnaireResponse')).toEqual([
    response('r1'),
    response('r2'),
  ]);
});

test('a purge clears the cache in storage and in every tab, and later writes do not restore it', async () => {
  const one = await openTab();
  const other = await openTab();
  one.client.writeResource(response('secret'));
  await vi.waitFor(() =>
    expect(other.client.readResource('QuestionnaireResponse/secret')).toBeDefined(),
  );
  // This write is still on its way to storage when the purge starts, and must not arrive after it.
  one.client.writeResource(response('secret', 'still being stored'));
  await one.cachePersistor.purge();
  expect(stored()).toBe('');
  await vi.waitFor(() =>
    expect(other.client.readResource('QuestionnaireResponse/secret')).toBeUndefined(),
  );

  // Each tab persists its whole cache, so a record left in the memory of either one would reappear
  // in storage.
  for (const { client, cachePersistor } of [one, other]) {
    client.writeJson('audience', ['everyone']);
    await cachePersistor.persist();
    expect(stored()).toContain('everyone');
    expect(stored()).not.toContain('secret');
  }
});
