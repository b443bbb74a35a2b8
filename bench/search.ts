/*
 * Measures the search of a library of 2,000 generated pages on a slowed page. The backend gets the
 * library once, then each run opens the app, does one search whose time is kept apart, and five
 * more for other topics. The result holds a median for each of the two groups.
 */
import type { Browser, Page } from 'playwright-core';
import type { JourneyBackend } from '../journeys/support/journeyBackend';
import { median, runs } from './median';
import { openSettledApp } from './openSettledApp';
import { openPhone, openSlowPage } from './phone';

const pageCount = 2000;

/** Sixty words out of 5,000, some accented, and one word that every tenth page shares. */
function textOf(page: number): string {
  const words = Array.from({ length: 60 }, (_, place) => {
    // For page 1 and place 2 this is (131 + 68) % 5000 = 199, or `5j` in base 36, so the word is
    // `santé5j`. The text is the same in every run.
    const word = ((page * 131 + place * place * 17) % 5000).toString(36);
    return `santé${word}${place % 12 === 11 ? '.' : ''}`;
  });
  return `**Advice** on topic${page % 10}: ${words.join(' ')}`;
}

function buildLibrary() {
  const pages = Array.from({ length: pageCount }, (_, page) => ({
    resourceType: 'Composition' as const,
    id: `page-${page}`,
    title: `Page ${page}`,
    section: [{ text: textOf(page) }],
  }));
  const relatesTo = pages.map(({ id }) => ({
    targetReference: { reference: `Composition/${id}` },
  }));
  return [{ resourceType: 'Composition' as const, id: 'root', relatesTo }, ...pages];
}

/** Milliseconds from the submission until the first hits are painted. */
async function timeSearch(page: Page, text: string): Promise<number> {
  await page.getByRole('textbox').fill(text);
  const milliseconds = await page.evaluate(async () => {
    const nextFrame = () => new Promise(requestAnimationFrame);
    // This frame passes before the clock starts, to keep the filling of the field out of the time.
    await nextFrame();
    const start = performance.now();
    document.querySelector('form')?.requestSubmit();
    do await nextFrame();
    while (!document.querySelector('main a strong'));
    return performance.now() - start;
  });
  // Not part of the measured time. The name matches as a substring: a search for `topic3` finds
  // page 1993, whereas page 199 itself has `topic9`.
  await page.getByRole('link', { name: 'Page 199' }).last().waitFor();
  return milliseconds;
}

async function searchSixTimes(browser: Browser, url: string) {
  const context = await openPhone(browser, url);
  const page = await openSlowPage(context);
  // As for most people, the library is on the device before they search it.
  await openSettledApp(page, '/resources/page-0');
  await page.getByText('Advice').waitFor();
  await page.getByRole('link', { name: 'Go to resources search page' }).click();

  // Work that only the first search has to do would distort the median of the others.
  const indexing = await timeSearch(page, 'topic0');
  const answers: number[] = [];
  for (const topic of [1, 2, 3, 4, 5]) answers.push(await timeSearch(page, `topic${topic}`));
  await context.close();
  return { indexing, answers };
}

export async function measureSearch(browser: Browser, backend: JourneyBackend) {
  backend.reset();
  backend.data({ compositions: buildLibrary() });
  const times = [];
  // One run after the other, so that they do not compete for the processor.
  for (let run = 0; run < runs; run += 1) times.push(await searchSixTimes(browser, backend.url));
  return {
    indexing: median(times.map(({ indexing }) => indexing)),
    answer: median(times.flatMap(({ answers }) => answers)),
  };
}
