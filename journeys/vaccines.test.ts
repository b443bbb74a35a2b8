/*
 * Follows a person through the vaccine screens: the screening, the report of a reaction, the
 * regional guidance, the clinic finder and the provincial edition. The tests move through the app
 * by its links and buttons, and load a page anew where stored results must survive that. The hub
 * is the common point, as its status card reflects what the person did on the other screens.
 */
import type { Page } from 'playwright-core';
import { describe } from 'vitest';
import { expect, expectAccessible, openApp, test } from './support/journey';
import { codeLoaded, feedLoaded } from './support/preloads';
import { answer, follow, heading, press } from './support/steps';

/**
 * A locator is looked up anew at each use, so this also works after the page has changed or been
 * loaded again.
 */
const statusCard = (page: Page) => page.getByRole('link', { name: 'COVID-19 Vaccine Status' });

/**
 * `fill` replaces the former text, so searches can follow one another without clearing the field.
 */
async function search(page: Page, postalCode: string) {
  await page.getByLabel('Postal code').fill(postalCode);
  await page.keyboard.press('Enter');
}

test('the vaccines hub links to the result of the user’s own screening, not of a friend’s', async ({
  page,
}) => {
  await openApp(page, '/home', { state: { audience: ['everyone', 'vaccine:screening:unknown'] } });
  await page.getByText('Learn more about vaccines').click();
  await expect(page.getByRole('link', { name: /Booking is now open/ })).toBeVisible();
  await expectAccessible(page);

  await statusCard(page).click();
  await answer(page, { 'How old': '65 or older', 'long-term illness': 'No', 'care home': 'No' });
  await press(page, 'Submit');
  await expect(heading(page, 'You are in the Priority 2 group')).toBeVisible();
  await press(page, 'Enable vaccine notifications');
  await expect(page.getByRole('button', { name: /^Disable/, pressed: true })).toBeVisible();
  await expectAccessible(page);
  await follow(page, 'Go to COVID-19 vaccines page');
  // `tier2` belongs to the Priority 2 result above, and `%3A` is the encoded colon of the
  // audience.
  const ownResult = '/vaccines/screeningResult?fromCard=true&audience=vaccine%3Ascreening%3Atier2';
  await expect(statusCard(page)).toHaveAttribute('href', ownResult);

  await page.goto('/vaccines?showAll=true');
  await follow(page, 'Help a friend');
  await answer(page, { 'How old': '18 to 64', 'long-term illness': 'No', 'care home': 'Yes' });
  await press(page, 'Submit');
  await expect(heading(page, 'You are in the Priority 1 group')).toBeVisible();
  // Awaited after the friend's result is visible, since hidden would also be true before the
  // screen appears.
  await expect(page.getByText('Allow notifications')).toBeHidden();
  await page.goto('/vaccines');
  // The friend's answers gave Priority 1, but the card must still lead to the person's own
  // `tier2`, even after a new page load.
  await expect(statusCard(page)).toHaveAttribute('href', ownResult);
});

test('a severe vaccine reaction gets advice offline, and the vaccines hub then shows the vaccine', async ({
  page,
  context,
}) => {
  // Starts listening before the app opens, because earlier responses would be missed. The list
  // includes the status card, as the hub is shown again while the network is still off.
  const preloads = Promise.all([
    codeLoaded(page, 'AdverseEventsResultScreen', 'ParsedMarkdown', 'VaccineStatusCard'),
    feedLoaded(page, 'vaccine:adverseEffectsRecommendation'),
  ]);
  await openApp(page, '/vaccines?showAll=true');
  await follow(page, 'Received your vaccine?');
  await answer(page, { 'Which vaccine': 'Numavex', 'all required': 'No', breathing: 'No' });
  await answer(page, { 'Pain in the arm': 'Severe', Headache: 'None', Tiredness: 'Mild' });
  await page.getByRole('textbox', { name: /first dose/ }).fill('2021/03/01');
  await page.getByRole('checkbox', { name: 'Nausea' }).check();
  // The last step that needs the network. Cutting it before these have arrived would leave the
  // result without its code or its advice.
  await preloads;
  await context.setOffline(true);
  await press(page, 'Submit');
  await expect(heading(page, 'Get medical advice now')).toBeVisible();
  await expect(page.getByRole('link', { name: '9-1-1' })).toHaveAttribute('href', 'tel:911');
  await expectAccessible(page);

  await follow(page, 'Go to COVID-19 vaccines page');
  await expect(heading(page, 'You have received the Numavex vaccine')).toBeVisible();
  // The date comes from the first dose typed above, 2021/03/01.
  await expect(page.getByText('As of')).toHaveText('As of March 1, 2021');
  await expect(page.getByRole('cell', { name: 'Pain in the arm' })).toBeVisible();
  await expectAccessible(page);
});

test('the vaccine guidance for a postal code can be read before language and region are chosen', async ({
  page,
}) => {
  // Uses `goto` instead of `openApp`, so no language or region is passed in.
  await page.goto('/vaccines/regionalInfo');
  await search(page, 'G1A');
  await expect(heading(page, 'Bellerive: free rides to the clinic')).toBeVisible();
  // Three characters are enough for a search, and lower case counts the same as upper case.
  await search(page, 'v1a');
  await expect(heading(page, 'Getting vaccinated in Estrevale')).toBeVisible();
  await expect(heading(page, 'Getting vaccinated in Grand Lakes')).toBeHidden();
  await press(page, 'Clear');
  await expect(page.getByLabel('Postal code')).toBeFocused();
  // Without a postal code this screen still has two results, unlike the clinic finder, where
  // clearing leaves 0.
  await expect(heading(page, '2 search results')).toBeVisible();
  await expectAccessible(page);
});

test('the clinic finder shows the nearest clinics, and keeps the search when a clinic is opened', async ({
  page,
  backend,
}) => {
  const origins = new Set<string>();
  // Registered before the first page load, so that the requests of the whole test are collected
  // for the comparison at the end.
  page.on('request', (request) => origins.add(new URL(request.url()).origin));
  // Also begun before the app opens, as the map may ask for its tiles at once.
  const tile = page.waitForResponse(/\/tiles\//);
  await openApp(page, '/vaccines/appointments/locations?postalCode=G1A%201A1');
  await expect(heading(page, '50 search results')).toBeVisible();
  await expect(page.getByRole('listitem').first()).toContainText('Lakeport Exhibition Hall');
  expect((await tile).status()).toBe(200);
  await expectAccessible(page);

  const marker = page.getByRole('button', { name: 'Five Bridges Pharmacy' });
  await marker.press('Enter');
  await expect(page.getByRole('link', { name: 'Details' })).toBeVisible();
  await page.keyboard.press('Escape');
  // Escape returns the focus to the marker, so a keyboard user does not lose the place on the map.
  await expect(marker).toBeFocused();
  await expect(page.getByRole('link', { name: 'Details' })).toBeHidden();
  await marker.press('Enter');
  await expect(page.getByRole('link', { name: 'Details' })).toBeVisible();
  // With the details open, a single Tab must reach the link, and Enter follows it.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('link', { name: 'Book an appointment' })).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Back to COVID-19 vaccines page');
  await expect(page.getByLabel('Postal code')).toHaveValue('G1A 1A1');
  await expect(heading(page, '50 search results')).toBeVisible();

  // With `times: 1` only the next request fails, so "Try again" succeeds without clearing the
  // faults.
  backend.faults([{ path: 'vaccine/locations', status: 503, times: 1 }]);
  await search(page, 'V1A');
  await expect(page.getByText('The clinics can’t be loaded')).toBeVisible();
  await expect(page.getByText('search results')).toBeHidden();
  await press(page, 'Try again');
  await follow(page, 'Harbour Street Clinic');
  await expect(heading(page, 'Clinic Information')).toBeVisible();
  await page.goBack();
  // The search has to be kept with the browser's own back step too, not only with the button used
  // above.
  await expect(page.getByLabel('Postal code')).toHaveValue('V1A');

  await press(page, 'Clear');
  await expect(heading(page, '0 search results')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Harbour Street Clinic' })).toBeHidden();
  // One origin in the set means that the map tiles also came from the back end, and that no
  // request went elsewhere.
  expect([...origins]).toEqual([backend.url]);
});

describe('in the province’s edition', () => {
  test.override({ brand: 'EV' });

  test('the vaccine cards open library pages, and the FAQ has a tab for each category', async ({
    page,
  }) => {
    await openApp(page, '/vaccines?showAll=true', { province: 'VM-EV' });
    for (const [card, text] of [
      ['Immunization Plan', 'Nobody misses their turn'],
      ['Provincial Information', 'Mobile clinics visit'],
      ['Up-to-date Vaccine', 'obtain informed consent'],
    ] as const) {
      await follow(page, card);
      await expect(page.getByText(text)).toBeVisible();
      // Returns to the hub, where the next card of the list is followed.
      await page.goBack();
    }
    await expect(heading(page, 'Vaccine Resources')).toBeVisible();
    await expect(heading(page, 'Your items')).toBeHidden();

    await follow(page, 'Frequently Asked');
    // The array fixes both the number and the order of the tabs.
    await expect(page.getByRole('tab')).toHaveText(['All', 'Safety', 'Before', 'After']);
    await page.getByRole('tab', { name: 'After' }).click();
    // Each question in the panel is a button that opens its answer, so this counts the questions
    // of the category.
    await expect(page.getByRole('tabpanel').getByRole('button')).toHaveCount(3);
    await press(page, 'When am I protected?');
    await expect(page.getByRole('link', { name: 'current advice' })).toBeVisible();
    await expect(page.getByRole('link', { name: 'Ask Us' })).toBeVisible();
    await expect(page.getByRole('link', { name: 'FAQ search page' })).toBeVisible();
    await expectAccessible(page);
  });
});
