/*
 * Follows new users from an invitation, a sign-up code or a verification mail to the screen it
 * leads to. The tests pass through the real sign-up steps and read the back end's request log
 * where the screen cannot show that something was sent once or not at all. Later steps rely on
 * earlier ones, such as a code that has been used up.
 */
import { expect, expectAccessible, openApp, test } from './support/journey';
import { consentAndSignUp, openMail } from './support/signInSteps';

test('a new user can sign up and join an organisation by a short code, which works only once', async ({
  page,
}) => {
  await page.goto('/shortCode/join-harbour');
  await consentAndSignUp(page, 'sam@velmora.example');
  await expect(page.getByText('Are you sure you want to join Harbour Schools')).toBeVisible();
  await expectAccessible(page);
  // Presses twice, as an impatient user might. The invitation works once, so the second press must
  // not turn the success into an error.
  await page.getByRole('button', { name: 'Confirm' }).dblclick();

  await expect(page.getByLabel('Email')).toHaveValue('sam@velmora.example');
  await page.getByLabel('First name').fill('Sam');
  await page.getByLabel('Last name').fill('Okafor');
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText(/Harbour Schools has been added/).first()).toBeVisible();

  await page.getByLabel('English').check();
  await page.getByRole('button', { name: 'Confirm / Confirmer' }).click();
  await page.getByRole('combobox').selectOption('VM-GL');
  await page.getByRole('button', { name: 'Confirm', exact: true }).click();
  await expect(page).toHaveURL('/settings/registrationCodes/harbour-schools');
  await expect(page.getByText('Sam Okafor')).toBeVisible();

  // The same code again, now as the signed-in user who has already used it.
  await page.goto('/shortCode/join-harbour');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('alert')).toHaveText('Invitation has been expired.');
});

test('a sign-up code is checked before the account is made', async ({ page, backend }) => {
  await openApp(page, '/login?type=signup&loginCode=WRONG');
  await consentAndSignUp(page, 'kim@velmora.example');
  await expect(page.getByRole('alert')).toHaveText('Registration Code is invalid');
  // A wrong code has to stop the sign-up before the identity service is asked. The second attempt
  // below can therefore use the same address.
  expect(backend.requests().filter(({ path }) => path.startsWith('/identity'))).toEqual([]);

  await page.goto('/login?type=signup&loginCode=WELCOME1');
  await consentAndSignUp(page, 'kim@velmora.example');
  await expect(page.getByText('Are you sure you want to join Harbour Schools')).toBeVisible();
});

test('the verification mail is sent once, and its link lets the tab that requested it continue', async ({
  page,
  context,
  backend,
}) => {
  // Counts successful requests only, found by the end of their path.
  const requestsFor = (end: string) =>
    backend.requests().filter(({ path, status }) => path.endsWith(end) && status === 200);
  // Installed before the page opens, so that the app's timers can be moved forward later.
  await page.clock.install();
  await openApp(page, '/settings/registrationCodes', { account: 'unverified' });
  await expect(page.getByText('unverified@velmora.example')).toBeVisible();
  await expectAccessible(page);
  // The reload must wait until the time of sending is stored, as that is what can tell the
  // reloaded page that a mail is already on its way.
  await expect
    .poll(() => page.evaluate(() => Object.keys(localStorage).join()))
    .toContain('lastVerificationSendDate');
  await page.reload();
  await expect(page.getByText('unverified@velmora.example')).toBeVisible();

  // A second tab of the same context shares storage and sign-in with the first, like a link opened
  // from a mail program.
  const mailTab = await context.newPage();
  await openMail(mailTab, 'Verify your email address');
  await expect(mailTab.getByText('unverified@velmora.example')).toBeVisible();
  await expectAccessible(mailTab);

  // Ten seconds pass at once, so the waiting tab notices the verification without being touched.
  await page.clock.fastForward(10_000);
  await expect(page).toHaveURL(
    '/verificationConfirmation?redirect=/settings/registrationCodes?start=true',
  );
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('dialog')).toContainText('Enter registration code');
  expect(requestsFor('/verifyUserEmail')).toHaveLength(1);
});
