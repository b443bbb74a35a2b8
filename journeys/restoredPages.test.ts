import type { Page } from 'playwright-core';
import { sampleAccounts } from '../backend';
import { launchBrowser } from '../scripts/launchBrowser.mjs';
import { test as base, expect, openApp } from './support/journey';
import { logIn } from './support/signInSteps';

const { member, newcomer } = sampleAccounts;

const test = base
  // biome-ignore lint/correctness/noEmptyPattern: vitest reads the names of the needed fixtures from this pattern
  .extend('browser', { scope: 'worker' }, async ({}, { onCleanup }) => {
    // Omits the flag with which Playwright disables the back/forward cache.
    const browser = await launchBrowser([], ['--disable-back-forward-cache']);
    onCleanup(() => browser.close());
    return browser;
  });

/** Stores the path of the page that the browser restores from its back/forward cache. */
const noteRestoredPath = (page: Page) =>
  page.addInitScript(() => {
    // Chromium removes a page from the back/forward cache when a message of another page reaches
    // it.
    Reflect.deleteProperty(window, 'BroadcastChannel');
    addEventListener('pageshow', ({ persisted }) => {
      if (persisted) sessionStorage.setItem('restored', window.location.pathname);
    });
  });

const restoredPath = (page: Page) => page.evaluate(() => sessionStorage.getItem('restored'));

const goBack = (page: Page) => page.evaluate(() => window.history.back());

/** For tests that need a restored page: on a busy machine, Chromium sometimes restores none. */
const retried = { retry: 5 };

test(
  'after a sign-out, the Back button shows and sends no data of the former user',
  retried,
  async ({ page, backend }) => {
    await noteRestoredPath(page);
    await openApp(page, '/menu', { account: 'member' });
    await expect(page.getByText(member.email)).toBeVisible();
    await page.getByRole('button', { name: /Logout/ }).click();
    await expect(page).toHaveURL('/');
    const requestsBefore = backend.requests().length;

    await goBack(page);
    await expect(page.getByRole('link', { name: 'Login' })).toBeVisible();
    expect(await restoredPath(page)).toBe('/menu');
    await expect(page.getByText(member.email)).toBeHidden();
    const tokens = backend.requests().map(({ headers }) => headers.authorization);
    expect(tokens.slice(requestsBefore).filter(Boolean)).toEqual([]);
  },
);

test(
  'the Back button returns from the identity service to the login form as it was filled in',
  retried,
  async ({ page }) => {
    await noteRestoredPath(page);
    await openApp(page, '/login');
    await page.getByLabel('Email', { exact: true }).fill('kim@velmora.example');
    await page.getByRole('button', { name: 'Login with Google' }).click();
    await expect(page.getByRole('link', { name: 'Refuse' })).toBeVisible();
    await goBack(page);
    // In a restored page Playwright's locators find nothing.
    const readEmail = () => page.evaluate(() => document.querySelector('input')?.value);
    await expect.poll(() => readEmail().catch(() => '')).toBe('kim@velmora.example');
    expect(await restoredPath(page)).toBe('/login');
  },
);

test('the next user’s data is restored in a tab that showed another site during the sign-out', async ({
  page,
  context,
  backend,
}) => {
  await openApp(page, '/login?redirect=/menu');
  await logIn(page, newcomer.email);
  await expect(page.getByText(newcomer.email)).toBeVisible();
  await page.goto('/identity/mail');
  const otherTab = await context.newPage();
  await otherTab.goto('/menu');
  await otherTab.getByRole('button', { name: /Logout/ }).click();
  await expect(otherTab).toHaveURL('/');

  await page.goto('/login?redirect=/menu');
  await logIn(page, member.email);
  await expect(page.getByText(member.email)).toBeVisible();
  expect(backend.requests().map(({ query }) => query._id)).toContain('member-own');
});
