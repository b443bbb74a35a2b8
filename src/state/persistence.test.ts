/*
 * Tests how the `omv` slice survives restarts, failing storage and concurrent tabs, using the
 * app's own reducer and storage layers on top of a simulated browser. `openBrowser` holds one set
 * of entries and `openTab` builds a separate store over them, so opening another tab also stands
 * for the next start of the app. The tests dispatch actions, flush the persistor and then compare
 * the raw entries with the state of a tab. Failures are injected by letting `getItem` or `setItem`
 * reject, either for single calls or from then on.
 */
import { createMemoryHistory } from 'history';
import { beforeEach, expect, test, vi } from 'vitest';
import { languageReducer } from '@/core/language';
import { configureStore } from '@/core/store/configureStore';
import { persistWithEffects } from '@/core/store/persistWithEffects';
import { setUpCrossTabSync, takeForeignChanges } from '@/core/store/setUpCrossTabSync';
import { createSharedStorage } from '@/core/store/sharedStorage';
import { appLogger } from '@/vocabulary';
import { actionCompleted, setAppVisitNum, setOnboarded } from '.';
import { covidAppReducer } from './covidAppReducer';
import { mergeUnreadState } from './mergeUnreadState';

// `openBrowser` simulates only the storage that is handed to the slice. Without this, whatever a
// test leaves in session storage would carry over to the next one.
beforeEach(() => sessionStorage.clear());

/** A browser whose tabs share their storage and locks. */
function openBrowser(entries: Record<string, unknown> = {}) {
  const removeItem = async (key: string) => {
    delete entries[key];
  };
  // These functions work on the `entries` object that was passed in, not on a copy, so a test that
  // keeps a reference to it can damage or inspect the storage directly.
  const storage = {
    getItem: vi.fn(async (key: string) => entries[key] ?? null),
    setItem: vi.fn(async (key: string, value: unknown) => {
      entries[key] = value;
    }),
    removeItem,
    discard: removeItem,
  };
  // One queue for all locks, whatever their name. `work` is passed for both outcomes of `then`, so
  // a failed holder does not block those behind it. A request that is awaited inside the work of
  // another would never finish.
  let last: Promise<unknown> = Promise.resolve();
  const request = (_: string, work: () => Promise<unknown>) => {
    last = last.then(work, work);
    return last;
  };
  // Only the form of `request` with a name and a callback is simulated. With an options object in
  // between, `work` would not be the callback.
  vi.spyOn(navigator, 'locks', 'get').mockReturnValue({ request } as unknown as LockManager);

  async function openTab() {
    const tabStorage = createSharedStorage(storage);
    const store = configureStore({
      history: createMemoryHistory(),
      slices: {
        language: languageReducer,
        omv: persistWithEffects(
          {
            key: 'omv',
            blacklist: ['appStartedFromClose'],
            storage: tabStorage,
            mergeUnread: mergeUnreadState,
          },
          covidAppReducer,
        ),
      },
      sagas: [],
    });
    setUpCrossTabSync(store, { key: 'omv', storage: tabStorage });
    const slice = () => store.getState().get('omv');
    // Has to come true after a failed read as well, or the tests with a rejecting `getItem` would
    // never get their tab.
    await vi.waitFor(() => expect(slice()._persist?.rehydrated).toBe(true));
    // Finishes the writes of the start, so that a failure injected afterwards hits the write of
    // the test's own change.
    await store.persistor.flush();
    const read = () => takeForeignChanges(store, { key: 'omv', storage: tabStorage });
    return { ...store, slice, takeForeignChanges: read };
  }

  // Decodes only the outer layer. Each field is a JSON text of its own inside the entry, which is
  // why the tests expect '7' and 'null' instead of 7 and null.
  const stored = () => JSON.parse(String(entries['persist:omv'] ?? '{}'));
  return { storage, openTab, stored };
}

test('a slice is stored field by field and read back by the next start', async () => {
  const { openTab, stored } = openBrowser();
  const tab = await openTab();
  tab.dispatch(setAppVisitNum(7));
  await tab.persistor.flush();

  // `province` was not touched by any action, so its presence shows that untouched fields are
  // stored too.
  expect(stored()).toMatchObject({ appVisitNum: '7', province: 'null' });
  expect(stored()).not.toHaveProperty('appStartedFromClose');
  expect((await openTab()).slice()).toMatchObject({ appVisitNum: 7, appStartedFromClose: true });
});

test('a state change is not lost if the page closes before the change is stored', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const { openTab, storage, stored } = openBrowser();
  const tab = await openTab();
  storage.setItem.mockRejectedValueOnce(new Error('The page is gone'));
  tab.dispatch(setOnboarded(true));
  await tab.persistor.flush();
  // The entry still has the value from the start, so the `true` that the next tab shows must have
  // been kept outside this entry.
  expect(stored()).toMatchObject({ onboarded: 'false' });
  expect((await openTab()).slice()).toMatchObject({ onboarded: true });

  // The next write that succeeds has to bring the earlier change along, after which nothing may
  // stay behind in session storage.
  tab.dispatch(setAppVisitNum(7));
  await tab.persistor.flush();
  expect(stored()).toMatchObject({ onboarded: 'true', appVisitNum: '7' });
  expect(sessionStorage).toHaveLength(0);
});

test('two tabs take over each other’s changes and then stop writing', async () => {
  const { storage, openTab, stored } = openBrowser();
  const [here, there] = [await openTab(), await openTab()];
  await here.persistor.flush();
  // Forgets the writes of the two starts, so that the count at the end covers only the two
  // changes.
  storage.setItem.mockClear();

  here.dispatch(setAppVisitNum(7));
  there.dispatch(setOnboarded(true));
  const both = { appVisitNum: 7, onboarded: true };
  await vi.waitFor(() => expect([here.slice(), there.slice()]).toMatchObject([both, both]));
  await Promise.all([here.persistor.flush(), there.persistor.flush()]);

  expect(stored()).toMatchObject({ appVisitNum: '7', onboarded: 'true' });
  // One write for each change. A third would mean that a tab writes back what it has just taken
  // over, and two tabs could keep answering each other like that without end.
  expect(storage.setItem).toHaveBeenCalledTimes(2);
});

test('a start that cannot read the stored slice does not overwrite it', async () => {
  vi.spyOn(appLogger, 'error').mockReturnValue();
  // The visit number differs from the initial 0, so the expected end state of 7 and `true` needs
  // both the stored entry and the change made in the tab.
  const { storage, openTab, stored } = openBrowser({
    'persist:omv': JSON.stringify({ appVisitNum: '7', onboarded: 'false' }),
  });
  storage.getItem.mockRejectedValueOnce(new Error('busy')).mockRejectedValueOnce(new Error('busy'));
  const tab = await openTab();
  tab.dispatch(setOnboarded(true));

  // The next read succeeds, and brings the stored fields into the running app.
  await vi.waitFor(() => expect(tab.slice()).toMatchObject({ appVisitNum: 7, onboarded: true }));
  await tab.persistor.flush();
  expect(stored()).toMatchObject({ appVisitNum: '7', onboarded: 'true' });
});

test('starts that cannot read storage add new responses and replace outdated tags', async () => {
  vi.spyOn(appLogger, 'error').mockReturnValue();
  vi.spyOn(appLogger, 'warn').mockReturnValue();
  vi.stubGlobal('fetch', async () => new Response(null, { status: 503 }));
  const { storage, openTab } = openBrowser();
  async function submit(response: string, added: string[], removed: string[]) {
    const tab = await openTab();
    const tags = { added, removed, isScored: true };
    tab.dispatch(actionCompleted('check', response, { tags }));
    await tab.persistor.flush();
  }
  await submit('first', ['all-clear', 'vaccine:tier1'], []);

  // Kept because `mockRejectedValue` replaces the implementation for good. The second and third
  // submit run while reads fail, and only the last tab can read the entries again.
  const read = storage.getItem.getMockImplementation();
  storage.getItem.mockRejectedValue(new Error('The database is closed'));
  await submit('second', ['emergency'], ['all-clear', 'emergency']);
  await submit('third', [], []);
  if (read) storage.getItem.mockImplementation(read);

  const { responseIndex, audience } = (await openTab()).slice();
  const responses = responseIndex.check?.map(({ responseReference }) => responseReference);
  expect(responses).toEqual(['first', 'second', 'third']);
  // `vaccine:tier1` stays because no later submit gave a tag with that prefix. The total is 3
  // although the later starts could not read the stored slice: `mergeAudience` derives the
  // counters from the merged response index, and they replace tags with the same prefix.
  expect(audience.filter((tag) => !tag.includes('consecutive')).sort()).toEqual([
    '*',
    'action.check.completed.total:3',
    'emergency',
    'everyone',
    'vaccine:tier1',
    'web',
  ]);
});

test('a start keeps a copy of a damaged storage entry and uses the initial state', async () => {
  vi.spyOn(appLogger, 'error').mockReturnValue();
  // Two different texts, both cut off, to show that the copy of the second does not overwrite that
  // of the first.
  const damaged = ['{"appVisitNum":"7', '{"appVisitNum":"8'];
  const entries: Record<string, unknown> = {};
  const { openTab, stored } = openBrowser(entries);
  for (const entry of damaged) {
    entries['persist:omv'] = entry;
    await openTab();
  }
  // Searches the values only, so the test does not depend on the keys under which the copies are
  // kept.
  expect(Object.values(entries)).toEqual(expect.arrayContaining(damaged));
  expect(stored()).toMatchObject({ appVisitNum: '0' });
});

test('mergeUnreadState takes an answer off `removedAnswers` if it was given again', () => {
  // `syncIdsOf` turns this fact into `['given anew']`, which is filtered out of the stored ids.
  // 'before' remains, and 'since' is appended from the changed state.
  const facts = [{ syncId: [{ code: 'given anew' }] }];
  const merged = mergeUnreadState(
    { removedAnswers: ['before', 'given anew'] },
    { removedAnswers: ['since'], facts },
  );
  expect(merged.removedAnswers).toEqual(['before', 'since']);
});

test('a change that could not be stored anywhere does not look like one of another tab', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const { openTab, storage } = openBrowser();
  const tab = await openTab();
  storage.setItem.mockRejectedValue(new DOMException('full', 'QuotaExceededError'));
  tab.dispatch(setOnboarded(true));
  await tab.persistor.flush();
  // A full local storage does not hold the pending change either.
  localStorage.clear();
  sessionStorage.clear();
  // The entry still says `false` while the tab says `true`. If this read took the difference for a
  // change by another tab, it would undo the user's change.
  await tab.takeForeignChanges();
  expect(tab.slice().onboarded).toBe(true);
});
