import type { SagaIterator } from 'redux-saga';
import { waitForSelector } from '../store';
import { selectNetworkConnected } from './shellSelectors';

/** Returns after the device has gone offline and come back online. */
export function* waitForNetworkReturn(): SagaIterator<void> {
  const selectIsConnected = selectNetworkConnected();
  yield* waitForSelector((root) => !selectIsConnected(root));
  yield* waitForSelector(selectIsConnected);
}
