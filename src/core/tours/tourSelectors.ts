import { selectUserEmail, selectUserProfile, type UserTour } from '../appState';
import type { RootState } from '../store';

export function isTourDone(tour: UserTour | undefined): boolean {
  return tour?.status === 'finished' || tour?.status === 'skipped';
}

/** Selects the tour as stored by the back end, without progress that has not been saved yet. */
export const makeSelectUserTour = (tourId: string) => (root: RootState) =>
  selectUserProfile()(root).tours?.find((tour) => tour.tour_id === tourId);

export function selectActiveTour(root: RootState): UserTour | undefined {
  const slice = root.get('app/Tour');
  const { activeTourId } = slice.get('container');
  return activeTourId ? slice.get('tours')[activeTourId] : undefined;
}

/**
 * Selects the first tour that may start automatically. Returns undefined while another tour is
 * running, or when nobody is signed in.
 */
export const makeSelectNextTour = (tourIds: readonly string[]) => (root: RootState) => {
  if (selectActiveTour(root) || !selectUserEmail()(root)) return undefined;
  const isDue = (tour?: UserTour) => !isTourDone(tour) && tour?.status !== 'paused';
  const shown = root.get('app/Tour').get('tours');
  return tourIds.find((id) => isDue(makeSelectUserTour(id)(root)) && isDue(shown[id]));
};
