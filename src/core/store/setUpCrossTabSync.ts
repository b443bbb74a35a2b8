import type { Store, UnknownAction } from 'redux';
import { KEY_PREFIX } from 'redux-persist';
import { appLogger } from '@/vocabulary';
import type { ForeignChange } from './persistWithEffects';
import type { RootSlices, RootState } from './rootState';
import { sharedStorage } from './sharedStorage';

type SharedSlice = { key: keyof RootSlices; storage?: typeof sharedStorage };

/** Applies what other tabs have changed in a persisted slice to this tab's store. */
export async function takeForeignChanges(
  { dispatch }: Pick<Store<RootState, UnknownAction>, 'dispatch'>,
  { key, storage = sharedStorage }: SharedSlice,
): Promise<void> {
  try {
    await storage.takeForeignChanges(KEY_PREFIX + key, (payload) =>
      dispatch<ForeignChange>({ type: 'crosstab/REHYDRATE_IF_CHANGED', key, payload }),
    );
  } catch (error) {
    appLogger.error(error, `Newer fields of "${key}" could not be read`);
  }
}

/** Keeps a persisted slice of this tab's store equal to that of the other tabs. */
export function setUpCrossTabSync(store: Store<RootState, UnknownAction>, slice: SharedSlice) {
  const { key, storage = sharedStorage } = slice;
  storage.onForeignChange((changedKey) => {
    if (changedKey === KEY_PREFIX + key) void takeForeignChanges(store, slice);
  });
}
