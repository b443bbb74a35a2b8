/*
 * Starts the app: prepares the page, creates the store, attaches the listeners that need it, and
 * then renders. The store exists before the listeners, and they are attached before the first
 * render. Restoring, rendering and preloading are not awaited, so the caller receives the store
 * while they still run.
 */
import { createBrowserHistory } from 'history';
import { createRoot } from 'react-dom/client';
import { selectAuthToken } from '@/core/appState';
import { deviceInfo, nativeBridge } from '@/core/native';
import { syncCacheWithOtherTabs } from '@/core/query';
import {
  clearOutdatedSessionStorage,
  restartWhenOtherTabSignsOut,
  restartWhenRestored,
  setProtectedRoutes,
} from '@/core/session';
import type { AppStore } from '@/core/store';
import { removeServiceWorkers } from '@/shell/diagnostics';
import { appLogger, setLoggerToken } from '@/vocabulary';
import { App } from './App';
import { cleanUpOnSignOut } from './cleanUpOnSignOut';
import { createAppStore } from './createAppStore';
import { listenToNetwork } from './device/listenToNetwork';
import { installGlobalErrorHandlers } from './errors/installGlobalErrorHandlers';
import { guardDom } from './guardDom';
import { preloadOpenedScreen, preloadScreens } from './preloadScreens';
import { restoreState } from './restoreState';
import { routes } from './routes';
import { watchOtherSignIns } from './watchOtherSignIns';

/** Runs once per page load. Slow steps continue in the background while the app renders. */
export function startApp(): AppStore {
  guardDom();
  clearOutdatedSessionStorage();
  // Requested before the store is created, so that the code of the opened screen loads during the
  // remaining steps.
  preloadOpenedScreen(window.location.pathname);
  setProtectedRoutes(routes);
  const store = createAppStore(createBrowserHistory());
  store.subscribe(() => setLoggerToken(selectAuthToken()(store.getState())));
  cleanUpOnSignOut(store);
  restartWhenOtherTabSignsOut(store);
  restartWhenRestored(store);
  watchOtherSignIns(store);
  installGlobalErrorHandlers(store);
  listenToNetwork(store);
  syncCacheWithOtherTabs();
  void restoreState(store);
  if (nativeBridge.isNative) {
    // Imported on demand, so browsers never download the code for the native shell.
    void import('./device/listenToNativeShell').then((device) => device.listenToNativeShell(store));
  } else if ('CloseWatcher' in window) {
    loadBackButtonAtFocus();
  }
  void renderApp(store);
  void removeServiceWorkers();
  void preloadScreens(store);
  return store;
}

/** Before the first focus there is no answer to lose, so this code stays out of the start. */
function loadBackButtonAtFocus(): void {
  const load = () =>
    import('./device/closeLayersWithBack').then(
      (device) => device.closeLayersWithBack(),
      // A lost connection must not leave the answers unprotected until the next start.
      loadBackButtonAtFocus,
    );
  // `once` removes the listener at the first focus. If the import fails, `loadBackButtonAtFocus`
  // adds a new one, and the next focus tries again.
  window.addEventListener('focusin', load, { once: true });
}

async function renderApp(store: AppStore): Promise<void> {
  // Rendering waits for the device info, but a failure is only logged, so the app still opens
  // without it.
  await deviceInfo.deviceInfoPromise.catch((error) =>
    appLogger.error(error, 'failed to load device info'),
  );
  try {
    createRoot(document.getElementById('app') as HTMLElement).render(<App store={store} />);
  } catch (error) {
    // Reached by errors thrown synchronously, such as that of `createRoot` when the page has no
    // `app` element.
    appLogger.error(error, 'initial render failed');
  }
}
