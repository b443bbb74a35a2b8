/*
 * Goes through the app's reading screens as a visitor would: updates, library, search, the Wall of
 * Kindness and notifications. Tests that need special content hand it to the backend, some of them
 * halfway through, to act out a change on the server. Others cut the network, hold requests or
 * make them fail, then check what the visitor still sees. Focus, history and accessibility are
 * checked along the way.
 */
import type { Page } from 'playwright-core';
import { compositions } from '../backend/data/compositions';
import { holdRequests } from './support/holdRequests';
import { expect, expectAccessible, openApp, test } from './support/journey';
import { codeLoaded } from './support/preloads';
import { heading } from './support/steps';

/**
 * A string matches any part of the name, regardless of case. A test that needs the whole name
 * passes a regular expression.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const link = (page: Page, name: string | RegExp) => page.getByRole('link', { name });

async function searchFor(page: Page, text: string) {
  await page.getByRole('textbox').fill(text);
  await page.keyboard.press('Enter');
}

for (const appUpgrade of [true, false]) {
  test(`the updates list shows ten more updates at a time, and focuses the first new one (appUpgrade: ${appUpgrade})`, async ({
    page,
    backend,
  }) => {
    const features = { appUpgrade };
    // Each update is an hour older than the one before, so `Update 1` is the newest. The 25 items
    // appear as 10, 10 and 5, and the last step begins with `Update 21`.
    const feedItems = Array.from({ length: 25 }, (_, index) => ({
      id: index + 1,
      guid: `guid-${index}`,
      screen: 'updates',
      title: `Update ${index + 1}`,
      content: 'In a few words.',
      link: '/resources',
      pubDate: new Date(Date.now() - (48 + index) * 3_600_000).toISOString(),
    }));
    backend.data({ appConfig: { features }, feedItems });
    // The same features are in the app's starting state and on the server, so they do not change
    // when the configuration arrives.
    await openApp(page, '/updates', { state: { appConfig: { features } } });
    const more = (count: number) =>
      button(page, appUpgrade ? `Show ${count} more updates` : `Show ${count} More`);

    await expect(page.getByRole('article')).toHaveCount(10);
    await expectAccessible(page);
    await more(10).press('Enter');
    await more(5).press('Enter');
    await expect(page.getByRole('article')).toHaveCount(25);
    await expect(link(page, 'Update 21 In a few words.')).toBeFocused();
  });
}

test('choosing a tab of the updates leaves the page where it is and shows the whole tab', async ({
  page,
  backend,
}) => {
  const features = { appUpgrade: true };
  const feedItems = Array.from({ length: 30 }, (_, index) => ({
    id: index + 1,
    guid: `guid-${index}`,
    screen: 'updates',
    title: `Update ${index + 1}`,
    content: 'In a few words.',
    link: '/resources',
    categories: [{ id: (index % 3) + 1 }],
    pubDate: new Date(Date.now() - (48 + index) * 3_600_000).toISOString(),
  }));
  const names = ['Conseils santé', 'Vaccination', 'Voyages et frontières'];
  // The priorities are 3, 2 and 1, and the tab with 1 is expected at the end.
  const categories = names.map((text, index) => ({ id: index + 1, text, priority: 3 - index }));
  backend.data({ appConfig: { features }, feedItems, categories });
  // Long French labels on a narrow screen make it a real demand that the last tab is shown whole.
  await page.setViewportSize({ width: 320, height: 640 });
  await openApp(page, '/updates', { locale: 'fr', state: { appConfig: { features } } });
  const list = page.getByRole('main').getByRole('tablist');
  const last = list.getByRole('tab').last();
  await expect(last).toHaveText('Voyages et frontières');
  const place = () => list.evaluate((tabs) => Math.round(tabs.getBoundingClientRect().top));
  await page.mouse.move(160, 400);
  // Scrolls by the distance that is left: a list at 340 moves by 240 and ends at 100. The wheel
  // acts where the pointer is, which is why the mouse moves first.
  await page.mouse.wheel(0, (await place()) - 100);
  await expect.poll(place).toBe(100);

  const first = list.getByRole('tab').first();
  // `preventScroll` keeps the test's own focus call from moving the page, so any movement after it
  // comes from the app.
  await first.evaluate((tab) => tab.focus({ preventScroll: true }));
  await page.keyboard.press('End');
  await expect(last).toBeFocused();
  await expect
    .poll(() =>
      last.evaluate((tab) => {
        const bounds = tab.parentElement?.getBoundingClientRect();
        // Rounding up allows for fractions of a pixel: with an edge at 303.4, a tab may reach 304.
        // Without a parent the limit is 0, and the check fails.
        return tab.getBoundingClientRect().right <= Math.ceil(bounds?.right ?? 0);
      }),
    )
    .toBe(true);
  expect(await place()).toBe(100);
  await first.click();
  await expect(first).toHaveAttribute('aria-selected', 'true');
  expect(await place()).toBe(100);
});

test('an update found by a search can be shared, and its link opens in a new window', async ({
  page,
  context,
}) => {
  // Without these permissions the page could not read the clipboard further down.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openApp(page, '/updates');
  await link(page, 'Go to updates search page').click();
  await searchFor(page, 'kitchen');
  await button(page, 'See available options').click();
  await page.getByRole('menuitem', { name: 'Copy Link to Clipboard' }).click();
  await expect(page.getByText('Link copied to clipboard!').first()).toBeVisible();
  // Copying the link must not also follow it.
  await expect(page).toHaveURL(/search/);

  const url = await page.evaluate(() => navigator.clipboard.readText());
  const fresh = await context.newPage();
  await fresh.goto(url);
  await expect(heading(fresh, 'Recent Update')).toBeVisible();
  await expect(link(fresh, /Sick at home/)).toBeVisible();
  // The new window has no earlier page of the app to return to, so Back has to lead to the home
  // screen.
  await button(fresh, 'Back to the previous page').click();
  await expect(fresh).toHaveURL(/\/home$/);
});

test('the library works by keyboard, and marks pages that changed since they were read', async ({
  page,
  backend,
}) => {
  await openApp(page, '/resources');
  await page.getByRole('tab', { name: 'Grand Lakes' }).press('ArrowRight');
  await expect(heading(page, 'COVID-19 in Velmora')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Velmora' })).toBeFocused();
  await expectAccessible(page);
  await link(page, /For you and your family 5 resources in this collection/).press('Enter');
  await link(page, /Clean your hands/).press('Enter');
  await expect(heading(page, 'Clean your hands')).toBeVisible();

  // Gives the page that was just read another version on the server. The app learns of it through
  // the reload below.
  backend.data({
    compositions: compositions('VELMORA').map((one) =>
      one.id === 'clean-hands' ? { ...one, meta: { versionId: '2' } } : one,
    ),
  });
  await page.getByRole('navigation', { name: 'Breadcrumb' }).getByRole('link').first().click();
  await page.reload();
  // The mark also shows on the collection that contains the changed page, so one link in the root
  // carries it.
  await expect(link(page, /Updated since/)).toHaveCount(1);
  await link(page, /For you and your family.*Updated since/).click();
  await link(page, /Clean your hands.*Updated since/).click();
  await button(page, 'Back to the previous page').click();
  // Waits for the list first, since a page that is still empty would also have no marks.
  await expect(link(page, /Clean your hands/)).toBeVisible();
  await expect(link(page, /Updated since/)).toHaveCount(0);
});

test('the Resources tab opens the new root page when the server has replaced the library', async ({
  page,
  backend,
}) => {
  await openApp(page, '/resources');
  await expect(heading(page, 'COVID-19 in Grand Lakes')).toBeVisible();
  await page.getByRole('tab', { name: 'Updates' }).click();
  // The root page changes its id as well as its title, so an app that kept the old id would not
  // end at the address below.
  backend.data({
    compositions: compositions('VELMORA').map((one) =>
      one.id === 'library-VM-GL' ? { ...one, id: 'new-root', title: 'A new library' } : one,
    ),
  });
  await page.getByRole('tab', { name: 'Resources' }).click();
  await expect(heading(page, 'A new library')).toBeVisible();
  await expect(page).toHaveURL('/resources/new-root');
});

test('a shared library page opens with its media before a language is chosen', async ({ page }) => {
  // Goes to the address directly instead of through `openApp`, so no language has been set.
  await page.goto('/resources/breathing?from=/home');
  await expect(heading(page, 'A breathing exercise for an...')).toBeVisible();
  await expect(button(page, 'Copy Link to Clipboard')).toBeVisible();
  await expect(page.locator('u')).toHaveText('out for six');
  // The width stays 0 until the browser has read the video's metadata, so 480 shows that the file
  // really loaded.
  await expect(page.locator('video')).toHaveJSProperty('videoWidth', 480);
  await link(page, 'look after your mind').scrollIntoViewIfNeeded();
  await expect(page.locator('audio')).toBeVisible();
  const leaflet = await link(page, /to print/).getAttribute('href');
  // Checks the type, because a web page sent in place of the leaflet could also be a successful
  // answer.
  expect((await page.request.get(leaflet ?? '')).headers()['content-type']).toBe('application/pdf');
  await expectAccessible(page);
});

test('updates, library and search work without a network after one visit', async ({
  page,
  context,
}) => {
  await openApp(page, '/updates');
  await expect(link(page, /Sick at home/)).toBeVisible();
  await page.getByRole('tab', { name: 'Resources' }).click();
  await expect(page.getByRole('tab', { name: 'Velmora' })).toBeVisible();
  await link(page, 'Go to resources search page').click();
  // The search screen must have opened before the network goes, as nothing can be fetched after
  // that.
  await expect(page.getByRole('textbox', { name: 'Search resources' })).toBeVisible();

  await context.setOffline(true);
  await searchFor(page, 'sanitizer');
  // The parent of the heading takes the focus, not the heading itself.
  await expect(heading(page, '1 search result').locator('..')).toBeFocused();
  const hit = link(page, /Clean your hands.*Use a hand sanitizer with at least 60% alcohol/);
  await expect(hit.locator('strong')).toHaveText('sanitizer');
  await expectAccessible(page);
  // One more character, without Enter, must already remove hits that no longer fit the text.
  await page.getByRole('textbox').pressSequentially('x');
  await expect(hit).toBeHidden();

  await button(page, 'Back to the previous page').click();
  await expect(link(page, /Getting tested in Grand Lakes/)).toBeVisible();
  await page.getByRole('tab', { name: 'Updates' }).click();
  await expect(link(page, /Sick at home/)).toBeVisible();
});

test('a library page first opened without a network keeps its formatting and links', async ({
  page,
  context,
}) => {
  // Starts to watch before the app opens, so the load cannot be missed. The code must have arrived
  // before the network is cut, because the first page that needs it is opened offline.
  const parser = codeLoaded(page, 'ParsedMarkdown');
  await openApp(page, '/resources/library-velmora');
  await expect(link(page, /For you and your family/)).toBeVisible();
  await parser;

  await context.setOffline(true);
  await link(page, /For you and your family/).click();
  await link(page, /A breathing exercise/).click();
  await expect(link(page, 'look after your mind')).toBeVisible();
});

test('the Wall of Kindness stores likes and posts, and loses no text when a request fails', async ({
  page,
  backend,
}) => {
  await openApp(page, '/kindness');
  const answered = page.waitForResponse(/\/like$/);
  await button(page, '34 likes, like').click();
  await expect(button(page, '35 likes, liked')).toBeVisible();
  // The new number shows before the server has answered. Reloading earlier could cut off the
  // request and lose the like.
  await answered;
  await page.reload();
  await expect(button(page, '35 likes, liked')).toBeVisible();
  await expectAccessible(page);

  // The two failures are used up by the like below and by the first press on Submit. The next
  // Submit succeeds.
  backend.faults([{ method: 'POST', path: 'kindnesses', status: 500, times: 2 }]);
  // While the request is held, the raised number can be seen. After the release comes the error,
  // and the number falls back to 27.
  const release = await holdRequests(page, '**/like');
  await button(page, '27 likes, like').click();
  await expect(button(page, '28 likes, liked')).toBeVisible();
  release();
  // The pattern covers the whole name, because the plain string would also match `27 likes,
  // liked`.
  await expect(button(page, /^27 likes, like$/)).toBeVisible();

  await link(page, 'Add to Wall of Kindness').click();
  await page.getByRole('textbox').fill('A neighbour shovelled my steps.');
  await button(page, 'Submit').click();
  await expect(page.getByText('Your message could not be posted.')).toBeVisible();
  await expect(page.getByRole('textbox')).toHaveValue('A neighbour shovelled my steps.');
  await expect(button(page, 'Submit')).toBeFocused();
  await expectAccessible(page);

  // Both clicks happen within one script, with no pause for the app to react in between. The count
  // of 1 below shows that the message was posted once.
  await button(page, 'Submit').evaluate((submit: HTMLElement) => {
    submit.click();
    submit.click();
  });
  await expect(heading(page, 'Thank you for sharing')).toBeVisible();
  await button(page, 'Continue to Wall of Kindness').click();
  await expect(page.getByRole('article').first()).toContainText('A neighbour shovelled my steps.');
  await expect(page.getByText('A neighbour shovelled my steps.')).toHaveCount(1);
  // "Continue to Wall of Kindness" went back in the history, so another step back does not open
  // the form.
  await button(page, 'Back to the previous page').click();
  await expect(page).toHaveURL(/\/home$/);
});

test("opening every notification removes the bell's dot for good", async ({ page, context }) => {
  await openApp(page, '/updates');
  await page.getByTitle('New notifications').click();
  await expect(page.getByRole('tab', { name: 'Updates', selected: true })).toBeVisible();
  await button(page, /Thank you for doing your part/).click();
  await expectAccessible(page);
  // Starts waiting before the click, or the new window could open unnoticed.
  const opened = context.waitForEvent('page');
  await link(page, /Planning a trip/).click();
  await expect(await opened).toHaveTitle(/Travel advisories/);
  // These two open inside the app, so going back returns to the list for the next one.
  for (const [title, screen] of [
    [/How are you today/, 'Self-Check'],
    [/Advice for every day/, 'COVID-19 in Grand Lakes'],
  ] as const) {
    await link(page, title).click();
    await expect(heading(page, screen)).toBeVisible();
    await page.goBack();
  }
  // Notifications that were read stay in the list. This check also makes sure that the list is
  // there before the unread ones are counted.
  await expect(page.getByRole('main').getByRole('listitem')).toHaveCount(4);
  await expect(page.getByText('Unread')).toHaveCount(0);

  await page.goto('/notifications?from=/updates&guid=notification-travel');
  // The `guid` in the address picks the notification that receives the focus.
  await expect(link(page, /Planning a trip/)).toBeFocused();
  await button(page, 'Back to the previous page').click();
  await expect(link(page, /Sick at home/)).toBeVisible();
  await expect(page.getByTitle('New notifications')).toHaveCount(0);
});
