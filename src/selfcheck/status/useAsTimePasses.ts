import { useSyncExternalStore } from 'react';

function subscribeToClock(onTick: () => void): () => void {
  const timer = setInterval(onTick, 1000);
  // The timer does not run while a phone sleeps.
  document.addEventListener('visibilitychange', onTick);
  return () => {
    clearInterval(timer);
    document.removeEventListener('visibilitychange', onTick);
  };
}

/** Returns a value that depends on the time. The component renders again only when it changes. */
export function useAsTimePasses(read: () => boolean): boolean {
  return useSyncExternalStore(subscribeToClock, read);
}
