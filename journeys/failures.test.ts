/*
 * Makes requests or parts of the app's code fail, and checks what the user sees and how the app
 * gets out of it. Server errors come from `backend.faults`, where an empty list ends them, while
 * missing code and stalled requests come from Playwright routes or `holdRequests`. Where a test
 * lifts its fault again, the screen has to recover, either through "Try again" or by itself.
 */
import type { Locator, Page } from 'playwright-core';
import { describe } from 'vitest';
import { selfCheckConstants } from '../backend/appConstants';
import { control, page as pageOf, question } from '../backend/data/questionnaires/items';
import { holdRequests } from './support/holdRequests';
import { expect, expectAccessible, openApp, test } from './support/journey';
import { codeLoaded } from './support/preloads';
import { profilePath, profileWith } from './support/profileWith';
import { answer, answerCheckIn, moveTo, press } from './support/steps';

const appError = (page: Page) => page.getByText('The application encountered an error.');

/** The loader may take room from the content, but must not lie over it. */
async function expectBelowContent(page: Page, shown: Locator) {
  await expect(shown).toBeVisible();
  await expect
    .poll(async () => {
      // Polled, because the layout may still be moving. An element that is not visible has no box,
      // which counts as not yet below. Content from y = 0 with a height of 500 passes if the
      // message starts at 500, and fails at 499.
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
    // Two endpoints fail, but the message may appear only once: Playwright rejects the assertion
    // below if the locator matches several elements.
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
  // This screen restores no data. A restore would fetch the profile again, and report it again.
  await openApp(page, '/settings', { account: 'member' });
  await expectBelowContent(page, appError(page));
  await press(page, 'Dismiss');
  await expect(appError(page)).toBeHidden();

  // The handler neither answers nor continues the request, so the feed stays pending and the
  // spinner stays on screen to be measured.
  await page.route('**/feed-items?*', () => undefined);
  await page.goto('/updates');
  await expectBelowContent(page, page.locator('[data-qa-id="spinner"]'));
});

test('a tab whose code is missing offline says so beside the tab bar, and opens by itself later', async ({
  page,
  context,
}) => {
  await page.route('**/code/StatsScreen*.js', (route) => route.abort());
  // Set up before the app opens, so that the load is not missed. It is awaited before the
  // connection goes, because the offline screen could not fetch its own code afterwards.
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

  // Returns to the failed tab while still offline. No click follows, so the screen has to open by
  // itself once the connection is back.
  await page.getByRole('tab', { name: 'Stats' }).click();
  // Comes before the connection returns, as a new attempt to load the code would otherwise be
  // aborted too.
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
  // "Try again" was pressed on the screen of one organisation, yet the list behind it must have
  // recovered as well.
  await page.goBack();
  await expect(page.getByRole('link', { name: 'Northgate Mining' })).toBeVisible();
});

describe('in the edition SOLVANE', () => {
  test.override({ brand: 'SOLVANE' });

  test('a status check-in keeps its answers if the code of its introduction is missing', async ({
    page,
  }) => {
    // The request is held while the questions are answered and fails only at `loseCode()`, so the
    // failure meets a check-in that already has answers.
    const loseCode = await holdRequests(page, '**/code/OnboardRiskStatus*.js', {
      outcome: 'abort',
    });
    await openApp(page, selfCheckConstants.STATUS_CHECK_IN_LINK);
    await answerCheckIn(page, 'No');
    // Listens before the request is let go, since the event could otherwise pass unheard.
    const failure = page.waitForEvent('requestfailed');
    loseCode();
    await failure;
    await press(page, 'Submit');
    await expect(page.getByText('You have a Green Status')).toBeVisible();
  });
});

test('the questions open only once the code of their submit has loaded', async ({ page }) => {
  const code = '**/code/submitResponse*.js';
  // Only the first attempt to load the code fails, so the questions can open after a further one.
  await page.route(code, (route) => route.abort(), { times: 1 });
  await openApp(page, selfCheckConstants.SELF_ASSESSMENT_LINK, {
    state: { postalCode: 'G1A 1A1' },
  });
  await answer(page, { 'any of these signs': 'Yes' });
  // A newer release may replace the code while somebody answers.
  await page.route(code, (route) => route.abort());
  // The code is blocked again by now, so the recommendation can appear only if the code was loaded
  // before the answer was given.
  await press(page, 'Submit');
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Our recommendation:');
});

test('the message about a failed submit goes while the answers are sent once more', async ({
  page,
  backend,
}) => {
  // Submitting a postal code with this sync id triggers the look-up that is held below.
  const home = question('home', 'string', 'Where do you live?', {
    syncId: selfCheckConstants.POSTAL_CODE_SYNC_CODE,
    extension: [control('postalCode')],
  });
  backend.data(profileWith('Your health', [pageOf('you', 'You', [home])]));
  const endLookUp = await holdRequests(page, '**/postalCodeAudience?*');
  await openApp(page, profilePath);
  await page.getByRole('textbox', { name: 'Where do you live?' }).fill('G1A 1A1');
  // The device has no memory left for a copy of the answers.
  await page.evaluate(() => {
    // The first submit fails because copying throws. The original function is kept, so that
    // `freeMemory` can put it back.
    const copy = window.structuredClone;
    const fail = () => {
      throw new RangeError('Out of memory');
    };
    Object.assign(window, {
      structuredClone: fail,
      // Placed on `window`, because the later `evaluate` is a separate call and cannot reach the
      // variable `copy`.
      freeMemory: () => Object.assign(window, { structuredClone: copy }),
    });
  });
  await press(page, 'Submit');
  const message = page.getByText('Your answers could not be submitted.');
  await expect(message).toBeVisible();
  await expectAccessible(page);

  await page.evaluate('freeMemory()');
  // Once this request is out, it stays held, so the second submit is still under way while the
  // message is checked.
  const lookUp = page.waitForRequest('**/postalCodeAudience?*');
  await press(page, 'Try again');
  await lookUp;
  // The app gives up the look-up after ten seconds, and the message must be gone before.
  await expect(message).toBeHidden({ timeout: 5000 });
  endLookUp();
  await expect(page).toHaveURL('/settings/location');
});
