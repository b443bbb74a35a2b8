import { selectPersistState } from '../../shell/state';
import { shellActions } from '../appState';
import { restoreQueryCache } from '../query';
import { type AppStore, type RootState, waitForSelector } from '../store';

const isSliceRestored = (root: RootState) => selectPersistState(root)?.rehydrated;

/**
 * Reads back the query cache and tells the store, which takes from it only what its own slice does
 * not know better. So the slice must be there first.
 */
export async function restoreState({ runSaga, dispatch }: AppStore): Promise<void> {
  await Promise.all([restoreQueryCache(), runSaga(waitForSelector, isSliceRestored).toPromise()]);
  dispatch(shellActions.queryCacheRestored());
}
