import { BOTTOM_TAB_ROUTES } from '../../shell/frame';
import { findRoute } from '../routing';
import { routes } from './routes';

const pauseInMs = 3000;

/**
 * Fetches the code of the main sections while the person reads, so that they open at once and
 * without a network.
 */
export async function preloadScreens(): Promise<void> {
  for (const path of BOTTOM_TAB_ROUTES) {
    await new Promise((resolve) => setTimeout(resolve, pauseInMs));
    // A screen tells about a failure when it is shown.
    await findRoute(routes, path)
      ?.entry.loadComponent()
      .catch(() => undefined);
  }
}
