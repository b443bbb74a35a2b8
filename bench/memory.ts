import type { Browser } from 'playwright-core';
import type { JourneyBackend } from '../journeys/support/journeyBackend';
import { openSettledApp } from './openSettledApp';
import { openPhone } from './phone';

const rounds = 20;

/**
 * The size of the heap after visiting all tabs twenty times, in percent of its size after visiting
 * them twice.
 */
export async function measureMemory(browser: Browser, backend: JourneyBackend): Promise<number> {
  backend.reset();
  const context = await openPhone(browser, backend.url);
  const page = await context.newPage();
  const device = await context.newCDPSession(page);
  const openRequests = new Set<unknown>();
  page.on('request', (request) => openRequests.add(request));
  page.on('requestfinished', (request) => openRequests.delete(request));
  page.on('requestfailed', (request) => openRequests.delete(request));

  /** Selects the tab, and waits until its requests have finished and the page is idle. */
  async function visit(index: number) {
    await page.evaluate(async (place) => {
      const tab = () => document.querySelectorAll<HTMLElement>('footer [role="tab"]')[place];
      tab()?.click();
      while (tab()?.ariaSelected !== 'true') await new Promise(requestAnimationFrame);
    }, index);
    do await page.evaluate(() => new Promise((resolve) => requestIdleCallback(() => resolve(0))));
    while (openRequests.size > 0);
  }

  async function heapSize(): Promise<number> {
    const sizes: number[] = [];
    // Takes the smallest of three samples of the heap size, because a sample is too large if the
    // app is just storing its query cache.
    for (let sample = 0; sample < 3; sample += 1) {
      await device.send('HeapProfiler.collectGarbage');
      sizes.push((await device.send('Runtime.getHeapUsage')).usedSize);
    }
    return Math.min(...sizes);
  }

  await openSettledApp(page, '/home');
  const tabs = page.locator('footer [role="tab"]');
  await tabs.first().waitFor();
  const tabCount = await tabs.count();
  let early = 0;
  for (let round = 1; round <= rounds; round += 1) {
    // Each round visits every tab once, and the home tab last.
    for (let step = 1; step <= tabCount; step += 1) await visit(step % tabCount);
    if (round === 2) early = await heapSize();
  }
  const late = await heapSize();
  await context.close();
  return (100 * late) / early;
}
