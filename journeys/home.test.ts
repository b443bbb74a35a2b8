/*
 * Drives the home screen through the browser: introduction, item list with its two tabs, sample
 * cards, alerts, legacy layout and accessibility. A test first sets what the back end serves and
 * what the page records, then opens the app with stored state, and then acts by role and
 * accessible name. That order matters, because init scripts, the clock and the served items have
 * to be in place before the page loads. openHome stores the appUpgrade feature, while the tests of
 * the legacy layout call openApp themselves and serve symptomTracker alone. The locator helpers
 * search anew at each use, so they can be made before their element exists.
 */
import type { Page } from 'playwright-core';
import { describe } from 'vitest';
import type { FeedItem } from '@/feed';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { expect, expectAccessible, openApp, test } from './support/journey';
import { codeLoaded } from './support/preloads';
import { recordAnalytics, tracked } from './support/recordAnalytics';
import { setTextSize } from './support/setTextSize';
import { answer, answerCheckIn, moveTo, press } from './support/steps';

/**
 * Makes a complete feed item, with a guid derived from the id and later fields overriding the
 * defaults. Within a run of ten, a lower id is newer: item 1 gets second 9 - 1 = 8, item 2 gets 7.
 * The dates repeat after ten ids, since item 10 gets second 9 just as item 0 does.
 */
const item = (id: number, fields: Partial<FeedItem> = {}): FeedItem => ({
  id,
  guid: `guid-${id}`,
  screen: 'home',
  title: `Item ${id}`,
  content: 'In a few words.',
  link: '/stats',
  pubDate: `2021-03-01T10:00:0${9 - (id % 10)}.000Z`,
  ...fields,
});

/**
 * Follows the third parameter of openApp, so the options of openHome keep up with its signature.
 */
type Start = Parameters<typeof openApp>[2];

/** Opens the home screen as on a later visit, when the app has already stored its features. */
const openHome = (page: Page, { state, ...start }: Start = {}, path = '/home') =>
  openApp(page, path, {
    ...start,
    state: { appConfig: { features: { appUpgrade: true } }, ...state },
  });

/**
 * Looks in the main region only. The name matches as a substring, ignoring case.
 */
const tab = (page: Page, name: string) => page.getByRole('main').getByRole('tab', { name });
/**
 * Counts what the open tab lists at the moment. A collapsed list therefore gives fewer cards than
 * there are active items.
 */
const cards = (page: Page) => page.getByRole('tabpanel').getByRole('listitem');
/**
 * The accessible name has to start with the title and go on with the read state, so "Item 1" does
 * not match "Item 10, unread". The title goes into the expression as it is and must not contain
 * characters with a special meaning there. Cards without a link are buttons and are not found by
 * this.
 */
const card = (page: Page, title: string) =>
  page.getByRole('link', { name: new RegExp(`^${title}, (un)?read`) });
const archiveButton = (page: Page, title: string) =>
  page.getByRole('button', { name: `Move ${title} to archive tab` });

describe('the introduction', () => {
  // A given state replaces the keys of openHome's default state as a whole, so appConfig is
  // spelled out here to keep appUpgrade on. The introduction opens because onboarded is false.
  const newcomer = { state: { onboarded: false, appConfig: { features: { appUpgrade: true } } } };
  const slide = (page: Page, name: string) => page.getByRole('group', { name });
  // Hides the imported press within this group. The tests that use it install the clock before
  // they open the page, so the 500 ms pass at once in the app's own timers.
  const press = async (page: Page, name: string) => {
    await page.getByRole('button', { name, exact: true }).click();
    // Lets time pass, because the introduction ignores a press that follows another at once.
    await page.clock.fastForward(500);
  };

  test('appears on the first visit only, and ignores a press that comes as soon as it opens', async ({
    page,
  }) => {
    await page.clock.install();
    await page.addInitScript(() => {
      // The observer's callback runs right after the change that adds the button, before a user
      // could react. It disconnects after one press, so the presses further down are the test's
      // own.
      const pressAtOnce = new MutationObserver(() => {
        const buttons = [...document.querySelectorAll<HTMLElement>('[role=dialog] button')];
        const next = buttons.find(({ textContent }) => textContent === 'Next');
        if (!next) return;
        next.click();
        pressAtOnce.disconnect();
      });
      // Watches the document itself, because the init script runs before the page's body exists.
      pressAtOnce.observe(document, { childList: true, subtree: true });
    });
    await openHome(page, newcomer);
    // Waiting until the button is enabled puts the heading check after the early press. If that
    // press had counted, the first slide would be gone by now.
    await expect(page.getByRole('button', { name: 'Next' })).not.toBeDisabled();
    await expect(page.getByRole('heading', { name: 'Assess your risk' })).toBeVisible();
    await expectAccessible(page);

    await press(page, 'Next');
    await expect(slide(page, 'Second slide')).toBeVisible();
    await press(page, 'Next');
    await press(page, 'Get started');
    await expect(page.getByRole('dialog')).toBeHidden();
    await page.reload();
    // Waits for the loaded screen first. On a page that is still empty, the check for a hidden
    // dialog would pass without proving anything.
    await expect(tab(page, 'Active')).toBeVisible();
    await expect(page.getByRole('dialog')).toBeHidden();
  });

  test('stacks its buttons when a word is too long for half a line of large text', async ({
    page,
  }) => {
    await setTextSize(page, 2);
    await page.setViewportSize({ width: 360, height: 780 });
    await openHome(page, { ...newcomer, locale: 'fr' });
    // Jumps straight to the last slide, whose button has the long word.
    await page.getByRole('button', { name: 'Diapositive 3' }).click();
    const start = page.getByRole('button', { name: 'Commencer' });
    await expect(start).toBeVisible();
    // Gives the pixels by which the content sticks out of its box: a text 170 wide in a button 150
    // wide gives 20, and one that fits gives 0.
    const overflow = ({ scrollWidth, clientWidth }: Element) => scrollWidth - clientWidth;
    expect(await start.evaluate(overflow)).toBe(0);
  });

  test('asks users of the native app to allow notifications, unless they skip the slide about this', async ({
    page,
  }) => {
    // Reads the calls that the double has noted in the page. Without the double the result is
    // undefined rather than 0, so the check for no requests cannot pass by accident.
    const requests = () =>
      page.evaluate(
        () =>
          window.nativeShell?.calls.filter(({ method }) => method === 'requestPermissions').length,
      );
    // The native shell's storage would outlast the visit, so it is cleared before the next first
    // visit.
    const startAnew = () => page.evaluate(() => localStorage.clear());
    await page.clock.install();
    await recordAnalytics(page);
    // The refusal given here is what the test later finds in analytics as the permission
    // "disabled".
    await page.addInitScript(playNativeShell, {
      answers: { 'PushNotifications.requestPermissions': { receive: 'denied' } },
    });
    // The values are JSON texts inside a JSON text: the locale en is written as "en" with its
    // quotes, and then the whole slice is encoded. No slice mentions onboarded, so the
    // introduction opens although language and province are already chosen.
    const slices = {
      'nativeShell.persist:language': JSON.stringify({ locale: '"en"', isLanguageSet: 'true' }),
      'nativeShell.persist:omv': JSON.stringify({
        isLanguageSet: 'true',
        isProvinceSet: 'true',
        province: '"VM-GL"',
        appConfig: '{"features":{"appUpgrade":true}}',
      }),
    };
    // Encodes each slice once more, so a stored value is a quoted JSON string and not an object.
    const storage = Object.fromEntries(
      Object.entries(slices).map(([key, slice]) => [key, JSON.stringify(slice)]),
    );

    await openApp(page, '/home', { storage });
    // Skipping on the first slide still leads to the permission request. On the second visit Skip
    // is pressed on the slide about notifications itself, and then no request may follow.
    await press(page, 'Skip');
    await expect(page.getByRole('dialog')).toBeHidden();
    expect(await requests()).toBe(1);
    expect(await tracked(page, 'Notification Permission Set')).toMatchObject([
      { permission: 'disabled' },
    ]);

    await startAnew();
    await openApp(page, '/home', { storage });
    await press(page, 'Next');
    await press(page, 'Next');
    await expect(page.getByText('Notifications are recommended')).toBeVisible();
    await press(page, 'Skip');
    await expect(page.getByRole('dialog')).toBeHidden();
    expect(await requests()).toBe(0);
    expect(await tracked(page, 'Notification Permission Set')).toHaveLength(1);
  });
});

describe('the home screen’s items', () => {
  test('move to the archive and back by keyboard, and stay there', async ({ page, backend }) => {
    backend.data({ feedItems: [1, 2, 3, 4].map((id) => item(id)) });
    await openHome(page);
    // Two of the four items show until the list is expanded.
    await expect(cards(page)).toHaveCount(2);
    await expect(page.getByRole('button', { name: 'See all active items' })).toBeVisible();

    await archiveButton(page, 'Item 2').focus();
    await page.keyboard.press('Enter');
    await expect(
      page.getByText('"Item 2" moved to archive tab. New item added to bottom of list.').first(),
    ).toBeVisible();
    await expect(cards(page)).toHaveCount(3);
    // The focused button vanished together with its card. The focus has to land on the following
    // card, so that the next Enter opens that card's link, /stats by default.
    await expect(card(page, 'Item 3')).toBeFocused();
    await page.keyboard.press('Enter');
    await expect(page).toHaveURL('/stats');

    await page.goBack();
    await tab(page, 'Archive').click();
    await expect(card(page, 'Item 2')).toBeVisible();
    // Item 2 was seen in the archive before this reload and is looked for again after it, which
    // shows that the move was stored and not just kept in memory.
    await page.reload();
    await tab(page, 'Archive').click();
    await page.getByRole('button', { name: 'Move Item 2 to active tab' }).click();
    await expect(page.getByText(/^No items available/)).toBeVisible();
    // The archive is now empty, so there is no next card to focus and the surrounding region takes
    // the focus instead.
    await expect(page.getByRole('region', { name: 'Your items' })).toBeFocused();

    await tab(page, 'Active').click();
    // The restored item comes first, ahead of Item 1, although its date is one second older (07
    // against 08).
    await expect(cards(page).first()).toContainText('Item 2');
    await page.getByRole('button', { name: 'See all active items' }).click();
    await expect(cards(page)).toHaveCount(4);
    // Expanding the list moves the focus to a card instead of leaving it on the button that was
    // pressed.
    await expect(card(page, 'Item 3')).toBeFocused();
  });

  test('are archived once, even if the button is pressed twice right before leaving', async ({
    page,
    backend,
  }) => {
    await recordAnalytics(page);
    backend.data({ feedItems: [item(1)] });
    await openHome(page);
    const buttons = [
      archiveButton(page, 'Item 1'),
      archiveButton(page, 'Item 1'),
      page.getByRole('tab', { name: 'Updates' }),
    ];
    // Fetches the elements beforehand. A locator would search again and wait for a usable button
    // at the second press, while a handle keeps pointing to the same element even if it has left
    // the page.
    const elements = await Promise.all(buttons.map((button) => button.elementHandle()));
    await page.evaluate(async (pressed) => {
      // Presses all three within one script. The await yields just for a microtask, so no timer or
      // repaint comes between the two archive presses and the change of screen.
      for (const element of pressed) await (element as HTMLElement).click();
    }, elements);
    await expect(page).toHaveURL('/updates');
    await expect.poll(() => tracked(page, 'Home Feed Item Archived')).toHaveLength(1);

    // Loads the page afresh. The only item was archived right before leaving, so an empty Active
    // tab shows that this was saved in time.
    await page.goto('/home');
    await expect(page.getByText(/^You’re all caught up/).first()).toBeVisible();
  });

  test('get the focus by a link with their guid, even if they are hidden or archived', async ({
    page,
    backend,
  }) => {
    await recordAnalytics(page);
    backend.data({ feedItems: [1, 2, 3, 4, 5].map((id) => item(id)) });
    // The keys of feedItemMeta are guids, here the one that item(5) gets.
    const state = { feedItemMeta: { 'guid-5': { archived: true } } };
    // Item 4 lies beyond the two cards shown at first, so the link has to expand the list before
    // it can focus the card.
    await openHome(page, { state }, '/home?focus=guid-4');
    await expect(card(page, 'Item 4')).toBeFocused();
    await page.goto('/home?focus=guid-5');
    await expect(card(page, 'Item 5')).toBeFocused();
    // Only the second link needs the Archive tab, so one event is expected from both visits
    // together.
    expect(await tracked(page, 'Archive Tab Clicked')).toHaveLength(1);
  });

  test('are those of the region, the most important first', async ({ page, backend }) => {
    // Item 2 is dropped for its region although it is critical, and item 4 for its audience. By
    // date alone the rest would come as Region (08), Critical (06), Advice (04), so the expected
    // order shows that priority goes before date.
    backend.data({
      feedItems: [
        item(1, { title: 'Region', region: 'VM-GL' }),
        item(2, { title: 'Elsewhere', region: 'VM-EV', priority: 'critical' }),
        item(3, { title: 'Critical', priority: 'critical' }),
        item(4, { title: 'Not for this device', audiences: [{ reference: 'geo:prov:ev' }] }),
        item(5, { title: 'Advice', link: '/resources/advice' }),
      ],
    });
    await openHome(page);
    await expect(cards(page)).toHaveCount(3);
    const titles = ['Critical', 'Region', 'Advice'];
    for (const [place, title] of titles.entries()) {
      await expect(cards(page).nth(place)).toContainText(title);
    }
  });

  test('remain usable if there are 200 of them, without texts and with missing pictures', async ({
    page,
    backend,
  }) => {
    // The ids run from 0 to 199, so twenty items share each date. The empty content and the
    // picture addresses that lead nowhere are the hard part for the cards.
    backend.data({
      feedItems: Array.from({ length: 200 }, (_, id) =>
        item(id, { content: '', media: { url: `/missing/${id}.png` } }),
      ),
    });
    await openHome(page);
    await page.getByRole('button', { name: 'See all active items' }).click();
    await expect(cards(page)).toHaveCount(200);
    // The list scrolls, and not the page.
    const pageHeight = await page.evaluate(() => document.documentElement.scrollHeight);
    // The document is exactly as high as the window, so nothing is left to scroll outside the
    // list.
    expect(pageHeight).toBe(page.viewportSize()?.height);
    // A picture that failed to load has a natural width of 0. A larger one means that something
    // else is shown in place of the missing file.
    const picture = cards(page).first().getByRole('presentation');
    await expect
      .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
      .toBeGreaterThan(0);
    await cards(page).nth(199).getByRole('link').click();
    await expect(page).toHaveURL('/stats');
  });
});

test('two sample cards lead to the status check-in and to a check for somebody else', async ({
  page,
}) => {
  // No feed items are set here, so the cards come from the back end's standard data.
  await openHome(page, { state: { skipRiskStatusOnboard: true } });
  await page.getByRole('button', { name: 'See all active items' }).click();
  await card(page, 'Check in before you go to work').click();
  await page.getByRole('link', { name: 'Check-in', exact: true }).click();
  await answerCheckIn(page, 'No');
  await press(page, 'Submit');
  await expect(page.getByText('You have a Green Status')).toBeVisible();

  await page.goto('/home');
  await page.getByRole('button', { name: 'See all active items' }).click();
  await card(page, 'Help someone find out when they can get a vaccine').click();
  await answer(page, {
    'How old are you?': '65 or older',
    'Do you live with a long-term illness': 'No',
    'Do you live or work in a care home': 'No',
  });
  await press(page, 'Submit');
  // The URL must carry the result and the incognito mark in this order. The mark sets this check
  // for somebody else apart from the user's own.
  await expect(page).toHaveURL(/screeningResult.*tier2.*incognito=true/);
});

test('a card without a link is marked as read when it is pressed', async ({ page, backend }) => {
  // Item 1 has no link and becomes a button, which is why it is looked up by that role and not
  // with card().
  backend.data({ feedItems: [item(1, { link: null }), item(2)] });
  await openHome(page);
  await page.getByRole('button', { name: /^Item 1, unread/ }).click();
  await expect(page.getByRole('button', { name: /^Item 1, read/ })).toBeVisible();
  // The accessibility check judges what is on the page at that moment, so the menu button has to
  // be there first.
  await expect(page.locator('[data-qa-id=menu-button]')).toBeVisible();
  await expectAccessible(page);
});

test('a dismissed alert stays hidden after a reload', async ({ page }) => {
  // The alert belongs to this province and comes from the standard data.
  await openHome(page, { province: 'VM-EV' });
  const alert = page.getByRole('region', { name: 'Alerts' });
  await expect(alert).toContainText('The Estrevale health line is busy today.');
  await alert.getByRole('button').press('Enter');
  await expect(alert).toBeHidden();
  // The dismissed alert takes its focused button with it. A section must hold the focus
  // afterwards, so that keyboard users keep their place.
  await expect(page.locator('section:focus')).toBeAttached();
  await page.reload();
  await expect(tab(page, 'Active')).toBeVisible();
  // Waits for tab and card before looking for the alert, which would also be hidden on a page that
  // is still loading.
  await expect(cards(page).first()).toBeVisible();
  await expect(alert).toBeHidden();
});

describe('the legacy layout', () => {
  const features = { symptomTracker: true };

  test('opens without a network after a start on another screen', async ({
    page,
    context,
    backend,
  }) => {
    backend.data({ appConfig: { features } });
    // Starts listening before the page opens and awaits the result afterwards, so that the code
    // cannot load unnoticed in between.
    const layout = codeLoaded(page, 'LegacyHomeLayout');
    await openApp(page, '/menu');
    await layout;

    await context.setOffline(true);
    // Changes the screen inside the running app. With the network cut, the layout can appear only
    // because its code was fetched while the menu was open.
    await moveTo(page, '/home');
    await expect(tab(page, 'Active')).toBeVisible();
  });

  test('archives cards by button or swipe, and shows a restored card as unread', async ({
    page,
    backend,
  }) => {
    backend.data({ appConfig: { features }, feedItems: [item(1), item(2)] });
    await openApp(page, '/home');
    // Matches the title anywhere in the name, which is enough for the two items used here.
    const classicCard = (title: string) => page.getByRole('link', { name: new RegExp(title) });
    // The archive buttons all have the same name. The first one belongs to Item 1, the newer of
    // the two.
    await page.getByRole('button', { name: 'move task to archive' }).first().click();
    await expect(classicCard('Item 1')).toBeHidden();
    await expect(classicCard('Item 2')).toBeFocused();

    // Waits until the card has slid into its new place and nothing covers it.
    await classicCard('Item 2').click({ trial: true });
    const { x, y } = (await classicCard('Item 2').boundingBox()) ?? { x: 0, y: 0 };
    // Sends raw touch events over the DevTools protocol, since Playwright's own touchscreen offers
    // a tap but no swipe. This works in Chromium only.
    const finger = await page.context().newCDPSession(page);
    // The way is counted in pixels from the left edge of the card, 5 below its top. Without a way
    // the list of touch points is empty, as the protocol demands for touchEnd.
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', way?: number) =>
      finger.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: way === undefined ? [] : [{ x: x + way, y: y + 5 }],
      });
    await touch('touchStart', 0);
    // Moves to the right in steps, as a finger would, instead of jumping to the end.
    for (const way of [40, 120, 250]) await touch('touchMove', way);
    await touch('touchEnd');
    await expect(page.getByText("You're all caught up!")).toBeVisible();

    await tab(page, 'Archive').click();
    await expect(classicCard('Item 2')).toBeVisible();
    await expectAccessible(page);

    // Item 1 counts as read, because the press on its archive button was also a press on the card.
    await page.getByRole('button', { name: 'unarchive task' }).first().click();
    await expect(classicCard('Item 1')).toBeHidden();
    await tab(page, 'Active').click();
    // Weight 700 marks an unread title. Item 1 was read before it was archived, so bold text shows
    // that restoring it has reset the state.
    await expect
      .poll(() =>
        page
          .getByText('Item 1', { exact: true })
          .evaluate((title) => getComputedStyle(title).fontWeight),
      )
      .toBe('700');
  });
});

// Three editions with four cases each give twelve tests. The override sets the brand for the tests
// of this group.
describe.each(['VELMORA', 'EV', 'SOLVANE'] as const)('in the edition %s', (brand) => {
  test.override({ brand });

  test.for([
    { appUpgrade: true, locale: 'en' },
    { appUpgrade: true, locale: 'fr' },
    { appUpgrade: false, locale: 'en' },
    { appUpgrade: false, locale: 'fr' },
  ] as const)(
    'the home screen is accessible (appUpgrade: $appUpgrade, language: $locale)',
    async ({ appUpgrade, locale }, { page, backend }) => {
      const appConfig = { features: { appUpgrade, symptomTracker: true, vaccinesPOC: true } };
      // The same configuration is served and stored. The stored one replaces openHome's default,
      // without which the cases with appUpgrade false would start with the feature on.
      backend.data({ appConfig });
      await page.setViewportSize({ width: 360, height: 740 });
      await openHome(page, { locale, province: 'VM-EV', state: { appConfig } });
      // Waits for content, as the check would otherwise examine a screen without cards.
      await expect(cards(page).first()).toBeVisible();
      await expectAccessible(page);
    },
  );
});
