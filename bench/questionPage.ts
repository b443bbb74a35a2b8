import { execFileSync } from 'node:child_process';
import type { Browser, Page } from 'playwright-core';
import { preview } from 'vite';
import { median, runs } from './median';
import { openPhone, openSlowPage } from './phone';

const root = 'bench/questionPage';
const questionCount = 500;
const outDir = '../../.cache/bench/questionPage';

function buildPage(): void {
  const options = ['--outDir', outDir, '--emptyOutDir', '--logLevel', 'error'];
  execFileSync(process.execPath, ['node_modules/vite/bin/vite.js', 'build', root, ...options], {
    env: { ...process.env, NODE_ENV: 'production' },
    stdio: 'inherit',
  });
}

/**
 * The median time in milliseconds from an event of this name to the next paint, as reported by a
 * PerformanceObserver.
 */
async function timeEvents(page: Page, name: string, act: () => Promise<void>): Promise<number> {
  const durations = await page.evaluateHandle((wanted) => {
    const told: number[] = [];
    new PerformanceObserver((list) => {
      for (const entry of list.getEntriesByName(wanted)) told.push(entry.duration);
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
    return told;
  }, name);
  await act();
  await page.waitForFunction((told) => told.length > 0, durations);
  return median(await durations.jsonValue());
}

/** Milliseconds from the click until the last question is in the document. */
async function timeOpening(page: Page): Promise<number> {
  await page.evaluate(() =>
    document.addEventListener(
      'click',
      ({ timeStamp }) => performance.mark('pressed', { startTime: timeStamp }),
      true,
    ),
  );
  await page.getByText('Open').click();
  const opening = await page.waitForFunction(
    (count) =>
      document.querySelectorAll('.question-view').length === count &&
      performance.now() - (performance.getEntriesByName('pressed')[0]?.startTime ?? 0),
    questionCount,
    { polling: 'raf' },
  );
  return Number(await opening.jsonValue());
}

/** A page of 500 questions opens in the running app, and somebody types into it. */
async function openAndType(browser: Browser, url: string) {
  const context = await openPhone(browser);
  const page = await openSlowPage(context);
  await page.goto(url);
  const opening = await timeOpening(page);
  const field = page.getByRole('textbox').nth(100);
  const keyPress = await timeEvents(page, 'keypress', () =>
    // The delay lets the form store each letter before the next one is typed.
    field.pressSequentially('coughing since Monday', { delay: 400 }),
  );
  await context.close();
  return { opening, keyPress };
}

export async function measureQuestionPage(browser: Browser) {
  buildPage();
  const site = await preview({ root, build: { outDir }, logLevel: 'error' });
  try {
    const url = site.resolvedUrls?.local[0] ?? '';
    const times = [];
    for (let run = 0; run < runs; run += 1) times.push(await openAndType(browser, url));
    return {
      opening: median(times.map(({ opening }) => opening)),
      keyPress: median(times.map(({ keyPress }) => keyPress)),
    };
  } finally {
    await site.close();
  }
}
