import type { Page } from 'playwright-core';

type Recorder = { tracked?: [string, object][] };

/** Stands in for the analytics library. Call this before the page is opened. */
export const recordAnalytics = (page: Page) =>
  page.addInitScript(() => {
    const recorder = window as Recorder;
    recorder.tracked = [];
    window.analytics = {
      track: (name, properties) => recorder.tracked?.push([String(name), Object(properties)]),
    };
  });

/** Returns the properties of each event with this name since the page was loaded. */
export async function tracked(page: Page, event: string): Promise<object[]> {
  const events = await page.evaluate(() => (window as Recorder).tracked ?? []);
  return events.filter(([name]) => name === event).map(([, properties]) => properties);
}
