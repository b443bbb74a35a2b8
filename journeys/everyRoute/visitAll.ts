import type { Page, Request } from 'playwright-core';
import { brokenTerms } from '../support/brokenTerms';
import { expectReadable } from '../support/expectReadable';
import { expect, expectAccessible } from '../support/journey';
import { unknownUrl, type Visit } from './visits';

const narrowestWindow = { width: 320, height: 640 };
const errorPageTitle = /Something went wrong|Un problème est survenu/;

/** Changes the URL as the browser's own buttons do, without loading the app anew. */
function navigate(page: Page, url: string) {
  return page.evaluate((target) => {
    history.pushState({ idx: history.state.idx + 1, key: crypto.randomUUID() }, '', target);
    dispatchEvent(new PopStateEvent('popstate'));
  }, url);
}

function watchRequests(page: Page): ReadonlySet<Request> {
  const open = new Set<Request>();
  page.on('request', (request) => open.add(request));
  // Not "requestfinished", which is never emitted if the page leaves a body unread, such as that of
  // a video.
  page.on('response', (response) => open.delete(response.request()));
  page.on('requestfailed', (request) => open.delete(request));
  return open;
}

/**
 * Waits until there are no open requests or spinners, and the text of the page has stopped
 * changing.
 */
async function settle(page: Page, openRequests: ReadonlySet<Request>) {
  let earlierText = '';
  async function progress() {
    const spinners = await page.locator('[data-qa-id=spinner]:visible').count();
    const text = await page.locator('body').innerText();
    const hasSteadyText = text !== '' && text === earlierText;
    earlierText = text;
    return { hasSteadyText, spinners, requests: [...openRequests].map((open) => open.url()) };
  }
  await expect
    .poll(progress, { intervals: [50] })
    .toEqual({ hasSteadyText: true, spinners: 0, requests: [] });
}

async function expectSound(page: Page, { url, leadsTo }: Visit) {
  await expect(page).toHaveURL(({ pathname }) =>
    leadsTo ? leadsTo.test(pathname) : pathname === url.split('?')[0],
  );
  expect(await page.getByText(errorPageTitle).count(), 'error pages').toBe(0);
  const notFoundPictures = await page.getByRole('img', { name: /404/ }).count();
  expect(notFoundPictures, 'not-found pages').toBe(url === unknownUrl ? 1 : 0);
  const width = await page.evaluate(() => document.documentElement.scrollWidth);
  expect(width, 'width of the page').toBeLessThanOrEqual(narrowestWindow.width);
  expect(await brokenTerms(page), 'terms that break at a hyphen').toEqual([]);
  await expectAccessible(page);
}

/** Opens one URL after the other in the running app, and reports the faults of all at the end. */
export async function visitAll(page: Page, visits: Visit[]) {
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(`${page.url()}\n${error.stack}`));
  const openRequests = watchRequests(page);
  await page.setViewportSize(narrowestWindow);
  await settle(page, openRequests);

  for (const visit of visits) {
    try {
      await navigate(page, visit.url);
      await settle(page, openRequests);
      await expectSound(page, visit);
      await expectReadable(page);
      await visit.leave?.(page);
    } catch (error) {
      faults.push(`${visit.url}\n${error}`);
      // Loads the app again, because an error page would stay for all later visits.
      await page.goto('/menu');
      await settle(page, openRequests);
    }
  }
  expect(faults.join('\n\n')).toBe('');
}
