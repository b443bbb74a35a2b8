import type { Locator, Page } from 'playwright-core';

import { expect, expectAccessible, openApp, test } from './support/journey';
import { codeLoaded } from './support/preloads';
import { moveTo, press } from './support/steps';

const appError = (page: Page) => page.getByText('The application encountered an error.');

/** The loader may take room from the content, but must not lie over it. */
async function expectBelowContent(page: Page, shown: Locator) {
  await expect(shown).toBeVisible();
  await expect
    .poll(async () => {
      const content = await page.locator('[data-screen-content]').boundingBox();
      const box = await shown.boundingBox();
      return content && box && content.y + content.height <= box.y;
    })
    .toBe(true);
}

test.for(['/home', '/updates', '/notifications', '/resources/breathing'])(
  '%s says once that its content failed, and offers a retry',
  async (path, { page, backend }) => {
    backend.faults([
      { path: 'feed-items', status: 500 },
      { path: 'composition', status: 500 },
    ]);
    await openApp(page, path);
    const notice = page.getByText('This content could not be loaded.');
    await expect(notice).toBeVisible();
    await expect(appError(page)).toBeHidden();
    await expectAccessible(page);

    backend.faults([]);
    await press(page, 'Try again');
    await expect(notice).toBeHidden();
  },
);

test('the message about a failed profile and the loading disc cover no content', async ({
  page,
  backend,
}) => {
  backend.faults([{ path: '/profile/info', status: 500 }]);
  await openApp(page, '/yourstatus', { account: 'member' });
  await expectBelowContent(page, appError(page));
  await press(page, 'Dismiss');
  await expect(appError(page)).toBeHidden();

  await page.route('**/feed-items?*', () => undefined);
  await page.goto('/updates');
  await expectBelowContent(page, page.locator('[data-qa-id="spinner"]'));
});

test('a tab whose code is missing offline says so beside the tab bar, and opens by itself later', async ({
  page,
  context,
}) => {
  await page.route('**/code/StatsScreen*.js', (route) => route.abort());
  const preloaded = codeLoaded(page, 'OfflineScreen');
  await openApp(page, '/home');
  await expect(page.getByRole('tab', { name: 'Active' })).toBeVisible();
  await preloaded;
  await context.setOffline(true);
  await page.getByRole('tab', { name: 'Stats' }).click();
  await expect(page.getByText(/Please check your network connection/)).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Stats' })).toHaveAttribute('aria-selected', 'true');
  await expectAccessible(page);
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByRole('tab', { name: 'Active' })).toBeVisible();

  await page.getByRole('tab', { name: 'Stats' }).click();
  await page.unroute('**/code/StatsScreen*.js');
  await context.setOffline(false);
  await expect(page.getByRole('heading', { name: 'COVID-19 statistics' })).toBeVisible();
});

test('the screens of organisations show a failed restore, and "Try again" repeats it', async ({
  page,
  backend,
}) => {
  backend.faults([{ path: '/patient', status: 500 }]);
  await openApp(page, '/settings/registrationCodes', { account: 'member' });
  await expect(page.getByText('Your organizations could not be loaded.')).toBeVisible();
  await moveTo(page, '/settings/registrationCodes/northgate-mining');
  await expect(page.getByText('Your profile could not be loaded.')).toBeVisible();
  await expectAccessible(page);
  backend.faults([]);
  await press(page, 'Try again');
  await expect(page.getByRole('heading', { name: 'Northgate Mining' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('link', { name: 'Northgate Mining' })).toBeVisible();
});
