/*
 * Drives the app in two browser pages against one backend, mostly signed in to the same account,
 * and checks what a change on one device does to the other. The `page` fixture is one device and
 * `openDevice` makes the second. The order of the awaits is the order in which the server hears of
 * the changes, so the steps of the two devices are rarely run together. A device that has to pick
 * up the other's change is first made to restore, by a removal of `lastRestore` and a new load.
 * Faults of the backend are switched on just before the request they are to hit, and off once it
 * has failed.
 */
import type { Browser, Page } from 'playwright-core';
import { describe } from 'vitest';
import { sampleAccounts, samplePassword } from '../backend';
import { selfCheckConstants } from '../backend/appConstants';
import { holdRequests } from './support/holdRequests';
import { expect, openApp, test } from './support/journey';
import type { JourneyBackend } from './support/journeyBackend';
import { submitAndReport } from './support/reportedAnswers';
import { logIn, waitForRestore } from './support/signInSteps';
import { answer, answerCheckIn, press, well } from './support/steps';

const { member, newcomer } = sampleAccounts;
const hourInMs = 3_600_000;

/**
 * The second device and the date in `expectEverywhere` share this zone. In the zone of the test
 * process, 02:00 UTC could already be the next day, while it is still the evening before in
 * Toronto.
 */
const timeZone = 'America/Toronto';
/**
 * A page made by the browser itself gets a context of its own, so storage, cookies and clock are
 * separate from those of the fixture's page. Closing the page also closes that context, which is
 * why the tests close it themselves.
 */
const openDevice = (browser: Browser, { url }: JourneyBackend) =>
  browser.newPage({
    baseURL: url,
    locale: 'en-CA',
    timezoneId: timeZone,
    reducedMotion: 'reduce',
  });

/** Opens a screen as if the last restore were more than an hour old, and waits for the new one. */
async function restoreAgain(page: Page, path = '/settings/registrationCodes') {
  // sessionStorage belongs to an origin, so a page of the app must already be open. Call this
  // after `openApp`, not on a blank page.
  await page.evaluate(() => sessionStorage.removeItem('lastRestore'));
  await page.goto(path);
  await waitForRestore(page);
}

/**
 * The name is matched in part. A pattern such as /Clearhaven/ therefore finds the row and proves
 * its current value at the same time.
 */
const settingsRow = (page: Page, name: RegExp) => page.getByRole('button', { name });

/**
 * The path goes into the query as it is, without encoding, so it must not contain `&` or `#`. The
 * wait for the URL keeps the next step from cutting off a sign-in that is still running.
 */
async function logInAs(page: Page, { email }: { email: string }, path = '/yourstatus') {
  await page.goto(`/login?redirect=${path}`);
  await logIn(page, email);
  await expect(page).toHaveURL(path);
}

async function logOut(page: Page) {
  await page.goto('/menu');
  await press(page, /Logout/);
  // Reaching the start page shows that the sign-out is through. A navigation before that could
  // interrupt it.
  await expect(page).toHaveURL('/');
}

// A sign-out resets the language and the region. A sign-in restores the region of the member.
async function chooseLanguage(page: Page) {
  await page.getByRole('radio', { name: 'English' }).check();
  await press(page, /Confirm/);
}

/**
 * Requests of both devices are in this list. `at(-1)` belongs to the phone only as long as the
 * tablet registers nothing in between.
 */
const registrations = (backend: JourneyBackend) =>
  backend
    .requests()
    .filter(({ method, path }) => method === 'POST' && path.endsWith('/ombrivo/deviceInfo'));

test('a registration code keeps what another device has changed in the profile', async ({
  page: phone,
  browser,
  backend,
}) => {
  await openApp(phone, '/settings/registrationCodes', { account: 'member' });
  // The phone has to load the profile before the laptop changes it. It is not reloaded afterwards,
  // so it enters the code while it still holds the old profile.
  await expect(phone.getByText('Northgate Mining')).toBeVisible();

  const laptop = await openDevice(browser, backend);
  await openApp(laptop, '/settings/registrationCodes/northgate-mining', { account: 'member' });
  await press(laptop, 'Organization options');
  await laptop.getByRole('menuitem', { name: 'Edit Profile' }).click();
  await laptop.getByRole('checkbox', { name: 'Day shift' }).uncheck();
  await laptop.getByRole('checkbox', { name: 'Night shift' }).check();
  await press(laptop, 'Confirm');
  // The new value on the screen shows that the change went through, before the laptop is closed.
  await expect(laptop.getByRole('definition').getByText('Night shift')).toBeVisible();
  await laptop.close();

  await press(phone, 'Enter Code');
  await phone.getByRole('textbox', { name: 'Registration code' }).fill('NORTH2');
  await phone.keyboard.press('Enter');
  await press(phone, 'Confirm');
  // The department comes from the code and the night shift from the laptop, so both changes have
  // to survive. The check for the hidden text comes last, because it would also pass on a screen
  // that is still empty.
  await expect(phone.getByRole('definition').getByText('North pit')).toBeVisible();
  await expect(phone.getByRole('definition').getByText('Night shift')).toBeVisible();
  await expect(phone.getByText('Day shift')).toBeHidden();
});

describe('the advice and its date', () => {
  const { SELF_ASSESSMENT_LINK, STATUS_CHECK_IN_LINK } = selfCheckConstants;
  const state = { postalCode: 'G1A 1A1', skipRiskStatusOnboard: true };
  // The curved apostrophe is part of the text to find. `as const` keeps the two literals, from
  // which `assess` takes the type of its parameter.
  const [allClear, emergency] = ['You don’t need to stay home', 'Call 9-1-1 now'] as const;

  async function assess(page: Page, advice: typeof allClear | typeof emergency) {
    await page.goto(SELF_ASSESSMENT_LINK);
    await answer(page, advice === allClear ? well : { 'any of these signs': 'Yes' });
    await submitAndReport(page);
    await expect(page.getByRole('heading', { level: 2, name: advice })).toBeVisible();
  }

  // Only the address is checked at the end, as a pattern, so a query after the path does no harm.
  // A check-in gives a status and is not expected to touch the advice.
  async function checkIn(page: Page, symptoms: 'Yes' | 'No') {
    await page.goto(STATUS_CHECK_IN_LINK);
    await answerCheckIn(page, symptoms);
    await submitAndReport(page);
    await expect(page).toHaveURL(/yourstatus/);
  }

  // Only the start of the name is fixed, because the advice and its date follow in the same link.
  // The locator is evaluated at each use, so it also works after a reload.
  const lastAdvice = (page: Page) => page.getByRole('link', { name: /^Your last recommendation/ });

  test('stay the same on two devices, whatever is checked later on either', async ({
    page: phone,
    browser,
    backend,
  }) => {
    const tablet = await openDevice(browser, backend);
    const devices = [phone, tablet];
    // The names stand for an order and not for real weekdays: `friday` is now, and `monday` is 4 ×
    // 24 × 3,600,000 = 345,600,000 ms earlier. `map` returns an array of unknown length, hence the
    // cast to four numbers.
    const [monday, tuesday, thursday, friday] = [4, 3, 1, 0].map(
      (days) => Date.now() - 24 * days * hourInMs,
    ) as [number, number, number, number];
    // Both clocks move together, so that an answer from one device is never in the future of the
    // other. Setting the system time does not fire the timers of the page.
    const setTime = (time: number) =>
      Promise.all(devices.map((device) => device.clock.setSystemTime(time)));

    async function expectEverywhere(advice: string, time: number) {
      const date = new Date(time).toLocaleDateString('en-CA', { dateStyle: 'medium', timeZone });
      for (const device of devices) {
        // Both devices restore, including the one that gave the last answers. What the server
        // returns must not change its advice either.
        await restoreAgain(device, '/selfcheck');
        await expect(lastAdvice(device)).toContainText(advice);
        await expect(lastAdvice(device)).toContainText(`As of ${date}`);
      }
    }

    for (const device of devices) {
      // The clock is installed before the app opens, so that the app runs on Monday's time from
      // its first script.
      await device.clock.install({ time: monday });
      await openApp(device, '/selfcheck', { account: 'member', state });
      await restoreAgain(device);
    }
    await assess(phone, allClear);
    await setTime(tuesday);
    await checkIn(phone, 'Yes');
    // Tuesday's check-in reports symptoms, yet Monday's advice has to stay, with Monday's date.
    await expectEverywhere(allClear, monday);

    await setTime(thursday);
    await assess(tablet, emergency);
    await setTime(friday);
    await checkIn(phone, 'No');
    // Thursday's self-check on the tablet replaces the advice on the phone too. The phone's
    // check-in on Friday is newer, but must move neither the text nor the date.
    await expectEverywhere(emergency, thursday);
    await tablet.close();
  });

  test('of a visitor stay after a sign-in, and come back after a sign-out', async ({
    page: phone,
    browser,
    backend,
  }) => {
    await openApp(phone, '/selfcheck', { state });
    await assess(phone, emergency);
    const tablet = await openDevice(browser, backend);
    await openApp(tablet, '/selfcheck', { account: 'member', state });
    await restoreAgain(tablet);
    // This check-in is made after the visitor's self-check and is already in the account when the
    // phone signs in. If the newest answers of any kind decided, the emergency advice would be
    // lost.
    await checkIn(tablet, 'No');
    await tablet.close();

    await logInAs(phone, member, '/selfcheck');
    await expect(lastAdvice(phone)).toContainText(emergency);
    await logOut(phone);
    await chooseLanguage(phone);
    await logInAs(phone, member, '/selfcheck');
    await expect(lastAdvice(phone)).toContainText(emergency);
  });
});

describe('in the maker’s edition', () => {
  test.override({ brand: 'SOLVANE' });

  // The status appears in one of two wordings, depending on the screen. If both were visible at
  // once, the locator would match two elements and the check would fail. The returned promise has
  // to be awaited by the caller.
  const shows = (page: Page, status: string) =>
    expect(
      page.getByText(`Your status is ${status}`).or(page.getByText(`You have a ${status} Status`)),
    ).toBeVisible();

  // Starts from the link on the status screen, so the page must already show it. `exact` rules out
  // longer names that contain the same word. Symptoms lead to Red, none to Green.
  async function checkIn(page: Page, symptoms: 'Yes' | 'No') {
    await page.getByRole('link', { name: 'Check-in', exact: true }).click();
    await answerCheckIn(page, symptoms);
    await submitAndReport(page);
    await shows(page, symptoms === 'Yes' ? 'Red' : 'Green');
  }

  test('each device keeps its own region, and registers it again after a failure', async ({
    page: phone,
    browser,
    backend,
  }) => {
    const tablet = await openDevice(browser, backend);
    await openApp(tablet, '/yourstatus', { account: 'member', province: 'VM-AU' });
    await restoreAgain(tablet);

    await openApp(phone, '/settings/location', { account: 'member', province: 'VM-BR' });
    backend.faults([{ method: 'POST', path: '/deviceInfo', status: 503 }]);
    await settingsRow(phone, /Brisemont/).click();
    await phone.getByRole('combobox').selectOption({ label: 'Clearhaven' });
    await press(phone, 'Confirm');
    await expect(settingsRow(phone, /Clearhaven/)).toBeVisible();
    // The failed attempt must be on record before the fault is lifted. Otherwise the first attempt
    // could succeed, and no repetition would be tested.
    await expect.poll(() => registrations(backend).at(-1)?.status).toBe(503);
    backend.faults([]);

    await restoreAgain(phone);
    await phone.goto('/settings/location');
    await expect(settingsRow(phone, /Clearhaven/)).toBeVisible();
    // The registration is repeated in the background, so it is polled. The newest one must have
    // succeeded and must carry the region chosen before the failure.
    await expect
      .poll(() => registrations(backend).at(-1))
      .toMatchObject({ status: 200, body: { geoBundle: { province: 'VM-CH' } } });

    // The tablet restores after the phone has registered VM-CH for the same account, and still has
    // to show Aurelle, the region it was opened with.
    await restoreAgain(tablet);
    await tablet.goto('/settings/location');
    await expect(settingsRow(tablet, /Aurelle/)).toBeVisible();
    await tablet.close();
  });

  test('an organisation that was left on one device disappears from the other', async ({
    page: phone,
    browser,
    backend,
  }) => {
    const tablet = await openDevice(browser, backend);
    // Has to start on the list of organisations and ends there, so it can be called again. The
    // message is awaited first, because leaving the page earlier could cut off the request.
    async function leave(page: Page, name: string) {
      await page.getByRole('main').getByText(name).click();
      await press(page, 'Organization options');
      await page.getByRole('menuitem', { name: 'Leave Organization' }).click();
      await press(page, 'Confirm');
      await expect(page.getByText(`You are no longer part of ${name}.`)).toBeVisible();
      await page.goto('/settings/registrationCodes');
    }
    // Both devices load the list while the member still belongs to both organisations, so each
    // holds a list that the other's steps make outdated.
    for (const page of [phone, tablet]) {
      await openApp(page, '/settings/registrationCodes', { account: 'member' });
      await expect(page.getByText('Harbour Schools')).toBeVisible();
    }
    await leave(phone, 'Harbour Schools');
    // The phone has already left this organisation. Leaving it a second time has to end with the
    // same message and not with an error.
    await leave(tablet, 'Harbour Schools');
    await leave(phone, 'Northgate Mining');
    await restoreAgain(tablet);
    // The button shows that the list has been drawn. Without this wait, the next check would pass
    // on a page that is still loading.
    await expect(tablet.getByRole('button', { name: 'Enter Code' })).toBeVisible();
    await expect(tablet.getByText('Northgate Mining')).toBeHidden();
    await tablet.close();
  });

  test('a language that was chosen in the settings stays until the next sign-in', async ({
    page: phone,
    backend,
  }) => {
    backend.data({ accounts: [{ ...member, locale: 'en' }] });
    await openApp(phone, '/login?redirect=/settings');
    await logIn(phone, member.email);
    await settingsRow(phone, /English/).click();
    await phone.getByRole('radio', { name: 'Français' }).check();
    await press(phone, 'Confirm');
    await phone.getByRole('button', { name: 'Confirmer' }).waitFor();

    // The wait is set up before the navigation, or a quick reply could be missed. The French
    // button is looked for after the reply, so a reply that switched the language back would be
    // noticed.
    const accountReply = phone.waitForResponse('**/v1/user/my');
    await phone.goto('/menu');
    await accountReply;
    await press(phone, /Se déconnecter/);
    await expect(phone).toHaveURL('/');
    await phone.goto('/login?redirect=/menu');
    await phone.getByLabel('Courriel', { exact: true }).fill(member.email);
    await phone.getByLabel('Mot de passe', { exact: true }).fill(samplePassword());
    await phone.keyboard.press('Enter');
    // The label is English again: the new sign-in has applied the locale of the account, although
    // French was chosen before.
    await expect(phone.getByRole('button', { name: /Logout/ })).toBeVisible();
  });

  test('the check-ins of a newcomer reach a second device, although they left their first login early', async ({
    page: phone,
    browser,
    backend,
  }) => {
    const posts = (end: string) => backend.requests().filter(({ path }) => path.endsWith(end));
    await openApp(phone, '/yourstatus', { state: { skipRiskStatusOnboard: true } });
    await expect.poll(() => posts('/ombrivo/bundle')).toMatchObject([{ status: 200 }]);
    // The handler neither continues nor answers the request, so the first claim hangs and never
    // reaches the backend. `times: 1` lets the next one through.
    await phone.route('**/claimPatient', () => undefined, { times: 1 });
    await phone.goto('/login');
    const claim = phone.waitForRequest('**/claimPatient');
    await logIn(phone, newcomer.email);
    await claim;

    await phone.goto('/yourstatus');
    // The page has sent two claims, but the backend has seen one. The check-in has to wait for it,
    // so that the answers go to the account's Patient.
    await expect.poll(() => posts('/claimPatient')).toMatchObject([{ status: 200 }]);
    await phone.getByRole('link', { name: 'Check-in', exact: true }).click();
    await answerCheckIn(phone, 'No');
    await submitAndReport(phone);

    const tablet = await openDevice(browser, backend);
    await openApp(tablet, '/yourstatus', { account: 'newcomer' });
    await expect(tablet.getByText('You have a Green Status')).toBeVisible();
    await tablet.close();
  });

  test('a red check-in on a tablet reaches a phone that needs minutes to fetch the answers', async ({
    page: phone,
    browser,
    backend,
  }) => {
    await openApp(phone, '/yourstatus', { account: 'member' });
    await expect(phone.getByText('You have a Green Status')).toBeVisible();
    // The first restore has to be over, or it could fetch the tablet's answers before the requests
    // are held.
    await waitForRestore(phone);

    const tablet = await openDevice(browser, backend);
    await openApp(tablet, '/yourstatus', { account: 'member' });
    await tablet.getByRole('link', { name: 'Check-in', exact: true }).click();
    await answerCheckIn(tablet, 'Yes');
    await submitAndReport(tablet);
    await tablet.close();

    const sendAnswers = await holdRequests(phone, '**/v1/patient?*');
    const search = phone.waitForRequest('**/v1/patient?*');
    await phone.clock.install();
    await phone.evaluate(() => sessionStorage.removeItem('lastRestore'));
    await phone.reload();
    // The search has to be under way before the clock jumps. Otherwise the three minutes would
    // pass before the wait for the answers begins.
    await search;
    // The format is minutes and seconds, so this is three minutes. A time limit of the app that is
    // shorter than that would fire here, and the Red status would not arrive below.
    await phone.clock.fastForward('03:00');
    await expect(phone.getByText('You have a Green Status')).toBeVisible();
    sendAnswers();
    await expect(phone.getByText('You have a Red Status')).toBeVisible();
  });

  test('a status stays on the screen of its check after more check-ins on another device', async ({
    page: laptop,
    browser,
    backend,
  }) => {
    await openApp(laptop, '/yourstatus', { account: 'member' });
    await restoreAgain(laptop, '/yourstatus');
    await checkIn(laptop, 'No');
    await checkIn(laptop, 'No');
    const phone = await openDevice(browser, backend);
    await openApp(phone, '/yourstatus', { account: 'member' });
    await checkIn(phone, 'No');
    await phone.close();

    // Written out instead of `restoreAgain`, which would open a given path: the laptop has to
    // reload the very screen on which its last check ended.
    await laptop.evaluate(() => sessionStorage.removeItem('lastRestore'));
    await laptop.reload();
    await waitForRestore(laptop);
    await shows(laptop, 'Green');
    await expect(laptop.getByText('could not be assessed')).toBeHidden();
  });

  describe('a red check-in whose report was lost', () => {
    async function chooseRegion(page: Page) {
      await page.getByRole('combobox').selectOption({ label: 'Brisemont' });
      await press(page, 'Confirm');
    }

    test('stays for its account after a sign-out, until the next check-in on the device', async ({
      page: phone,
      browser,
      backend,
    }) => {
      await openApp(phone, '/menu', { state: { skipRiskStatusOnboard: true } });
      await logInAs(phone, member);
      await checkIn(phone, 'No');
      backend.faults([{ path: '/ombrivo/response', status: 503 }]);
      // The server still has the green check-in as the last one, because this report fails. The
      // Red status can only come from the device itself.
      await checkIn(phone, 'Yes');
      await logOut(phone);
      backend.faults([]);

      await logInAs(phone, newcomer);
      await chooseLanguage(phone);
      await chooseRegion(phone);
      // The red check-in belongs to the member, so another account on the same phone must not see
      // it.
      await shows(phone, 'Unknown');
      await logOut(phone);
      await logInAs(phone, member);
      await chooseLanguage(phone);
      await shows(phone, 'Red');

      const tablet = await openDevice(browser, backend);
      await openApp(tablet, '/yourstatus', { account: 'member' });
      await checkIn(tablet, 'No');
      await tablet.close();
      // The tablet's green check-in is newer and is on the server, but the lost red one still
      // counts on the phone. Only the phone's own next check-in replaces it.
      await restoreAgain(phone, '/yourstatus');
      await shows(phone, 'Red');

      await checkIn(phone, 'No');
      await logOut(phone);
      await logInAs(phone, member);
      await chooseLanguage(phone);
      await shows(phone, 'Green');
    });

    test('stays although another device with a fast clock was green', async ({
      page: phone,
      browser,
      backend,
    }) => {
      // If it is 10:00 now, the tablet dates its green check-in 11:00 and the phone its later red
      // one 10:00. The phone then restores at 12:00, when both are in the past and the green one
      // looks newer.
      const inAnHour = Date.now() + hourInMs;
      const tablet = await openDevice(browser, backend);
      await tablet.clock.install({ time: inAnHour });
      await openApp(tablet, '/yourstatus', { account: 'member' });
      await checkIn(tablet, 'No');
      await tablet.close();

      await phone.clock.install();
      await openApp(phone, '/yourstatus', { account: 'member' });
      backend.faults([{ path: '/ombrivo/response', status: 503 }]);
      await checkIn(phone, 'Yes');
      await phone.clock.setSystemTime(inAnHour + hourInMs);
      await restoreAgain(phone, '/yourstatus');
      await shows(phone, 'Red');
    });
  });
});

describe('in the province’s edition', () => {
  test.override({ brand: 'EV' });

  test('the region is always that of the edition', async ({ page, backend }) => {
    // The audience of the stored device and the province of the page both name another region.
    // Neither may replace the one that the edition fixes.
    const audience = ['everyone', 'geo:prov:au'];
    backend.data({ devices: [{ id: 'member-phone', userId: member.userId, audience }] });
    await openApp(page, '/settings', { account: 'member', province: 'VM-AU' });
    await restoreAgain(page);
    await page.goto('/settings');
    await expect(page.getByRole('link', { name: /Location/ })).toContainText('Estrevale');
  });
});
