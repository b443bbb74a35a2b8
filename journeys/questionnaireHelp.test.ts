/*
 * Checks what surrounds a questionnaire while it is being filled in: the help menu, the guided
 * tour, the instructions of the pain scale, the offline notice and the alerts. The helpers
 * `chooseHelp` and `takeTutorial` expect a questionnaire page with no dialog in the way. Finished
 * or skipped tours are read back from the requests that the test back end recorded, and this list
 * grows during a test, so a later expectation has to allow for the earlier posts.
 */
import type { Page } from 'playwright-core';
import { expect, expectAccessible, openApp, test } from './support/journey';
import type { JourneyBackend } from './support/journeyBackend';

const path = '/action/clinic-visit';

const savedTours = (backend: JourneyBackend) =>
  backend
    .requests()
    .filter(({ method, path }) => method === 'POST' && path === '/api/v1/usertour')
    .map(({ body }) => body);

async function chooseHelp(page: Page, entry: string) {
  await page.getByRole('button', { name: 'help menu' }).click();
  await page.getByRole('navigation', { name: 'questionnaire help menu' }).getByText(entry).click();
}

async function takeTutorial(page: Page) {
  await chooseHelp(page, 'Tutorial');
  const tour = page.getByRole('dialog', { name: 'Guided tour' });
  for (const text of [
    'Here are a few tips to help you complete this form more easily.',
    'Navigate between Sections',
    'Need a break?',
  ]) {
    // The text is checked before the click, so a step that is left out or scrolled out of sight
    // fails here.
    await expect(tour.getByText(text)).toBeInViewport();
    // Buttons ignore a click that follows the last one too soon, so each click is held for 250 ms.
    await tour.getByRole('button', { name: 'Next', exact: true }).click({ delay: 250 });
  }
  await expectAccessible(page);
  await tour.getByRole('button', { name: 'Done' }).click({ delay: 250 });
  await expect(tour).toBeHidden();
}

test('the help menu of a questionnaire opens support, FAQ and tutorial, and the answers are kept', async ({
  page,
  context,
  backend,
}) => {
  await openApp(page, path);
  await expect(page.getByText('Before your clinic visit')).toBeVisible();
  await page.getByLabel('Yes').check();
  await expect(page.getByText(/% complete/i)).toHaveText('34% Complete');

  await chooseHelp(page, 'Support');
  await expect(page.getByText("please contact your practitioner's office.")).toBeVisible();
  await expect(page.getByRole('dialog').getByRole('link')).toHaveAttribute('href', /^mailto:.+@/);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Close', exact: true }).click();

  // The wait starts before the click, since the new tab could otherwise open unnoticed.
  const opened = context.waitForEvent('page');
  await chooseHelp(page, 'Frequently asked questions');
  await expect(await opened).toHaveURL('/website/support');
  await page.bringToFront();

  await takeTutorial(page);
  await expect(page.getByLabel('Yes')).toBeChecked();
  // The app was opened without an account, and then a finished tour is not posted.
  expect(savedTours(backend)).toEqual([]);

  await page.setViewportSize({ width: 1280, height: 800 });
  await context.setOffline(true);
  await expect(page.getByText('No internet connection')).toBeVisible();
  await expect(page.getByText(/% complete/i)).toHaveText('34% complete');
  await expectAccessible(page);
  for (const name of ['Your health', 'Your visit']) {
    await page.getByRole('link', { name }).click();
    await expect(page.getByRole('link', { name })).toHaveAttribute('aria-current', 'page');
  }
});

test('the server stores a member’s guided tours, and the pain scale explains itself only once', async ({
  page,
  backend,
}) => {
  await openApp(page, path, { account: 'member' });
  await takeTutorial(page);
  await page.getByRole('button', { name: 'Next' }).click();

  const instructions = page.getByRole('dialog', { name: 'Instructions' });
  await expect(instructions.locator('audio')).toHaveAttribute('src', /pain-scale/);
  await expectAccessible(page);
  await instructions.getByRole('button', { name: 'Next' }).click();
  await expect
    .poll(() => savedTours(backend))
    .toMatchObject([
      { tour_id: 'questionnaire-multi-page-onboard', status: 'finished' },
      { tour_id: 'sfps-instructions', status: 'finished' },
    ]);

  await page.reload();
  await page.getByRole('button', { name: 'Next' }).click();
  // An open instructions dialog would stop this click, so the click shows that the scale does not
  // explain itself again after the reload.
  await page
    .getByRole('radiogroup', { name: /which face/ })
    .locator('label')
    .first()
    .click();
  await chooseHelp(page, 'Tutorial');
  await page.getByRole('button', { name: 'Skip' }).click();
  // The first two posts are known from above. Exactly one more may follow, so a second post for
  // the instructions would fail.
  await expect
    .poll(() => savedTours(backend).slice(2))
    .toMatchObject([{ tour_id: 'questionnaire-multi-page-onboard', status: 'skipped' }]);
});

test('an open questionnaire shows new alerts for the member’s roles, until the alerts are hidden', async ({
  page,
  backend,
}) => {
  // Listening starts before the app opens, as the socket could otherwise connect unseen. The new
  // alerts are set after the awaited frame has come, so they have to reach a page that is already
  // connected.
  const connected = page
    .waitForEvent('websocket')
    .then((socket) =>
      socket.waitForEvent('framereceived', ({ payload }) => String(payload).startsWith('40')),
    );
  await openApp(page, path, { account: 'member', storage: { 'hidden-alerts': '7,,8' } });
  const banner = page.getByRole('region', { name: 'Alerts' });
  await expect(banner).toContainText('Clinics are busier than usual');
  await connected;

  // Of the three, `closed` alone may show: 7 is hidden although its id is a number here and text
  // in storage, and `staff` is for another role. The unknown type of `closed` must not keep it
  // away, and its tags must appear as text.
  backend.data({
    alerts: [
      { id: 7 as unknown as string, message: 'Hidden before', type: 'info' },
      { id: 'staff', message: 'For staff', type: 'info', roles: ['practitioner'] },
      { id: 'closed', message: 'Closed <b>today</b>', type: 'unheard-of', roles: ['patient'] },
    ],
  });
  await expect(banner).toHaveText('Closed <b>today</b>');
  await banner.getByRole('button', { name: 'Hide this alert' }).click();
  await expect(banner).toBeHidden();
  // The button that was pressed is gone, and the focus must not be lost with it.
  await expect(page.locator(':focus')).toHaveCount(1);
  // The empty entry of `7,,8` has been dropped, and the new id stands at the end.
  expect(await page.evaluate(() => localStorage.getItem('hidden-alerts'))).toBe('7,8,closed');
});
