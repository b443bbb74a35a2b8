/*
 * Covers how the app starts and recovers: the first choice of language and region, paths that open
 * without it, syncing between tabs, script and network failures, the feed's retries and cache, and
 * the native shell. Most of the work is done through the page, while the backend double supplies
 * data and faults and records the requests it received. Faults, routes and init scripts are set
 * before the navigation they should affect. Where a test expects something to be absent, it
 * usually waits first for a sign that the new screen has arrived.
 */
import type { Page } from 'playwright-core';
import { describe } from 'vitest';
import type { FeedItem } from '@/feed';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { expect, expectAccessible, openApp, test } from './support/journey';
import type { JourneyBackend } from './support/journeyBackend';
import { moveTo } from './support/steps';

/**
 * The heading is in both languages, because the step appears before one is chosen.
 */
const languageStep = (page: Page) =>
  page.getByRole('heading', {
    name: 'Select your preferred language / Sélectionner votre langue préférée',
  });
const errorPage = (page: Page) => page.getByText('Something went wrong.');
// `includeHidden` finds the selected Home tab even while the introduction covers the screen.
const homeScreen = (page: Page) =>
  page.getByRole('tab', { name: /^(Home|Accueil)$/, selected: true, includeHidden: true });

test('a new person chooses a language and a region, and lands on the screen they came for', async ({
  page,
  context,
  backend,
}) => {
  await page.goto('/home');
  await expect(languageStep(page)).toBeVisible();
  await expect(page).toHaveTitle('Velmora COVID-19 / COVID-19 Velmora');
  const content = page.locator('[data-screen-content]');
  // A difference of 0 between the full and the visible height means that the step fits without
  // scrolling.
  await expect.poll(() => content.evaluate((box) => box.scrollHeight - box.clientHeight)).toBe(0);
  await expectAccessible(page);

  // Confirming with nothing selected must show the error in both languages and stay on this step.
  await page.getByRole('button', { name: 'Confirm / Confirmer' }).click();
  await expect(page.getByRole('alert')).toHaveText('Required / Ce champ est obligatoire');
  await page.getByLabel('Français').check();
  await page.getByRole('button', { name: 'Confirm / Confirmer' }).click();

  // Focus moves to the new step's main area, so keyboard and screen reader users start there.
  await expect(page.getByRole('main')).toBeFocused();
  const region = page.getByLabel('Province ou territoire');
  // Disabled options are left out of the count, so 13 is the number of regions that can be chosen.
  await expect(region.locator('option:enabled')).toHaveCount(13);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Confirmer' }).click();
  await expect(page.getByText('Ce champ est obligatoire')).toBeVisible();
  await expect(region).toHaveAttribute('aria-invalid', 'true');
  await region.selectOption('VM-GL');
  await page.getByRole('button', { name: 'Confirmer' }).click();
  await expect(homeScreen(page)).toBeVisible();

  const registrations = () =>
    backend.requests().filter(({ path }) => path.endsWith('/ombrivo/deviceInfo'));
  // Several registrations may be sent while the choices are made, so the poll looks at the newest
  // one until it carries both the language and the region.
  await expect
    .poll(() => registrations().at(-1)?.body)
    .toMatchObject({ locale: 'fr', geoBundle: { province: 'VM-GL' } });
  // This looks at the whole list, so an earlier registration with the bare asterisk would fail the
  // test as well.
  expect(JSON.stringify(registrations())).not.toContain('"*"');

  // Pages of one context share their storage, so the second visit finds the choices and skips both
  // steps.
  const laterVisit = await context.newPage();
  await laterVisit.goto('/home');
  await expect(homeScreen(laterVisit)).toBeVisible();
});

test('some screens open before a language is chosen, others ask for it first', async ({ page }) => {
  for (const path of ['/vaccines', '/resources/abc', '/home/extra']) {
    await page.goto(path);
    await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
    await expect(languageStep(page)).toBeHidden();
  }
  // The loop ends on /home/extra, so the missing page is that one: a known path with an extra
  // segment does not open the home screen.
  await expect(page.getByRole('img', { name: /Page Not Found/ })).toBeVisible();

  // One letter apart from /resources/abc above, this path does ask for the language first.
  await page.goto('/resource/abc');
  await expect(languageStep(page)).toBeVisible();
});

test('a screen opens even if its path is in capital letters and ends with a slash', async ({
  page,
}) => {
  await openApp(page, '/HOME/');
  await expect(homeScreen(page)).toBeVisible();
});

describe('in the province edition', () => {
  test.override({ brand: 'EV' });

  test('a new user is asked for the language, but not for the region', async ({ page }) => {
    await page.goto('/');
    await expect(languageStep(page)).toBeVisible();
    await page.getByLabel('English').check();
    await page.getByRole('button', { name: 'Confirm / Confirmer' }).click();
    // The path stays the same, but a screen reader must hear of the new screen.
    await expect(page.locator('[aria-live=assertive]')).toHaveText('EV COVID-19 SUPPORT');
    await page.getByRole('link', { name: 'Start' }).click();
    await expect(homeScreen(page)).toBeVisible();
  });
});

test('a region changed in one tab shows in the other, without endless updates between them', async ({
  page,
  context,
}) => {
  await openApp(page, '/settings/location', { province: 'VM-GL' });
  const otherTab = await context.newPage();
  await otherTab.goto('/settings/location');
  const choose = async (tab: Page, region: string) => {
    await tab.getByRole('button', { name: /province or territory/i }).click();
    await tab.getByRole('combobox').selectOption(region);
    await tab.getByRole('button', { name: 'Confirm' }).click();
  };
  const shownRegion = (tab: Page) => tab.locator('[data-qa-id="settings-province"]');
  // The handle keeps the array alive in the tab, where messages are added until jsonValue copies
  // it at the end. A channel object hears posts from other objects of the same name, even in its
  // own tab, so writes by either tab can count.
  const writes = await otherTab.evaluateHandle(() => {
    const heard: string[] = [];
    new BroadcastChannel('persisted-slices').onmessage = ({ data }) => heard.push(data);
    return heard;
  });

  await choose(page, 'VM-EV');
  await expect(shownRegion(otherTab)).toContainText('Estrevale');
  await choose(otherTab, 'VM-LK');
  await expect(shownRegion(page)).not.toContainText('Estrevale');
  // The tab receives a message for each write of another tab. Tabs that answered each message with
  // a write would never stop.
  expect((await writes.jsonValue()).length).toBeLessThan(8);
});

test('a script error shows the error page, which stays away once it is dismissed', async ({
  page,
}) => {
  // The script throws from a timer, so no calling code can catch the error and it surfaces as an
  // uncaught error of the window.
  await page.route('**/broken.js', (route) =>
    route.fulfill({
      contentType: 'text/javascript',
      body: 'setTimeout(() => { throw new Error("broken"); });',
    }),
  );
  await page.goto('/vaccines');
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
  await page.addScriptTag({ url: '/broken.js' });
  await expect(errorPage(page)).toBeVisible();
  await expect(
    page.getByText("Sorry, we're experiencing some temporary difficulties."),
  ).toBeVisible();

  await page.getByRole('button', { name: 'Dismiss', exact: true }).click();
  await moveTo(page, '/home');
  // Waiting for the new screen comes first, because a check for something hidden would also pass
  // on a page that has not rendered yet.
  await expect(languageStep(page)).toBeVisible();
  await expect(errorPage(page)).toBeHidden();
});

test('a screen whose code cannot be loaded reloads the page once, then shows the error page', async ({
  page,
}) => {
  await page.goto('/vaccines');
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();

  // Counting starts after the first visit has loaded, so that load is not part of the total.
  let loads = 0;
  page.on('load', () => {
    loads += 1;
  });
  // The route stays in place, so the code fails again after the reload and the app has to stop
  // trying.
  await page.route('**/code/WelcomeScreen*.js', (route) => route.abort());
  await openApp(page, '/', { state: { onboarded: false } });
  await expect(errorPage(page)).toBeVisible();
  // `openApp` loads /environment.js and then the screen, which reloads the page once.
  await expect.poll(() => loads).toBe(3);
});

test('a screen that is opened without a network appears when the network returns', async ({
  page,
  context,
}) => {
  // Starts on a different screen, so that the one at / is first opened once the network is gone.
  await openApp(page, '/vaccines', { state: { onboarded: false } });
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
  await context.setOffline(true);
  await moveTo(page, '/');
  await expect(page.getByText(/Please check your network connection/)).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('Start', { exact: true })).toBeVisible();
  await expect(page.getByText(/Please check your network connection/)).toBeHidden();
});

describe('the feed on the home screen', () => {
  const item: FeedItem = {
    id: 1,
    guid: 'g-1',
    screen: 'home',
    title: 'Wash your hands',
    content: 'Often.',
    region: 'VM-GL',
    pubDate: '2021-03-01T10:00:00.000Z',
    locale: 'en',
    audiences: [{ reference: 'everyone' }],
  };

  const itemCard = (page: Page) => page.getByRole('heading', { name: item.title });

  /** The response statuses of the first feed query and of its retries. */
  function answers(backend: JourneyBackend) {
    const calls = backend.requests().filter(({ path }) => path === '/feed/feed-items');
    // Later queries with other parameters are ignored, so a result such as [503, 200] means that
    // the same query was sent twice. With no calls at all the result is an empty list.
    const first = JSON.stringify(calls[0]?.query);
    return calls.filter(({ query }) => JSON.stringify(query) === first).map(({ status }) => status);
  }

  test('is requested again after a response with status 503', async ({ page, backend }) => {
    backend.data({ feedItems: [item] });
    // The fault is used up by one request, which leaves the retry to succeed.
    backend.faults([{ path: '/feed/feed-items', status: 503, times: 1 }]);
    await openApp(page, '/home');
    await expect(itemCard(page)).toBeVisible();
    await expect.poll(() => answers(backend)).toEqual([503, 200]);
  });

  test('is not requested again after a response with status 500, and an error is shown', async ({
    page,
    backend,
  }) => {
    // With no limit on its use the fault would hit a retry too, which would then show up as a
    // second 500.
    backend.faults([{ path: '/feed/feed-items', status: 500 }]);
    await openApp(page, '/home');
    await expect(page.getByText('This content could not be loaded.')).toBeVisible();
    // Read after the error is on show, when the app has given up on the query.
    expect(answers(backend)).toEqual([500]);
  });

  test('shows the cached items when no request is answered', async ({ page, backend }) => {
    backend.data({ feedItems: [item] });
    await openApp(page, '/home');
    await expect(itemCard(page)).toBeVisible();
    // Puts the library on window, because code run by evaluate cannot use the imports of this
    // test.
    await page.addScriptTag({ path: 'node_modules/idb-keyval/dist/umd.js' });
    const storedCache = () =>
      page.evaluate(async () => {
        const { idbKeyval } = window as unknown as { idbKeyval: typeof import('idb-keyval') };
        return String(await idbKeyval.get('query-cache'));
      });
    // The cache is written after the card appears. A reload before that would find nothing to
    // show.
    await expect.poll(storedCache).toContain(item.title);

    // Only the data paths are cut off, so the page itself can still be reloaded.
    backend.faults([
      { path: '/feed/', drop: true },
      { path: '/api/', drop: true },
    ]);
    await page.reload();
    await expect(itemCard(page)).toBeVisible();
    await expect(page.getByText(/Please check your network connection/)).toBeVisible();
  });
});

describe('inside the native shell', () => {
  test('an outdated version asks for an update, but can still be used', async ({
    page,
    backend,
  }) => {
    backend.data({ version: { supported: false, updateAvailable: true } });
    // An init script runs before the page's own scripts, so the app finds the shell as soon as it
    // starts.
    await page.addInitScript(playNativeShell, {});
    await page.goto('/vaccines');
    await expect(page.getByText(/A new version of this app is now available/)).toBeVisible();
    await page.getByRole('button', { name: 'Update later' }).click();
    await expect(page.getByText('A new version of the app is available!')).toBeVisible();
    await page.getByRole('button', { name: 'Dismiss', exact: true }).click();
    await expect(page.getByText('A new version of the app is available!')).toBeHidden();
  });

  test('links and notifications open only screens of the app, and the back button leads back', async ({
    page,
  }) => {
    await page.addInitScript(playNativeShell, {});
    await page.goto('/vaccines');
    await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
    // evaluate passes a single argument, so the three values travel as one tuple.
    const raise = (plugin: string, event: string, detail: object) =>
      page.evaluate(([name, kind, about]) => window.nativeShell?.raise(name, kind, about), [
        plugin,
        event,
        detail,
      ] as const);

    await raise('App', 'appUrlOpen', { url: 'example.velmora.companion://search' });
    await expect(page).toHaveURL('/search');
    await raise('PushNotifications', 'pushNotificationActionPerformed', {
      notification: { data: { url: 'kindness' } },
    });
    await expect(page).toHaveURL('/kindness');
    // The address belongs to another site, so its /menu path is not followed and the app goes to /
    // instead.
    await raise('LocalNotifications', 'localNotificationActionPerformed', {
      notification: { extra: { url: 'https://elsewhere.example/menu' } },
    });
    await expect(page).toHaveURL('/');

    const exits = () =>
      page.evaluate(
        () => window.nativeShell?.calls.filter(({ method }) => method === 'exitApp').length,
      );
    // The visits were /search, /kindness and then /. Two presses therefore lead to /kindness and
    // /search, and the third, made from /search, must leave the app although canGoBack is still
    // true.
    for (const place of ['/kindness', '/search']) {
      await raise('App', 'backButton', { canGoBack: true });
      await expect(page).toHaveURL(place);
    }
    // Checked before the last press, so that the one exit found afterwards must come from it.
    expect(await exits()).toBe(0);
    await raise('App', 'backButton', { canGoBack: true });
    await expect.poll(exits).toBe(1);
  });
});
