/*
 * Runs the benchmarks one after another with a shared browser and back end, and prints each figure
 * beside its limit. A figure over its limit is only marked: the run goes on, and the caller gets
 * no result from it.
 */
import { basename } from 'node:path';
import { readAppFiles } from '../backend';
import { startJourneyBackend } from '../journeys/support/journeyBackend';
import { launchBrowser } from '../scripts/launchBrowser.mjs';
import { measureDecision } from './decision';
import { measureHistory } from './history';
import { measureMemory } from './memory';
import { measurePhoto } from './photo';
import { measureQuestionPage } from './questionPage';
import { measureScreenCode } from './screenCode';
import { measureSearch } from './search';
import { measureFirstStart, measureLaterStart } from './starts';
import { measureStats } from './stats';

// Playwright attaches an inspector. V8 then parses the whole entry chunk a second time at the first
// `Error`, to find its line numbers, which takes 0.4 s that no phone spends. With this flag V8
// keeps the line numbers from the first parse.
const eagerSourcePositions = '--js-flags=--no-enable-lazy-source-positions';

function report(what: string, figure: number, limit: number, unit: 'kB' | 'ms' | '%') {
  const shown = `${Math.round(figure)} ${unit}`.padStart(9);
  // Compares the figure before rounding, so 50.3 ms against a limit of 50 prints as 50 and is
  // still marked. A figure equal to its limit passes.
  const verdict = figure > limit ? '  OVER' : '';
  console.log(`${shown} of ${limit} ${unit}  ${what}${verdict}`);
}

/** Measures every budget of docs/architecture.md and prints one line for each. */
export async function measureBudgets(appFolder: string) {
  const browser = await launchBrowser({ args: [eagerSourcePositions] });
  const backend = await startJourneyBackend('VELMORA', readAppFiles(appFolder));
  try {
    const firstStart = await measureFirstStart(browser, backend);
    report('JavaScript before the first screen (gzip)', firstStart.kilobytes, 310, 'kB');
    // Takes the first entry as the largest, so the list must come in descending order. For an
    // empty list no line is printed.
    const [largest] = measureScreenCode(appFolder);
    if (largest)
      report(
        `largest further screen (gzip), ${basename(largest.screen)}`,
        largest.kilobytes,
        60,
        'kB',
      );
    report('first screen usable, empty storage', firstStart.milliseconds, 2000, 'ms');
    report('later start, filled cache', await measureLaterStart(browser, backend), 1500, 'ms');

    // Needs no back end, because this benchmark builds and serves a page of its own.
    const { opening, keyPress } = await measureQuestionPage(browser);
    report('opening a page of 500 questions', opening, 2000, 'ms');
    report('a key press on that page', keyPress, 50, 'ms');
    report('submitting a photo of 5 MB', await measurePhoto(browser, backend), 2000, 'ms');
    const history = await measureHistory(browser, backend);
    report('opening a symptom history of 365 days', history, 1000, 'ms');
    report('opening the statistics of 400 days', await measureStats(browser, backend), 1500, 'ms');
    // Runs in this Node process rather than in a page, so no slowdown applies. The facts are 250
    // questions on each of 20 days.
    report('200 decision modules over 5,000 facts', await measureDecision(), 150, 'ms');

    const { indexing, answer } = await measureSearch(browser, backend);
    report('search: the index of 2,000 pages, with its first answer', indexing, 1500, 'ms');
    report('search: a further answer', answer, 100, 'ms');
    const memory = await measureMemory(browser, backend);
    // The limit lets the heap grow by a fifth: 50 MB after round 2 and 60 MB after round 20 give
    // exactly 120.
    report('heap after 20 rounds of the tabs, against 2 rounds', memory, 120, '%');
  } finally {
    // Reached after a failed measurement too, whose error then goes on to the caller.
    await backend.stop();
    await browser.close();
  }
}
