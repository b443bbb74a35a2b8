/*
 * Tests which language the app shows when the French texts, a script that loads separately, arrive
 * late, are missing or cannot be reached. The tests hold or refuse the requests that match
 * `catalogue`, or cut the network, and then read the language from visible names and from the
 * `lang` attribute of the page. Further tests cover a shared article under other browser languages
 * and the library without a network.
 */
import type { Page } from 'playwright-core';
import { holdRequests } from './support/holdRequests';
import { expect, openApp, test } from './support/journey';
import { moveTo, press } from './support/steps';

const catalogue = '**/code/frenchCatalogue-*.js';
const homeTab = (page: Page, name: string) => page.getByRole('tab', { name });

async function choose(page: Page, language: 'English' | 'Français') {
  await moveTo(page, '/settings');
  // The patterns here and at `Confirm` fit both languages, since the screen may be in either one:
  // `^Confirm` also matches `Confirmer`.
  await press(page, /^(Language|Langue)/);
  await page.getByRole('radio', { name: language }).check();
  await press(page, /^Confirm/);
}

const expectLanguage = (page: Page, language: string) =>
  expect(page.locator('html')).toHaveAttribute('lang', language);

test('while the French texts do not arrive, the app shows the English ones', async ({ page }) => {
  const release = await holdRequests(page, catalogue);
  await openApp(page, '/home', { locale: 'fr' });
  await expect(homeTab(page, 'Home')).toBeVisible();
  await expectLanguage(page, 'en');
  release();
  await expect(homeTab(page, 'Accueil')).toBeVisible();
  await expectLanguage(page, 'fr');
});

test('French that is chosen without a network shows when the network returns', async ({
  page,
  context,
}) => {
  await openApp(page, '/settings');
  // The settings screen has to be there before the network goes, or its own code might not load.
  await expect(page.getByRole('button', { name: /^Language/ })).toBeVisible();
  await context.setOffline(true);
  await choose(page, 'Français');
  await expect(page.getByRole('radio', { name: 'Français' })).toBeChecked();
  // The choice is kept as checked, while the texts stay English until the French ones can be
  // fetched.
  await expect(page.getByRole('button', { name: 'Confirm' })).toBeVisible();
  await expectLanguage(page, 'en');
  await context.setOffline(false);
  await expect(page.getByRole('button', { name: 'Confirmer' })).toBeVisible();
});

test('missing French texts reload the page once, and are fetched again when the network returns', async ({
  page,
  context,
}) => {
  let loads = 0;
  page.on('load', () => {
    loads += 1;
  });
  await page.route(catalogue, (route) => route.fulfill({ status: 404 }));
  await openApp(page, '/home', { locale: 'fr' });
  await expect(homeTab(page, 'Home')).toBeVisible();
  // `openApp` loads /environment.js and then the screen, which reloads the page once.
  await expect.poll(() => loads).toBe(3);
  // The route goes first, so that the fetch after the reconnection succeeds. Going offline and
  // back makes the browser fire its `online` event.
  await page.unroute(catalogue);
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(homeTab(page, 'Accueil')).toBeVisible();
  // Still 3 loads, so the French texts came in without another reload.
  expect(loads).toBe(3);
});

test.for(['de', 'ar'])(
  'a shared article is marked as English, from left to right, if the browser’s language is "%s"',
  async (locale, { browser, backend }) => {
    // Playwright fixes the locale when a context is created, so each case makes its own and closes
    // it. Arabic is written from right to left, which makes the check of `dir` count.
    const context = await browser.newContext({ baseURL: backend.url, locale });
    const page = await context.newPage();
    await page.goto('/resources/clean-hands');
    await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
    await expectLanguage(page, 'en');
    await expect(page.locator('html')).toHaveAttribute('dir', 'ltr');
    await context.close();
  },
);

test('without a network, the library shows and finds its pages in the chosen language', async ({
  page,
  context,
}) => {
  const country = '/resources/library-velmora';
  const card = (name: string) => page.getByRole('link', { name });
  const openSearch = async () => {
    await card('Go to resources search page').click();
    await expect(page.getByRole('textbox')).toBeVisible();
  };
  await openApp(page, country);
  await expect(card('If you feel sick')).toBeVisible();
  await openSearch();
  await choose(page, 'Français');
  await moveTo(page, country);
  await expect(card('Si vous vous sentez malade')).toBeVisible();
  // English is chosen again while there is still a network. What follows has to work offline,
  // including the search page, which was opened once before.
  await choose(page, 'English');
  await context.setOffline(true);
  await moveTo(page, country);
  await expect(card('If you feel sick')).toBeVisible();
  await openSearch();
  await page.getByRole('textbox').fill('soap');
  await page.keyboard.press('Enter');
  await expect(card('Clean your hands')).toBeVisible();
});
