/*
 * Holds the look-up behind a fever submit open and checks what a late answer does. leaveSlowSubmit
 * submits the fever, leaves the questions while the request waits, and hands back the function
 * that lets it finish. The tests then submit an emergency or log out, in the same tab or in
 * another, before they call that function. Afterwards the emergency must still be on show, or
 * storage and the reports must hold nothing of the old assessment.
 */
import type { Page } from 'playwright-core';
import { describe } from 'vitest';
import { selfCheckConstants } from '../backend/appConstants';
import { holdRequests } from './support/holdRequests';
import { expect, openApp, test } from './support/journey';
import type { JourneyBackend } from './support/journeyBackend';
import { readStored } from './support/readStored';
import { answerFever, moveTo, press } from './support/steps';

const state = { postalCode: 'G1A 1A1' };
const lookUp = '**/postalCodeAudience?*';

/** Submits a fever, leaves the questions at once, and returns a function that answers the look-up. */
async function leaveSlowSubmit(page: Page): Promise<() => void> {
  const release = await holdRequests(page, lookUp);
  await answerFever(page);
  // The wait starts before the press, because a request that went out earlier would be missed.
  const request = page.waitForRequest(lookUp);
  await press(page, 'Submit');
  await request;
  // dispatchEvent skips the checks that click() makes first, so the submit in progress cannot
  // delay leaving.
  await page.getByRole('button', { name: 'Back to the previous page' }).dispatchEvent('click');
  await expect(page).toHaveURL('/selfcheck');
  return release;
}

const reports = (backend: JourneyBackend) =>
  backend.requests().filter(({ path }) => path.endsWith('/response'));

const emergencyLink = (page: Page) => page.getByRole('link', { name: /Call 9-1-1 now/ });

describe.each(['the same tab', 'another tab'])('a fever whose submit is slow', (place) => {
  test(`does not replace the emergency that was submitted after it in ${place}`, async ({
    page,
    context,
    backend,
  }) => {
    await openApp(page, selfCheckConstants.SELF_ASSESSMENT_LINK, { state });
    const release = await leaveSlowSubmit(page);
    const tab = place === 'the same tab' ? page : await context.newPage();
    if (tab !== page) await tab.goto('/selfcheck');
    await moveTo(tab, selfCheckConstants.SELF_ASSESSMENT_LINK);
    await tab.getByRole('radiogroup').first().getByRole('radio', { name: 'Yes' }).click();
    await press(tab, 'Submit');
    await expect(tab.getByRole('heading', { name: 'Call 9-1-1 now' })).toBeVisible();
    await expect.poll(() => reports(backend)).toHaveLength(1);

    release();
    await expect.poll(() => reports(backend)).toHaveLength(2);
    // The emergency was reported first, at index 0, so index 1 is the late fever: it is still
    // sent, though it must not win.
    expect(JSON.stringify(reports(backend)[1]?.body)).toContain('assessment:get-tested');
    const stored = async () => JSON.parse(await readStored(page, 'persist:omv'));
    // responseIndex is JSON text inside the stored JSON, hence the second parse. toMatchObject
    // also compares array lengths, so exactly two responses must be kept.
    await expect
      .poll(async () => JSON.parse((await stored()).responseIndex))
      .toMatchObject({ [selfCheckConstants.SELF_ASSESSMENT_ACTION_ID]: [{}, {}] });
    await expect.poll(async () => (await stored()).audience).toContain('completed.total:2');
    // In the same-tab case the Set holds one page, which is then checked once. The reload shows
    // that the stored state, too, leads to the emergency.
    for (const shown of new Set([page, tab])) {
      await moveTo(shown, '/selfcheck');
      await expect(emergencyLink(shown)).toBeVisible();
      await shown.reload();
      await expect(emergencyLink(shown)).toBeVisible();
    }
  });
});

test.for(['the same tab', 'another tab'])(
  'a submit that ends after a logout in %s leaves nothing for the next person',
  async (place, { page, context, backend }) => {
    await openApp(page, selfCheckConstants.SELF_ASSESSMENT_LINK, { state, account: 'member' });
    const release = await leaveSlowSubmit(page);
    const tab = place === 'the same tab' ? page : await context.newPage();
    if (tab !== page) await tab.goto('/selfcheck');
    // The page that was left stays until the identity service answers.
    const leavePage = await holdRequests(tab, '**/v2/logout?*');
    await moveTo(tab, '/menu');
    const leaving = tab.waitForRequest('**/v2/logout?*');
    // Not awaited yet, because the navigation it starts is held until leavePage runs.
    const logout = press(tab, /Logout/);
    await leaving;
    // The logout in another tab has already ended the request.
    const answered = tab === page && page.waitForResponse(lookUp);
    release();
    // Waiting for the whole body lets the submit receive its answer while the old page is still
    // open.
    if (answered) await (await answered).finished();
    leavePage();
    await logout;
    for (const shown of new Set([page, tab])) {
      await expect(shown.getByText('Français')).toBeVisible();
    }
    await page.getByRole('radio', { name: 'English' }).check();
    await press(page, /^Confirm/);
    await expect(page.getByRole('link', { name: 'Start' })).toBeVisible();
    expect(await readStored(page, 'persist:omv')).not.toMatch(/assessment|fever/);
    expect(reports(backend)).toEqual([]);
  },
);
