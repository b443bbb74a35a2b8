/*
 * Checks the way into the self-checks: the hub with its introductions, the question for a location
 * that comes before a check, and links that lead straight to a place in the app. The location
 * tests follow one path, from the start link past the reasons for sharing to the heading of the
 * assessment, and differ in the choice made on the way. The screens are also checked for
 * accessibility in three editions.
 */
import type { Page } from 'playwright-core';
import { describe } from 'vitest';
import { selfCheckConstants } from '../backend/appConstants';
import { expect, expectAccessible, openApp, test } from './support/journey';
import { tabTo } from './support/steps';

const upgraded = { appUpgrade: true, symptomTracker: true };

const screens = [
  { path: '/selfcheck', locale: 'en', name: 'Self-Check' },
  { path: '/selfcheck', locale: 'fr', name: 'Évaluation' },
  { path: '/selfcheck/selfAssessment', locale: 'en', name: 'Self-Assessment' },
  {
    path: '/selfcheck/shareLocation',
    locale: 'en',
    name: 'Help your community respond to the COVID-19 crisis',
  },
  {
    path: '/selfcheck/postalCode',
    locale: 'fr',
    name: 'Communiquer vos données de localisation',
  },
] as const;

describe.each(['VELMORA', 'EV', 'SOLVANE'] as const)('in the edition %s', (brand) => {
  test.override({ brand });

  test('the self-check screens are accessible', async ({ page }) => {
    await page.setViewportSize({ width: 360, height: 740 });
    for (const { path, locale, name } of screens) {
      await openApp(page, path, { locale });
      // The heading shows that the right screen has loaded in the right language. Without this
      // wait the accessibility check could run on a page that is still loading.
      await expect(page.getByRole('heading', { level: 1, name })).toBeVisible();
      await expectAccessible(page);
    }
  });
});

describe('in the maker’s edition', () => {
  test.override({ brand: 'SOLVANE' });

  test('the symptom tracker and the self-assessment each have an introduction', async ({
    page,
  }) => {
    await openApp(page, '/selfcheck');
    await page.getByRole('link', { name: /^Symptom Tracker/ }).click();
    await expect(page.getByRole('link', { name: 'Report your Symptoms' })).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('link', { name: /^Self-Assessment/ }).click();
    await expect(page.getByRole('link', { name: 'Complete Self-Assessment' })).toBeVisible();
  });
});

describe('a check that needs a location', () => {
  const start = (page: Page) => page.getByRole('link', { name: 'Complete Self-Assessment' });
  const reasons = (page: Page) => page.getByRole('heading', { name: /^Help your community/ });
  const leave = (page: Page) => page.getByRole('button', { name: 'Back to the previous page' });
  const assessment = (page: Page) =>
    page.getByRole('heading', { level: 1, name: 'Self-Assessment' });

  // The check is started three times. “Ask me later” holds for one start only, so the second start
  // asks again; after “Do not ask me again” the third goes straight to the assessment.
  test('asks for the location each time, until the person declines for good', async ({ page }) => {
    await openApp(page, '/selfcheck');
    await start(page).click();
    await page.getByRole('link', { name: 'Ask me later' }).click();
    await expect(assessment(page)).toBeVisible();

    await leave(page).click();
    await start(page).click();
    await page.getByRole('link', { name: 'Do not ask me again' }).click();
    await expect(assessment(page)).toBeVisible();

    await leave(page).click();
    await start(page).click();
    await expect(assessment(page)).toBeVisible();
  });

  test('can be started by keyboard alone, after a postal code is entered', async ({ page }) => {
    await openApp(page, '/selfcheck');
    await expect(start(page)).toBeVisible();
    await tabTo(page, start(page));
    await page.keyboard.press('Enter');
    await expect(reasons(page)).toBeVisible();
    await tabTo(page, page.getByRole('link', { name: 'Enter location details' }));
    await page.keyboard.press('Enter');

    // Without a postal code the way on is a disabled button. Once there is one, it is a link,
    // which is why the role differs further down.
    await expect(page.getByRole('button', { name: 'Continue to check-in' })).toBeDisabled();
    await tabTo(page, page.getByRole('button', { name: 'Add postal code' }));
    await page.keyboard.press('Enter');
    await tabTo(page, page.getByLabel('Add postal code'));
    // Typed in small letters and without a space, the code is still accepted and shown as D1F 2Q3.
    await page.keyboard.type('d1f2q3');
    await page.keyboard.press('Enter');
    // A dialog that is only hidden would still be counted here, so it must be gone from the page
    // before the focus is checked.
    await expect(page.getByRole('dialog', { includeHidden: true })).toHaveCount(0);
    // Closing the dialog moves the focus to the new entry, and removing the entry moves it back to
    // the add button. If the focus were lost, a keyboard user would have to start again from the
    // top.
    await expect(page.locator(':focus')).toContainText('D1F 2Q3');
    await page.getByRole('button', { name: 'Remove Postal Code' }).press('Enter');
    await expect(page.locator(':focus')).toContainText('Add postal code');
    await page.getByRole('button', { name: 'Add postal code' }).press('Enter');
    await page.getByLabel('Add postal code').fill('D1F 2Q3');
    await page.keyboard.press('Enter');
    await tabTo(page, page.getByRole('link', { name: 'Continue to check-in' }));
    await page.keyboard.press('Enter');
    await expect(assessment(page)).toBeVisible();
    await expect(page).toHaveURL(selfCheckConstants.SELF_ASSESSMENT_LINK);
  });

  test('asks only for a postal code if the check does not use the device’s position', async ({
    page,
  }) => {
    await openApp(page, selfCheckConstants.COMBINED_CHECK_IN_LINK);
    await expect(page.getByText('Please share your postal code')).toBeVisible();
    await page.getByRole('link', { name: 'Enter location details' }).click();
    await expect(page.getByRole('button', { name: 'Add postal code' })).toBeVisible();
    // A missing element counts as hidden too, so this means something only after the button above
    // has appeared.
    await expect(page.getByRole('switch')).toBeHidden();
    await page.getByRole('link', { name: 'Skip sharing location details' }).click();
    // The choice to skip is carried in the URL. It is joined with `&`, since the link already has
    // a query.
    await expect(page).toHaveURL(
      `${selfCheckConstants.COMBINED_CHECK_IN_LINK}&askLocationLater=true`,
    );
  });
});

test('the URL of a check that does not exist shows the message about a broken link', async ({
  page,
}) => {
  await openApp(page, '/action/unknown');
  await expect(
    page.getByText(
      'The link you clicked may be broken or the page may have been removed or renamed.',
    ),
  ).toBeVisible();
});

test('the link of the daily reminder scrolls to the symptom tracker', async ({ page, backend }) => {
  backend.data({ appConfig: { features: upgraded } });
  // The window is kept low, so that the tracker is unlikely to be near the top unless the page has
  // scrolled.
  await page.setViewportSize({ width: 360, height: 480 });
  await openApp(page, '/selfcheck?jumpToTracker', { state: { appConfig: { features: upgraded } } });
  // The position is measured from the top of the window, not of the page, so it shrinks as the
  // page scrolls. It must end up in the upper half, under 240 of 480 pixels.
  const distanceFromTop = async () =>
    (await page.getByRole('heading', { name: 'Symptom Tracker' }).boundingBox())?.y;
  await expect.poll(distanceFromTop).toBeLessThan(240);
});

test('an alert that is dismissed on the self-check screen is hidden on the home screen too', async ({
  page,
}) => {
  await openApp(page, '/selfcheck', { province: 'VM-GL' });
  const alerts = page.getByRole('region', { name: 'Alerts' });
  await alerts.getByRole('button', { name: /^Dismiss: / }).click();
  await expect(alerts).toBeHidden();

  await page.getByRole('tab', { name: 'Home' }).click();
  // The home screen has to be selected first. Otherwise the next line could pass on the self-check
  // screen, where the alert is already gone.
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await expect(alerts).toBeHidden();
});
