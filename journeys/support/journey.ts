import { mkdirSync } from 'node:fs';
import { basename } from 'node:path';
import type { BrowserContext, Page } from 'playwright-core';
import { test as base, inject } from 'vitest';
import { type AppFiles, readAppFiles } from '../../backend';
import type { Brand } from '../../backend/appConstants';
import { launchBrowser } from '../../scripts/launchBrowser.mjs';
import { type JourneyBackend, startJourneyBackend } from './journeyBackend';

export { expect } from './expect';
export { expectAccessible } from './expectAccessible';
export { openApp } from './openApp';

declare module 'vitest' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: only an interface can be extended by a second declaration
  interface ProvidedContext {
    appFolder: string;
  }
}

const screenshots = '.cache/journeys';

/**
 * Each test has its own back end and a fresh browser context. To test another edition, call
 * `test.override({ brand: 'EV' })` inside a `describe`. At the top level of a file it would also
 * affect the worker's next files, which share this module.
 */
export const test = base
  // biome-ignore lint/correctness/noEmptyPattern: vitest reads the names of the needed fixtures from this pattern
  .extend('browser', { scope: 'worker' }, async ({}, { onCleanup }) => {
    const browser = await launchBrowser();
    onCleanup(() => browser.close());
    return browser;
  })
  .extend('appFiles', { scope: 'worker' }, (): AppFiles => readAppFiles(inject('appFolder')))
  .extend('brand', 'VELMORA' as Brand)
  .extend('backend', async ({ appFiles, brand }, { onCleanup }): Promise<JourneyBackend> => {
    const backend = await startJourneyBackend(brand, appFiles);
    onCleanup(() => backend.stop());
    return backend;
  })
  .extend('context', async ({ browser, backend }, { onCleanup }): Promise<BrowserContext> => {
    const context = await browser.newContext({
      baseURL: backend.url,
      viewport: { width: 390, height: 844 },
      locale: 'en-CA',
      timezoneId: 'America/Toronto',
      reducedMotion: 'reduce',
    });
    onCleanup(() => context.close());
    return context;
  })
  .extend('page', async ({ context, task }, { onCleanup }): Promise<Page> => {
    const page = await context.newPage();
    onCleanup(async () => {
      if (task.result?.state !== 'fail') return;
      mkdirSync(screenshots, { recursive: true });
      const name = `${basename(task.file.name, '.test.ts')} ${task.name}`.replaceAll(
        /[^\w-]+/g,
        '-',
      );
      const path = `${screenshots}/${name}.png`;
      await page.screenshot({ path });
      console.error(`What the page showed: ${path}`);
    });
    return page;
  });
