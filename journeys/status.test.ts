/*
 * Browser journeys that check in, submit answers and read the status that follows, each in its own
 * browser context with its own back end. The stored state given to `openApp` sets the starting
 * point: an `audience` entry such as `trelvo2:green` stands for a status, and
 * `lastSelfCheckDateTime` for its age. The steps then go through links and forms, and the
 * assertions look at what the page shows, at its URL or at the downloaded image. The tests in
 * `describe` run with the SOLVANE brand, the later ones with the default brand.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { describe } from 'vitest';
import { selfCheckConstants } from '../backend/appConstants';
import { brokenTerms } from './support/brokenTerms';
import { expect, expectAccessible, openApp, test } from './support/journey';
import { codeLoaded, feedLoaded } from './support/preloads';
import { submitAndReport } from './support/reportedAnswers';
import { setTextSize } from './support/setTextSize';
import { answerCheckIn, press } from './support/steps';

/**
 * With `exact`, the whole name must match, including its case. Otherwise "Your Status" would also
 * find a link that merely contains these words.
 */
const link = (page: Page, name: string) => page.getByRole('link', { name, exact: true });
/**
 * Counts from the clock of the test process, so the result stays right when a test replaces the
 * page's clock.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

/** Downloads the status card, and returns its width and the colour at the left of its circle. */
async function downloadCard(page: Page) {
  // The wait starts before the key press, so that a quick download isn't missed. It is awaited
  // only afterwards, because nothing would trigger the download before.
  const started = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Download status card' }).press('Enter');
  const download = await started;
  const png = await readFile(await download.path());
  // The browser decodes the PNG, so no image library is needed here. The bytes travel as plain
  // numbers and become a `Uint8Array` again in the page.
  const looks = await page.evaluate(
    async (bytes) => {
      const picture = await createImageBitmap(new Blob([new Uint8Array(bytes)]));
      const canvas = new OffscreenCanvas(picture.width, picture.height).getContext('2d');
      canvas?.drawImage(picture, 0, 0);
      // For a card 780 pixels wide this reads the pixel at x = 390 - 85 = 305 and y = 190, as four
      // numbers for red, green, blue and alpha. Without a canvas context the list is empty and no
      // expected colour matches.
      const pixel = canvas?.getImageData(picture.width / 2 - 85, 190, 1, 1).data ?? [];
      return { width: picture.width, colour: [...pixel] };
    },
    [...png],
  );
  return { name: download.suggestedFilename(), ...looks };
}

describe('in the maker’s edition', () => {
  test.override({ brand: 'SOLVANE' });

  test('a check-in gives a status with details and a card to download', async ({ page }) => {
    await openApp(page, '/yourstatus', { state: { skipRiskStatusOnboard: true } });
    await expect(page.getByText('Your status is Unknown')).toBeVisible();
    await expect(link(page, 'Share status')).toBeHidden();
    await expectAccessible(page);

    // Both rounds use the same page, so the second also shows that a green result replaces the red
    // one. The colours are in the order of `getImageData`: 0xfc, 0x64, 0x53, 255 is an opaque 252,
    // 100, 83.
    for (const { symptoms, status, rows, colour } of [
      { symptoms: 'Yes', status: 'Red', rows: 3, colour: [0xfc, 0x64, 0x53, 255] },
      { symptoms: 'No', status: 'Green', rows: 2, colour: [0x14, 0xbe, 0x9e, 255] },
    ] as const) {
      await link(page, 'Check-in').press('Enter');
      await answerCheckIn(page, symptoms);
      await press(page, 'Submit');
      await expect(page.getByText(`You have a ${status} Status`)).toBeVisible();

      await link(page, 'View Details').press('Enter');
      await expect(page.getByRole('main').getByRole('listitem')).toHaveCount(rows);
      await expectAccessible(page);
      await link(page, 'Continue').press('Enter');

      await link(page, 'Share status').press('Enter');
      const name = 'my-rudir19-status.png';
      // The expected width of 780 pixels is twice the 390 of the viewport that the `context`
      // fixture sets.
      expect(await downloadCard(page)).toEqual({ name, width: 2 * 390, colour });
      await expectAccessible(page);
      // Leaves the share screen, since the next round starts from the link "Check-in".
      await page.getByRole('banner').getByRole('button').press('Enter');
    }
  });

  test('a check-in that is submitted without a network shows its status', async ({
    page,
    context,
  }) => {
    // Created before the page opens, so that loads during its start are noticed too.
    const preloads = Promise.all([
      codeLoaded(page, 'submitResponse', 'YourStatusScreen'),
      feedLoaded(page, 'self-check:status'),
    ]);
    const path = `${selfCheckConstants.STATUS_CHECK_IN_LINK}&from=/home`;
    await openApp(page, path, { state: { skipRiskStatusOnboard: true } });
    await answerCheckIn(page, 'Yes');
    // Only when the code and the feed have arrived may the network go: the result screen has to
    // appear without fetching them.
    await preloads;
    await context.setOffline(true);
    await press(page, 'Submit');
    await expect(page.getByText('You have a Red Status')).toBeVisible();
  });

  test('submitting the health profile does not renew an expired status', async ({ page }) => {
    // The status is green but its self-check is 49 hours old, which the app shows as expired. If
    // the health profile renewed that time, the green status would appear instead.
    const state = { audience: ['everyone', 'trelvo2:green'], lastSelfCheckDateTime: hoursAgo(49) };
    await openApp(page, selfCheckConstants.HEALTH_PROFILE_LINK, { state });
    await page.getByRole('radio', { name: 'Intersex' }).check();
    await press(page, 'Submit');
    // Waits for the end of the submission, which the next `goto` could otherwise interrupt.
    await expect(page).toHaveURL(/thankYou/);
    await page.goto('/yourstatus');
    await expect(page.getByText('Your status has Expired', { exact: true })).toBeVisible();
    await expect(link(page, 'Share status')).toBeVisible();
    await expect(link(page, 'View Details')).toBeHidden();
    await expectAccessible(page);
  });

  test('only a check-in renews an expired status, a self-assessment does not', async ({ page }) => {
    async function checkIn() {
      await link(page, 'Check-in').click();
      await answerCheckIn(page, 'No');
      await press(page, 'Submit');
      await expect(page.getByText('You have a Green Status')).toBeVisible();
    }
    // Must come before `openApp`, so that the page runs 49 hours in the past from its start and
    // the first check-in is stored with that time.
    await page.clock.install({ time: hoursAgo(49) });
    const state = { skipRiskStatusOnboard: true, postalCode: 'G1A 1A1' };
    await openApp(page, '/yourstatus', { state });
    await checkIn();

    // Moves the page's clock to the present, which makes the check-in above 49 hours old without
    // any waiting.
    await page.clock.setSystemTime(Date.now());
    await page.goto(selfCheckConstants.SELF_ASSESSMENT_LINK);
    await page
      .getByRole('radiogroup', { name: 'any of these signs' })
      .getByRole('radio', { name: 'Yes' })
      .check();
    await press(page, 'Submit');
    await expect(page).toHaveURL(/recommendation/);
    await page.goto('/yourstatus');
    await expect(page.getByText('Your status has Expired', { exact: true })).toBeVisible();
    // Completes the comparison: the same steps that gave the first green status renew it now,
    // after the self-assessment did not.
    await checkIn();
  });

  test('a red status shows in every tab and on a new device, even if its answers were never sent', async ({
    browser,
    context,
    page,
    backend,
  }) => {
    const showsRed = (shown: Page) =>
      expect(shown.getByText('You have a Red Status')).toBeVisible();
    async function checkIn(tab: Page, symptoms: 'Yes' | 'No') {
      await link(tab, 'Check-in').click();
      await answerCheckIn(tab, symptoms);
      await submitAndReport(tab);
    }
    await openApp(page, '/yourstatus', { account: 'member' });
    await expect(page.getByText('You have a Green Status')).toBeVisible();
    await checkIn(page, 'No');
    await expect(page).toHaveURL(/audience=.*green/);

    // From here on the answers can't be delivered to this path, so the red status has to reach the
    // other device in another way.
    backend.faults([{ path: '/ombrivo/response', status: 503 }]);
    const otherTab = await context.newPage();
    await otherTab.goto('/yourstatus');
    await checkIn(otherTab, 'Yes');
    await showsRed(otherTab);
    // This tab is not reloaded. It still showed green and has to take over the red status by
    // itself.
    await showsRed(page);

    // `browser.newPage` creates a context of its own, which shares no storage with the two tabs.
    // It also bypasses the `context` fixture, so the base URL is given here and the page is closed
    // by hand.
    const otherDevice = await browser.newPage({ baseURL: backend.url });
    await openApp(otherDevice, '/yourstatus', { account: 'member' });
    await showsRed(otherDevice);
    await otherDevice.close();
  });

  test('an older result shows the present status after a check-in in another tab', async ({
    page,
    context,
  }) => {
    await openApp(page, '/yourstatus', { state: { skipRiskStatusOnboard: true } });
    await link(page, 'Check-in').click();
    await answerCheckIn(page, 'Yes');
    await press(page, 'Submit');
    await expect(page.getByText('You have a Red Status')).toBeVisible();

    const otherTab = await context.newPage();
    await otherTab.goto('/yourstatus');
    await link(otherTab, 'Check-in').click();
    await answerCheckIn(otherTab, 'No');
    await press(otherTab, 'Submit');
    // The first tab still has its red result open and must turn green without a reload.
    for (const tab of [otherTab, page]) {
      await expect(tab.getByText('You have a Green Status')).toBeVisible();
    }
    // After a reload the older result is built anew, and must still show the present status rather
    // than the red of its own answers.
    await page.reload();
    await expect(page.getByText('You have a Green Status')).toBeVisible();
  });

  test('a check-in for somebody else shows their advice, but no status', async ({ page }) => {
    await openApp(page, `${selfCheckConstants.STATUS_CHECK_IN_LINK}&incognito=true`, {
      state: { skipRiskStatusOnboard: true, audience: ['everyone', 'trelvo2:green'] },
    });
    await answerCheckIn(page, 'Yes');
    await press(page, 'Submit');
    await expect(page.getByRole('heading', { name: 'Stay home today' })).toBeVisible();
    // `toBeHidden` also passes while nothing has rendered yet, so the heading above has to be
    // awaited first.
    await expect(page.getByText(/You have a|As of/)).toBeHidden();
    await expect(link(page, 'Share status')).toBeHidden();
    await expectAccessible(page);

    await link(page, 'Your Status').click();
    // "Yes" gives a red status in an ordinary check-in. The stored green one must have survived it
    // here.
    await expect(page.getByText('You have a Green Status')).toBeVisible();
  });

  test('a member’s status and test results show on a new device', async ({ page }) => {
    // The stored state holds no status, so what appears has to come with the account.
    await openApp(page, '/yourstatus', { account: 'member' });
    await expect(page.getByText('You have a Green Status')).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('link', { name: 'View all test results' }).click();
    await expect(page.getByRole('cell', { name: 'Negative' })).toBeVisible();
  });
});

test('on no width of a phone does the advice break "9-1-1" into two lines', async ({ page }) => {
  await openApp(page, '/yourstatus/moredetails', {
    state: { audience: ['everyone', 'trelvo2:red'] },
  });
  await expect(page.getByText(/always call 9-1-1/)).toBeVisible();
  // Tries eleven widths, from 320 to 420 pixels, on the same loaded page. The message names the
  // width that fails.
  for (let width = 320; width <= 420; width += 10) {
    await page.setViewportSize({ width, height: 800 });
    expect(await brokenTerms(page), `at ${width} pixels`).toEqual([]);
  }
});

test('with large text, the saved card still shows the whole URL of the app', async ({ page }) => {
  await setTextSize(page, 2);
  await page.setViewportSize({ width: 360, height: 780 });
  await openApp(page, '/selfcheck/share', { state: { audience: ['everyone', 'trelvo2:green'] } });
  const card = page.locator('#statusCard');
  await expect(card).toContainText('velmora.example/companion');
  // Is 0 if nothing in the card is wider than the card itself. Content of 340 pixels in a box of
  // 328 would give 12.
  const overflow = ({ scrollWidth, clientWidth }: Element) => scrollWidth - clientWidth;
  expect(await card.evaluate(overflow)).toBe(0);
});

test('the health profile is summarised in tables, and can be edited', async ({ page }) => {
  const tick = async (...names: string[]) => {
    for (const name of names) await page.getByRole('checkbox', { name, exact: true }).check();
  };
  const cells = (name: string) => page.getByRole('table', { name }).getByRole('cell');
  async function submitAndView() {
    await press(page, 'Submit');
    await expect(page).toHaveURL(/thankYou/);
    await page.goto('/selfcheck/yourprofile');
  }

  await openApp(page, selfCheckConstants.HEALTH_PROFILE_LINK);
  await page.getByRole('textbox', { name: 'When were you born?' }).fill('1984/06/21');
  await tick('Currently employed', 'Student', 'Health care', 'Retail');
  await submitAndView();
  await expect(cells('Demographic')).toHaveText(['Year of birth', '1984']);
  await expect(cells('Health')).toHaveText(['No data', '']);
  // `allInnerTexts` neither retries nor normalises white space, so it shows the line breaks
  // between the industries. The awaited assertions above make sure that the tables are there.
  expect(await cells('Occupation').allInnerTexts()).toEqual([
    'Currently employed',
    'Health care\nRetail\n',
    'Student',
    '',
  ]);
  await expectAccessible(page);

  const edit = link(page, 'Edit my information');
  // Left and right edge add up to the page width when the button is centred: at 390 pixels, edges
  // at 95 and 295 give 390 / 390 = 1.
  const middle = await edit.evaluate((button) => {
    const { left, right } = button.getBoundingClientRect();
    return (left + right) / document.documentElement.clientWidth;
  });
  expect(middle).toBeCloseTo(1);
  await edit.press('Enter');
  await page.getByRole('radio', { name: 'Yes' }).check();
  await page.getByRole('textbox', { name: 'Which medication?' }).fill('Insulin');
  await submitAndView();
  // The edit adds the medication, while the birth year and occupation entered in the first round
  // have to stay.
  await expect(cells('Health')).toHaveText(['Regular medication', 'Insulin']);
  await expect(cells('Demographic')).toHaveText(['Year of birth', '1984']);
  await expect(cells('Occupation').nth(1)).toHaveText('Health care Retail');
});
