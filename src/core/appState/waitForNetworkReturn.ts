import type { SagaIterator } from 'redux-saga';
import { waitForSelector } from '../store';
import { selectNetworkConnected } from './shellSelectors';

/** Ends when the device has been offline and is online again. */
export function* waitForNetworkReturn(): SagaIterator<void> {
  const selectIsConnected = selectNetworkConnected();
  yield* waitForSelector((root) => !selectIsConnected(root));
  yield* waitForSelector(selectIsConnected);
}
