import { Map as ImmutableMap, type MapOf } from 'immutable';
import type { UserTour } from '../appState';
import { type RootState, selectRouterPath } from '../store';
import { ACTION_ABANDON, ACTION_UPDATE, type abandonTour, type updateTour } from './tourActions';
import { isTourDone } from './tourSelectors';

type TourState = MapOf<{
  container: {
    activeTourId?: string;
    /** By the path of a page: the ISO 8601 time when a tour was last finished or skipped there. */
    lastCompleteTour: Record<string, string>;
  };
  /** The tours shown since the page loaded, by tour id. */
  tours: Partial<Record<string, UserTour>>;
}>;

declare module '../store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: module augmentation
  interface RootSlices {
    'app/Tour': TourState;
  }
}

const noTours: TourState = ImmutableMap({ container: { lastCompleteTour: {} }, tours: {} });

export function tourReducer(
  slice = noTours,
  event: ReturnType<typeof updateTour | typeof abandonTour>,
  root: RootState,
): TourState {
  const { lastCompleteTour } = slice.get('container');
  if (event.type === ACTION_ABANDON) return slice.set('container', { lastCompleteTour });
  if (event.type !== ACTION_UPDATE) return slice;
  const tour = event.state;
  const container = isTourDone(tour)
    ? {
        lastCompleteTour: {
          ...lastCompleteTour,
          [selectRouterPath(root)]: new Date().toISOString(),
        },
      }
    : { lastCompleteTour, activeTourId: tour.tour_id };
  return slice
    .set('container', container)
    .set('tours', { ...slice.get('tours'), [tour.tour_id]: tour });
}
