/*
 * These journeys disturb a questionnaire while somebody fills it in: the account's language or a
 * version notice arrives, another tab signs out, the page reloads or a newer plan is fetched. Most
 * of them give the backend a small plan from planWith, open it at checkPath, answer, and compare
 * page titles or the answers that the backend received. Where timing matters, holdRequests keeps a
 * reply back until its release function is called. The hold is therefore set up before the app
 * opens, and released only once the answer that must survive has been entered.
 */
import type { Page } from 'playwright-core';
import { describe } from 'vitest';
import type { Ruleset } from '@/decision';
import { PRESENTATION_MODE_EXT_URL, type RawQuestionnaireItem } from '@/fhir';
import { sampleAccounts } from '../backend';
import { selfCheckConstants } from '../backend/appConstants';
import { planReply } from '../backend/data/planReply';
import { page as group, question } from '../backend/data/questionnaires/items';
import { isAnswered, isYes, module } from '../backend/data/selfCheck/rules';
import { holdRequests } from './support/holdRequests';
import { expect, openApp, test } from './support/journey';
import { reportedAnswers, reports } from './support/reportedAnswers';
import { answerFever, heading, openPage, press } from './support/steps';

/**
 * The path already has a query, so a test can append more parameters with "&", as the one with
 * page=99 does.
 */
const checkPath = '/action/check?from=/selfcheck&navigateTo=/recommendation';

/** A plan with one check, which is shown page by page, and the modules that assess it. */
const planWith = (item: RawQuestionnaireItem[], modules: Ruleset[] = [], mode = 'wizard') =>
  planReply({
    id: 'plan',
    title: 'Checks',
    locale: 'en',
    checks: [
      {
        actionId: 'check',
        title: 'Check',
        family: 'check',
        questionnaire: { item, extension: [{ url: PRESENTATION_MODE_EXT_URL, valueString: mode }] },
        modules: modules.map(({ id = '' }) => id),
      },
    ],
    modules,
  });

const chestPain = question('chest-pain', 'boolean', 'Do you have severe chest pain?');
const note = question('note', 'string', 'What else do you feel?');
/**
 * The titles "Pain" and "Other" become the document's title in turn, which is how tests tell the
 * page that is showing.
 */
const twoPages = planWith([group('pain', 'Pain', [chestPain]), group('rest', 'Other', [note])]);

const choose = (page: Page, name: string) => page.getByRole('radio', { name }).check();

/** Fetches the plan again, like a switch to another app and back two seconds later. */
async function switchApps(page: Page): Promise<void> {
  // The wait starts before the events are raised, since a quick reply could otherwise pass
  // unnoticed.
  const reply = page.waitForResponse('**/ombrivo/actions*');
  await page.evaluate(() => {
    // The browser's own visibilityState can't be assigned, so a property on the document itself
    // hides it. It has to be configurable, or the second call could not define it again.
    const change = (value: DocumentVisibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    // dispatchEvent runs its listeners before it returns, so they see a clock that is 2000 ms
    // ahead while the real one is back right afterwards. The original function is kept because the
    // replacement calls it.
    const { now } = Date;
    change('hidden');
    Date.now = () => now() + 2000;
    change('visible');
    Date.now = now;
  });
  // Waits for the whole body, not just the headers, before the test goes on.
  await (await reply).finished();
}

describe('if the account’s language arrives while somebody answers', () => {
  // The page starts in English and learns of the French locale from the reply to /v1/user/my,
  // which the tests below hold back.
  const accounts = [{ ...sampleAccounts.member, locale: 'fr' }];
  // With a known postal code, the check doesn't ask for the location first.
  const state = { postalCode: 'G1A 1A1' };

  test('the answers and their questions stay, and the rest of the app turns French', async ({
    page,
    backend,
  }) => {
    backend.data({ accounts });
    const release = await holdRequests(page, '**/v1/user/my');
    await openApp(page, selfCheckConstants.SELF_ASSESSMENT_LINK, { account: 'member', state });
    await choose(page, 'Yes');
    release();
    // The French button proves that the language has changed; before that, finding the answer
    // still checked would prove nothing. The group keeps its English question, while the pattern
    // for its option accepts either language.
    await expect(page.getByRole('button', { name: 'Soumettre' })).toBeVisible();
    await expect(
      page
        .getByRole('radiogroup', { name: 'Do you have any of these signs right now?' })
        .getByRole('radio', { name: /Yes|Oui/ }),
    ).toBeChecked();
    await press(page, 'Soumettre');
    await expect(page).toHaveURL(/recommendation/);
    expect(await reportedAnswers(backend)).toMatchObject({
      'emergency-signs': [{ valueBoolean: true }],
    });
  });

  test('the app turns French only when nobody is typing', async ({ page, backend }) => {
    backend.data({ accounts, planDefinitions: planWith([group('rest', 'Other', [note])]) });
    const release = await holdRequests(page, '**/v1/user/my');
    await openApp(page, checkPath, { account: 'member' });
    await page.getByRole('textbox').pressSequentially('A cough, ');
    release();
    // The 41 characters at 50 ms each take about two seconds, so the released reply has time to
    // arrive in the middle of the sentence. If the field were replaced then, the remaining keys
    // would miss it and the final value would be incomplete.
    await page.keyboard.type('which gets worse when I lie down at night', { delay: 50 });
    // Moves the focus out of the field, which ends the typing and lets the language change.
    await page.keyboard.press('Tab');
    await expect(page.getByRole('button', { name: 'Soumettre' })).toBeVisible();
    await expect(page.getByRole('textbox')).toHaveValue(
      'A cough, which gets worse when I lie down at night',
    );
  });

  test('the profile form keeps what was entered', async ({ page, backend }) => {
    backend.data({ accounts });
    const release = await holdRequests(page, '**/v1/user/my');
    await openApp(page, '/action/update-profile?from=/settings', { account: 'member' });
    await page.getByRole('textbox', { name: 'Given Name(s)' }).fill('Amina');
    await choose(page, 'Female');
    release();
    await expect(heading(page, 'Votre profil')).toBeVisible();
    // The labels are French by now, so the field is found by its position instead of its English
    // name.
    await expect(page.getByRole('textbox').first()).toHaveValue('Amina');
    await expect(page.getByRole('radio', { name: 'Féminin' })).toBeChecked();
  });

  test('no page reload for missing French texts loses the answers', async ({ page, backend }) => {
    backend.data({ accounts });
    await page.route('**/code/frenchCatalogue-*.js', (route) => route.abort());
    const release = await holdRequests(page, '**/v1/user/my');
    await openApp(page, selfCheckConstants.SELF_ASSESSMENT_LINK, { account: 'member', state });
    await choose(page, 'Yes');
    // Counting starts after the app has opened, so the first load is left out and a single reload
    // already makes the test fail.
    let reloads = 0;
    page.on('load', () => {
      reloads += 1;
    });
    const missing = page.waitForEvent('requestfailed', (request) =>
      /Catalogue/.test(request.url()),
    );
    release();
    await missing;
    // The button still has its English name because the French texts could not be fetched.
    await press(page, 'Submit');
    await expect(page).toHaveURL(/recommendation/);
    expect(reloads).toBe(0);
  });

  test('a submit that has begun goes on, once, and opens its result', async ({ page, backend }) => {
    backend.data({ accounts });
    const releaseLanguage = await holdRequests(page, '**/v1/user/my');
    // A second hold stops a request that the submit depends on. Releasing the language first makes
    // the switch happen while the submit is still under way.
    const releaseSubmit = await holdRequests(page, '**/postalCodeAudience?*');
    await openApp(page, selfCheckConstants.SELF_ASSESSMENT_LINK, { account: 'member', state });
    await answerFever(page);
    await press(page, 'Submit');
    releaseLanguage();
    // The loading indicator covers the button, but a keyboard or a screen reader can press it.
    await page.getByRole('button', { name: 'Soumettre' }).dispatchEvent('click');
    releaseSubmit();
    await expect(page).toHaveURL(/recommendation/);
    await expect(page.getByRole('heading', { name: /passez un test/ })).toBeVisible();
    await reportedAnswers(backend);
  });
});

// Each row supplies the words for the test's title and the step that closes the notice; the rest
// of the journey is the same for both.
test.for([
  { button: '“Update later”', close: (page: Page) => press(page, 'Update later') },
  {
    button: 'the Back button of a phone',
    close: (page: Page) => page.evaluate(() => window.nativeShell?.raise('App', 'backButton')),
  },
])(
  'from the notice of a new version, $button leads back to the same answers on the same page',
  async ({ close }, { page, backend }) => {
    backend.data({ planDefinitions: twoPages });
    backend.faults([{ path: 'version/supported', body: { supported: false } }]);
    // The reply that reports the version as unsupported waits until the second page has text, so
    // the notice interrupts answers on two pages.
    const release = await holdRequests(page, '**/version/supported*');
    await openApp(page, checkPath, { shell: {} });
    await choose(page, 'Yes');
    await press(page, 'Next');
    await page.getByRole('textbox').fill('Dizzy');
    release();
    await expect(page.getByText(/A new version of this app/)).toBeVisible();
    await close(page);
    await expect(page.getByRole('textbox')).toHaveValue('Dizzy');
    await press(page, 'Submit');
    expect(await reportedAnswers(backend)).toMatchObject({
      'chest-pain': [{ valueBoolean: true }],
      note: [{ valueString: 'Dizzy' }],
    });
  },
);

test('a sign-out in another tab ends the questionnaire without asking', async ({
  page,
  context,
  backend,
}) => {
  backend.data({ planDefinitions: twoPages });
  await openApp(page, checkPath, { account: 'member' });
  await choose(page, 'Yes');
  // Somebody who wants to stay on the page, if they are asked.
  page.on('dialog', (dialog) => dialog.dismiss());
  // Pages of one browser context share cookies and storage, so the sign-out reaches the first tab
  // as it would in a real browser.
  const otherTab = await context.newPage();
  await otherTab.goto('/menu');
  await otherTab.getByRole('button', { name: /Logout/ }).click();
  // If the app asked before leaving, the handler above would dismiss the dialog and the tab would
  // stay on the questionnaire.
  await expect(page).toHaveURL('/');
});

test('a new response begins at its first page, whatever the address says', async ({
  page,
  backend,
}) => {
  backend.data({ planDefinitions: twoPages });
  await openApp(page, checkPath);
  await choose(page, 'Yes');
  await press(page, 'Next');
  await expect(page).toHaveTitle('Other');
  // The reload keeps the address of the second page, yet the response starts again at "Pain" with
  // nothing checked.
  await page.reload();
  await expect(page).toHaveTitle('Pain');
  await expect(page.getByRole('radio', { name: 'Yes' })).not.toBeChecked();

  backend.data({ planDefinitions: planWith([group('pain', 'Pain', [chestPain])], [], 'paged') });
  // The plan has a single page, so 99 is far out of range, and its question has to show all the
  // same.
  await page.goto(`${checkPath}&page=99`);
  await expect(page.getByRole('radio', { name: 'Yes' })).toBeVisible();
});

test('the next page is worked out from the text that has just been typed', async ({
  page,
  backend,
}) => {
  // On a group, this condition hides the whole page until the note has an answer. With an empty
  // note the page after "Other" would be "Carer"; with "Dizzy" it is "Since when".
  const onlyWithNote = { enableWhen: [{ question: 'note', hasAnswer: true }] };
  const since = question('since', 'boolean', 'Did it begin today?');
  const last = question('last', 'string', 'Who looks after you?');
  const onlyWithLast = { enableWhen: [{ question: 'last', hasAnswer: true }] };
  const phone = question('phone', 'boolean', 'May we call them?');
  backend.data({
    planDefinitions: planWith([
      group('rest', 'Other', [note]),
      group('since-page', 'Since when', [since], onlyWithNote),
      group('last-page', 'Carer', [last]),
      group('phone-page', 'Call', [phone], onlyWithLast),
    ]),
  });
  await openApp(page, checkPath);
  await page.getByRole('textbox').fill('Dizzy');
  await press(page, 'Next');
  await expect(page).toHaveTitle('Since when');
  await press(page, 'Next');
  await page.getByRole('textbox').fill('Amina');
  // While the carer's name is empty, "Carer" is the last page and offers Submit. The name typed
  // just before enables "Call", so the press has to lead there and send nothing.
  await press(page, 'Submit');
  await expect(page).toHaveTitle('Call');
  expect(reports(backend)).toEqual([]);
});

test('a field keeps the focus when the device’s text is made larger', async ({ page }) => {
  await openApp(page, '/action/health-history');
  await openPage(page, 'A call from the clinic');
  const word = page.getByLabel('Choose a word').last();
  await word.click();
  await page.addStyleTag({ content: 'html { font-size: 130% }' });
  // Keys go to whatever element has the focus, so the word reaches the field only if the larger
  // text did not take the focus away.
  await page.keyboard.type('gull');
  await expect(page.getByText('100% Complete')).toBeVisible();
  await expect(word).toBeFocused();
});

test('a submit leads back to an earlier question that the last answer has made necessary', async ({
  page,
  backend,
}) => {
  const required = {
    required: true,
    enableWhen: [{ question: 'chest-pain', answerBoolean: true }],
  };
  // The question stands on the first page but depends on the second. Next passes "Other" because
  // the question is not enabled yet; "Yes" on "Pain" then makes it required, so the submit returns
  // to "Other" and reports nothing.
  const arm = question('arm', 'boolean', 'Does your left arm hurt too?', required);
  backend.data({
    planDefinitions: planWith([
      group('other', 'Other', [note, arm]),
      group('pain', 'Pain', [chestPain]),
    ]),
  });
  await openApp(page, checkPath);
  await press(page, 'Next');
  await choose(page, 'Yes');
  await press(page, 'Submit');
  await expect(page).toHaveTitle('Other');
  await expect(page.getByText('This field is required')).toBeVisible();
  expect(reports(backend)).toEqual([]);
});

describe('a newer plan', () => {
  const [emergency, carryOn] = ['assessment:911', 'assessment:carry-on'] as const;
  // Builds a plan whose question and rules use the same link id. "Yes" meets both rules, but the
  // emergency excludes carrying on; "No" meets only the second. The two plans have different ids,
  // so an answer to pain-1 judged by the rules for pain-2 would match neither, and a mix of old
  // and new would show in the result.
  const version = (linkId: string, text: string) =>
    planWith(
      [group('pain', 'Pain', [question(linkId, 'boolean', text)])],
      [
        { audience: emergency, when: [isYes(linkId)] },
        { audience: carryOn, when: [isAnswered(linkId)], unless: [emergency] },
      ].map((rule) => module({ ...rule, id: `${linkId}-${rule.audience}`, display: '' })),
    );
  const first = version('pain-1', 'Do you have severe chest pain?');
  const second = version('pain-2', 'Does your chest hurt badly?');

  test('changes neither questions nor rules once a question is answered', async ({
    page,
    backend,
  }) => {
    backend.data({ planDefinitions: first });
    await openApp(page, checkPath);
    await choose(page, 'Yes');
    backend.data({ planDefinitions: second });
    // The newer plan has to be fetched before the submit, or the test would pass without the app
    // ever having seen it.
    await switchApps(page);
    await press(page, 'Submit');
    await expect(heading(page, 'Call 9-1-1 now')).toBeVisible();
    expect(await reportedAnswers(backend)).toMatchObject({ 'pain-1': [{ valueBoolean: true }] });
  });

  test('replaces questions and rules together until then', async ({ page, backend }) => {
    backend.data({ planDefinitions: first });
    await openApp(page, checkPath);
    await expect(page.getByRole('radiogroup', { name: /severe chest pain/ })).toBeVisible();
    // Nothing has been answered yet, so here the same switch has to bring the new wording, and the
    // result shows that the new rules came with it.
    backend.data({ planDefinitions: second });
    await switchApps(page);
    await page
      .getByRole('radiogroup', { name: /hurt badly/ })
      .getByRole('radio', { name: 'Yes' })
      .check();
    await press(page, 'Submit');
    await expect(heading(page, 'Call 9-1-1 now')).toBeVisible();
  });
});
