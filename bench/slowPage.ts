import type { BrowserContext, Page } from 'playwright-core';

/** Opens a page at a quarter of the processor's speed, to simulate a cheap phone. */
export async function openSlowPage(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  const device = await context.newCDPSession(page);
  await device.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return page;
}
