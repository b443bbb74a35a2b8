import { shellActions } from '@/core/appState';
import { restoreQueryCache } from '@/core/query';
import { type AppStore, type RootState, waitForSelector } from '@/core/store';
import { selectPersistState } from '@/state';

const isSliceRestored = (root: RootState) => selectPersistState(root)?.rehydrated;

/**
 * Reads back the query cache and tells the store, which takes from it only what its own slice does
 * not know better. So the slice must be there first.
 */
export async function restoreState({ runSaga, dispatch }: AppStore): Promise<void> {
  await Promise.all([restoreQueryCache(), runSaga(waitForSelector, isSliceRestored).toPromise()]);
  dispatch(shellActions.queryCacheRestored());
}
