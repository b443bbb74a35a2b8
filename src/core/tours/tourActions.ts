import { buildTrackMeta, trackAction } from '../analytics';
import type { TourStatus, UserTour } from '../appState';

export const ACTION_START = 'app/Tour/actions/ACTION_START';
export const ACTION_SAVE = 'app/Tour/actions/ACTION_SAVE';
export const ACTION_UPDATE = 'app/Tour/actions/ACTION_UPDATE';
export const ACTION_ABANDON = 'app/Tour/actions/ACTION_ABANDON';

const progressEvent = 'Tour Progress';

const progressOf = ({ id, status, step, tour_id }: UserTour) => ({
  userTourId: id,
  status,
  step,
  tour: tour_id,
});

/** Only a manual start shows a finished or skipped tour again. */
export function startTour(tourId: string, manual = false) {
  return { type: ACTION_START, tourId, manual } as const;
}

/** Stores the status at the back end. It does not end the tour on screen: `updateTour` does. */
export function saveTour(tourId: string, status: TourStatus) {
  return { type: ACTION_SAVE, tourId, status } as const;
}

export function updateTour(state: UserTour) {
  return {
    type: ACTION_UPDATE,
    state,
    meta: buildTrackMeta(progressEvent, progressOf(state)),
  } as const;
}

/** Ends the running tour on screen, as neither finished nor skipped: it may start again. */
export function abandonTour() {
  return { type: ACTION_ABANDON } as const;
}

export function trackTourProgress(tour: UserTour) {
  return trackAction(progressEvent, progressOf(tour));
}
