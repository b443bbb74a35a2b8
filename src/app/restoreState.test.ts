import { createMemoryHistory } from 'history';
import { expect, test } from 'vitest';
import { selectQueryCacheRestored, shellSliceReducers } from '@/core/appState';
import { extendQueryClient, queryClient } from '@/core/query';
import { configureStore, persistWithEffects } from '@/core/store';
import { createSharedStorage } from '@/core/store/sharedStorage';
import { selectLastSelfCheckDateTime } from '@/state';
import { covidAppReducer } from '@/state/covidAppReducer';
import { restoreState } from './restoreState';

test("a check for a friend never counts as the person's own, however late their state is read", async () => {
  extendQueryClient(queryClient).writeBundleFragment({
    resourceType: 'Bundle',
    id: 'device',
    entry: [
      {
        resource: {
          resourceType: 'QuestionnaireResponse',
          id: 'friend',
          authored: '2021-03-09T10:00:00Z',
        } as object,
      },
    ],
  });
  const completed = {
    responseReference: 'QuestionnaireResponse/friend',
    date: '2021-03-09T10:00:00Z',
    incognito: true,
  };
  const entry = JSON.stringify({ responseIndex: JSON.stringify({ action: [completed] }) });
  const storage = createSharedStorage({
    getItem: () => new Promise((resolve) => setTimeout(() => resolve(entry), 100)),
    setItem: async () => {},
    removeItem: async () => {},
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
  expect(selectLastSelfCheckDateTime(store.getState())).toBeUndefined();
  await store.persistor.flush();
});
