import { type ComponentType, useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store';
import { selectProvince } from '@/state';
import { appLogger } from '@/vocabulary';

const pauseInMs = 3000;

/**
 * Creates the device's offline bundle, and scores the last vaccine screening again by the current
 * rules. The code for this is loaded some seconds after the start, so that the first screen does
 * not wait.
 */
export function VaccineTierUpdater() {
  // The offline bundle is created for the plan of a region.
  const hasRegion = Boolean(useAppSelector(selectProvince));
  const [Worker, setWorker] = useState<ComponentType>();

  useEffect(() => {
    if (!hasRegion) return;
    const timer = setTimeout(() => {
      import('./VaccineTierWorker').then(
        ({ VaccineTierWorker }) => setWorker(() => VaccineTierWorker),
        (error) => appLogger.warn(error, 'The vaccine tier cannot be updated at this start'),
      );
    }, pauseInMs);
    return () => clearTimeout(timer);
  }, [hasRegion]);
  return Worker && <Worker />;
}
