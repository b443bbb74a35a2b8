/*
 * Measures how long a slowed-down phone page takes to show a year of symptom history. One stored
 * state is built up front, each run opens the app with it in a new context, and the median of the
 * runs is returned.
 */
import type { Browser } from 'playwright-core';
import { sampleCheckIns, trackerStateFile } from '../backend/data/trackerHistory';
import type { JourneyBackend } from '../journeys/support/journeyBackend';
import { openApp } from '../journeys/support/openApp';
import { median, runs } from './median';
import { openPhone, openSlowPage } from './phone';

const days = 365;

/** Milliseconds from the press on "View Symptom History" until a year's charts are painted. */
export async function measureHistory(browser: Browser, { url }: JourneyBackend) {
  // Repeats the samples to fill the year, oldest first: `daysAgo` falls from 364 to 0.
  const checkIns = Array.from({ length: days }, (_, index) => ({
    ...sampleCheckIns[index % sampleCheckIns.length],
    daysAgo: days - 1 - index,
  }));
  const { appStorage } = trackerStateFile(checkIns);
  const times: number[] = [];
  for (let run = 0; run < runs; run += 1) {
    const context = await openPhone(browser, url);
    const page = await openSlowPage(context);
    await openApp(page, '/selfcheck/symptomTracker', { appStorage });
    // The clock runs inside the page, so that Playwright's own messages don't count.
    const time = await page
      .getByRole('button', { name: 'View Symptom History' })
      .evaluate(async (button: HTMLElement) => {
        const nextFrame = () => new Promise(requestAnimationFrame);
        const start = performance.now();
        button.click();
        while (!document.querySelector('main g[role="img"]')) await nextFrame();
        // The chart is in the document by now, but it is painted only with this frame.
        await nextFrame();
        return performance.now() - start;
      });
    times.push(time);
    await context.close();
  }
  return median(times);
}
