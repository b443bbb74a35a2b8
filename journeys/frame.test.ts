/*
 * Exercises what surrounds the app's content: first screens, redirects, going back, location
 * settings, the native shell, title bars, messages and printing. `openApp` loads a path with a
 * given state, account or province, and the tests then act through roles and names as a user
 * would. Replies are prepared with `backend.data` and `backend.faults`, and `registrations` reads
 * back what the app has sent. The shell double and the fixed clock are installed before the page
 * loads, because the app may use them while it starts.
 */
import type { Locator, Page } from 'playwright-core';
import { describe } from 'vitest';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { holdRequests } from './support/holdRequests';
import { expect, expectAccessible, openApp, test } from './support/journey';
import type { JourneyBackend } from './support/journeyBackend';
import { heading } from './support/steps';

/**
 * With this state the welcome screen opens at `/`. Without it, and without the authentication
 * feature, `/` leads to `/home`.
 */
const newcomer = { onboarded: false };

/**
 * Filters the backend's list anew on each call, so a polled call also sees later requests. The
 * order of the list is kept, and callers rely on it when they pick a registration with `at`.
 */
const registrations = (backend: JourneyBackend) =>
  backend.requests().filter(({ path }) => path.endsWith('/ombrivo/deviceInfo'));

/** Whether the page, or a part of it, scrolls sideways. That happens when a text is too long. */
const scrollsSideways = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('*')].some(
      (element) =>
        element.scrollWidth > element.clientWidth &&
        (element.tagName === 'HTML' || getComputedStyle(element).overflowX === 'auto'),
    ),
  );

// The body runs once for each edition, so the test below opens 3 editions × 2 languages × 4
// screens = 24 pages.
describe.each(['VELMORA', 'EV', 'SOLVANE'] as const)('in the edition %s', (brand) => {
  test.override({ brand });

  test('the first screens fit phone and desktop windows in both languages', async ({ page }) => {
    // The names are anchored so that a longer label does not match. Editions label the first step
    // differently, Start or Continue, so the first entry accepts both.
    const screens = [
      { path: '/', en: /^(Start|Continue)$/, fr: /^(Commencer|Continuer)$/ },
      { path: '/home', en: /^Next$/, fr: /^Suivant$/ },
      { path: '/nowhere', en: /^Back$/, fr: /^Retour$/ },
      { path: '/settings/location', en: /^Postal code/, fr: /^Code postal/ },
    ];
    for (const locale of ['en', 'fr'] as const) {
      // The computed key picks the text for the current language: with `fr` and `/home`, `text` is
      // `/^Suivant$/`.
      for (const { path, [locale]: text } of screens) {
        await page.setViewportSize({ width: 360, height: 740 });
        await openApp(page, path, { locale, state: newcomer });
        // The same step is a link on some screens and a button on others, so either role counts.
        const button = page
          .getByRole('button', { name: text })
          .or(page.getByRole('link', { name: text }));
        await expect(button).toBeVisible();
        await expectAccessible(page);
        // The layout may still be settling, hence the polling.
        await expect.poll(() => scrollsSideways(page)).toBe(false);

        // Only the window changes here. The page is not loaded again, so this also covers a layout
        // that has to adapt while it is open.
        await page.setViewportSize({ width: 1280, height: 800 });
        await expect.poll(() => scrollsSideways(page)).toBe(false);
      }
    }
  });
});

test('the welcome screen opens for new and signed-out users, and sends all others to /home', async ({
  page,
  backend,
}) => {
  await openApp(page, '/', { state: newcomer });
  await expect(page).toHaveTitle('Welcome and Collection Notice, Velmora COVID-19');
  await expect(page.getByRole('link', { name: /Collection Notice/ })).toBeVisible();
  const start = page.getByRole('link', { name: 'Start' });
  // The pointer stays on the link, so the accessibility check sees it in its hovered state.
  await start.hover();
  await expectAccessible(page);
  await start.click();
  await expect(page).toHaveURL('/home');

  // With the feature `authentication` the welcome screen also opens for users who have not signed
  // in.
  const appConfig = { features: { authentication: true } };
  await openApp(page, '/', { state: { appConfig } });
  await expect(page.getByRole('link', { name: 'Start' })).toBeVisible();
  // The config now has no features and the user is no newcomer, so neither reason for showing the
  // welcome screen is left.
  backend.data({ appConfig: { features: {} } });
  await openApp(page, '/');
  await expect(page).toHaveURL('/home');
});

describe('in the province edition', () => {
  test.override({ brand: 'EV' });

  test('the welcome screen can be left when its logo cannot be loaded', async ({ page }) => {
    // The route has to be in place before the page asks for the logo. The trailing star also
    // covers a file extension or a query.
    await page.route('**/governmentOfEstrevale*', (route) => route.abort());
    await openApp(page, '/', { province: 'VM-EV', state: newcomer });
    await page.getByRole('link', { name: 'Start' }).click();
    await expect(page).toHaveURL('/home');
  });
});

describe('in the maker’s edition', () => {
  test.override({ brand: 'SOLVANE' });

  test('the welcome screen leads to sign-up and login, and keeps the URL’s redirect', async ({
    page,
  }) => {
    await openApp(page, '/?type=signupOrganization&redirect=/stats', { state: newcomer });
    await page.getByRole('link', { name: 'Continue' }).click();
    await expect(heading(page, 'Consent')).toBeVisible();
    // The slash comes back encoded as `%2F`. Only the end of the address is checked, which leaves
    // the path open.
    await expect(page).toHaveURL(/redirect=%2Fstats&type=signupOrganization$/);
    await page.goBack();
    await page.getByRole('link', { name: 'Login' }).click();
    // Login replaces the `type` that the first address carried, while `redirect` is passed on
    // unchanged.
    await expect(page).toHaveURL('/login?redirect=%2Fstats&type=login');
  });
});

test('the not-found page leads back to the previous page, or home in a new tab', async ({
  page,
  context,
}) => {
  await openApp(page, '/settings/location');
  // A second navigation in the same tab gives Back an earlier entry to return to.
  await page.goto('/nowhere');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page).toHaveURL('/settings/location');

  // A link in a message opens a new tab, which has no earlier page.
  const [newTab] = await Promise.all([
    context.waitForEvent('page'),
    page.evaluate(() => void window.open('/nowhere')),
  ]);
  await newTab.getByRole('button', { name: 'Back' }).click();
  await expect(newTab).toHaveURL('/home');
});

test.for(['/resetpassword', '/shortCode/poster', '/login?connection=northgate-mining'])(
  'going back skips %s, which only redirects',
  async (redirecting, { page, backend }) => {
    // Only the short code uses this reply. Its target lies on the test backend, so the redirect
    // stays inside the test.
    backend.faults([{ path: '/shortcode/poster', body: { url: `${backend.url}/kit` } }]);
    // Only the password reset runs with a signed-in member.
    const account = redirecting === '/resetpassword' ? 'member' : undefined;
    await openApp(page, '/settings/location', { account });
    await page.goto(redirecting);
    // Each of the three addresses ends at one of these targets. Going back before the redirect has
    // finished would test the wrong entry.
    await expect(page).toHaveURL(/\/(home|kit|identity\/authorize.*)$/);
    // If the redirecting address had stayed in the history, this step would land on it and be sent
    // forward again.
    await page.goBack();
    await expect(page.getByRole('button', { name: /^Postal code/ })).toBeVisible();
  },
);

describe('the location screen', () => {
  test('formats a postal code, shows it and sends it', async ({ page, backend }) => {
    await openApp(page, '/settings/location');
    await page.getByRole('button', { name: /^Postal code/ }).click();
    // Lower case and a hyphen are entered on purpose: `d1f-2q3` has to become `D1F 2Q3` both on
    // the button and in the request.
    await page.getByLabel('Add postal code').fill('d1f-2q3');
    await page.getByRole('button', { name: 'Add' }).click();
    await expect(page.getByRole('button', { name: 'Postal code D1F 2Q3' })).toBeVisible();

    // The registration is sent in the background, so the newest one is polled until it carries the
    // code.
    await expect
      .poll(() => registrations(backend).at(-1)?.body)
      .toMatchObject({ geoBundle: { postalCodes: ['D1F 2Q3'] } });
    // With its quotes, the pattern matches only a string that consists of the star alone. All
    // registrations so far are searched.
    expect(JSON.stringify(registrations(backend))).not.toContain('"*"');
  });

  test('keeps only the tags for the second of two region changes, even if their reply comes first', async ({
    page,
    backend,
  }) => {
    await openApp(page, '/settings/location', { province: 'VM-GL' });
    // Each reply is used once, in the order in which requests reach the backend. The first request
    // is held in the browser, so the second region's request arrives first and gets `second`, and
    // the released one gets `first`.
    const answer = { path: '/deviceInfo', method: 'POST', times: 1 };
    backend.faults([
      { ...answer, body: { audiences: ['second'] } },
      { ...answer, body: { audiences: ['first'] } },
    ]);
    // Holds a single request, so the later region change passes through. The returned function
    // lets the held one go.
    const releaseFirst = await holdRequests(page, '**/deviceInfo*', { times: 1 });
    const chooseRegion = async (region: string) => {
      await page.getByRole('button', { name: /^Province or territory/ }).click();
      await page.getByRole('combobox').selectOption(region);
      await page.getByRole('button', { name: 'Confirm' }).click();
    };
    await chooseRegion('VM-AU');
    await chooseRegion('VM-LK');
    const statuses = () => registrations(backend).map(({ status }) => status);
    // Exactly one answered registration means that the second change is complete while the first
    // is still held. Releasing earlier would lose the reversed order.
    await expect.poll(statuses).toEqual([200]);
    releaseFirst();
    await expect.poll(statuses).toEqual([200, 200]);

    // The kept tags become visible only in the next registration, which is the third and so has
    // index 2. It must carry `second`, although `first` arrived later.
    await chooseRegion('VM-BR');
    await expect
      .poll(() => registrations(backend).at(2)?.body)
      .toMatchObject({ audience: ['second', 'everyone'] });
  });
});

describe('inside the native shell', () => {
  test('a reminder for 9:00 that is renewed just before 9:00 still comes today', async ({
    page,
  }) => {
    // The first reminder was at 14:00 UTC on 9 March, which is 9:00 at the offset −05:00 and one
    // day before the fixed time.
    const notificationSettings = {
      symptomTracker: true,
      symptomTrackerTime: { hour: 9, minute: 0 },
      firstReminderTimestamp: '2021-03-09T14:00:00.000Z',
    };
    // The native shell stores the slice `omv` as a JSON string whose fields are JSON strings too.
    const slice = { notificationSettings: JSON.stringify(notificationSettings) };
    // This is 13:59:30 UTC, half a minute before the reminder. The expected time is therefore
    // 14:00 UTC on the same day, not on 11 March.
    await page.clock.setFixedTime('2021-03-10T08:59:30-05:00');
    // An init script runs before the page's own scripts, so the app finds the shell from its first
    // line on.
    await page.addInitScript(playNativeShell, {});
    // Counting the field above, the settings are turned into JSON three times: as a field, as the
    // slice and as the stored value.
    await openApp(page, '/settings/location', {
      storage: { 'nativeShell.persist:omv': JSON.stringify(JSON.stringify(slice)) },
    });

    // The double records each call on `window`. Options are returned as JSON text so that the time
    // can be found with a simple text match, wherever it is nested.
    const schedules = () =>
      page.evaluate(() =>
        window.nativeShell?.calls
          .filter(({ plugin, method }) => `${plugin}.${method}` === 'LocalNotifications.schedule')
          .map(({ options }) => JSON.stringify(options)),
      );
    // The array has one element, so a second schedule call would fail the test as well.
    await expect
      .poll(schedules)
      .toEqual([expect.stringContaining('"at":"2021-03-10T14:00:00.000Z"')]);
  });

  test('a notification opens its page even if the device gives no information about itself', async ({
    page,
  }) => {
    await page.addInitScript(playNativeShell, { failures: { 'Device.getInfo': 'no answer' } });
    await page.goto('/vaccines');
    // The visible button shows that the app has rendered before the event is raised.
    await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
    await page.evaluate(() =>
      window.nativeShell?.raise('PushNotifications', 'pushNotificationActionPerformed', {
        notification: { data: { url: '/nowhere' } },
      }),
    );
    await expect(page).toHaveURL('/nowhere');
  });
});

test('all title bars have one height, and short messages have the typeface of the page', async ({
  page,
}) => {
  // A missing header is recorded as `undefined`, which would then appear in the set and fail the
  // comparison. Equal heights collapse into one entry, so the set must be exactly 54.
  const heights: (number | undefined)[] = [];
  for (const path of ['/menu', '/login', '/selfcheck/selfAssessment', '/settings/location']) {
    await openApp(page, path);
    heights.push((await page.locator('header').boundingBox())?.height);
  }
  expect(new Set(heights)).toEqual(new Set([54]));

  const typefaceOf = (text: string) =>
    page.getByText(text).evaluate((element) => getComputedStyle(element).fontFamily);
  // Needs the location screen, which is the last path of the loop above.
  await page.getByRole('switch').click();
  expect(await typefaceOf('You have location access blocked')).toBe(
    await typefaceOf('Use my location'),
  );
});

test('a long word stays inside a warning when the text is twice as large', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await openApp(page, '/menu', { state: { audience: ['everyone', 'assessment:carry-on'] } });
  // Sizes in `rem` double with this rule. It has to follow `openApp`, because loading a page
  // discards added styles.
  await page.addStyleTag({ content: 'html { font-size: 200% }' });
  // Opens the result of a check that was not stored.
  await page.evaluate(() => {
    const check = { actionId: 'check', responseReference: 'answers', newestDate: '2021-03-01' };
    // `pushState` fires no event, so the next line dispatches `popstate` to make the app read the
    // new address. A real navigation would lose the enlarged text.
    history.pushState({ idx: 1, key: 'result', usr: { check } }, '', '/recommendation');
    dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
  });
  const warning = page.getByRole('alert').filter({ hasText: 'recommendation' });
  await expect(warning).toBeVisible();
  // Content that sticks out makes `scrollWidth` larger than `clientWidth`, so 0 means that the
  // word fits.
  expect(await warning.evaluate((box) => box.scrollWidth - box.clientWidth)).toBe(0);
});

test('paper gets the whole screen, without the tab bar', async ({ page }) => {
  await openApp(page, '/updates');
  // Waiting for the button at the end of the list makes sure that the content is there before it
  // is measured.
  const last = page.getByRole('button', { name: 'Show 10 more updates' });
  await expect(last).toBeVisible();
  await page.emulateMedia({ media: 'print' });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeHidden();
  // Nothing is cut off: the page is as long as its content.
  const bottom = await last.evaluate((button) => button.getBoundingClientRect().bottom);
  // If the content scrolled inside a box of its own, the document would be only as high as the
  // window and end above the button.
  expect(await page.evaluate(() => document.documentElement.scrollHeight)).toBeGreaterThan(bottom);
});

test('an article is printed with the pictures that nobody has scrolled to', async ({ page }) => {
  // The browser waits for slow pictures before it prints.
  await page.route('**/fresh-air.svg', (route) => setTimeout(() => route.continue(), 500));
  // In so low a window the picture is far away.
  await page.setViewportSize({ width: 390, height: 300 });
  // The wait starts before the page is opened, as the response could otherwise arrive unnoticed.
  const foundPicture = page.waitForResponse('**/documentreference/fresh-air');
  await openApp(page, '/resources/breathing');
  await foundPicture;
  const picture = page.locator('img[src$="fresh-air.svg"]');
  // Shows that the picture is not in the page yet, so its presence later is due to printing.
  await expect(picture).toHaveCount(0);
  await page.pdf();
  expect(await picture.evaluate((image: HTMLImageElement) => image.complete)).toBe(true);
});

test('an open privacy notice fills the sheet', async ({ page }) => {
  await openApp(page, '/registration/consent');
  await page.getByRole('link', { name: 'Privacy Notice' }).first().click();
  // Waits for the content of the frame, so that the notice is really open when the medium changes.
  await expect(page.frameLocator('iframe').getByRole('heading')).toHaveText('Privacy Notice');
  await page.emulateMedia({ media: 'print' });
  // Measures the parent of the frame, which is the space that the notice gets on the sheet.
  const place = page.locator('iframe').locator('..');
  expect(await place.evaluate((element) => element.clientHeight)).toBeGreaterThan(500);
});

test('short messages cover neither the header, even below an alert, nor the tab bar', async ({
  page,
}) => {
  // A missing box gives `NaN`. Comparisons with `NaN` are false, so the polls below go on until
  // both elements have a place.
  const edges = async (shown: Locator) => {
    const box = await shown.boundingBox();
    return { top: box?.y ?? Number.NaN, bottom: (box?.y ?? 0) + (box?.height ?? Number.NaN) };
  };
  const message = (text: string) => page.locator('.notistack-Snackbar').filter({ hasText: text });
  await openApp(page, '/home', { account: 'member' });
  await expect(page.getByRole('region', { name: 'Alerts' })).toBeVisible();
  await page.getByRole('button', { name: 'Move Know when to call 9-1-1 to archive tab' }).click();
  const header = page.getByRole('banner').last();
  // A header that ends at 54 and a message that starts at 60 give 6, while a negative result means
  // overlap. Polling allows for a message that is still moving in.
  await expect
    .poll(async () => (await edges(message('archive tab'))).top - (await edges(header)).bottom)
    .toBeGreaterThanOrEqual(0);

  // The member is already signed in, so the login page answers with a message. This time the
  // message has to end above the tab bar.
  await page.goto('/login');
  const tabs = page.getByRole('tablist').last();
  await expect
    .poll(async () => (await edges(tabs)).top - (await edges(message('already logged in'))).bottom)
    .toBeGreaterThanOrEqual(0);
});

test('a short message does not cover the text on paper', async ({ page }) => {
  await openApp(page, '/home');
  await page.getByRole('button', { name: 'Move Know when to call 9-1-1 to archive tab' }).click();
  // The same text is in a live region, which only screen readers notice.
  const message = page.locator('[aria-hidden]').getByText('moved to archive tab');
  // The message stays as long as the pointer is on it.
  await message.hover();
  await page.emulateMedia({ media: 'print' });
  // Checked at once, without waiting. A retrying check would also pass when the message merely
  // timed out.
  expect(await message.isVisible()).toBe(false);
});

test('with text twice as large, the bars and alerts of a questionnaire fit a small phone', async ({
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await openApp(page, '/action/health-history');
  await page.addStyleTag({ content: 'html { font-size: 200% }' });
  const title = page.getByRole('heading', { level: 1 });
  // The right edge is compared with the width of the window, 320.
  expect(await title.evaluate((box) => box.getBoundingClientRect().right)).toBeLessThanOrEqual(320);
  const help = page.getByRole('button', { name: 'help menu' });
  // The button keeps its height of 48 although the text has doubled.
  expect((await help.boundingBox())?.height).toBe(48);
  const alert = page.getByText('Clinics are busier than usual');
  expect((await alert.boundingBox())?.width).toBeGreaterThan(100);
});

test('with text twice as large, no arrow covers the numbers of a clock', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 780 });
  await openApp(page, '/tracker/reminder');
  await page.addStyleTag({ content: 'html { font-size: 200% }' });
  await page.getByRole('button', { name: 'Choose time', includeHidden: true }).click();
  const one = await page.getByRole('option', { name: '1 hour', exact: true }).boundingBox();
  const arrow = page.getByRole('button', { name: 'Open previous view' }).locator('svg');
  // The left edge of the arrow must lie beyond the right edge of the number, which is its `x` plus
  // its width. The icon is measured because the button around it may be larger than what is drawn.
  expect((await arrow.boundingBox())?.x).toBeGreaterThan((one?.x ?? 0) + (one?.width ?? 0));
});
