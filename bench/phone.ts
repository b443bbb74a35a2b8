import type { Browser, BrowserContext, Page } from 'playwright-core';

/** A context with empty storage and the screen size of a phone. */
export const openPhone = (browser: Browser, baseURL?: string) =>
  browser.newContext({ baseURL, viewport: { width: 390, height: 844 } });

/** Opens a page at a quarter of the processor's speed, to simulate a cheap phone. */
export async function openSlowPage(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  const device = await context.newCDPSession(page);
  await device.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return page;
}
