import { findRoute } from '@/core/routing';
import { readLocalStorage } from '@/core/storage';
import type { AppStore } from '@/core/store';
import { delay } from '@/fhir';
import { BOTTOM_TAB_ROUTES } from '@/shell/frame';
import { loadOfflineScreen } from './providers/AwaitedScreen';
import { routes } from './routes';

const pauseInMs = 3000;
// The library tab's own route is only a redirect, so preload the screen behind it.
const anyLibraryPage = '/resources/root';

/**
 * Loads the code of the screen at `pathname` while the stored state is still being read. Preloads
 * nothing on the very first start, when the app asks for the language and the region first.
 */
export function preloadOpenedScreen(pathname: string): void {
  const hasBeenHere = readLocalStorage('sessionTimestamp', null) !== null;
  if (hasBeenHere) void loadScreen(pathname);
}

/** Ignores a failed import: the route reports it when the screen is opened. */
function loadScreen(pathname: string) {
  return findRoute(routes, pathname)
    ?.entry.loadComponent()
    .catch(() => undefined);
}

/**
 * Loads the code of the main sections in the background, so that they open immediately and also
 * offline.
 */
export async function preloadScreens(store: AppStore): Promise<void> {
  await delay(pauseInMs);
  await loadOfflineScreen().catch(() => undefined);
  for (const path of [...BOTTOM_TAB_ROUTES, anyLibraryPage]) {
    const screen = await loadScreen(path);
    await screen?.preloadLayout?.(store.getState()).catch(() => undefined);
    await delay(pauseInMs);
  }
}
