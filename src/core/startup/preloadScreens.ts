import { BOTTOM_TAB_ROUTES } from '../../shell/frame';
import { findRoute } from '../routing';
import { routes } from './routes';

const pauseInMs = 3000;

/** Screens tell about a failure when they are shown. */
async function preload(pathname: string): Promise<void> {
  await findRoute(routes, pathname)
    ?.entry.loadComponent()
    .catch(() => undefined);
}

/**
 * Fetches code ahead: the first screen's while the stored state is being read, and later, when the
 * person reads, that of the main sections, so that they open at once and without a network.
 */
export async function preloadScreens(firstPath: string): Promise<void> {
  await preload(firstPath);
  for (const path of BOTTOM_TAB_ROUTES) {
    await new Promise((resolve) => setTimeout(resolve, pauseInMs));
    await preload(path);
  }
}
