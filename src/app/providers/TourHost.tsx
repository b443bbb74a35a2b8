import { useEffect, useState } from 'react';
import type { TourStatus, UserTour } from '@/core/appState';
import { useLoadedComponent } from '@/core/routing';
import { selectRouterPath, useAppDispatch, useAppSelector } from '@/core/store';
import { abandonTour, saveTour, selectActiveTour, updateTour } from '@/core/tours';

const loadTourView = () => import('@/workflows/tours');

/** Shows the guided tour while one is running. The code of the tours loads on demand. */
export function TourHost() {
  const tour = useAppSelector(selectActiveTour);
  return tour?.status === 'running' && <RunningTour key={tour.tour_id} tour={tour} />;
}

function RunningTour({ tour }: { tour: UserTour }) {
  const dispatch = useAppDispatch();
  const path = useAppSelector(selectRouterPath);
  const [startPath] = useState(path);

  const abandon = () => dispatch(abandonTour());
  // Shows no loading indicator: the page stays usable while the tour's code loads.
  const TourView = useLoadedComponent(loadTourView, abandon);

  const end = (status: TourStatus) => {
    dispatch(updateTour({ ...tour, status }));
    dispatch(saveTour(tour.tour_id, status));
  };
  useEffect(() => {
    if (path === startPath) return;
    if (TourView) end('skipped');
    else abandon();
  });

  return TourView && <TourView tour={tour} onEnd={end} />;
}
