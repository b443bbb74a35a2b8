import type { SagaIterator } from 'redux-saga';
import { select, take } from 'redux-saga/effects';
import type { RootState } from './rootState';

/** Returns as soon as `accepts` is true for the selected value, now or after a later action. */
export function* waitForSelector<Value>(
  selector: (root: RootState) => Value,
  accepts: (value: Value) => boolean = Boolean,
): SagaIterator<void> {
  while (!accepts(yield select(selector))) yield take('*');
}
