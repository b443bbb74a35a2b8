/*
 * Drives the app in a browser through cases where a self-assessment could end in a stale, lost or
 * misplaced recommendation: late replies, failing or blocked storage, several tabs, and checks for
 * somebody else. Tests open a page with a prepared state, answer through the visible controls,
 * then look at the advice on screen and, in some cases, at what was stored. Pages of one `context`
 * share their storage, which is how two tabs influence each other. Waits for requests, and patches
 * of browser prototypes, must be in place before the step that they concern.
 */
import type { Page } from 'playwright-core';
import { sampleAccounts } from '../backend';
import { selfCheckConstants } from '../backend/appConstants';
import { holdRequests } from './support/holdRequests';
import { expect, openApp, test } from './support/journey';
import { readStored } from './support/readStored';
import { logIn } from './support/signInSteps';
import { answer, answerFever, press, well } from './support/steps';

/**
 * The state of somebody with an earlier harmless result. An emergency has to replace the
 * `assessment:carry-on` tag, so advice that still follows it is out of date.
 */
const allClear = { postalCode: 'G1A 1A1', audience: ['everyone', 'assessment:carry-on'] };

const emergencyAdvice = (page: Page) => page.getByRole('heading', { name: 'Call 9-1-1 now' });

/**
 * One "Yes" to the emergency signs is enough to submit. Callers wait for the outcome themselves.
 * Without `exact`, Playwright would also accept longer button names that contain "submit".
 */
async function answerEmergency(page: Page) {
  await page
    .getByRole('radiogroup', { name: 'Do you have any of these signs right now?' })
    .getByRole('radio', { name: 'Yes' })
    .click();
  await page.getByRole('button', { name: 'Submit', exact: true }).click();
}

test('a late `deviceInfo` reply in another tab does not replace the emergency recommendation', async ({
  page,
  context,
}) => {
  // Simulates a busy tab, which gets its own reply before the changes of the other tab.
  await page.addInitScript(() => {
    // Init scripts of `page` do not run in the other tab, which keeps listening.
    BroadcastChannel.prototype.addEventListener = () => {};
  });
  await openApp(page, '/home', { state: { ...allClear, isProvinceSet: false } });
  const release = await holdRequests(page, '**/deviceInfo*');
  // Waiting starts before the click, because a request sent earlier would be missed.
  const request = page.waitForRequest('**/deviceInfo*');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await request;

  const other = await context.newPage();
  await other.goto(selfCheckConstants.SELF_ASSESSMENT_LINK);
  await answerEmergency(other);
  await expect(emergencyAdvice(other)).toBeVisible();
  // Also set up in advance: the reply can finish as soon as it is released.
  const finished = page.waitForEvent('requestfinished', (sent) =>
    sent.url().includes('deviceInfo'),
  );
  release();
  await finished;

  // Loads the app afresh, so the advice now comes from what the tabs stored, including any write
  // that followed the late reply.
  await other.goto('/recommendation');
  await expect(emergencyAdvice(other)).toBeVisible();
});

test('a self-assessment left during a slow submit counts, and the person is not redirected', async ({
  page,
  backend,
}) => {
  const release = await holdRequests(page, '**/postalCodeAudience?*');
  await openApp(page, selfCheckConstants.SELF_ASSESSMENT_LINK, { state: allClear });
  await answerFever(page);
  await press(page, 'Submit');
  // `dispatchEvent` skips Playwright's wait for a button that is visible, enabled and uncovered,
  // so the person leaves while the submit is still held.
  await page.getByRole('button', { name: 'Back to the previous page' }).dispatchEvent('click');
  await expect(page).toHaveURL('/selfcheck');

  release();
  await expect
    .poll(() => backend.requests().some(({ path }) => path.endsWith('/response')))
    .toBe(true);
  // Storing the result is the last step of a submit.
  await expect.poll(() => readStored(page, 'persist:omv')).toContain('lastSelfCheckDateTime');
  await expect(page.getByRole('link', { name: /Stay home and get tested/ })).toBeVisible();
  // Checked again, because a redirect at the end of the submit could only come after the release.
  await expect(page).toHaveURL('/selfcheck');
});

test('an emergency result shows even if the storage is full, and a reload shows no earlier result', async ({
  page,
}) => {
  await openApp(page, selfCheckConstants.SELF_ASSESSMENT_LINK, { state: allClear });
  await page.getByRole('radiogroup').first().waitFor();
  await page.evaluate(() => {
    function refuse(): never {
      throw new DOMException('full', 'QuotaExceededError');
    }
    // Patched after the questions have appeared, so that only later writes fail. The patches
    // belong to this document and are gone after the reload.
    IDBObjectStore.prototype.put = refuse;
    Storage.prototype.setItem = refuse;
  });
  await answerEmergency(page);
  await expect(emergencyAdvice(page)).toBeVisible();
  await page.reload();
  // The new result was never stored. The app must say so instead of falling back on the advice for
  // `allClear`.
  await expect(page.getByText('Your answers could not be assessed')).toBeVisible();
});

test('a check for somebody else leaves no answers in the storage', async ({ page }) => {
  await openApp(page, `${selfCheckConstants.SELF_ASSESSMENT_LINK}&incognito=true`, {
    state: allClear,
  });
  await answerEmergency(page);
  await expect(page).toHaveURL(/recommendation/);

  const readCache = async () =>
    (await readStored(page, 'query-cache')) +
    (await page.evaluate(() => JSON.stringify(localStorage)));
  // Waiting for the care plan first shows that the cache has been written. Otherwise the next
  // check could pass on a cache that is still empty.
  await expect.poll(readCache).toContain('CachedResource:CarePlan');
  // The optional backslashes also match JSON nested in a JSON string, such as
  // `resourceType\":\"QuestionnaireResponse`.
  await expect.poll(readCache).not.toMatch(/resourceType\\?":\\?"QuestionnaireResponse/);
  expect(await readStored(page, 'persist:omv')).not.toContain('assessment:911');
});

test('a tab that cannot read the database stores its new result, and keeps the tags of other checks', async ({
  page,
  context,
}) => {
  const audience = [...allClear.audience, 'vaccine:screening:tier1'];
  await openApp(page, '/recommendation', { state: { ...allClear, audience } });
  await expect(page.getByRole('heading', { level: 2, name: /You don’t need/ })).toBeVisible();
  // Stays on the same origin but leaves the app, so this tab cannot write its own state over that
  // of the other one.
  await page.goto('/environment.js');

  const blind = await context.newPage();
  await blind.addInitScript(() => {
    // Only reads fail; `put` still works.
    IDBObjectStore.prototype.get = () => {
      throw new DOMException('unreadable', 'UnknownError');
    };
  });
  await blind.goto(`${selfCheckConstants.SELF_ASSESSMENT_LINK}&askLocationLater=true`);
  // Without a readable state the app asks for language and province again, though both tabs share
  // a database.
  await blind.getByLabel('English').check();
  await blind.getByRole('button', { name: 'Confirm / Confirmer' }).click();
  await blind.getByLabel('Province or territory').selectOption('VM-GL');
  await blind.getByRole('button', { name: 'Confirm' }).click();
  await answerEmergency(blind);
  await expect(emergencyAdvice(blind)).toBeVisible();
  await blind.close();

  await page.goto('/recommendation');
  await expect(emergencyAdvice(page)).toBeVisible();
  const storedTags = async () => JSON.parse(await readStored(page, 'persist:omv')).audience;
  await expect.poll(storedTags).toContain('assessment:911');
  // The blind tab could not read this tag, yet its write must not drop it.
  expect(await storedTags()).toContain('vaccine:screening:tier1');
  expect(await storedTags()).not.toContain('carry-on');
});

test('a check for somebody else shows the advice for their answers, until a reload', async ({
  page,
}) => {
  // Content cards link to checks without `from`.
  const link = `/action/${selfCheckConstants.SELF_ASSESSMENT_ACTION_ID}?incognito=true&navigateTo=/recommendation`;
  await openApp(page, link, { state: allClear });
  await answerEmergency(page);
  await expect(emergencyAdvice(page)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Download image' })).toBeHidden();

  await page.reload();
  await expect(page.getByText('Do the check again')).toBeVisible();
  // Neither the other person's advice nor the earlier result from `allClear` may show.
  await expect(page.getByRole('heading', { level: 2 })).toBeHidden();
});

test('the advice for somebody else disappears when an account signs in in another tab', async ({
  page,
  context,
}) => {
  await openApp(page, `${selfCheckConstants.SELF_ASSESSMENT_LINK}&incognito=true`, {
    state: allClear,
  });
  await answerEmergency(page);
  await expect(emergencyAdvice(page)).toBeVisible();

  const otherTab = await context.newPage();
  await otherTab.goto('/login?redirect=/menu');
  await logIn(otherTab, sampleAccounts.member.email);
  await expect(otherTab.getByText(sampleAccounts.member.email)).toBeVisible();
  // The first tab is not reloaded: the sign-in has to reach it by itself.
  await expect(page.getByText('Do the check again')).toBeVisible();
  await expect(emergencyAdvice(page)).toBeHidden();
});

test('an emergency recommendation does not wait for a database that another page blocks', async ({
  page,
  context,
}) => {
  await openApp(page, selfCheckConstants.SELF_ASSESSMENT_LINK, { state: allClear });
  await page.getByRole('radiogroup').first().waitFor();

  const blocker = await context.newPage();
  // A page of the same origin without the app, so the transaction below is the only thing it does
  // with the database.
  await blocker.goto('/environment.js');
  await blocker.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const opened = indexedDB.open('keyval-store');
        opened.onsuccess = () => {
          // Others can still read, but not write.
          const store = opened.result.transaction('keyval', 'readonly').objectStore('keyval');
          // A transaction stays open for as long as each request is followed by another one.
          const hold = () => {
            // The key need not exist, since a `get` without a match succeeds too. Calls of
            // `resolve` after the first have no effect.
            store.get('any').onsuccess = hold;
            resolve();
          };
          hold();
        };
      }),
  );
  await answerEmergency(page);
  // The block lasts until the other page closes, so the advice can appear in this time only if it
  // does not depend on a write.
  await expect(emergencyAdvice(page)).toBeVisible({ timeout: 15_000 });
  await blocker.close();
});

test('an open emergency recommendation stays until a reload, although another tab has a newer one', async ({
  page,
  context,
}) => {
  const newerAdvice = (tab: Page) =>
    tab.getByRole('heading', { level: 2, name: /^You don’t need/ });
  const dismissAlert = (tab: Page) => tab.getByRole('button', { name: /^Dismiss: / });
  await openApp(page, selfCheckConstants.SELF_ASSESSMENT_LINK, { state: allClear });
  await answerEmergency(page);
  await expect(emergencyAdvice(page)).toBeVisible();
  // Must be visible first, or the later check that it is hidden would prove nothing.
  await expect(dismissAlert(page)).toBeVisible();

  const other = await context.newPage();
  await other.goto(selfCheckConstants.SELF_ASSESSMENT_LINK);
  await answer(other, well);
  await press(other, 'Submit');
  await expect(newerAdvice(other)).toBeVisible();
  // Once the alert disappears from the first tab, that tab has the newer advice too.
  await dismissAlert(other).click();
  await expect(dismissAlert(page)).toBeHidden();
  // The newer result has arrived here, but must not take the emergency advice off the screen.
  await expect(emergencyAdvice(page)).toBeVisible();
  await page.reload();
  await expect(newerAdvice(page)).toBeVisible();
});
