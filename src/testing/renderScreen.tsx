import { act, render } from '@testing-library/react';
import { createMemoryHistory, parsePath } from 'history';
import type { ReactNode } from 'react';
import { onTestFinished, vi } from 'vitest';
import { AppProviders } from '@/app/App';
import { createAppStore } from '@/app/createAppStore';
import { RouteSwitch } from '@/app/RouteSwitch';
import { restoreState } from '@/app/restoreState';
import { routes } from '@/app/routes';
import { cachePersistor } from '@/core/query';
import { persistStorage } from '@/core/storage';
import type { CovidAppState } from '@/state';
import { type Brand, translationMessages } from '@/vocabulary';
import { fetchFromBackend, type TestBackend } from './fetchFromBackend';
import { storedSlices } from './storedSlices';

type Options = {
  path?: string;
  /** State of the history entry, which the previous screen has set. */
  historyState?: unknown;
  /** Stored state of the slice `omv`, in addition to the language and the region. */
  state?: Partial<CovidAppState>;
  brand?: Brand;
  locale?: 'en' | 'fr';
  /**
   * Runs before the store is created. Set data or faults of the back end, or local storage, here.
   */
  prepare?: (backend: TestBackend) => unknown;
};

/** Renders an element within the app's providers, with the real store and a local back end. */
export async function renderScreen(element: ReactNode, options: Options = {}) {
  const { path = '/', historyState, state, brand, locale = 'en', prepare } = options;
  const backend = await fetchFromBackend(brand);
  await cachePersistor.purge();
  localStorage.clear();
  sessionStorage.clear();
  for (const [key, entry] of Object.entries(storedSlices(locale, state))) {
    await persistStorage.setItem(key, entry);
  }
  await prepare?.(backend);

  const history = createMemoryHistory({
    initialEntries: [{ ...parsePath(path), state: historyState }],
  });
  const store = createAppStore(history);
  onTestFinished(async () => {
    store.persistor.pause();
    await store.persistor.flush();
  });
  await Promise.all([restoreState(store), translationMessages[locale]?.()]);
  const view = await act(async () => render(<AppProviders store={store}>{element}</AppProviders>));
  // Replies and sagas update the screen outside `act`, about which React would warn.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  return { ...view, store, history, backend };
}

/** Renders the screen to which the app's route table maps the path. */
export function renderRoute(path: string, options: Omit<Options, 'path'> = {}) {
  return renderScreen(<RouteSwitch entries={routes} isTopLevel />, { ...options, path });
}
