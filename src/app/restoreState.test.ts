/*
 * Builds a real store on a deliberately slow storage, and checks that `restoreState` resolves only
 * after the stored slice has arrived and the cache has been marked as restored.
 */
import { createMemoryHistory } from 'history';
import { expect, test } from 'vitest';
import { selectQueryCacheRestored, shellSliceReducers } from '@/core/appState';
import { configureStore, persistWithEffects } from '@/core/store';
import { createSharedStorage } from '@/core/store/sharedStorage';
import { selectLastSelfCheckDateTime } from '@/state';
import { covidAppReducer } from '@/state/covidAppReducer';
import { selfCheckConstants } from '@/vocabulary';
import { restoreState } from './restoreState';

test('restoreState waits for the stored slice before it applies cached values', async () => {
  const date = '2021-03-09T10:00:00.000Z';
  const responseIndex = {
    [selfCheckConstants.SELF_ASSESSMENT_ACTION_ID]: [{ responseReference: 'mine', date }],
  };
  // Encoded twice, because the persisted entry is a JSON object whose fields are JSON strings
  // themselves.
  const entry = JSON.stringify({ responseIndex: JSON.stringify(responseIndex) });
  const storage = createSharedStorage({
    // The delay of 100 ms lets the query cache finish first, so a missing wait would show.
    getItem: () => new Promise((resolve) => setTimeout(() => resolve(entry), 100)),
    setItem: async () => {},
    removeItem: async () => {},
    discard: async () => {},
  });
  const store = configureStore({
    history: createMemoryHistory(),
    slices: {
      omv: persistWithEffects({ key: 'omv', storage }, covidAppReducer),
      ...shellSliceReducers,
    },
    sagas: [],
  });

  await restoreState(store);
  expect(selectQueryCacheRestored()(store.getState())).toBe(true);
  expect(selectLastSelfCheckDateTime(store.getState())).toBe(date);
  // Completes pending writes before the test ends.
  await store.persistor.flush();
});
