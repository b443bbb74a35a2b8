import { useContext, useEffect, useState } from 'react';
import type { TourStatus, UserTour } from '@/core/appState';
import { LoadingIndicatorContext, useLoadedComponent } from '@/core/routing';
import { selectRouterPath, useAppDispatch, useAppSelector } from '@/core/store';
import { abandonTour, saveTour, selectActiveTour, updateTour } from '@/core/tours';

const loadTourView = () => import('@/workflows/tours');

/** Shows the running tour, whose code loads only then. */
export function TourHost() {
  const tour = useAppSelector(selectActiveTour);
  return tour?.status === 'running' && <RunningTour key={tour.tour_id} tour={tour} />;
}

function RunningTour({ tour }: { tour: UserTour }) {
  const dispatch = useAppDispatch();
  const path = useAppSelector(selectRouterPath);
  const [startPath] = useState(path);

  const end = (status: TourStatus) => {
    dispatch(updateTour({ ...tour, status }));
    dispatch(saveTour(tour.tour_id, status));
  };
  useEffect(() => {
    if (path !== startPath) end('skipped');
  });

  const indicator = useContext(LoadingIndicatorContext);
  const TourView = useLoadedComponent(loadTourView, () => dispatch(abandonTour()));
  return TourView ? <TourView tour={tour} onEnd={end} /> : indicator;
}
