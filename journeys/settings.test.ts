/*
 * Exercises the menu and the settings: language, sharing, draft content, diagnostics, reminders
 * and logout. The Android tests run against a double of the native shell, which lives in the page
 * as `nativeShell`; through it they read the scheduled notifications, change the permission and
 * raise app events. After a logout or a full clearing, the tests wait for the language choice with
 * “Français”, the sign that the app has started afresh. Steps that trigger a download or a dialog
 * are preceded by the wait for it, so that the event is not missed.
 */
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import type { ShellCall, ShellOptions } from '@/testing/nativeShellDouble';
import { expect, expectAccessible, openApp, test } from './support/journey';

/**
 * A name given as a string matches any part of the label. “Symptom Tracker” therefore also finds
 * “Notifications Symptom Tracker”, and a test that may see both has to choose one.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function openDiagnostics(page: Page) {
  await page.locator('[data-qa-id="settings-diagnostics"]').click({ clickCount: 5 });
  await button(page, 'Show Advanced Settings').click();
  // The code of this button loads last, and the others move when it appears.
  await expect(button(page, 'Generate Symptom Tracker Responses')).toBeVisible();
}

/**
 * Hands the text to the file input from memory, so no file is needed on disk.
 */
const importFile = (page: Page, text: string) =>
  page
    .locator('input[type=file]')
    .setInputFiles({ name: 'state.json', mimeType: 'application/json', buffer: Buffer.from(text) });

/** Opens the settings from the menu, signed in and inside the native shell for Android. */
async function openOnAndroid(page: Page, shell: ShellOptions = {}) {
  await openApp(page, '/menu', { account: 'member', shell });
  await page.getByRole('link', { name: 'Settings' }).click();
}

/** On Android the daily reminder is seven notifications. Others are for the member's medication. */
const dailyIds = [100, 101, 102, 103, 104, 105, 106];
/**
 * Keeps only the ids of the daily reminder, in the order given: [7, 100, 101] becomes [100, 101].
 * A missing list counts as empty.
 */
const dailyOf = (ids: number[] = []) => ids.filter((id) => dailyIds.includes(id));

/**
 * The time field moves on by itself while digits are typed: 09 fills the hours, 00 the minutes,
 * and A selects the morning.
 */
async function chooseNineOClock(page: Page) {
  await page.getByRole('spinbutton').first().click();
  await page.keyboard.type('0900A');
}

test('the settings change the language, show drafts to testers and copy the link to the app', async ({
  page,
  context,
  backend,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openApp(page, '/menu');
  await expect(page.getByRole('link', { name: 'Login' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('link', { name: 'Settings' }).click();
  // Ten clicks on the heading bring up the choice for draft content, which is not there for
  // ordinary users.
  await page.getByRole('heading', { name: 'Settings' }).click({ clickCount: 10 });
  await button(page, 'Content Default').click();
  await button(page, /^Show draft content/).click();
  // The newest request for the feed counts, because earlier ones were sent before drafts were
  // switched on.
  await expect
    .poll(() => backend.requests().findLast(({ path }) => path.startsWith('/feed/feed'))?.query)
    .toMatchObject({ includeDraftContent: 'true' });
  await page.keyboard.press('Escape');
  await expect(button(page, 'Content Show draft content')).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('link', { name: 'Share the app' }).click();
  await button(page, 'Copy link').click();
  await expect
    .poll(() => page.evaluate(() => navigator.clipboard.readText()))
    .toBe('https://velmora.example/companion');
  await page.goBack();

  await button(page, /Language/).click();
  await page.getByRole('radio', { name: 'Français' }).check();
  await button(page, 'Confirm').click();
  // The dialog stays open after the change, and its own button is already in French.
  await expect(button(page, 'Confirmer')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Français' })).toBeChecked();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(button(page, /Langue/)).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Menu' })).toBeVisible();
});

test('the diagnostics panel exports the state without tokens, and imports it in another browser', async ({
  page,
  browser,
  backend,
}) => {
  await openApp(page, '/settings', { account: 'newcomer', province: 'VM-MV' });
  await openDiagnostics(page);
  await button(page, 'Generate Symptom Tracker Responses').click();
  await expect(page.getByText('20 of 20 generated')).toBeVisible({ timeout: 30_000 });
  await expect
    .poll(() => backend.requests().filter(({ path }) => path.endsWith('/response')))
    .toHaveLength(20);
  const download = page.waitForEvent('download');
  await button(page, 'Export Persisted State').click();
  const exported = readFileSync(await (await download).path(), 'utf8');
  // Compared with the real token of this page, which is still in its storage while the test runs.
  expect(exported).not.toContain(await page.evaluate(() => localStorage.id_token));
  expect(exported).not.toContain('lastSelfCheckDateTime');

  // A page made directly from the browser gets a context of its own, with separate storage and
  // cookies. It does not share the fixture's settings, so it needs the base URL, and it is closed
  // at the end.
  const other = await browser.newPage({ baseURL: backend.url });
  const location = other.locator('[data-qa-id="settings-location"]');
  await openApp(other, '/settings', { province: 'VM-BR' });
  await openDiagnostics(other);
  const alert = other.waitForEvent('dialog');
  await importFile(other, '{"localStorage":{"planted":"1"}}');
  await (await alert).dismiss();
  // A file with an unknown key raises a dialog, and the key is not stored.
  expect(await other.evaluate(() => localStorage.planted)).toBeUndefined();

  await importFile(other, exported);
  // This browser was opened with a different province, so the place name shows that the import
  // took effect.
  await expect(location).toContainText('Montverre');
  await openDiagnostics(other);
  await button(other, 'Show Persisted State').click();
  for (const key of ['persist:omv', 'query-cache']) {
    await other.getByText(key, { exact: true }).click();
    await expect
      .poll(async () => {
        const text = await other.locator('details[open]').last().innerText();
        // The same id can occur several times in the text, so distinct ids are counted. Without a
        // match the set is empty and the poll goes on.
        return new Set(text.match(/QuestionnaireResponse\/[\w-]+/g)).size;
      })
      .toBe(20);
    // The entry is closed again, so that the last open one in the next round is the entry under
    // test.
    await other.getByText(key, { exact: true }).click();
  }

  await other.keyboard.press('Escape');
  await other.context().addCookies([{ name: 'auth0.ssodata', value: 'a', url: backend.url }]);
  await button(other, 'Clear ALL Cache').click();
  await button(other, 'Confirm').click();
  await expect(other.getByText('Français')).toBeVisible();
  await expect.poll(() => other.context().cookies()).toEqual([]);
  await other.close();
});

test('the tenth tap on the loading animation opens the diagnostics', async ({ page }) => {
  // The request is never answered, which keeps the loading animation on the screen long enough for
  // ten taps.
  await page.route('**/categories', () => {});
  await openApp(page, '/settings/registrationCodes/harbour-schools');
  await expect(page.getByText('Your Profile')).toBeVisible();
  const disc = page.locator('svg[viewBox="0 0 1000 1000"]');
  // The row of the disc grows when it appears, and the disc moves with it.
  await expect.poll(async () => (await disc.locator('..').boundingBox())?.height).toBe(64);
  // The disc is animated, and an ordinary click would wait for it to stand still. `force` skips
  // that wait.
  await disc.click({ clickCount: 10, force: true });
  await expect(page.getByText('App version:')).toBeVisible();
});

test('on Android a reminder is scheduled, and the logout cancels it', async ({ page }) => {
  // Kept outside the page, because the logout reloads it.
  const idsByMethod: Record<string, number[]> = {};
  await page.exposeFunction('record', ({ method, options }: ShellCall) => {
    const { notifications } = (options ?? {}) as { notifications?: { id: unknown }[] };
    const ids = dailyOf(notifications?.map(({ id }) => Number(id)));
    // Calls that concern only other notifications are left out. The map can then be compared as a
    // whole, which also proves that nothing was cancelled before the logout.
    if (ids.length > 0) idsByMethod[method] = ids;
  });
  await openOnAndroid(page);
  await button(page, 'Notifications').click();
  // Replaces `push` on the list of calls, so that later calls go to `record` outside the page. The
  // code is a string because `record` exists only in the page, and the final 0 gives `evaluate` a
  // plain value to return.
  await page.evaluate('nativeShell.calls.push = record, 0');
  await button(page, 'Symptom Tracker').click();
  await expect(button(page, 'Save')).toBeDisabled();
  await chooseNineOClock(page);
  await button(page, 'Save').click();
  await expect(button(page, 'Notifications Symptom Tracker')).toBeVisible();
  await expect.poll(() => idsByMethod).toEqual({ schedule: dailyIds });

  await button(page, /back/i).click();
  await button(page, 'Logout').click();
  await expect.poll(() => idsByMethod.cancel).toEqual(dailyIds);
  await expect(page.getByText('Français')).toBeVisible();
});

test('the daily reminder follows its switch and the permission in the settings of the device', async ({
  page,
}) => {
  // The locator is looked up anew at each use. On the screen of the reminder two buttons can
  // match, and the last one is the switch.
  const reminder = button(page, 'Symptom Tracker').last();
  const pendingIds = async () => dailyOf(await page.evaluate(() => nativeShell?.pendingIds()));
  await openOnAndroid(page);
  await button(page, 'Notifications').click();
  await reminder.click();
  await chooseNineOClock(page);
  await button(page, 'Save').click();
  await button(page, 'Notifications Symptom Tracker').click();
  await expect.poll(pendingIds).toEqual(dailyIds);

  await reminder.click();
  await expect.poll(pendingIds).toEqual([]);
  await reminder.click();
  await expect.poll(pendingIds).toEqual(dailyIds);
  // The time chosen before is kept when the switch goes off and on again, and there is nothing
  // left to save.
  await expect(page.getByRole('group')).toContainText('09:00');
  await expect(button(page, 'Save')).toBeDisabled();

  for (const permission of ['denied', 'granted'] as const) {
    // Imitates a visit to the settings of the device: the permission changes first, then the app
    // is told that it is active again. The switch and the seven notifications must follow without
    // a tap.
    await page.evaluate((answer) => {
      if (!nativeShell) return;
      nativeShell.permission = answer;
      nativeShell.raise('App', 'appStateChange', { isActive: true });
    }, permission);
    const isGranted = permission === 'granted';
    await expect(reminder).toHaveAttribute('aria-pressed', String(isGranted));
    await expect.poll(pendingIds).toEqual(isGranted ? dailyIds : []);
  }
});

test('a notification permission that is refused twice shows one snackbar', async ({ page }) => {
  await openOnAndroid(page, {
    answers: { 'PushNotifications.requestPermissions': { receive: 'denied' } },
  });
  await button(page, 'Notifications').click();
  await button(page, 'Allow notifications').click();
  await button(page, 'Symptom Tracker').click();
  await expect
    .poll(() =>
      page.evaluate(() =>
        nativeShell?.calls.filter(({ method }) => method === 'requestPermissions'),
      ),
    )
    .toHaveLength(2);
  // A list with one pattern requires exactly one match, so a second snackbar for the second
  // refusal would fail.
  await expect(page.locator('[data-variant=error]')).toHaveText([/notifications blocked/]);
  await expect(button(page, 'Allow notifications')).toHaveAttribute('aria-pressed', 'false');
});

test('a reminder that the device fails to schedule is reported as not set', async ({ page }) => {
  await openOnAndroid(page, { failures: { 'LocalNotifications.schedule': 'refused' } });
  await button(page, 'Notifications').click();
  await button(page, 'Symptom Tracker').click();
  await chooseNineOClock(page);
  await button(page, 'Save').click();
  await expect(page.locator('[data-variant=error]')).toHaveText(/reminder could not be set/);
});

test('a logout without a network clears the device, and is completed when the network returns', async ({
  page,
  context,
  backend,
}) => {
  await openApp(page, '/menu', { account: 'member' });
  const logout = button(page, 'Logout member@velmora.example');
  await expect(logout).toBeVisible();
  await context.setOffline(true);
  await logout.click();
  await expect(page.getByRole('heading')).toHaveText('You are logged out on this device');
  expect(await page.evaluate(() => localStorage.getItem('id_token'))).toBeNull();
  await expectAccessible(page);

  // Counted while still offline, so that only requests made after the network returns are
  // examined: one completes the logout, and none carries the old authorization.
  const requestsBefore = backend.requests().length;
  await context.setOffline(false);
  await expect(page.getByText('Français')).toBeVisible();
  const requests = backend.requests().slice(requestsBefore);
  expect(requests.filter(({ path }) => path.endsWith('/v2/logout'))).toHaveLength(1);
  expect(requests.filter(({ headers }) => headers.authorization)).toEqual([]);
});

test('after a logout or “Clear ALL Cache” no tab shows the account', async ({ page, context }) => {
  // Both tabs belong to one context and share its storage, so what one tab clears is gone for the
  // other as well.
  const otherTab = await context.newPage();
  async function logOut() {
    await page.goto('/menu');
    await button(page, 'Logout member@velmora.example').click();
  }
  async function clearAll() {
    await page.goto('/settings');
    await openDiagnostics(page);
    await button(page, 'Clear ALL Cache').click();
    await button(page, 'Confirm').click();
  }
  for (const leave of [logOut, clearAll]) {
    await openApp(page, '/menu', { account: 'member' });
    await otherTab.goto('/menu');
    await expect(otherTab.getByText('member@velmora.example')).toBeVisible();
    await leave();
    // The other tab is not reloaded by the test, so it has to notice by itself that the account is
    // gone.
    for (const tab of [page, otherTab]) await expect(tab.getByText('Français')).toBeVisible();
    await expect(otherTab.getByText('member@velmora.example')).toBeHidden();
    await expect(button(otherTab, 'Logout')).toBeHidden();
  }
});
