import { expect, openApp, test } from './support/journey';

test('each first choice lasts, even if the page is reloaded at once', async ({ page }) => {
  await page.goto('/home');
  await page.getByLabel('English').check();
  await page.getByRole('button', { name: 'Confirm / Confirmer' }).click();
  await page.reload();
  await page.getByLabel('Province or territory').selectOption('VM-GL');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Next' })).toBeVisible();
});

test('a browser that lets nothing be stored hears that it does not fit', async ({ page }) => {
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'sessionStorage', 'indexedDB']) {
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException('closed', 'SecurityError');
        },
      });
    }
  });
  await page.goto('/home');
  await expect(page.getByText('Please update your browser version.')).toBeVisible();
});

test('the app starts although stored lists and objects hold something else', async ({ page }) => {
  const state: object = {
    notificationSettings: null,
    responseIndex: [],
    facts: {},
    audience: 'web',
  };
  await openApp(page, '/home', {
    state,
    appStorage: { 'persist:unread': JSON.stringify({ unreadFeedItems: 'null' }) },
  });
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  await page.goto('/updates');
  await expect(page.getByRole('article').first()).toBeVisible();
});
