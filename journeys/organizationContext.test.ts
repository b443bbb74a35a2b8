/*
 * These journeys check how an organisation shapes the app: its colours and logo, its selection by
 * a task id in the URL, and the token for its stored pictures. They read the result from the
 * rendered page and from the paths that the backend recorded. Data for the backend is set before
 * the app opens, because the page loads it from there.
 */
import type { Page } from 'playwright-core';
import { describe } from 'vitest';
import { northgateMining } from '../backend/data/organizations';
import { expect, expectAccessible, openApp, test } from './support/journey';
import type { JourneyBackend } from './support/journeyBackend';

/**
 * The same colour as #7a0019 in the theme below (7a is 122, 19 is 25), written the way browsers
 * report computed colours.
 */
const northgateRed = 'rgb(122, 0, 25)';

const header = (page: Page) => page.getByRole('banner').first();
const logo = (page: Page) => header(page).locator('img').first();

/**
 * Keeps order and repeats, so a length of one means a single request.
 */
const pathsWith = (backend: JourneyBackend, part: string) =>
  backend
    .requests()
    .map(({ path }) => path)
    .filter((path) => path.includes(part));

describe('in the maker’s edition', () => {
  test.override({ brand: 'SOLVANE' });

  test('a member sees the colours of the organisation, a visitor those of the edition', async ({
    page,
    backend,
  }) => {
    await openApp(page, '/home');
    await expect(logo(page)).toHaveAttribute('src', /company/);
    await expect(header(page)).not.toHaveCSS('background-color', northgateRed);
    expect(pathsWith(backend, 'downloadToken')).toEqual([]);

    // The server may write null for what a theme leaves out.
    const theme = { palette: { primary: { main: '#7a0019' }, text: null, background: null } };
    const preference = { ...northgateMining.preference, theme };
    backend.data({ organizations: [{ ...northgateMining, preference }] });
    await openApp(page, '/home', { account: 'member' });
    await expect(logo(page)).toHaveAttribute('src', /northgate/);
    await expect(header(page)).toHaveCSS('background-color', northgateRed);
    await expectAccessible(page);
    await expect.poll(() => pathsWith(backend, 'downloadToken')).toHaveLength(1);
  });

  test('a URL with a task id selects the task’s organisation, and cannot request another API path', async ({
    page,
    backend,
  }) => {
    await openApp(page, '/home?taskId=t1', { account: 'member' });
    await expect
      .poll(() => page.evaluate(() => localStorage.getItem('LS_APP_CONTEXT_ORGANIZATION')))
      .toContain('Harbour Schools');
    await expect(logo(page)).toHaveAttribute('src', /company/);

    await page.goto('/home?taskId=..%2Fx');
    // "..%2Fx" decodes to "../x", which would climb out of Task/ if it went into the path as it
    // is. The slash has to stay encoded so that the id remains one segment. The first entry comes
    // from the visit with t1.
    await expect
      .poll(() => pathsWith(backend, 'hospital'))
      .toEqual(['/api/v1/Task/t1/hospital', '/api/v1/Task/..%2Fx/hospital']);
  });

  test('a stored picture loads with the download token', async ({ page }) => {
    // Stored files load only when they come near the viewport.
    await page.setViewportSize({ width: 390, height: 2000 });
    await openApp(page, '/resources/breathing', { account: 'member' });
    const picture = page.locator('img[src*="/fresh-air/view/"]');
    await expect(picture).toHaveAttribute('src', /\?token=/);
    // An image that has not loaded has a natural width of 0, so this shows that the file really
    // arrived.
    await expect(picture).not.toHaveJSProperty('naturalWidth', 0);
  });
});
