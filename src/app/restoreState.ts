import { shellActions } from '@/core/appState';
import { restoreQueryCache } from '@/core/query';
import { type AppStore, type RootState, waitForSelector } from '@/core/store';
import { selectPersistState } from '@/state';

const isSliceRestored = (root: RootState) => selectPersistState(root)?.rehydrated;

/**
 * Restores the query cache and then dispatches `queryCacheRestored`, at which the `omv` slice fills
 * its unset fields from the cache. The slice's own stored state must therefore be restored first.
 */
export async function restoreState({ runSaga, dispatch }: AppStore): Promise<void> {
  await Promise.all([restoreQueryCache(), runSaga(waitForSelector, isSliceRestored).toPromise()]);
  dispatch(shellActions.queryCacheRestored());
}
