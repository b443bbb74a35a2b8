import type { Page } from 'playwright-core';

/** An entry of the app's own storage in the browser. */
export async function readStored(page: Page, key: string): Promise<string> {
  await page.addScriptTag({ path: 'node_modules/idb-keyval/dist/umd.js' });
  return (await page.evaluate<string | undefined>(`idbKeyval.get('${key}')`)) ?? '';
}
