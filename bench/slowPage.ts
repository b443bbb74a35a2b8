import type { BrowserContext, Page } from 'playwright-core';

/** A page of a cheap phone: the processor is slowed four times. */
export async function openSlowPage(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  const device = await context.newCDPSession(page);
  await device.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return page;
}
