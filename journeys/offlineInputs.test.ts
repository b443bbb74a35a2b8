/*
 * These journeys cut the network, or just the request for one module, once the app has opened, and
 * check what still works. The first waits until the code requests have ended, goes offline and
 * steps through the questionnaire's pages, noting input modules that the app asks for too late.
 * The others abort a module's request or leave it unanswered, then go back, leave or submit.
 * Listeners and routes are in place before the step that sends the request, because Playwright
 * reports only events that happen after a listener is added.
 */
import { readdirSync } from 'node:fs';
import { parse } from 'node:path';
import { expect, openApp, test } from './support/journey';
import { reportedAnswers } from './support/reportedAnswers';
import { answer, heading, openPage, press } from './support/steps';

/**
 * Holds base names without extension, so a file "Foo.tsx" anywhere below the folder counts as
 * "Foo" and can be compared with the name in a request's URL.
 */
const inputModules = new Set(
  readdirSync('src/inputs', { recursive: true, encoding: 'utf8' }).map((file) => parse(file).name),
);

test('a questionnaire that is open shows the inputs of all its pages without a network', async ({
  page,
}) => {
  // Keyed by the request object, so two requests for one URL count separately. A request that
  // fails is not removed, and the poll below would then time out.
  const underWay = new Set<unknown>();
  page.on('request', (request) => request.url().includes('/code/') && underWay.add(request));
  page.on('requestfinished', (request) => underWay.delete(request));
  await openApp(page, '/action/health-history');
  await expect(page.getByRole('textbox', { name: /doctor’s phone/ })).toBeVisible();
  await expect.poll(() => underWay.size).toBe(0);

  const missed: string[] = [];
  await page.context().setOffline(true);
  page.on('requestfailed', (request) => {
    // Takes the word characters before the first hyphen: "/code/Foo-a1.js" gives "Foo". Without a
    // match, the empty array leaves the module undefined.
    const [, module] = /\/code\/(\w+)-/.exec(request.url()) ?? [];
    // Requests for the code of other screens, which the app preloads at the same time, may fail.
    if (module && inputModules.has(module)) missed.push(module);
  });
  const pages = page.locator('select', { hasText: 'Everyday life' });
  const count = await pages.getByRole('option').count();
  // Without this minimum, a list with no further options would skip the loop and the test would
  // pass unproved.
  expect(count).toBeGreaterThan(3);
  for (let index = 1; index < count; index += 1) {
    // Skips the page with the rich text editor, whose code loads only when its question shows.
    const title = await pages.getByRole('option').nth(index).textContent();
    if (title?.includes('Show and describe')) continue;
    await pages.selectOption({ index });
    await expect(page).toHaveURL(new RegExp(`page=${index}`));
    await expect(page.locator('main').getByText('Loading...', { exact: true })).toHaveCount(0);
  }
  expect(missed).toEqual([]);
});

test('a questionnaire can be sent even if the code of its text editor cannot be loaded', async ({
  page,
  backend,
}) => {
  await openApp(page, '/action/health-history?from=/settings/location');
  await page.getByRole('textbox', { name: /doctor’s phone/ }).fill('202 555 0199');
  await page.route('**/code/RichTextEditor*', (route) => route.abort());
  await openPage(page, 'Show and describe');
  await expect(page.getByRole('alert')).toHaveText(/could not be loaded/);
  await press(page, 'Submit');
  expect(await reportedAnswers(backend)).toHaveProperty('doctor-phone');
});

test('a guided tour whose code cannot be loaded blocks nothing, and is not stored as done', async ({
  page,
  backend,
}) => {
  await openApp(page, '/action/clinic-visit', { account: 'member' });
  await answer(page, { 'first visit': 'Yes' });
  const failure = page.waitForEvent('requestfailed');
  await page.route('**/code/tours-*', (route) => route.abort());
  await press(page, 'Next');
  await failure;
  // With force, Playwright skips its checks that the radio button can be reached.
  await page.getByRole('radio', { name: 'mild pain' }).check({ force: true });
  await press(page, 'Back');
  await expect(page.getByRole('radio', { name: 'Yes' })).toBeChecked();
  expect(backend.requests().filter(({ path }) => path.endsWith('usertour'))).toEqual([]);
});

test('a guided tour whose code is still loading when the person leaves is not stored as done', async ({
  page,
}) => {
  await openApp(page, '/action/clinic-visit?from=/settings/location', { account: 'member' });
  await answer(page, { 'first visit': 'Yes' });
  const request = page.waitForRequest('**/code/tours-*');
  // A handler that neither answers, continues nor aborts keeps the request pending, so the tour's
  // code is still loading when the page is left.
  await page.route('**/code/tours-*', () => {});
  const sent: string[] = [];
  page.on('request', (next) => sent.push(next.url()));
  await press(page, 'Next');
  await request;
  await press(page, 'Back to the previous page');
  await expect(heading(page, 'Location')).toBeVisible();
  expect(sent.filter((url) => url.endsWith('/usertour'))).toEqual([]);
});
