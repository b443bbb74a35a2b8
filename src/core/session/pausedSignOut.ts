import { useSyncExternalStore } from 'react';

const listeners = new Set<() => void>();
let isPaused = false;

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Resolves when the device is online again. `isPaused` stays true until the page is left. */
export function pauseSignOut(): Promise<unknown> {
  isPaused = true;
  for (const listener of listeners) listener();
  return new Promise((resolve) => window.addEventListener('online', resolve, { once: true }));
}

/** Whether the user's data is removed, but the rest of the sign-out waits for the network. */
export function useIsSignOutPaused(): boolean {
  return useSyncExternalStore(subscribe, () => isPaused);
}
