/*
 * Measures how long the Stats tab takes to draw, and returns the median over runs that each have
 * their own context. Click and clock are both inside the page, which keeps Playwright's messages
 * out of the time.
 */
import type { Browser } from 'playwright-core';
import type { JourneyBackend } from '../journeys/support/journeyBackend';
import { openApp } from '../journeys/support/openApp';
import { median, runs } from './median';
import { openPhone, openSlowPage } from './phone';

/** Milliseconds from the press on the tab until chart and map are painted, with nothing cached. */
export async function measureStats(browser: Browser, { url }: JourneyBackend) {
  const times: number[] = [];
  for (let run = 0; run < runs; run += 1) {
    const context = await openPhone(browser, url);
    const page = await openSlowPage(context);
    await openApp(page, '/home');
    // Requests of the home screen that are still open would compete with those of the tab.
    await page.waitForLoadState('networkidle');
    const time = await page
      .getByRole('tab', { name: 'Stats' })
      .evaluate(async (tab: HTMLElement) => {
        const nextFrame = () => new Promise(requestAnimationFrame);
        const drawn = ['#xAxisGroup', '#valueLabelGroup rect'];
        const start = performance.now();
        tab.click();
        while (!drawn.every((selector) => document.querySelector(selector))) await nextFrame();
        // The elements exist by now, and one more frame lets them be painted.
        await nextFrame();
        return performance.now() - start;
      });
    times.push(time);
    await context.close();
  }
  return median(times);
}
