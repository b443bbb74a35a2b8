import type { Page } from 'playwright-core';

/**
 * Waits until the app has loaded these modules and all modules that they import. Call it before the
 * screen that loads them is opened, and await it before the network is cut.
 */
export async function codeLoaded(page: Page, ...modules: string[]): Promise<void> {
  await Promise.all(
    modules.map(async (name) => {
      const response = await page.waitForResponse(`**/code/${name}-*.js`);
      // A module loads only once, so this import ends when that of the app does.
      await page.evaluate(`import('${response.url()}').then(() => {})`);
    }),
  );
}

/** Waits for the feed items that the app shows on this screen. Call it like `codeLoaded`. */
export async function feedLoaded(page: Page, screen: string): Promise<void> {
  const reply = await page.waitForResponse(
    (response) => new URL(response.url()).searchParams.get('screen') === screen,
  );
  await reply.finished();
}
