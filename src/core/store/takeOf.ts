import type { Action } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { takeEvery, takeLatest } from 'redux-saga/effects';
import { guarded } from './guarded';

type Answer<Event extends Action> = (event: Event) => SagaIterator<unknown>;

/** Runs the saga for every action of the type, side by side. A run that fails ends alone. */
export function* takeEveryOf<Event extends Action<string>>(
  type: Event['type'],
  saga: Answer<Event>,
): SagaIterator<void> {
  yield takeEvery(type, guarded(saga));
}

/** As `takeEveryOf`, but a new action cancels the run before it. */
export function* takeLatestOf<Event extends Action<string>>(
  type: Event['type'],
  saga: Answer<Event>,
): SagaIterator<void> {
  yield takeLatest(type, guarded(saga));
}
