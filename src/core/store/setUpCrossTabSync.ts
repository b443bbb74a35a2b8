import type { Store, UnknownAction } from 'redux';
import { KEY_PREFIX } from 'redux-persist';
import { appLogger } from '@/vocabulary';
import type { ForeignChange } from './persistWithEffects';
import type { RootSlices, RootState } from './rootState';
import { sharedStorage } from './sharedStorage';

/** Applies other tabs' changes of a persisted slice to this tab's store. */
export function setUpCrossTabSync(
  store: Store<RootState, UnknownAction>,
  { key, storage = sharedStorage }: { key: keyof RootSlices; storage?: typeof sharedStorage },
) {
  const entryKey = `${KEY_PREFIX}${key}`;
  storage.onForeignChange(async (changedKey) => {
    if (changedKey !== entryKey) return;
    try {
      await storage.takeForeignChanges(entryKey, (payload) =>
        store.dispatch<ForeignChange>({ type: 'crosstab/REHYDRATE_IF_CHANGED', key, payload }),
      );
    } catch (error) {
      appLogger.error(error, `Newer fields of "${key}" could not be read`);
    }
  });
}
