import { useSyncExternalStore } from 'react';

function subscribeToClock(onTick: () => void): () => void {
  const timer = setInterval(onTick, 1000);
  // A phone that slept has missed its ticks.
  document.addEventListener('visibilitychange', onTick);
  return () => {
    clearInterval(timer);
    document.removeEventListener('visibilitychange', onTick);
  };
}

/** Something that the clock alone can change. The component is drawn again only when it did. */
export function useAsTimePasses(read: () => boolean): boolean {
  return useSyncExternalStore(subscribeToClock, read);
}
