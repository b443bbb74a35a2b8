import { mkdirSync, writeFileSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import type { JourneyBackend } from '../journeys/support/journeyBackend';
import { openPage } from '../journeys/support/steps';
import { median, runs } from './median';
import { openSettledApp } from './openSettledApp';
import { openPhone, openSlowPage } from './phone';

// Playwright attaches a file from the disk at once, but copies one from memory through the slow page.
const photo = '.cache/bench/rash.jpg';

/** Not a real picture, since the app never decodes it. */
function writePhoto(): void {
  mkdirSync(dirname(photo), { recursive: true });
  writeFileSync(photo, Buffer.alloc(5_000_000, 'rash'));
}

/** Milliseconds from the press on "Submit" until the next screen is painted. */
async function timeSubmit(page: Page): Promise<number> {
  return page.getByRole('button', { name: 'Submit' }).evaluate(async (button: HTMLElement) => {
    const nextFrame = () => new Promise(requestAnimationFrame);
    const start = performance.now();
    button.click();
    while (location.pathname !== '/settings/location') await nextFrame();
    await nextFrame();
    return performance.now() - start;
  });
}

/** Somebody attaches a photo of 5 MB to their health history and submits it. */
export async function measurePhoto(browser: Browser, { url }: JourneyBackend) {
  writePhoto();
  const times: number[] = [];
  for (let run = 0; run < runs; run += 1) {
    const context = await openPhone(browser, url);
    const page = await openSlowPage(context);
    await openSettledApp(page, '/action/health-history?from=/settings/location');
    await openPage(page, 'Photos and documents');
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Attach photo' }).click();
    await (await chooser).setFiles(photo);
    await page.getByRole('link', { name: basename(photo) }).waitFor();
    times.push(await timeSubmit(page));
    await context.close();
  }
  return median(times);
}
