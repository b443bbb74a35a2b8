/*
 * These journeys follow a person's membership of an organisation: joining by code, editing the
 * profile, leaving, and having organisations and status restored on a later visit. The steps build
 * on each other within a test, so a later assertion relies on the codes and details entered before
 * it. Replies are held back or made to fail at chosen moments, and the backend's recorded requests
 * show how often a restore ran and what was sent.
 */
import type { Page } from 'playwright-core';
import { describe } from 'vitest';
import { selfCheckConstants } from '../backend/appConstants';
import { holdRequests } from './support/holdRequests';
import { expect, expectAccessible, openApp, test } from './support/journey';
import type { JourneyBackend } from './support/journeyBackend';
import { consentAndSignUp, openMail, waitForRestore } from './support/signInSteps';

/**
 * Playwright otherwise matches part of a name and ignores case, so buttons are looked up by their
 * full name. The two helpers below accept a part.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const textbox = (page: Page, name: string) => page.getByRole('textbox', { name });
const checkbox = (page: Page, name: string) => page.getByRole('checkbox', { name });

async function enterCode(page: Page, code: string) {
  await textbox(page, 'Registration code').fill(code);
  await page.keyboard.press('Enter');
}

async function chooseFromMenu(page: Page, name: string) {
  await button(page, 'Organization options').click();
  await page.getByRole('menuitem', { name }).click();
}

/**
 * The method matters because the app also sends data to a path with this ending; only the reads
 * count as restores.
 */
const restores = (backend: JourneyBackend) =>
  backend.requests().filter(({ method, path }) => method === 'GET' && path.endsWith('/deviceInfo'));

test('a newcomer joins an organisation, edits the profile and leaves', async ({
  page,
  context,
  backend,
}) => {
  await openApp(page, '/settings/registrationCodes', { account: 'newcomer' });
  await button(page, 'Enter Code').click();
  await enterCode(page, 'NORTH9');
  await expect(
    page.getByText('Invalid code. Try again or contact your organization.'),
  ).toBeVisible();
  // Keeps the lookup waiting long enough for the loading image to be seen; calling the returned
  // function lets the reply through.
  const answer = await holdRequests(page, '**/registrationCode/**');
  await enterCode(page, 'NORTH1');
  await expect(page.getByRole('dialog').getByRole('img', { name: 'Loading' })).toBeVisible();
  answer();
  await expect(page.getByRole('dialog', { name: /want to join.*Northgate Mining/ })).toBeVisible();
  await button(page, 'Confirm').click();

  await expect(checkbox(page, 'Night shift')).toBeChecked();
  // The group is preset and locked while joining. It can be changed later through "Edit Profile",
  // as the steps below do.
  await expect(checkbox(page, 'Night shift')).toBeDisabled();
  await expect(checkbox(page, 'Old quarry')).toBeHidden();
  await textbox(page, 'Email').fill('ada@northgate');
  await button(page, 'Confirm').click();
  // The two messages belong to the empty first and last names. The address has text but no full
  // domain, so it gets its own message, and the focus goes to the first field with an error.
  await expect(page.getByText('Required')).toHaveCount(2);
  await expect(page.getByText('Invalid email')).toBeVisible();
  await expect(textbox(page, 'First name')).toBeFocused();
  await expectAccessible(page);
  await textbox(page, 'First name').fill('Ada');
  await textbox(page, 'Last name').fill('Roy');
  await textbox(page, 'Email').fill('ada@northgate.example');
  // Lets the profile request fail for now. The app gets the organisation's preferences with the
  // profile, so it has to work without them.
  backend.faults([{ path: 'profile/info', status: 500 }]);
  await button(page, 'Confirm').click();
  await button(page, 'Add another organization').click();
  await expect(page.getByRole('main').getByText('Northgate Mining')).toBeVisible();
  // An empty list ends the failure. Going offline and online again then raises the browser's
  // connection events without a reload, and the details expected below have to be there
  // afterwards.
  backend.faults([]);
  await context.setOffline(true);
  await context.setOffline(false);

  await button(page, 'Enter Code').click();
  // A second code for an organisation that was already joined adds to the membership: "Night
  // shift" is still listed afterwards, next to "North pit".
  await enterCode(page, 'NORTH2');
  await expect(page.getByText('You have already joined')).toBeVisible();
  await button(page, 'Confirm').click();
  const profile = page.getByRole('definition');
  // A list makes Playwright compare the number and order of the entries as well as their texts.
  await expect(profile).toHaveText([
    'Ada Roy',
    'ada@northgate.example',
    'Night shift',
    'North pit',
  ]);
  await expect(page.getByText('update your status every 24 hours')).toBeVisible();
  await expectAccessible(page);

  await chooseFromMenu(page, 'Edit Profile');
  await textbox(page, 'Last name').fill('Roy-Tremblay');
  await checkbox(page, 'Night shift').uncheck();
  await checkbox(page, 'Day shift').check();
  await button(page, 'Confirm').click();
  const edited = ['Ada Roy-Tremblay', 'ada@northgate.example', 'Day shift', 'North pit'];
  await expect(profile).toHaveText(edited);
  // The same list is expected before and after the reload, so the edit can't exist only in the
  // open page.
  await page.reload();
  await expect(profile).toHaveText(edited);

  // Leaving has to work even if the profile can't be fetched, and the organisation must still
  // disappear from the list.
  backend.faults([{ path: 'profile/info', status: 500 }]);
  await chooseFromMenu(page, 'Leave Organization');
  await button(page, 'Confirm').click();
  await expect(page.getByText('You are no longer part of Northgate Mining.')).toBeVisible();
  await button(page, 'Add another organization').click();
  await expect(button(page, 'Enter Code')).toBeVisible();
  await expect(page.getByText('Northgate Mining')).toBeHidden();
});

test('a code entered while signed out is kept until a new account has confirmed its address', async ({
  page,
  context,
}) => {
  await openApp(page, '/settings/registrationCodes');
  await button(page, 'Enter Code').click();
  await enterCode(page, 'NORTH1');
  const confirmation = page.getByRole('dialog', { name: /want to join.*Northgate Mining/ });
  await expect(confirmation).toContainText('You need to be logged in');
  // Signed out, the dialog offers a login link in place of the button, so nobody can join without
  // an account.
  await expect(button(page, 'Confirm')).toBeHidden();
  await expectAccessible(page);
  await confirmation.getByRole('link', { name: 'Login' }).click();
  await page.getByRole('link', { name: 'Sign Up' }).click();
  await consentAndSignUp(page, 'ada@velmora.example');

  await expect(page.getByText('ada@velmora.example')).toBeVisible();
  const mailTab = await context.newPage();
  await openMail(mailTab, 'Verify your email address');
  await button(mailTab, 'Continue').click();
  // The code was typed in the first tab before the account existed. The dialog in the tab opened
  // from the mail shows that it outlasted both the sign-up and the change of tab.
  const inMailTab = mailTab.getByRole('dialog', { name: /want to join.*Northgate Mining/ });
  await inMailTab.getByRole('button', { name: 'Confirm' }).click();
  await expect(textbox(mailTab, 'First name')).toBeVisible();
});

describe("in the maker's edition", () => {
  test.override({ brand: 'SOLVANE' });

  test('a member’s organisations and status are restored at most once an hour', async ({
    page,
    backend,
  }) => {
    await openApp(page, '/home', { account: 'member', province: 'VM-BR' });
    await expect(page.getByText(/required every 24 hours/)).toBeVisible();
    await expect(page.getByRole('img', { name: 'You have a Green Status' })).toBeVisible();
    // Loading another page would cut off a restore that is still running, so the test lets it end
    // first.
    await waitForRestore(page);
    await page.goto('/selfcheck');
    await expect(page.getByRole('heading', { name: 'Self-Check' })).toBeVisible();
    await page.goto('/settings');
    await expect(page.getByRole('link', { name: /Location/ })).toContainText('Brisemont');
    await page.getByRole('link', { name: /Registration codes/ }).click();
    await expect(page.getByText('Harbour Schools')).toBeVisible();
    // The app was loaded three times by now, yet it restored only once.
    expect(restores(backend)).toHaveLength(1);

    // Session storage outlives a page load in the same tab. A time more than an hour back makes
    // the next load restore again, which raises the count from one to two.
    await page.evaluate(() => sessionStorage.setItem('lastRestore', '2021-01-01T00:00:00Z'));
    await page.goto('/selfcheck');
    await expect.poll(() => restores(backend)).toHaveLength(2);
  });

  test('a restore that ends during a check-in does not change the answers', async ({
    page,
    backend,
  }) => {
    const release = await holdRequests(page, '**/v1/patient?*');
    await openApp(page, '/home', { account: 'member', state: { skipRiskStatusOnboard: true } });
    await page
      .locator(`a[href*="${selfCheckConstants.STATUS_CHECK_IN_ACTION_ID}"]`)
      .first()
      .click();
    const questions = page.getByRole('radiogroup');
    // This answer is given while the restore is held, so it is the one that a late reply could
    // overwrite.
    await questions.first().getByRole('radio', { name: 'Yes' }).check();

    release();
    await expect.poll(() => restores(backend)).toHaveLength(1);
    // Leaves out the first question, whose "Yes" has to remain the only one and lead to the red
    // status.
    for (const question of (await questions.all()).slice(1)) {
      await question.getByRole('radio', { name: 'No' }).check();
    }
    await expect(questions.first().getByRole('radio', { name: 'Yes' })).toBeChecked();
    await button(page, 'Submit').click();
    await expect
      .poll(() => backend.requests().findLast(({ path }) => path.endsWith('/deviceInfo'))?.body)
      .toMatchObject({ audience: expect.arrayContaining(['trelvo2:red']) });
  });
});
