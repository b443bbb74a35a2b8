/*
 * Measures how long the app takes until its first button or link appears, for a first visit and
 * for later ones. A first visit gets a new context in each run, and its scripts are added up too.
 * For later visits, one context is filled once with about two megabytes of content, and each run
 * opens another page in it.
 */
import { gzipSync } from 'node:zlib';
import type { Browser, BrowserContext, Page, Response } from 'playwright-core';
import type { JourneyBackend } from '../journeys/support/journeyBackend';
import { median, runs } from './median';
import { openPhone, openSlowPage } from './phone';

const cacheSize = 2_000_000;

/** Milliseconds from the request for the page until there is something to press. */
async function timeStart(page: Page, url: string): Promise<number> {
  // `commit` returns as soon as the document starts to arrive, so the check below begins before
  // the app has drawn anything.
  await page.goto(url, { waitUntil: 'commit' });
  // `performance.now()` counts from the start of the navigation, so the value that ends the wait
  // is also the result.
  const usable = await page.waitForFunction(
    () => document.querySelector('#app :is(button, a[href])') && performance.now(),
    undefined,
    { polling: 'raf' },
  );
  return Number(await usable.jsonValue());
}

/**
 * Time until the first screen is usable with empty storage, and the kilobytes of JavaScript loaded
 * until then.
 */
export async function measureFirstStart(browser: Browser, { url }: JourneyBackend) {
  const times: number[] = [];
  let kilobytes = 0;
  for (let run = 0; run < runs; run += 1) {
    const context = await openPhone(browser);
    const page = await openSlowPage(context);
    const scripts: Response[] = [];
    // Listens before the navigation, or the first scripts would be missed.
    page.on('response', (response) => {
      if (response.request().resourceType() === 'script') scripts.push(response);
    });
    times.push(await timeStart(page, `${url}/home`));
    const bodies = await Promise.all(scripts.map((script) => script.body()));
    // Replaces the value of the run before instead of adding to it. Compressing here makes the
    // figure independent of how the server sends the files.
    kilobytes = bodies.reduce((sum, body) => sum + gzipSync(body).length / 1000, 0);
    await context.close();
  }
  return { milliseconds: median(times), kilobytes };
}

/**
 * Chooses language and region, and skips the introduction. Meanwhile the app stores the region's
 * content.
 */
async function fillCache(context: BrowserContext, { url, data }: JourneyBackend) {
  // The sentence has 18 characters, so the content has 1,980. With its other fields an item
  // exceeds 2,000 characters as JSON, and 1,000 items exceed `cacheSize`.
  const item = { guid: '', content: 'Clean your hands. '.repeat(110), pubDate: '2021-03-01' };
  data({
    feedItems: Array.from({ length: cacheSize / 2000 }, (_, id) => ({
      ...item,
      id,
      screen: 'home',
      title: `Item ${id}`,
    })),
  });
  const page = await context.newPage();
  await page.goto(`${url}/home`);
  await page.getByLabel('English').check();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('combobox').selectOption('VM-GL');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByText('Item 0', { exact: true }).waitFor();

  await page.addScriptTag({ path: 'node_modules/idb-keyval/dist/umd.js' });
  // Not `waitForFunction`, which treats a returned promise as truthy.
  await page.evaluate(async (size) => {
    const { idbKeyval } = window as unknown as { idbKeyval: typeof import('idb-keyval') };
    // A missing entry becomes the text `undefined`, which is shorter than `size`, so the loop
    // waits on instead of failing.
    while (String(await idbKeyval.get('query-cache')).length <= size) {
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  }, cacheSize);
  await page.close();
}

/**
 * All runs share this context, because it holds the stored content.
 */
export async function measureLaterStart(browser: Browser, backend: JourneyBackend) {
  const context = await openPhone(browser);
  await fillCache(context, backend);
  const times: number[] = [];
  for (let run = 0; run < runs; run += 1) {
    const page = await openSlowPage(context);
    times.push(await timeStart(page, `${backend.url}/home`));
    await page.close();
  }
  await context.close();
  return median(times);
}
