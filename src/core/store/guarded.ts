import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { appLogger } from '@/vocabulary';

/** Catches and logs a saga's error, which would otherwise abort its parent and sibling sagas. */
export function guarded<Args extends unknown[]>(saga: (...args: Args) => SagaIterator<unknown>) {
  return function* guardedSaga(...args: Args): SagaIterator<void> {
    try {
      yield call(saga, ...args);
    } catch (error) {
      appLogger.error(error, `The saga ${saga.name} ended with an error`);
    }
  };
}
