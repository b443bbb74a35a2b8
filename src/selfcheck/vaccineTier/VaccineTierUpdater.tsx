import { type ComponentType, useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store';
import { selectProvince } from '@/state';
import { appLogger } from '@/vocabulary';

const pauseInMs = 3000;

/**
 * Prepares the device for its self-checks and judges the last vaccine screening by today's rules.
 * The code for it comes once the first screen is there.
 */
export function VaccineTierUpdater() {
  // The device's bundle belongs to the plan of a region.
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
