import type { Page } from 'playwright-core';
import { sampleAccounts } from '../backend';
import { launchBrowser } from '../scripts/launchBrowser.mjs';
import { test as base, expect, openApp } from './support/journey';
import type { JourneyBackend } from './support/journeyBackend';
import { logIn } from './support/signInSteps';

const { member, newcomer } = sampleAccounts;

/** A restored page sends a request to this path. */
const restoredPath = '/identity/restored';

const test = base
  // biome-ignore lint/correctness/noEmptyPattern: vitest reads the names of the needed fixtures from this pattern
  .extend('browser', { scope: 'worker' }, async ({}, { onCleanup }) => {
    const browser = await launchBrowser({ restoresPages: true });
    onCleanup(() => browser.close());
    return browser;
  });

/**
 * Chromium removes a page from the back/forward cache when a message of another page reaches it, or
 * when another page waits for its lock, so the app gets neither message channels nor locks.
 */
const separateFromOtherPages = (page: Page) =>
  page.addInitScript(() => {
    Reflect.deleteProperty(window, 'BroadcastChannel');
    Reflect.deleteProperty(Navigator.prototype, 'locks');
  });

/**
 * Presses a button that leads to the identity service, and waits for the page that follows. Chromium
 * removes the page that was left from the back/forward cache if JavaScript still runs in it.
 * Playwright's `click`, and its other ways of waiting, may do that. So does an app that is still
 * saving its state, so the service takes as long to answer as over a network.
 */
async function leaveBy(page: Page, button: string | RegExp, backend: JourneyBackend) {
  await page.evaluate((path) => {
    window.addEventListener('pageshow', ({ persisted }) => {
      if (persisted) navigator.sendBeacon(path);
    });
  }, restoredPath);
  backend.faults([{ path: '/identity', delayMs: 1000 }]);
  const loaded = page.waitForEvent('load');
  await page.getByRole('button', { name: button }).press('Enter');
  await loaded;
}

/**
 * Goes back to a page that was left with `leaveBy`, which the browser must restore from its
 * back/forward cache. The restored page reports this to the back end, because the app may reload it
 * at once, and then the DevTools protocol sometimes reports the reload only.
 */
async function goBack(page: Page, backend: JourneyBackend) {
  await page.evaluate(() => window.history.back());
  await expect
    .poll(() => backend.requests().some(({ path }) => path === restoredPath), {
      message:
        'This browser restores no page. A headless shell never does: set CHROMIUM_PATH to a full Chromium.',
    })
    .toBe(true);
}

test('after a sign-out, the Back button shows and sends no data of the former user', async ({
  page,
  backend,
}) => {
  await separateFromOtherPages(page);
  await openApp(page, '/menu', { account: 'member' });
  await expect(page.getByText(member.email)).toBeVisible();
  await leaveBy(page, /Logout/, backend);
  await expect(page).toHaveURL('/');
  const requestsBefore = backend.requests().length;

  await goBack(page, backend);
  await expect(page.getByRole('link', { name: 'Login' })).toBeVisible();
  await expect(page.getByText(member.email)).toBeHidden();
  const tokens = backend.requests().map(({ headers }) => headers.authorization);
  expect(tokens.slice(requestsBefore).filter(Boolean)).toEqual([]);
});

test('the Back button returns from the identity service to the login form as it was filled in', async ({
  page,
  backend,
}) => {
  await separateFromOtherPages(page);
  await openApp(page, '/login');
  await page.getByLabel('Email', { exact: true }).fill('kim@velmora.example');
  await leaveBy(page, 'Login with Google', backend);
  await expect(page.getByRole('link', { name: 'Refuse' })).toBeVisible();
  await goBack(page, backend);
  // In a restored page Playwright's locators find nothing.
  const readEmail = () => page.evaluate(() => document.querySelector('input')?.value);
  await expect.poll(() => readEmail().catch(() => '')).toBe('kim@velmora.example');
});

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
