import { findRoute } from '@/core/routing';
import { readLocalStorage } from '@/core/storage';
import type { AppStore } from '@/core/store';
import { delay } from '@/fhir';
import { BOTTOM_TAB_ROUTES } from '@/shell/frame';
import { routes } from './routes';

const pauseInMs = 3000;
// The library's tab only redirects there.
const anyLibraryPage = '/resources/root';

/**
 * Somebody who has been here before goes straight to a screen: its code comes while the stored
 * state is read. A first start begins with the settings and needs none.
 */
export function preloadOpenedScreen(pathname: string): void {
  const hasBeenHere = readLocalStorage('sessionTimestamp', null) !== null;
  if (hasBeenHere) void loadScreen(pathname);
}

/** A screen tells about a failure when it is shown. */
function loadScreen(pathname: string) {
  return findRoute(routes, pathname)
    ?.entry.loadComponent()
    .catch(() => undefined);
}

/**
 * Fetches the code of the main sections while the person reads, so that they open at once and
 * without a network.
 */
export async function preloadScreens(store: AppStore): Promise<void> {
  for (const path of [...BOTTOM_TAB_ROUTES, anyLibraryPage]) {
    await delay(pauseInMs);
    const screen = await loadScreen(path);
    await screen?.preloadLayout?.(store.getState()).catch(() => undefined);
  }
}
