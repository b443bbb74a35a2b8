/*
 * Handles the requests to start and to save a tour. Both build on the tour in the user's profile,
 * or on a new one at step 0, and not on progress held only in the tour slice. A start ends in
 * `updateTour`, which puts the tour on screen; a save tracks the progress, posts it if there is a
 * user id, and refreshes the profile.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { appLogger } from '@/vocabulary';
import { selectUserProfile, shellActions, type UserTour } from '../appState';
import { postRequest } from '../requests';
import { type RootState, takeLatestOf } from '../store';
import {
  ACTION_SAVE,
  ACTION_START,
  type saveTour,
  type startTour,
  trackTourProgress,
  updateTour,
} from './tourActions';
import { isTourDone, makeSelectUserTour } from './tourSelectors';

/**
 * A new tour takes its `user_id` from the profile. If there is none, `save` stops before its
 * request.
 */
function selectStoredOrNewTour(root: RootState, tourId: string): UserTour {
  const { userId } = selectUserProfile()(root);
  return (
    makeSelectUserTour(tourId)(root) ?? {
      user_id: userId,
      tour_id: tourId,
      status: 'running',
      step: 0,
    }
  );
}

function* start({ tourId, manual }: ReturnType<typeof startTour>): SagaIterator<void> {
  if (!tourId) return appLogger.warn(`Tour id is required to start tour: ${tourId}`);
  const tour: UserTour = yield select(selectStoredOrNewTour, tourId);
  if (isTourDone(tour) && !manual)
    return appLogger.warn(`Skipping attempt to start a completed tour ${tourId}`);
  // A tour paused at step 1 also restarts at step 0. The spread keeps the `id` of a stored tour,
  // so a later save sends it along.
  yield put(updateTour({ ...tour, status: 'running', step: 0 }));
}

function* save({ tourId, status }: ReturnType<typeof saveTour>): SagaIterator<void> {
  if (!tourId) return appLogger.warn(`Tour id is required to save tour: ${tourId}`);
  const tour: UserTour = { ...(yield select(selectStoredOrNewTour, tourId)), status };
  yield put(trackTourProgress(tour));
  // Visitors may take a tour too, but have no account to store it in.
  if (!tour.user_id) return;
  yield call(postRequest, 'v1/usertour', tour);
  // Has to follow the post: the selectors read the stored status from the profile, and a fetch
  // made earlier could still bring the old one.
  yield put(shellActions.fetchProfile(undefined, undefined, true));
}

function* watchTourSaves(): SagaIterator<void> {
  yield* takeLatestOf(ACTION_SAVE, save);
}

function* watchTourStarts(): SagaIterator<void> {
  yield* takeLatestOf(ACTION_START, start);
}

export const tourSagas = [watchTourSaves, watchTourStarts];
