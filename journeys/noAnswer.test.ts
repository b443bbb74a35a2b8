/*
 * Tests what the app does when a request gets no reply, with a fake clock that makes the 45
 * seconds pass quickly. Each entry of the table names a request, the steps that cause it and the
 * text that has to appear after the timeout. The later tests cover a deletion that took effect
 * unnoticed, a held bundle at sign-in and two invitations. The order matters: the clock is
 * installed before the app opens, and it is moved only after the request went out.
 */
import type { Page } from 'playwright-core';
import { holdRequests } from './support/holdRequests';
import { expect, openApp, test } from './support/journey';
import { logIn } from './support/signInSteps';
import { heading, moveTo, openPage, press } from './support/steps';

async function openVaccinations(page: Page) {
  await openApp(page, '/action/health-history');
  await openPage(page, 'Vaccinations');
  await press(page, /Add or select/);
  await press(page, 'Edit Tdap');
}

async function openMedications(page: Page) {
  await openApp(page, '/action/health-history');
  await openPage(page, 'Medications');
}

// `request` is a method and a URL pattern with one space between them. `outcome` has to be absent
// after 30 seconds and visible after 45, so it must not be a text that the steps show earlier.
test.for([
  {
    request: 'PUT **/immunization/tdap',
    outcome: 'Your change could not be saved. Please try again.',
    send: async (page: Page) => {
      await openVaccinations(page);
      await press(page, 'Save');
      await press(page, 'Confirm');
    },
  },
  {
    request: 'GET **/immunization?*',
    outcome: 'Your list could not be loaded.',
    send: async (page: Page) => {
      await openApp(page, '/action/health-history');
      await openPage(page, 'Vaccinations');
      await press(page, /Add or select/);
    },
  },
  {
    request: 'GET **/api/rxterms/**',
    outcome: 'The search failed. Try again, or add the medication yourself.',
    send: async (page: Page) => {
      await openMedications(page);
      await page.getByRole('combobox', { name: 'Medication', exact: true }).fill('aspirin');
    },
  },
  {
    // The card then shows the name that was chosen.
    request: 'GET **/RxTerms/rxcui/**',
    outcome: 'Aspirin (Oral Pill)',
    send: async (page: Page) => {
      await openMedications(page);
      await page.getByRole('combobox', { name: 'Medication', exact: true }).fill('aspirin');
      await page.getByRole('option', { name: 'Aspirin (Oral Pill)' }).click();
      await page.getByRole('option', { name: '81 mg Tab' }).click();
      await page.keyboard.press('Control+Enter');
    },
  },
  {
    request: 'GET **/routes*',
    outcome: 'When did you start taking it?',
    // The outcome is the next question of the form, so a missing list of routes must not stop the
    // entry.
    send: async (page: Page) => {
      await openMedications(page);
      await press(page, /Add or select/);
      await press(page, 'Add new');
      await page.getByRole('combobox', { name: 'Medication Name' }).fill('metf');
      await page.getByRole('option', { name: 'Metformin' }).click();
    },
  },
  {
    request: 'POST **/kindnesses',
    outcome: 'Your message could not be posted. It is still here, so you can try again.',
    send: async (page: Page) => {
      await openApp(page, '/kindness/add');
      await page.getByRole('textbox').fill('Soup');
      await press(page, 'Submit');
    },
  },
  {
    request: 'GET **/registrationCode/NORTH1/verify',
    outcome: 'That did not work. Check your connection and try again.',
    send: async (page: Page) => {
      await openApp(page, '/settings/registrationCodes?start=true', { account: 'member' });
      await page.getByRole('textbox', { name: 'Registration code' }).fill('NORTH1');
      await press(page, 'Confirm');
    },
  },
  {
    request: 'GET **/ombrivo/actions?*',
    outcome: 'The questions can’t be loaded right now. Check your network connection.',
    send: async (page: Page) => {
      // Some seconds after its start, the app asks for the plan by itself. The screen opens after
      // that and shares this request, so that a second one can only be a repetition.
      const request = page.waitForRequest('**/ombrivo/actions?*');
      await openApp(page, '/settings/location');
      await request;
      // Reaching this line means that the app's own request is already out and unanswered.
      await moveTo(page, '/action/self-assessment');
      await expect(heading(page, 'Questionnaire')).toBeVisible();
    },
  },
  {
    request: 'POST **/co/authenticate',
    outcome: 'The service could not be reached. Check your connection and try again.',
    send: async (page: Page) => {
      await openApp(page, '/login');
      await logIn(page, 'member@velmora.example');
    },
  },
  {
    // Only the sign-in gives up. The answers from other devices follow when they arrive.
    request: 'GET **/v1/patient?*',
    outcome: 'Your items',
    send: async (page: Page) => {
      await openApp(page, '/login');
      await logIn(page, 'member@velmora.example');
    },
  },
])(
  'the app gives up the request $request if there is no response after 45 seconds',
  async ({ request, outcome, send }, { page }) => {
    const [method, path = ''] = request.split(' ');
    let sent = 0;
    await page.route(path, (route) => {
      // The pattern does not look at the method, so requests with another one are passed on and
      // get their normal reply.
      if (route.request().method() !== method) return route.fallback();
      // A handler that neither fulfils, continues nor aborts the route leaves the request open,
      // which is the missing reply that the test needs.
      sent += 1;
      return undefined;
    });
    // The timers of the app have to be created on the fake clock, so it is installed before `send`
    // opens a page.
    await page.clock.install();
    await send(page);
    // The timeout starts with the request. If the clock moved before that, the 45 seconds would
    // not be complete below.
    await expect.poll(() => sent).toBe(1);
    // The clock also runs by itself, so the first step leaves room for a slow start.
    await page.clock.fastForward(30_000);
    await expect(page.getByText(outcome)).toBeHidden();
    // Together with the 30 seconds above this makes 45, the limit under test.
    await page.clock.fastForward(15_000);
    await expect(page.getByText(outcome)).toBeVisible();
    // The count is still 1, so the app did not repeat the request when it gave up.
    expect(sent).toBe(1);
  },
);

test('an immunization whose deletion got no reply disappears from the list after the timeout', async ({
  page,
  backend,
}) => {
  // `route.fetch` carries out the deletion on the backend, but its response is dropped, so the app
  // never learns of it.
  await page.route('**/immunization/tdap', async (route) => void (await route.fetch()));
  await page.clock.install();
  await openVaccinations(page);
  await press(page, 'Delete');
  await press(page, 'Confirm');
  const deletions = () => backend.requests().filter(({ method }) => method === 'DELETE');
  await expect.poll(deletions).toHaveLength(1);
  await page.clock.fastForward(45_000);
  await expect(page.getByText('Your change could not be saved.')).toBeVisible();

  const dialog = page.getByRole('dialog');
  // The first `Cancel` leads from the question back to the form, and the second from the form to
  // the list.
  await press(page, 'Cancel');
  await expect(dialog.getByRole('textbox', { name: 'Note' })).toBeVisible();
  await press(page, 'Cancel');
  // Waits until the list has entries, because the missing `Tdap` would also be true of a list that
  // is still empty.
  await expect(dialog.getByRole('checkbox')).not.toHaveCount(0);
  await expect(dialog.getByRole('checkbox', { name: 'Tdap' })).toHaveCount(0);
});

test('a sign-in does not wait for the bundle of a new account, and claims its Patient later', async ({
  page,
  backend,
}) => {
  const releaseBundle = await holdRequests(page, '**/ombrivo/bundle');
  await openApp(page, '/login');
  await logIn(page, 'newcomer@velmora.example');
  await expect(page).toHaveURL('/home');
  await expect(page.getByText('Your items')).toBeVisible();

  const claims = () => backend.requests().filter(({ path }) => path.endsWith('/claimPatient'));
  // No claim may be sent while the bundle is held. After the release, exactly one has to follow
  // and succeed.
  expect(claims()).toEqual([]);
  releaseBundle();
  await expect.poll(claims).toMatchObject([{ status: 200 }]);
});

test('an accepted invitation goes on after 45 seconds without a reply to its verification', async ({
  page,
}) => {
  await page.clock.install();
  // The empty handler never answers, so the request stays open until the app gives up.
  await page.route('**/verifyUser/**', () => undefined);
  await openApp(page, '/shortCode/join-harbour', { account: 'newcomer' });
  const verification = page.waitForRequest('**/verifyUser/**');
  await press(page, 'Confirm');
  // The wait was set up before the press, so it cannot miss the request. Only now is the timeout
  // running, and the clock may move.
  await verification;
  await page.clock.fastForward(45_000);
  // The form for the name appears although the verification failed, so this step is not required
  // for an invitation.
  await expect(page.getByLabel('First name')).toBeVisible();
});

test('accepting an invitation fails after 45 seconds without a reply to the bundle with the Patient', async ({
  page,
}) => {
  await page.clock.install();
  await page.route('**/ombrivo/bundle', () => undefined);
  await openApp(page, '/shortCode/join-harbour', { account: 'newcomer' });
  const bundle = page.waitForRequest('**/ombrivo/bundle');
  await press(page, 'Confirm');
  await bundle;
  await page.clock.fastForward(45_000);
  // Unlike the verification, the bundle is required, so its timeout ends in an error.
  await expect(page.getByRole('alert')).toHaveText('Failed to accept invitation.');
});
