import { type ComponentType, useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store';
import { selectProvince } from '@/state';
import { appLogger } from '@/vocabulary';

const pauseInMs = 3000;

/**
 * Renders `BackgroundUpdates`. Their code is loaded some seconds after the start, so that the first
 * screen does not wait.
 */
export function BackgroundUpdatesLoader() {
  // The updates need the plan of a region.
  const hasRegion = Boolean(useAppSelector(selectProvince));
  const [Updates, setUpdates] = useState<ComponentType>();

  useEffect(() => {
    if (!hasRegion) return;
    const timer = setTimeout(() => {
      import('./BackgroundUpdates').then(
        ({ BackgroundUpdates }) => setUpdates(() => BackgroundUpdates),
        (error) => appLogger.warn(error, 'The background updates are missing at this start'),
      );
    }, pauseInMs);
    return () => clearTimeout(timer);
  }, [hasRegion]);
  return Updates && <Updates />;
}
