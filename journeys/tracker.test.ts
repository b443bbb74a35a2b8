/*
 * Runs the symptom check-ins in a browser, from the questionnaire to the advice, the history
 * charts and the daily reminder. The check-in tests open a form with `openApp`, complete it with
 * `checkIn` and look for the heading of the advice, which depends on the rules in the plan from
 * the back end. Tests that need other rules or a failing request change the back end before the
 * step that asks for them. What the app keeps in the browser survives a page load within a test,
 * and several tests depend on that.
 */
import type { Page } from 'playwright-core';
import { describe } from 'vitest';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { storedSlices } from '@/testing/storedSlices';
import { selfCheckConstants } from '../backend/appConstants';
import { planDefinitions } from '../backend/data/planDefinitions';
import { expect, expectAccessible, openApp, test } from './support/journey';
import { codeLoaded, feedLoaded } from './support/preloads';
import { profilePath } from './support/profileWith';
import { readStored } from './support/readStored';
import { answer, follow, press } from './support/steps';

const { SYMPTOM_TRACKER_SELF_CHECK_URL, STATUS_CHECK_IN_LINK, VACCINE_ADVERSE_EVENTS_URL } =
  selfCheckConstants;

/**
 * Answers the open check-in and submits it. Only the cough varies, so it alone decides the advice
 * unless a test has changed the rules. The keys need only be part of a question's name. The
 * temperature is left as it is, so a test that wants one fills it in first.
 */
async function checkIn(page: Page, cough: string) {
  await answer(page, {
    Cough: cough,
    Shortness: 'None',
    Tiredness: 'None',
    'Have you received': 'No',
  });
  await page.getByRole('checkbox', { name: 'None of these' }).check();
  await press(page, 'Submit');
}

const state = { askShareLocation: false };

test('each check-in ends with thanks and advice, and the self-check screen shows the latest answers', async ({
  page,
}) => {
  await openApp(page, SYMPTOM_TRACKER_SELF_CHECK_URL, { state });
  await page.getByRole('textbox', { name: 'temperature' }).fill('38.4');
  await checkIn(page, 'Severe');
  // The number counts this person's check-ins: 1 here and 2 after the second one below. The `\b`
  // keeps a number such as 10 from matching.
  await expect(page.getByRole('heading', { level: 1, name: /number 1\b/ })).toBeVisible();
  await expect(
    page.getByRole('heading', { name: 'Talk to a health professional now' }),
  ).toBeVisible();
  await expect(page.getByText('Let your family and friends know')).toBeVisible();
  await expectAccessible(page);
  await follow(page, 'Go to Self-Check page');
  // An array demands exactly these cells in this order, so the symptoms answered with "None" must
  // not be listed.
  await expect(page.getByRole('cell')).toHaveText(['Cough', 'Severe', 'Temperature', '38.4 °C']);
  await expectAccessible(page);

  await page.goto('/selfcheck/symptomTracker');
  await follow(page, 'Report your Symptoms');
  await checkIn(page, 'None');
  await expect(page.getByRole('heading', { level: 1, name: /number 2\b/ })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Keep an eye on how you feel' })).toBeVisible();
  await expect(page.getByText('Encourage your family')).toBeVisible();
  await follow(page, 'Go to Self-Check page');
  await expect(page.getByText('You reported not having any symptoms')).toBeVisible();
  await press(page, 'View Symptom History');
  // Both check-ins fall on the same day, and the chart shows one cough value for it, that of the
  // later check-in. The earlier "Severe" must be gone.
  await expect(page.getByRole('img', { name: ': Cough None' })).toHaveCount(1);
  await expect(page.getByRole('img', { name: ': Cough Severe' })).toHaveCount(0);
});

test('a check-in whose rules fail ends with a warning, not with the advice for healthy people', async ({
  page,
  backend,
}) => {
  // Editing the plan as JSON text changes all its rules at once and leaves the imported
  // `planDefinitions` untouched for the other tests.
  const failingPlan = JSON.stringify(planDefinitions)
    .replaceAll('|optional|', '|unknown|')
    // Removes `exceptIf`, because an error in a module that it names would stop all modules.
    .replaceAll(/"exceptIf":\[.*?\]/g, '"exceptIf":[]');
  backend.data({ planDefinitions: JSON.parse(failingPlan) });
  await openApp(page, SYMPTOM_TRACKER_SELF_CHECK_URL, { state });
  await checkIn(page, 'Moderate');
  await expect(page.getByText('Your answers could not be assessed')).toBeVisible();
  // `toBeHidden` also passes for a heading that does not exist yet, so the warning has to be
  // awaited first. In the other order this check could pass before the result is shown.
  await expect(page.getByRole('heading', { name: 'Keep an eye on how you feel' })).toBeHidden();
});

test('after a move, the rules of the former region no longer decide the advice', async ({
  page,
  backend,
}) => {
  // The former region has its own module for "severe", which also counts moderate symptoms.
  const formerPlan = JSON.stringify(planDefinitions)
    .replaceAll('tracker-severe', 'former-severe')
    .replaceAll("is 'severe'", "is 'moderate'");
  // Given to the back end before the app opens, so that the first plan the app loads is that of
  // the former region.
  backend.data({ planDefinitions: JSON.parse(formerPlan) });
  await openApp(page, SYMPTOM_TRACKER_SELF_CHECK_URL, { province: 'VM-GL', state });
  // Waits until the former plan is in the stored cache. Without this the app could be opened again
  // before anything was kept, and the test would pass without old rules to ignore. The changed
  // module name is what makes the former plan recognizable here.
  await expect.poll(() => readStored(page, 'query-cache')).toContain('former-severe');

  backend.data({ planDefinitions });
  await openApp(page, SYMPTOM_TRACKER_SELF_CHECK_URL, { province: 'VM-EV', state });
  await checkIn(page, 'Moderate');
  // Under the former rules a moderate cough counts as severe. This milder advice therefore shows
  // that they no longer take part.
  await expect(page.getByRole('heading', { name: 'Stay home and rest' })).toBeVisible();
});

test('an answer removed from the health profile counts in the check-in only when given again', async ({
  page,
  backend,
}) => {
  // The rule for severe symptoms asks for a weakened immune system instead.
  const plan = JSON.stringify(planDefinitions)
    .replaceAll("'cough'|syncId", "'conditions'|syncId")
    .replaceAll("is 'severe'", "is 'immunity'");
  backend.data({ planDefinitions: JSON.parse(plan) });
  await openApp(page, '/settings/location', { state });
  // The middle round removes the condition and the last one gives it again, so the rule has to
  // follow the current answer and not one that was given at some time before.
  for (const [isTicked, advice] of [
    [true, 'Talk to a health professional now'],
    [false, 'Keep an eye on how you feel'],
    [true, 'Talk to a health professional now'],
  ] as const) {
    await page.goto(profilePath);
    const condition = page.getByRole('checkbox', { name: 'A weakened immune system' });
    // Each round must find the opposite of what it will set: unticked at first, ticked after round
    // one, unticked after round two. This proves that the last answer was kept, and it waits for
    // the form to show it before `setChecked`, which does nothing if the box already has the
    // wanted state.
    await expect(condition).toBeChecked({ checked: !isTicked });
    await condition.setChecked(isTicked);
    await press(page, 'Submit');
    // Waits for the app to return to the `from` path of `profilePath`. The page load that follows
    // could otherwise interrupt the submit.
    await expect(page).toHaveURL('/settings/location');

    await page.goto(SYMPTOM_TRACKER_SELF_CHECK_URL);
    // The cough is "None" in each round, so only the condition from the profile can change the
    // advice.
    await checkIn(page, 'None');
    await expect(page.getByRole('heading', { name: advice })).toBeVisible();
  }
});

test('a severe check-in whose advice cannot be loaded shows a warning with a retry', async ({
  page,
  backend,
}) => {
  // This fault has no `times`, so it lasts until the empty list below replaces it.
  backend.faults([{ path: 'feed-items', status: 500 }]);
  await openApp(page, SYMPTOM_TRACKER_SELF_CHECK_URL, { state });
  await checkIn(page, 'Severe');
  await expect(page.getByText('Your recommendation can’t be loaded')).toBeVisible();
  await expectAccessible(page);
  // Cleared before the button is pressed, so that the retry finds a working back end.
  backend.faults([]);
  await press(page, 'Try again');
  await expect(
    page.getByRole('heading', { name: 'Talk to a health professional now' }),
  ).toBeVisible();
});

test('the advice after a severe check-in links to the phone numbers, also without a network', async ({
  page,
  context,
}) => {
  // Started before the app opens and awaited later, because `waitForResponse` sees only responses
  // that arrive after the call. Awaiting it here would block, since nothing has been requested
  // yet.
  const preloads = Promise.all([
    codeLoaded(page, 'submitResponse', 'TrackerCompleteScreen', 'ParsedMarkdown'),
    feedLoaded(page, 'tracker:recommendation'),
  ]);
  await openApp(page, SYMPTOM_TRACKER_SELF_CHECK_URL, { state });
  // Answered while the network still works. `checkIn` checks the same radio button again later,
  // which changes nothing.
  await answer(page, { Cough: 'Severe' });
  await preloads;
  // From here on the submit, the result screen and its advice must work with what the page has
  // already loaded.
  await context.setOffline(true);
  await checkIn(page, 'Severe');
  await expect(page.getByRole('link', { name: '9-1-1' })).toHaveAttribute('href', 'tel:911');
});

test('the symptom history loads its answers and questionnaire again if the cache has lost them', async ({
  page,
  backend,
}) => {
  await openApp(page, SYMPTOM_TRACKER_SELF_CHECK_URL, { state });
  // Listens before the submit, since the reply could come before a later listener exists. It is
  // awaited below so that leaving the page does not cut off the report.
  const reported = page.waitForResponse('**/ombrivo/response');
  await checkIn(page, 'Severe');
  await reported;
  await expect(page).toHaveURL(/complete/);
  // Leaves the app for a plain script of the same origin. IndexedDB belongs to the origin, so the
  // store can still be reached, but no app is running that could write the cache back after the
  // deletion.
  await page.goto('/environment.js');
  await page.addScriptTag({ path: 'node_modules/idb-keyval/dist/umd.js' });
  await page.evaluate("idbKeyval.del('query-cache')");

  // The history now depends on the back end, which answers with an empty object. That has to lead
  // to a retry, not to a history without entries.
  backend.faults([{ path: 'ombrivo/actions', body: {} }]);
  await page.goto('/selfcheck/history');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  backend.faults([]);
  await press(page, 'Try again');
  await expect(page.getByRole('img', { name: ': Cough Severe' })).toBeVisible();
});

test('the check-in after a vaccination has a history of its own', async ({ page }) => {
  await openApp(page, VACCINE_ADVERSE_EVENTS_URL);
  await answer(page, {
    'Which vaccine': 'Numavex',
    'all required': 'No',
    'trouble breathing': 'No',
  });
  await answer(page, { 'Pain in the arm': 'Severe', Headache: 'None', Tiredness: 'Mild' });
  await page.getByRole('textbox', { name: /first dose/ }).fill('2021/03/01');
  await page.getByRole('checkbox', { name: 'Nausea' }).check();
  // Begun before the submit, so that the change of address cannot be missed. `%3A` is an encoded
  // colon, so the address must contain `adverseEvents:severe` in its encoded form.
  const submitted = page.waitForURL(/adverseEventsResult.*adverseEvents%3Asevere/);
  await press(page, 'Submit');
  await submitted;
  await page.goto('/selfcheck/history?vaccines=true');
  await expect(page.getByRole('img', { name: ': Pain in the arm Severe' })).toBeVisible();
  // Nausea is a checkbox without a severity, so its label ends right after the symptom, which the
  // `$` checks.
  await expect(page.getByRole('img', { name: /: Nausea$/ })).toBeVisible();
});

/**
 * Opens the history with the sample data for a locale. The sample is fetched through
 * `page.request`, which does not navigate, so the data is at hand before the app opens.
 */
async function openSampleHistory(page: Page, locale: string) {
  const reply = await page.request.get(`/website/samples/state.json?locale=${locale}`);
  await openApp(page, '/selfcheck/history', { appStorage: (await reply.json()).appStorage });
}

test('the symptom history shows as many days as fit, and scrolls all charts together', async ({
  page,
}) => {
  await page.setViewportSize({ width: 375, height: 700 });
  await openSampleHistory(page, 'en');
  const coughs = page.getByRole('img', { name: ': Cough' });
  const temperatures = page.getByRole('img', { name: 'degrees Celsius' });
  // Six days fit at a width of 375 pixels, and 15 at 1280 pixels further down.
  await expect(coughs).toHaveCount(6);
  // `nth` counts from 0, so the third of the six days is the one without a check-in.
  await expect(coughs.nth(2)).toHaveAccessibleName(/: Cough No Data$/);
  await expect(coughs.last()).toHaveAccessibleName(/^\w+ \d+: Cough Mild$/);
  await expect(temperatures.last()).toHaveAccessibleName(/: 37.5 degrees Celsius$/);
  // The day without a check-in splits the temperature line in two.
  await expect(page.locator('main path[stroke-width="1.5"]')).toHaveAttribute(
    'd',
    /^M[^M]+M[^M]+$/,
  );
  await press(page, 'Show legend for Main symptoms');
  await expectAccessible(page);

  await temperatures.last().focus();
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByText('37 °C', { exact: true }).last()).toBeVisible();
  // The focus has moved to the day before, so the label above the line is now 37 °C. The one 37.5
  // °C that remains is on the axis.
  await expect(page.getByText('37.5 °C', { exact: true })).toHaveCount(1);

  await page.getByRole('img', { name: ': COVID-19 Test Result Negative' }).focus();
  const previousDay = page.getByRole('button', { name: 'Go to the previous day' });
  await expect(previousDay).toBeInViewport();
  await previousDay.press('Enter');
  // The button keeps the focus after Enter, so that a keyboard user can go back day by day.
  await expect(previousDay).toBeFocused();
  // All charts have moved back by one day: the empty day goes from third to fourth place, and the
  // last temperature is 37 instead of 37.5.
  await expect(coughs.nth(3)).toHaveAccessibleName(/: Cough No Data$/);
  await expect(temperatures.last()).toHaveAccessibleName(/: 37 degrees Celsius$/);

  await page.setViewportSize({ width: 1280, height: 800 });
  await expect(coughs).toHaveCount(15);
  await openSampleHistory(page, 'fr');
  // French puts the day before the month, a space before the colon and a comma in the number. `\s`
  // also matches a no-break space.
  await expect(page.getByRole('img', { name: /^\d+ \S+\s: 37,5 degrés Celsius$/ })).toBeVisible();
  await page.setViewportSize({ width: 375, height: 700 });
  // Once above the line, and once on the axis.
  await expect(page.getByText('37,5 °C', { exact: true })).toHaveCount(2);
});

describe('in the province’s edition', () => {
  test.override({ brand: 'EV' });

  test('a card on the home screen leads to the tracker', async ({ page }) => {
    await openApp(page, '/home', { province: 'VM-EV', state });
    await press(page, 'See all active items');
    await follow(page, 'Track how you feel');
    await follow(page, 'Report your Symptoms');
    await checkIn(page, 'Mild');
    await follow(page, 'Go to Self-Check page');
    await expect(page.getByRole('cell')).toHaveText(['Cough', 'Mild']);
  });

  test('the French title of the symptom history fits on one line on a phone', async ({ page }) => {
    await page.setViewportSize({ width: 360, height: 740 });
    await openApp(page, '/selfcheck/history', { locale: 'fr', province: 'VM-EV' });
    const title = page.getByRole('heading', { name: 'Historique des symptômes' });
    await expect(title).toBeVisible();
    // A fallback font can have other widths and break the title differently, so the measurement
    // waits for the real fonts.
    await page.evaluate(() => document.fonts.ready);
    // Without a box the height is undefined, and the check fails instead of passing unnoticed.
    expect((await title.boundingBox())?.height).toBeLessThan(32);
  });
});

/**
 * Clicks only the hours and types everything in one go, so the focus must move on to the minutes
 * and the half of the day by itself. `0730P` becomes 07, 30 and PM.
 */
async function setReminder(page: Page, typed: string) {
  await expect(page.getByRole('button', { name: 'Set Reminder' })).toBeDisabled();
  await page.getByRole('spinbutton', { name: 'Hours' }).click();
  await page.keyboard.type(typed);
  await press(page, 'Set Reminder');
  await expect(page).toHaveURL('/selfcheck');
}

test('in a browser the app says that it cannot set a reminder', async ({ page }) => {
  await openApp(page, '/tracker/reminder');
  await expect(page.getByRole('group', { name: 'Set a time' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('spinbutton', { name: 'Minutes' }).press('5');
  // Takes the focus out of the field, since the incomplete time is reported once the entry is
  // left.
  await page.getByRole('heading').click();
  await expect(page.getByText('Invalid Time Format')).toBeVisible();
  await setReminder(page, '0730P');
  await expect(page.getByText('No reminder was set').first()).toBeVisible();
});

test('the native app offers the daily reminder once after a check-in, and schedules it', async ({
  page,
}) => {
  // An init script runs before the page's own scripts at each load, so the app finds the shell
  // when it starts.
  await page.addInitScript(playNativeShell, { platform: 'ios' } as const);
  // Stores each slice as JSON text under its key with the prefix `nativeShell.`, so that the test
  // can open the completion screen without a check-in of its own.
  const storage = Object.fromEntries(
    Object.entries(storedSlices('en')).map(([key, entry]) => [
      `nativeShell.${key}`,
      JSON.stringify(entry),
    ]),
  );
  await openApp(page, '/tracker/complete', { storage });
  await follow(page, 'Go to Self-Check page');
  await setReminder(page, '0732P');
  const calls = await page.evaluate(() => globalThis.nativeShell?.calls);
  // `0732P` is 7:32 in the evening, hence hour 19 and minute 32. If nothing was scheduled,
  // `options` is undefined and the match fails.
  expect(calls?.find(({ method }) => method === 'schedule')?.options).toMatchObject({
    notifications: [{ title: 'Help your community', schedule: { on: { hour: 19, minute: 32 } } }],
  });
  // Two steps back lead from the self-check screen past the reminder to the completion screen. Its
  // link now goes straight to the self-check, because the reminder is offered only once.
  await page.goBack();
  await page.goBack();
  await expect(page.getByRole('link', { name: 'Go to Self-Check page' })).toHaveAttribute(
    'href',
    '/selfcheck',
  );
});

test('the risk status is explained before the first status check-in only', async ({ page }) => {
  await openApp(page, STATUS_CHECK_IN_LINK);
  await expect(
    page.getByRole('heading', { name: 'What is the COVID-19 Risk Status?' }),
  ).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.reload();
  await expect(
    page.getByRole('radiogroup', { name: 'travelled outside of Velmora' }),
  ).toBeVisible();
  // Checked after the questions are visible, because on a page that is still empty a missing
  // dialog would prove nothing.
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a member’s laboratory results show a corrected result, and ignore a cancelled one', async ({
  page,
}) => {
  const query = 'organizationId=northgate-mining&patientId=member-northgate';
  await openApp(page, `/yourstatus/testresults?${query}`, { account: 'member' });
  // The last cell of each row, in order. The array allows exactly four rows, so an additional row
  // for the cancelled result would fail the test.
  await expect(page.locator('td:last-child')).toHaveText([
    'Pending test result',
    'Negative',
    'Positive',
    'Indeterminate',
  ]);
  await expect(page.getByText('Required every 48 hrs (2 days)')).toBeVisible();
  await expectAccessible(page);
});
