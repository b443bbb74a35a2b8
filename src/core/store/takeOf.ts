import type { Action } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { takeEvery, takeLatest } from 'redux-saga/effects';
import { guarded } from './guarded';

type Answer<Event extends Action> = (event: Event) => SagaIterator<unknown>;

/** Runs the saga for every action of the type, concurrently. An error ends only that run. */
export function* takeEveryOf<Event extends Action<string>>(
  type: Event['type'],
  saga: Answer<Event>,
): SagaIterator<void> {
  yield takeEvery(type, guarded(saga));
}

/** Like `takeEveryOf`, but a new action cancels the previous run. */
export function* takeLatestOf<Event extends Action<string>>(
  type: Event['type'],
  saga: Answer<Event>,
): SagaIterator<void> {
  yield takeLatest(type, guarded(saga));
}
