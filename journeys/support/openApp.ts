import type * as idbKeyval from 'idb-keyval';
import type { Page } from 'playwright-core';
import type { CovidAppState } from '@/state';
import { storedSlices } from '@/testing/storedSlices';

type Start = {
  locale?: 'en' | 'fr';
  province?: string;
  /** More of what the app remembers, by the names of its state. */
  state?: Partial<CovidAppState>;
  /** Entries of the local storage. */
  storage?: Record<string, string>;
};

/**
 * Opens a screen for somebody who has used the app before: language and region are chosen, and the
 * introduction has been seen. For a first start use `page.goto`.
 */
export async function openApp(
  page: Page,
  path: string,
  { locale = 'en', province = 'VM-GL', state, storage = {} }: Start = {},
) {
  const slices = storedSlices(locale, { province, ...state });

  // A page of the same origin on which the app doesn't run.
  await page.goto('/environment.js');
  await page.addScriptTag({ path: 'node_modules/idb-keyval/dist/umd.js' });
  await page.evaluate(
    async ([entries, localEntries]) => {
      for (const [key, text] of Object.entries(localEntries)) localStorage.setItem(key, text);
      const { idbKeyval: database } = window as unknown as { idbKeyval: typeof idbKeyval };
      await database.setMany(Object.entries(entries));
    },
    [slices, storage] as const,
  );
  await page.goto(path);
}
