import type { Page } from 'playwright-core';

/** Reads an entry of the app's IndexedDB store. A missing entry gives an empty string. */
export async function readStored(page: Page, key: string): Promise<string> {
  await page.addScriptTag({ path: 'node_modules/idb-keyval/dist/umd.js' });
  return (await page.evaluate<string | undefined>(`idbKeyval.get('${key}')`)) ?? '';
}
