/*
 * Drives login, sign-up and logout through the screens, and checks them from three sides: what the
 * page shows, what it leaves in localStorage, and which requests the backend has recorded.
 * Requests that the app sends in the background are polled, and plain checks follow once a visible
 * step or an earlier poll proves that the work is done. Faults and aborted routes are set before
 * the step they are to hit. For the native app, a double of the shell is put into the page before
 * its first load; it records the calls of the app and can raise events.
 */
import type { Page } from 'playwright-core';
import { describe } from 'vitest';
import { emailConnections } from '@/core/settings/deployments';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { selfCheckConstants } from '@/vocabulary';
import { sampleAccounts } from '../backend';
import { expect, expectAccessible, openApp, test } from './support/journey';
import type { JourneyBackend } from './support/journeyBackend';
import { consentAndSignUp, logIn, openMail } from './support/signInSteps';
import { moveTo } from './support/steps';

const { member, newcomer, worker } = sampleAccounts;

const loginView = (page: Page) => page.getByRole('heading', { name: 'Login to your account' });
/**
 * The result is null when there is no token, which is how the tests tell that nobody has been
 * signed in.
 */
const storedToken = (page: Page) => page.evaluate(() => localStorage.getItem('id_token'));
/**
 * Puts all keys and values into one text, so a single search covers both. Values that are JSON
 * themselves have their quotes escaped, so search for plain words.
 */
const storedTexts = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));
/**
 * Reads the record anew at each call, so it can be polled. Failed requests are included; filter by
 * `status` to count the successful ones.
 */
const posts = (backend: JourneyBackend, path: string) =>
  backend.requests().filter((request) => request.method === 'POST' && request.path.endsWith(path));

test('a member can sign in after a wrong password, and a sign-out applies to every tab', async ({
  page,
  context,
  backend,
}) => {
  // The account's language replaces that of the app, which remounts the screen before the sign-in
  // has finished.
  backend.data({ accounts: [{ ...member, locale: 'fr' }] });
  await openApp(page, `/action/${selfCheckConstants.HEALTH_PROFILE_ACTION_ID}`);
  // The anonymous Patient has to be on the server before the sign-in, or there would be nothing to
  // merge later.
  await expect.poll(() => posts(backend, '/ombrivo/bundle')).toHaveLength(1);
  await page.goto('/menu');
  await page.getByRole('link', { name: 'Login' }).click();
  await expect(page.getByLabel('Email', { exact: true })).toBeFocused();
  await logIn(page, member.email, 'a wrong password');
  await expect(page.getByRole('alert')).toHaveText('Wrong email or password.');
  await expectAccessible(page);

  await logIn(page, member.email);
  await expect(page).toHaveURL('/home');
  await expect(page.getByRole('tab', { name: 'Accueil' })).toBeVisible();
  await expect.poll(() => posts(backend, '/syncAttributes')).toHaveLength(1);
  // The sign-in merges the device's anonymous Patient into the member's Patient, and restores the
  // member's earlier answers.
  await expect.poll(() => posts(backend, '/claimPatient')).toMatchObject([{ status: 200 }]);
  await expect.poll(() => backend.requests().map(({ query }) => query._id)).toContain('member-own');
  // The nonce serves a single sign-in and must be gone once that is complete.
  expect(await storedTexts(page)).not.toContain('nonce');
  // The history is read through the DevTools protocol, which only Chromium offers. It also lists
  // entries that were passed through on the way, so a token in any earlier address would be found.
  const history = await (await context.newCDPSession(page)).send('Page.getNavigationHistory');
  expect(history.entries.filter(({ url }) => url.includes('token'))).toEqual([]);

  // A tab of the same context shares localStorage, so it is signed in without a login of its own.
  const otherTab = await context.newPage();
  await otherTab.goto('/menu');
  await expect(otherTab.getByText(member.email)).toBeVisible();
  await page.goto('/menu');
  await page.getByRole('button', { name: /Se déconnecter/ }).click();
  await expect(page).toHaveURL('/');
  // Nothing is done in this tab. It has to notice the sign-out of the other one by itself.
  await expect(otherTab).toHaveURL('/');
  expect(backend.requests()).toContainEqual(
    expect.objectContaining({ path: '/identity/v2/logout', status: 302 }),
  );
  expect(await storedTexts(otherTab)).not.toMatch(/_token|LS_APP_CONTEXT/);
});

test('a sign-up asks for consent first, and stores it once even if a request fails', async ({
  page,
  backend,
}) => {
  await openApp(page, '/login?redirect=/selfcheck');
  await page.getByRole('link', { name: 'Sign Up' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('alert')).toHaveText('Please check this box to continue.');
  await expectAccessible(page);

  await consentAndSignUp(page, 'kim@velmora.example', 'weak');
  await expect(page.getByRole('alert')).toHaveText('This password does not meet the requirements.');
  // Only the first field changes, so the second no longer agrees with it, and the message about
  // different passwords has to appear.
  await page.getByLabel('Create Password').fill('Harbour-77');
  await page.keyboard.press('Enter');
  await expect(page.getByText('The two passwords do not match.')).toBeVisible();
  await expectAccessible(page);

  // One consent request fails and the ones after it succeed.
  backend.faults([{ path: '/consent', status: 503, times: 1 }]);
  await page.getByLabel('Confirm Password').fill('Harbour-77');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toContainText('we could not save your consent');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page).toHaveURL('/selfcheck');

  const stored = posts(backend, '/consent').filter(({ status }) => status === 200);
  // Exactly two entries are expected, so a consent that was stored before the failure must not be
  // stored again by the retry. The statuses are sorted because the order of the requests does not
  // matter.
  expect(stored.map(({ body }) => (body as { status: string }).status).sort()).toEqual([
    'active',
    'rejected',
  ]);
  await expect.poll(() => posts(backend, '/claimPatient')).toMatchObject([{ status: 200 }]);
  // A page that is left while it sends the bundle sends the same one again at its next start.
  const bundles = posts(backend, '/ombrivo/bundle').map(({ body }) => (body as { id: string }).id);
  expect(new Set(bundles).size).toBe(1);
});

test('a reload continues a sign-up, and a consent that could not be stored is sent later', async ({
  page,
  backend,
}) => {
  const stored = () => posts(backend, '/consent').filter(({ status }) => status === 200);
  backend.faults([{ path: '/consent', status: 503, times: 1 }]);
  await openApp(page, '/login?type=signupOmv&redirect=/menu');
  await consentAndSignUp(page, 'kim@velmora.example');
  await expect(page.getByRole('alert')).toContainText('we could not save your consent');
  // The reload takes the place of the button for another try. The sign-up has to go on from what
  // the page had stored.
  await page.reload();
  await expect(page).toHaveURL('/menu');
  expect(stored()).toHaveLength(2);
  await expect.poll(() => posts(backend, '/claimPatient')).toMatchObject([{ status: 200 }]);

  await page.getByRole('button', { name: /Logout/ }).click();
  await expect(page).toHaveURL('/');
  // Two failures, one for each consent, so that nothing of this sign-up is stored before the page
  // is left.
  backend.faults([{ path: '/consent', status: 503, times: 2 }]);
  await page.goto('/login?type=signupOmv');
  await consentAndSignUp(page, 'lee@velmora.example');
  await expect(page.getByRole('alert')).toContainText('we could not save your consent');
  await page.goto('/');
  // The entry disappears once the consents have been sent, so the count below is final: two from
  // the first sign-up and two from the second make four.
  await expect.poll(() => storedTexts(page)).not.toContain('pendingConsents');
  expect(stored()).toHaveLength(4);
});

test('consents are kept when the login after a sign-up fails, and are sent for the new account only', async ({
  page,
  backend,
}) => {
  // Counts failed requests as well, so an empty list proves that nothing was even tried. The
  // display name of the patient tells for which account a consent was sent.
  const choices = () =>
    posts(backend, '/consent').map(({ body }) => {
      const { status, patient } = body as { status: string; patient: { display: string } };
      return `${patient.display}: ${status}`;
    });
  // For sign-ups that are meant to fail: it waits for an alert.
  const signUp = async (email: string) => {
    await page.goto('/login?type=signupOmv');
    await consentAndSignUp(page, email);
    await expect(page.getByRole('alert')).toBeVisible();
  };
  await openApp(page, '/login?type=signupOmv');
  // The account is created, but the login that follows it fails, so the consents have to wait on
  // the device.
  backend.faults([{ path: '/co/authenticate', status: 500, times: 1 }]);
  await page.getByRole('checkbox', { name: /occasional email/ }).check();
  // The capital letter is deliberate. The later login uses a small one, and the stored consents
  // have to be found all the same.
  await consentAndSignUp(page, 'Kim@velmora.example');
  await expect(page.getByRole('alert')).toBeVisible();
  // This second sign-up fails, because the email address is taken. It is without consent to
  // marketing, which must not replace the consent given in the first sign-up.
  await signUp('kim@velmora.example');

  await page.goto('/login?redirect=/menu');
  await logIn(page, newcomer.email);
  await page.getByRole('button', { name: /Logout/ }).click();
  await expect(page).toHaveURL('/');
  // Another account has signed in and out while consents were waiting. Not one of them may have
  // been sent in its name.
  expect(choices()).toEqual([]);

  await page.goto('/login?redirect=/menu');
  await logIn(page, 'kim@velmora.example', 'Harbour-77');
  await expect(page.getByText('kim@velmora.example')).toBeVisible();
  await expect.poll(() => storedTexts(page)).not.toContain('pendingConsents');
  // Both are active, because the box for marketing was ticked in the first sign-up. If the second
  // had replaced it, one of them would be rejected.
  expect(choices()).toEqual(['kim@velmora.example: active', 'kim@velmora.example: active']);
});

test('the profile and the download token are fetched when the network returns', async ({
  page,
  context,
  backend,
}) => {
  const signedInCalls = /profile\/info|downloadToken/;
  // The calls are aborted inside the browser, so the backend has no record of them.
  await page.route(signedInCalls, (route) => route.abort());
  await openApp(page, '/menu', { account: 'member' });
  await expect(page.getByRole('button', { name: 'Dismiss' })).toBeVisible();
  await context.setOffline(true);
  // Waits until the page itself knows that it is offline. Without that change of state, its return
  // to the network might go unnoticed.
  await page.waitForFunction(() => !navigator.onLine);
  // The block is lifted while the network is still off, so the calls can first succeed when the
  // connection returns.
  await page.unroute(signedInCalls);
  await context.setOffline(false);
  await expect(page.getByText(member.email)).toBeVisible();
  await expect
    .poll(() => backend.requests().filter(({ path }) => path.endsWith('/downloadToken')))
    .toMatchObject([{ status: 200 }]);
});

test('the privacy notice opens over the consent screen, in French', async ({ page }) => {
  await openApp(page, '/login?type=signupOmv', { locale: 'fr' });
  await page.getByRole('link', { name: 'Avis de confidentialité' }).last().click();
  const url = page.url();
  await expect(page.frameLocator('iframe').locator('html')).toHaveAttribute('lang', 'fr');
  // A click inside the dialog must leave it open, since its button is needed next.
  await page.getByRole('dialog').getByRole('heading').click();
  await page.getByRole('dialog').getByRole('button').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page).toHaveURL(url);
  // Opening and closing the notice must not count as consent.
  await expect(page.getByRole('checkbox').first()).not.toBeChecked();
});

test('a refused Google sign-in shows an error', async ({ page }) => {
  await openApp(page, '/login');
  await page.getByRole('button', { name: 'Login with Google' }).click();
  await page.getByRole('link', { name: 'Refuse' }).click();
  await expect(page.getByRole('alert')).toHaveText('The sign-in was refused.');
});

// A deployment may have no organisation with single sign-on.
test.runIf(emailConnections.size > 0)('single sign-on signs an employee in', async ({ page }) => {
  await openApp(page, '/login');
  await page.getByRole('button', { name: 'Login with SSO' }).click();
  // An address without a connection comes first. After its error, the same form has to accept the
  // right one.
  await page.getByLabel('Organization Email').fill('someone@unknown.example');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Invalid SSO connection')).toBeVisible();
  await page.getByLabel('Organization Email').fill(worker.email);
  await page.keyboard.press('Enter');
  await page.getByRole('link', { name: worker.email }).click();
  await expect(page).toHaveURL('/home');

  await page.goto('/login');
  await expect(page.getByText(/You're already logged in/).first()).toBeVisible();
});

test('a valid id token in the URL is refused if this device has not requested it', async ({
  page,
  backend,
}) => {
  // The token itself is valid. The `state` is the name of a key that exists in storage, so an app
  // that merely looked for an entry of that name would accept it.
  const tokens = `access_token=a&id_token=${backend.token(member.email)}`;
  await openApp(page, `/login#state=sessionTimestamp&${tokens}`, {
    storage: { sessionTimestamp: '1600000000000' },
  });
  await expect(loginView(page)).toBeVisible();
  // The comparison covers the fragment too, so the tokens must have been removed from the address.
  await expect(page).toHaveURL('/login');

  // Even with the right `state`, a token that was issued without the nonce of this sign-in is
  // refused.
  await page.getByRole('button', { name: 'Login with Google' }).click();
  await expect(page.getByRole('link', { name: 'Refuse' })).toBeVisible();
  // The identity page has the real `state` in its address. Taking it from there leaves the nonce
  // as the one thing that does not fit.
  await page.goto(`/login#state=${new URL(page.url()).searchParams.get('state')}&${tokens}`);
  await expect(page.getByRole('alert')).toContainText('We could not confirm this sign-in.');
  expect(await storedToken(page)).toBeNull();
});

test('the return URL of a sign-in works only once', async ({ page }) => {
  await openApp(page, '/login?redirect=/menu');
  await page.getByRole('button', { name: 'Login with Google' }).click();
  const choice = await page.getByRole('link', { name: member.email }).getAttribute('href');
  // The redirect is not followed, so that its target can be read from the `location` header and
  // opened twice. The request shares the cookies of the page.
  const answer = await page.request.get(`/identity/authorize${choice}`, { maxRedirects: 0 });
  const returnUrl = answer.headers().location ?? '';
  await page.goto(returnUrl);
  await expect(page.getByText(member.email)).toBeVisible();

  // Only the token is removed, without a logout. The second visit is then refused because the
  // address has been used, not because a sign-out has cleared the storage.
  await page.evaluate(() => localStorage.removeItem('id_token'));
  await page.goto(returnUrl);
  await expect(loginView(page)).toBeVisible();
  expect(await storedToken(page)).toBeNull();
});

test('login and logout work in an open page whose code a new release has replaced', async ({
  page,
  backend,
}) => {
  const identityClient = '**/code/auth0*';
  // The first load of the code fails and the next one works, as when a page asks for an old file
  // once and gets the new one after a reload.
  await page.route(identityClient, (route) => route.abort(), { times: 1 });
  await openApp(page, '/login?redirect=/menu');
  await logIn(page, member.email);
  // The page has reloaded itself to get the new code, so the form is empty.
  await expect(page.getByLabel('Email', { exact: true })).toHaveValue('');
  await logIn(page, member.email);
  await expect(page.getByText(member.email)).toBeVisible();

  // The reload drops the code that the login had loaded. From here on each attempt to load it
  // fails, and the logout still has to reach the server.
  await page.reload();
  await page.route(identityClient, (route) => route.abort());
  await page.getByRole('button', { name: /Logout/ }).click();
  await expect(page).toHaveURL('/');
  expect(backend.requests()).toContainEqual(
    expect.objectContaining({ path: '/identity/v2/logout', status: 302 }),
  );
});

test('another account does not inherit the data of an expired session', async ({
  page,
  backend,
}) => {
  await openApp(page, '/sessionExpired?redirect=/menu', {
    storage: { id_token: backend.token(member.email, -1) },
    state: { postalCode: 'G1A 1A1' },
  });
  await expect(page.getByText('Please log in again')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('link', { name: 'Login' }).click();
  await logIn(page, newcomer.email);
  await expect(page.getByText(newcomer.email)).toBeVisible();

  await page.goto('/selfcheck');
  // The question about the language belongs to a fresh start. With the postal code and the rest of
  // the member's state, the newcomer would not be asked.
  await expect(page.getByLabel('English')).toBeVisible();
});

test('a forgotten password can be reset by mail', async ({ page }) => {
  await openApp(page, `/login?email=${newcomer.email}`);
  // The email address comes from the URL, so the focus goes straight to the field that is still
  // empty.
  await expect(page.getByLabel('Password', { exact: true })).toBeFocused();
  await page.getByRole('link', { name: 'Forgot your password?' }).click();
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByRole('alert')).toContainText('A message has been sent to you');
  await expectAccessible(page);

  await openMail(page, 'Reset your password');
  await page.getByLabel('New password').fill('Brand-new-1');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Password Reset Success' })).toBeVisible();
  await page.getByRole('link', { name: 'Login' }).click();
  // Tries the old password first. It has to be refused from now on, and only the new one may work.
  await logIn(page, newcomer.email);
  await expect(page.getByRole('alert')).toHaveText('Wrong email or password.');
  await logIn(page, newcomer.email, 'Brand-new-1');
  await expect(page).toHaveURL('/home');
});

/**
 * The name is passed as an argument, because the function runs in the browser and cannot see
 * variables of the test. The result is undefined where there is no shell, and an empty list where
 * the method was not called.
 */
const shellCalls = (page: Page, name: string) =>
  page.evaluate(
    (wanted) => nativeShell?.calls.filter(({ plugin, method }) => `${plugin}.${method}` === wanted),
    name,
  );

test('the native app signs in with a password, and schedules reminders for medications', async ({
  page,
}) => {
  // An init script runs before the scripts of the page at each load, so the app finds the shell
  // from the start.
  await page.addInitScript(playNativeShell, {});
  await page.goto('/menu');
  await page.getByRole('link', { name: 'Login' }).click();
  await logIn(page, member.email);
  await expect(page).toHaveURL('/home');
  await expect
    .poll(async () => JSON.stringify(await shellCalls(page, 'LocalNotifications.schedule')))
    .toContain('Amoxicillin reminder');

  // Going back leads to the menu and not to the login, so the sign-in must not leave its own
  // screen in the history.
  await page.goBack();
  await expect(page).toHaveURL('/menu');
});

test('reminders for medications follow when the phone allows notifications after the sign-in', async ({
  page,
  backend,
}) => {
  const scheduled = async () =>
    JSON.stringify(await shellCalls(page, 'LocalNotifications.schedule'));
  await page.addInitScript(playNativeShell, { permission: 'denied' } as const);
  await page.goto('/menu');
  await page.getByRole('link', { name: 'Login' }).click();
  await logIn(page, member.email);
  await expect(page).toHaveURL('/home');
  // After the refusal, the app checks whether the phone blocks its notifications.
  await expect.poll(() => shellCalls(page, 'LocalNotifications.checkPermissions')).not.toEqual([]);
  // Without the wait above, this could pass simply because the app had not yet come to the
  // reminders.
  expect(await scheduled()).toBe('[]');

  // Plays a user who allows notifications in the phone's settings and returns to the app. The
  // permission has to change before the event, because the event makes the app look again.
  await page.evaluate(() => {
    if (!nativeShell) return;
    nativeShell.permission = 'granted';
    nativeShell.raise('App', 'appStateChange', { isActive: true });
  });
  await expect.poll(scheduled).toContain('Amoxicillin reminder');
  const fetches = backend.requests().filter(({ path }) => path.endsWith('/calendar/reminders'));
  // One fetch belongs to the sign-in and one to the return to the app. More would mean that the
  // app asks again without need.
  expect(fetches).toHaveLength(2);
});

test('the native app signs in with Google through its in-app browser', async ({ page }) => {
  await page.addInitScript(playNativeShell, {});
  await page.goto('/login');
  await page.getByRole('button', { name: 'Login with Google' }).click();
  await expect.poll(() => shellCalls(page, 'Browser.open')).toHaveLength(1);

  const [opened] = (await shellCalls(page, 'Browser.open')) ?? [];
  // A second page plays the in-app browser. The page of the app stays where it is, as it would on
  // a phone.
  const inAppBrowser = await page.context().newPage();
  await inAppBrowser.goto((opened?.options as { url: string } | undefined)?.url ?? '');
  const choice = await inAppBrowser.getByRole('link', { name: member.email }).getAttribute('href');
  const answer = await page.request.get(`/identity/authorize${choice}`, { maxRedirects: 0 });
  // On a phone, the system hands the return address to the app. Here the address is read from the
  // unfollowed redirect and given to the app as an event.
  await page.evaluate(
    (url) => nativeShell?.raise('App', 'appUrlOpen', { url }),
    answer.headers().location,
  );
  await expect(page).toHaveURL('/home');
  expect(await storedToken(page)).not.toBeNull();
});

describe('in the maker’s edition', () => {
  test.override({ brand: 'SOLVANE' });

  test('a login after a failed sign-up claims the Patient only once the consents are stored', async ({
    page,
    backend,
  }) => {
    await openApp(page, '/yourstatus', { state: { skipRiskStatusOnboard: true } });
    await expect.poll(() => posts(backend, '/ombrivo/bundle')).toMatchObject([{ status: 200 }]);
    backend.faults([{ path: '/co/authenticate', status: 500, times: 1 }]);
    // Without a reload, the app knows that the server has the bundle, which a claim has to wait for.
    await moveTo(page, '/login?type=signupOmv');
    await consentAndSignUp(page, 'kim@velmora.example');
    await expect(page.getByRole('alert')).toBeVisible();

    await moveTo(page, '/login?redirect=/menu');
    await logIn(page, 'kim@velmora.example', 'Harbour-77');
    await expect.poll(() => posts(backend, '/claimPatient')).toMatchObject([{ status: 200 }]);
    const paths = backend.requests().map(({ path }) => path);
    // Each path gives its match or nothing, and `flatMap` joins the results: a path that ends in
    // /consent gives 'consent', and one that ends in /bundle gives no entry. What is left is the
    // order of the requests, with the claim last.
    expect(paths.flatMap((path) => /consent$|claimPatient$/.exec(path) ?? [])).toEqual([
      'consent',
      'consent',
      'claimPatient',
    ]);
  });

  test('the native app drops an organisation’s theme when another account signs in', async ({
    page,
    backend,
  }) => {
    // The clock has to be installed before the app opens, so that its timers can be moved forward
    // later.
    await page.clock.install();
    await page.addInitScript(playNativeShell, {});
    const header = page.getByRole('banner').first();
    // Browsers report computed colours in this form, whatever notation the style uses.
    const membersRed = 'rgb(122, 0, 25)';
    const tokenRequests = () =>
      backend.requests().filter(({ path }) => path.endsWith('/downloadToken'));
    await openApp(page, '/sessionExpired?redirect=/home', {
      storage: { id_token: backend.token(member.email, 60) },
    });
    await expect(header).toHaveCSS('background-color', membersRed);
    await expect.poll(tokenRequests).toMatchObject([{ status: 200 }]);

    await page.clock.fastForward('02:00');
    await page.getByRole('link', { name: 'Login' }).click();
    await logIn(page, newcomer.email);
    await expect(page).toHaveURL('/home');
    await expect(header.locator('img').first()).toHaveAttribute('src', /company/);
    await expect(header).not.toHaveCSS('background-color', membersRed);
    // Two successful requests are expected, because the newcomer needs a download token of their
    // own and must not go on with the member's.
    await expect.poll(tokenRequests).toMatchObject([{ status: 200 }, { status: 200 }]);
  });
});
