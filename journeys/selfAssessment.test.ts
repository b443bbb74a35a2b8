/*
 * Takes the self-assessment, the vaccine screening and the health profile from the first question
 * to the result, and compares the screen with the requests the backend received. A test usually
 * opens the app with a stored postal code, answers by keyboard, submits, and then polls the
 * backend, since requests can arrive after the screen has changed. The keyboard helpers work from
 * the current focus, so the order of the calls matters. Audience tags such as
 * `assessment:carry-on` link the parts: an outcome sets them, and the tests check that stale ones
 * do not linger or decide a later result.
 */
import type { Locator, Page } from 'playwright-core';
import { describe } from 'vitest';
import { selfCheckConstants } from '../backend/appConstants';
import { control, page as pageOf, question } from '../backend/data/questionnaires/items';
import { expect, expectAccessible, openApp, test } from './support/journey';
import type { JourneyBackend } from './support/journeyBackend';
import { codeLoaded, feedLoaded } from './support/preloads';
import { profilePath, profileWith } from './support/profileWith';
import { readStored } from './support/readStored';
import { well } from './support/steps';

const { SELF_ASSESSMENT_ACTION_ID, SELF_ASSESSMENT_LINK } = selfCheckConstants;
const { HEALTH_PROFILE_ACTION_ID, HEALTH_PROFILE_LINK, POSTAL_CODE_SYNC_CODE } = selfCheckConstants;
const { VACCINE_SCREENING_URL, VACCINE_SCREENING_OTHER_URL } = selfCheckConstants;

// With a postal code the app does not ask for the location before the questions.
const person = { postalCode: 'G1A 1A1' };

/**
 * Presses Tab until the focus is on the element or inside it, so it suits a button as well as a
 * group of radio buttons. No key is pressed if the focus is already there. It gives up after 21
 * presses, so that an unreachable element fails with a clear message and not with a timeout.
 */
async function tabInto(page: Page, place: Locator) {
  const holdsFocus = () => place.evaluate((element) => element.contains(document.activeElement));
  for (let steps = 0; !(await holdsFocus()); steps += 1) {
    if (steps > 20) throw new Error(`The keyboard does not reach ${place}`);
    await page.keyboard.press('Tab');
  }
}

/** Answers the questions by keyboard alone. */
async function answer(page: Page, answers: Record<string, string>) {
  // The entries are handled in the order they are written, which has to be the order on the page.
  // A later question may appear only after an earlier answer, hence the wait for each group.
  for (const [name, option] of Object.entries(answers)) {
    const question = page.getByRole('radiogroup', { name });
    await expect(question).toBeVisible();
    await tabInto(page, question);
    const wanted = question.getByRole('radio', { name: option, exact: true });
    // Space selects the radio button that Tab has reached, and each arrow key moves the selection
    // on by one. If the first one is the wanted one, the loop does not run.
    await page.keyboard.press('Space');
    while (!(await wanted.isChecked())) await page.keyboard.press('ArrowDown');
  }
}

/**
 * The French form has another label on its button, so the name can be passed in. The button is
 * reached with Tab from the last answer, which also shows that nothing holds the focus back.
 */
async function submit(page: Page, name = 'Submit') {
  await tabInto(page, page.getByRole('button', { name, exact: true }));
  await page.keyboard.press('Enter');
}

/**
 * The title of the advice is a second-level heading. The level keeps it apart from the first-level
 * heading above it, which is the same for different outcomes.
 */
const advice = (page: Page, title: string) => page.getByRole('heading', { level: 2, name: title });

/**
 * Gives the bodies of the POST requests to one service, as a snapshot at the time of the call.
 * Callers poll it when a request may still be under way, and take the last entry when only the
 * latest state counts.
 */
const sentTo = (backend: JourneyBackend, service: string) =>
  backend
    .requests()
    .filter(({ method, path }) => method === 'POST' && path.endsWith(service))
    .map(({ body }) => body as Record<string, unknown>);

test('a recommendation is replaced after a later self-assessment with other answers', async ({
  page,
  backend,
}) => {
  await openApp(page, '/selfcheck', { state: person });
  const start = page.getByRole('link', { name: 'Complete Self-Assessment' });
  await start.click();
  await answer(page, well);
  await submit(page);

  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Our recommendation:');
  await expect(advice(page, 'You don’t need to stay home or get tested right now')).toBeVisible();
  await expect(page).toHaveURL(
    `/recommendation?actionId=${SELF_ASSESSMENT_ACTION_ID}&from=/selfcheck&audience=assessment%3Acarry-on`,
  );
  await expect.poll(() => sentTo(backend, '/response')).toHaveLength(1);
  // Only the named parts are compared, so the response may have more extensions in another order.
  // The postal code comes from the stored state, as the questions answered here do not include it.
  expect(sentTo(backend, '/response')).toMatchObject([
    {
      questionnaireResponse: {
        status: 'completed',
        extension: expect.arrayContaining([
          expect.objectContaining({
            valueObject: { postalCodes: [person.postalCode], geolocation: null },
          }),
          expect.objectContaining({ valueObject: { audience: ['assessment:carry-on'] } }),
        ]),
      },
    },
  ]);
  await expect.poll(() => sentTo(backend, '/bundle')).toHaveLength(1);
  await expect
    .poll(() => sentTo(backend, '/deviceInfo').at(-1)?.audience)
    .toContain('assessment:carry-on');

  await page.getByRole('link', { name: 'Go to Self-Check page' }).click();
  await start.click();
  // One changed answer is enough for another outcome. A key that `well` already has keeps its
  // place when it is overridden, so the questions are still answered in the same order.
  await answer(page, { ...well, Cough: 'Mild' });
  await submit(page);
  await expect(advice(page, 'Stay home and get tested')).toBeVisible();
  // Until the new result is sent, the last request is still the one with the old tag, so this has
  // to be polled.
  await expect
    .poll(() => sentTo(backend, '/deviceInfo').at(-1)?.audience)
    .not.toContain('assessment:carry-on');
});

test('a refused submit shows errors only on the questions that were there', async ({ page }) => {
  await openApp(page, SELF_ASSESSMENT_LINK, { state: person });
  const errors = page.getByText('This field is required');
  await submit(page);
  // Before the first answer only one question is there, and so only one error.
  await expect(errors).toHaveCount(1);

  await page.getByRole('radio', { name: 'No' }).check();
  await expect(page.getByRole('radiogroup', { name: 'Headache' })).toBeVisible();
  // The answer “No” brings up the further questions. They were not there at the first submit, so
  // they must not start with an error. After the second submit, the 12 that are still open each
  // show one.
  await expect(errors).toHaveCount(0);
  await expect(page.getByText(/^Some answers are missing/)).toBeHidden();
  await submit(page);
  await expect(errors).toHaveCount(12);
});

test('the errors of a refused submit count only while their questions are asked', async ({
  page,
}) => {
  await openApp(page, SELF_ASSESSMENT_LINK, { state: person });
  const hasSigns = (name: string) =>
    page.getByRole('radiogroup', { name: 'any of these signs' }).getByRole('radio', { name });
  const incomplete = page.getByText(/^Some answers are missing/);
  await hasSigns('No').check();
  await submit(page);
  await expect(incomplete).toBeVisible();

  // With “Yes” the further questions go away, and the message must go with them. “No” brings the
  // questions back still unanswered, and their 12 errors return without another submit.
  await hasSigns('Yes').check();
  await expect(incomplete).toBeHidden();
  await hasSigns('No').check();
  await expect(incomplete).toBeVisible();
  await expect(page.getByText('This field is required')).toHaveCount(12);
});

test('the recommendation shows even if the tags for the postal code cannot be loaded', async ({
  page,
  backend,
}) => {
  // The request for the tags fails, but the submit must go on without them: the advice is shown
  // and the response is still sent.
  backend.faults([{ path: 'postalCodeAudience', drop: true }]);
  await openApp(page, SELF_ASSESSMENT_LINK, { state: person });
  await answer(page, { ...well, 'Do you have a fever': 'Yes' });
  await page.getByRole('textbox', { name: /postal code/ }).fill('G1A 1A1');
  await submit(page);
  await expect(advice(page, 'Stay home and get tested')).toBeVisible();
  await expect.poll(() => sentTo(backend, '/response')).toHaveLength(1);
});

test('without a network the recommendation follows the new answers, not an earlier assessment', async ({
  page,
  context,
}) => {
  // The waits are set up before the app opens, so that no load is missed. They are awaited before
  // the network is cut, because afterwards neither the code of the result screen nor the feed
  // could be fetched.
  const preloads = Promise.all([
    codeLoaded(page, 'submitResponse', 'RecommendationScreen'),
    feedLoaded(page, 'recommendation'),
  ]);
  // The tag of an earlier, healthy result is in the state. If the new answers did not replace it
  // offline, the wrong advice would appear.
  const audience = ['everyone', 'web', 'assessment:carry-on'];
  await openApp(page, SELF_ASSESSMENT_LINK, { state: { ...person, audience } });
  await answer(page, { ...well, Cough: 'Severe' });
  await preloads;
  await context.setOffline(true);
  await submit(page);
  await expect(advice(page, 'Talk to a health professional today')).toBeVisible();
});

test('a recommendation that cannot be loaded shows an error, and appears after a retry', async ({
  page,
  backend,
}) => {
  const audience = ['everyone', 'web', 'assessment:carry-on'];
  backend.faults([{ path: 'feed-items', drop: true }]);
  await openApp(page, SELF_ASSESSMENT_LINK, { state: { ...person, audience } });
  await answer(page, { 'Do you have any of these signs right now?': 'Yes' });
  await submit(page);
  await expect(page.getByRole('alert')).toHaveText(
    /^Your recommendation can’t be loaded right now/,
  );
  await expectAccessible(page);

  // The fault is lifted before the retry. The answers are not given again, so the retry has to
  // work with the ones already submitted.
  backend.faults([]);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(advice(page, 'Call 9-1-1 now')).toBeVisible();
});

test('a vaccine screening for a friend does not change the user’s own result, even after a restart', async ({
  page,
  backend,
}) => {
  const screening = {
    'How old are you?': '18 to 64',
    'Do you live with a long-term illness': 'No',
    'Do you live or work in a care home': 'Yes',
  };
  await openApp(page, VACCINE_SCREENING_URL, { state: person });
  await answer(page, screening);
  await submit(page);
  await expect(page).toHaveURL(/screeningResult.*tier1/);
  await expect.poll(() => sentTo(backend, '/response')).toHaveLength(1);

  await page.goto(VACCINE_SCREENING_OTHER_URL);
  // The friend's screening is not pre-filled from the user's own answers.
  await expect(page.getByRole('radiogroup', { name: 'How old are you?' })).toBeVisible();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  // The friend gets a different answer to one question, so the two results can be told apart:
  // `tier1` for the user, `tierN` for the friend.
  await answer(page, { ...screening, 'Do you live or work in a care home': 'No' });
  await submit(page);
  await expect(page).toHaveURL(/screeningResult.*tierN.*incognito=true/);
  // The count is still one, from the user's own screening: the friend's answers are not sent.
  expect(sentTo(backend, '/response')).toHaveLength(1);

  // Counted before the restart, so that the poll waits for a new request and does not accept an
  // older one that already has the right tag.
  const before = sentTo(backend, '/deviceInfo').length;
  await page.goto('/selfcheck');
  // When the app starts, it evaluates the user's own last screening again and sends the audience.
  await expect.poll(() => sentTo(backend, '/deviceInfo').length).toBeGreaterThan(before);
  const audience = sentTo(backend, '/deviceInfo').at(-1)?.audience;
  expect(audience).toContain('vaccine:screening:tier1');
  expect(audience).not.toContain('vaccine:screening:tierN');
});

test('an answer removed from the health profile stays removed until it is given again', async ({
  page,
}) => {
  const diabetes = page.getByRole('checkbox', { name: 'Diabetes' });
  await openApp(page, HEALTH_PROFILE_LINK);
  // Each round first expects the opposite of what it is about to set, which is the state the round
  // before has left. The first expects an empty box and ticks it, the second expects the tick and
  // removes it. The result of the fourth round is checked after the loop.
  for (const isGiven of [true, false, true, false]) {
    await expect(diabetes).toBeChecked({ checked: !isGiven });
    await diabetes.setChecked(isGiven);
    await page.getByRole('button', { name: 'Submit', exact: true }).click();
    // The reload must wait for this page. Leaving earlier could cut off the submit.
    await expect(page).toHaveURL(/thankYou/);
    await page.goto(HEALTH_PROFILE_LINK);
  }
  await expect(diabetes).toBeChecked({ checked: false });
});

test('answers are kept when the app is closed during the look-up of the postal code', async ({
  page,
  context,
  backend,
}) => {
  const allergyOn = (shown: Page) =>
    shown.getByRole('textbox', { name: 'What are you allergic to?' });
  const questions = [
    question('home', 'string', 'Where do you live?', {
      syncId: POSTAL_CODE_SYNC_CODE,
      extension: [control('postalCode')],
    }),
    question('allergy', 'string', 'What are you allergic to?'),
  ];
  backend.data(profileWith('Your health', [pageOf('you', 'You', questions)]));
  const lookUp = '**/postalCodeAudience?*';
  // The handler neither answers nor continues the request, so the look-up stays open and the
  // submit cannot get past it.
  await page.route(lookUp, () => undefined);
  await openApp(page, profilePath);
  await page.getByRole('textbox', { name: 'Where do you live?' }).fill('G1A 1A1');
  await allergyOn(page).fill('Penicillin');
  const request = page.waitForRequest(lookUp);
  await submit(page);
  await request;
  // A page that is left in the usual way would first see the request fail, and go on without it.
  const hasEnded = page.waitForEvent('crash');
  const devTools = await context.newCDPSession(page);
  // The command may never get a reply from a page that has crashed, so it is not awaited and its
  // rejection is ignored. The crash event is the signal to go on.
  void devTools.send('Page.crash').catch(() => undefined);
  await hasEnded;

  // A new page in the same context shares the storage, but not the route above. Here the look-up
  // gets through and the submit can finish.
  const later = await context.newPage();
  await later.goto(profilePath);
  await expect(allergyOn(later)).toHaveValue('Penicillin');
  await expect.poll(() => readStored(later, 'query-cache')).toContain('Penicillin');
  await submit(later);
  await expect(later).toHaveURL('/settings/location');
  // The first submit was not completed, so only the second one counts.
  await expect.poll(() => sentTo(backend, '/response')).toHaveLength(1);
  await expect
    .poll(() => sentTo(backend, '/deviceInfo').at(-1)?.audience)
    .toContain(`action.${HEALTH_PROFILE_ACTION_ID}.completed.total:1`);
});

const emergency = [
  {
    locale: 'en',
    answers: { 'Do you have any of these signs right now?': 'Yes' },
    send: 'Submit',
    heading: 'Our recommendation:',
    title: 'Call 9-1-1 now',
    brokenLink: 'The link you clicked may be broken or the page may have been removed or renamed.',
  },
  {
    locale: 'fr',
    answers: { 'Avez-vous l’un de ces signes en ce moment?': 'Oui' },
    send: 'Soumettre',
    heading: 'Notre recommandation :',
    title: 'Appelez le 9-1-1 maintenant',
    brokenLink: /^Le lien que vous avez suivi est peut-être rompu/,
  },
] as const;

/** Records what the page adds to its live region, which screen readers read aloud at once. */
const recordAnnouncements = (page: Page) =>
  page.addInitScript(() => {
    // The script runs again in each new document, so the list starts empty on each load and has no
    // texts from the language before.
    const announcements: string[] = [];
    Object.assign(window, { announcements });
    new MutationObserver((changes) => {
      for (const { target, addedNodes } of changes) {
        // The target is the node whose children changed. It can be the document itself, which has
        // no `closest`, hence the optional call.
        if (!(target as Element).closest?.('[aria-live=assertive]')) continue;
        announcements.push(...Array.from(addedNodes, ({ textContent }) => textContent ?? ''));
      }
    }).observe(document, { childList: true, subtree: true });
  });

/**
 * French puts a no-break space before a colon. It is turned into a plain space here, so that the
 * expected texts can be written normally.
 */
const announced = (page: Page) =>
  page.evaluate(() =>
    (window as unknown as { announcements: string[] }).announcements
      .join(' ')
      .replaceAll('\u00a0', ' '),
  );

describe.each(['VELMORA', 'EV', 'SOLVANE'] as const)('in the edition %s', (brand) => {
  test.override({ brand });

  test('a yes to the emergency signs leads to the 9-1-1 advice, also spoken, in both languages', async ({
    page,
  }) => {
    await recordAnnouncements(page);
    for (const { locale, answers, send, heading, title, brokenLink } of emergency) {
      await openApp(page, SELF_ASSESSMENT_LINK, { locale, state: person });
      await answer(page, answers);
      await expectAccessible(page);
      await submit(page, send);
      await expect(advice(page, title)).toBeVisible();
      // The pattern covers the whole text from start to end, so the heading and the title must be
      // announced once, in this order, with nothing else.
      await expect.poll(() => announced(page)).toMatch(new RegExp(`^${heading} ?${title}$`));
      await expectAccessible(page);

      await page.goto('/action/unknown');
      await expect(page.getByText(brokenLink)).toBeVisible();
    }
  });
});
