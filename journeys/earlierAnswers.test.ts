/*
 * Submits a questionnaire in the running app, has the backend serve the same or another one, and
 * checks which earlier answers the form opens with and what it then sends. A test that needs its
 * own questionnaire hands it to the backend before it opens the profile page. `submit` ends on the
 * settings page, so each test loads `profilePath` again to see the form filled from stored
 * answers. The second argument of `reportedAnswers` goes up with the submissions of a test, so
 * these calls have to keep their order.
 */
import type { Page } from 'playwright-core';
import {
  control,
  controlQuestion,
  options,
  page as pageOf,
  question,
} from '../backend/data/questionnaires/items';
import { CODING_SYSTEM_SYNC_ID, type RawQuestionnaireItem } from '../src/fhir';
import { expect, openApp, test } from './support/journey';
import { profilePath, profileWith } from './support/profileWith';
import { reportedAnswers } from './support/reportedAnswers';
import { answer, press } from './support/steps';

/** Gives an item with an input control a sync id, by which earlier answers are found. */
const synced = (item: RawQuestionnaireItem): RawQuestionnaireItem => ({
  ...item,
  code: [{ system: CODING_SYSTEM_SYNC_ID, code: item.linkId }],
});

/**
 * Waiting for the redirect keeps a following `goto` from leaving the page before the app has dealt
 * with the press.
 */
async function submit(page: Page) {
  await press(page, 'Submit');
  await expect(page).toHaveURL('/settings/location');
}

test('an earlier answer that the new version cannot show is asked for again, and never sent', async ({
  page,
  backend,
}) => {
  // Builds one version of the questionnaire from its option lists alone. Link ids and question
  // texts are the same in each call, so the two versions ask the same questions and differ in
  // their choices.
  const items = (
    ages: Record<string, string>,
    sectors: Record<string, string>,
    units: Record<string, string>,
  ) => {
    const required = { required: true };
    // The slider shares the age options with the radio question, so one change of `ages` takes the
    // chosen code away from both.
    const sliderOptions = { extension: [control('slider')], option: options(ages), ...required };
    return [
      question('age', 'choice', 'How old are you?', {
        ...required,
        extension: [control('radio')],
        option: options(ages),
      }),
      question('age-of-partner', 'choice', 'How old is your partner?', sliderOptions),
      question('sector', 'choice', 'Where do you work?', {
        ...required,
        extension: [control('checkbox')],
        option: options(sectors),
      }),
      synced(
        controlQuestion('cough', 'duration', 'For how long have you been coughing?', {
          ...required,
          option: options(units),
        }),
      ),
    ];
  };
  const first = items(
    { under16: 'Under 16', from16: '16 to 64', from65: '65 or older' },
    { care: 'Health care', retail: 'Retail' },
    { months: 'months', years: 'years' },
  );
  // No code of the first version comes back here. "65 or older" and "60 or older" overlap in
  // meaning, yet an answer of `from65` must not turn into `from60`.
  const second = items(
    { to59: '16 to 59', from60: '60 or older' },
    { hospital: 'Hospital', shop: 'Shop' },
    { days: 'days', weeks: 'weeks' },
  );

  backend.data(profileWith('First version', [pageOf('all', 'First version', first)]));
  await openApp(page, profilePath);
  await answer(page, { 'How old are you': '65 or older' });
  // A locator is looked up anew at each use, so `partner` and `cough` also find the controls of
  // the second version later on.
  const partner = page.getByRole('slider', { name: /partner/ });
  // End moves the slider to its last option, which is `from65` here and `from60` in the second
  // version.
  await partner.press('End');
  await page.getByRole('checkbox', { name: 'Retail' }).check();
  const cough = page.getByRole('group', { name: /coughing/ });
  await cough.getByRole('textbox').fill('3');
  await cough.getByRole('combobox').selectOption('months');
  await submit(page);
  expect(await reportedAnswers(backend)).toMatchObject({
    age: [{ valueCoding: { code: 'from65' } }],
    'age-of-partner': [{ valueCoding: { code: 'from65' } }],
    sector: [{ valueCoding: { code: 'retail' } }],
    cough: [{ valueQuantity: { value: 3, unit: 'months' } }],
  });

  backend.data(profileWith('Second version', [pageOf('all', 'Second version', second)]));
  await page.goto(profilePath);
  // The counts of zero below would also hold on a page that has not rendered yet, so the new
  // heading has to appear first.
  await expect(page.getByRole('heading', { name: 'Second version' }).first()).toBeVisible();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await expect(cough.getByRole('textbox')).toHaveValue('');
  await expect(cough.getByRole('combobox')).toHaveValue('');
  // Uses `press` and not `submit`, because the form has to stay open: its required questions are
  // empty again, and no redirect may follow.
  await press(page, 'Submit');
  // One notice each for the radio, slider and checkbox questions, while the duration has a message
  // of its own. For the slider, this notice is what shows that the old answer is gone.
  await expect(page.getByText('This field is required')).toHaveCount(3);
  await expect(page.getByText('Required duration').first()).toBeVisible();

  await answer(page, { 'How old are you': '60 or older' });
  await partner.press('End');
  await page.getByRole('checkbox', { name: 'Shop' }).check();
  await cough.getByRole('textbox').fill('2');
  await cough.getByRole('combobox').selectOption('weeks');
  await submit(page);
  expect(await reportedAnswers(backend, 2)).toMatchObject({
    age: [{ valueCoding: { code: 'from60' } }],
    'age-of-partner': [{ valueCoding: { code: 'from60' } }],
    sector: [{ valueCoding: { code: 'shop' } }],
    cough: [{ valueQuantity: { value: 2, unit: 'weeks' } }],
  });
});

test('answers survive a questionnaire that cannot show them, and several names open again', async ({
  page,
  backend,
}) => {
  const long = [
    synced(controlQuestion('weight', 'weight', 'How much do you weigh?')),
    synced(
      controlQuestion('children', 'name', 'What are your children called?', { repeats: true }),
    ),
  ];
  backend.data(profileWith('Long profile', [pageOf('all', 'Long profile', long)]));
  await openApp(page, profilePath);
  await page.getByRole('textbox', { name: /weigh/ }).fill('150');
  // Matches one field per name. With a single name `fill` needs no index, and after Add `nth(1)`
  // picks the second.
  const firstNames = page.getByRole('textbox', { name: 'Legal first name(s)' });
  const lastNames = page.getByRole('textbox', { name: 'Last name' });
  await firstNames.fill('Ada');
  await lastNames.fill('King');
  await page.getByRole('button', { name: /Add/ }).click();
  await firstNames.nth(1).fill('Byron');
  await lastNames.nth(1).fill('King');
  await submit(page);
  // Kept whole, so that the third submission can be compared with it without spelling out the
  // shape of a name.
  const { weight, children } = await reportedAnswers(backend);

  // `synced` used the link id as sync id, so this question asks for the stored `weight` too, but
  // under another link id and as a plain decimal.
  const short = [question('kilograms', 'decimal', 'Weight?', { syncId: 'weight' })];
  backend.data(profileWith('Short profile', [pageOf('all', 'Short profile', short)]));
  await page.goto(profilePath);
  await expect(page.getByRole('heading', { name: 'Short profile' }).first()).toBeVisible();
  await expect(page.getByRole('textbox')).toHaveValue('');
  await submit(page);
  // `toEqual` matters here, as `toMatchObject({})` would accept whatever answers were sent. The
  // earlier weight must not go along unseen.
  expect(await reportedAnswers(backend, 2)).toEqual({});

  // The empty submission in between must not have wiped the stored weight and names.
  backend.data(profileWith('Long profile', [pageOf('all', 'Long profile', long)]));
  await page.goto(profilePath);
  await expect(page.getByRole('textbox', { name: /weigh/ })).toHaveValue('150');
  await expect(firstNames.first()).toHaveValue('Ada');
  await expect(firstNames.nth(1)).toHaveValue('Byron');
  await submit(page);
  expect(await reportedAnswers(backend, 3)).toEqual({ weight, children });
});

test('options without a code, and a text like "True", open again as they were answered', async ({
  page,
  backend,
}) => {
  // Options with a display and no code, so the display is all that tells which option an earlier
  // answer stands for.
  const texts = (...displays: string[]) =>
    displays.map((display) => ({ valueCoding: { display } }));
  const questions = [
    question('pregnant', 'choice', 'Are you pregnant?', { option: texts('Yes', 'No') }),
    question('allergies', 'choice', 'What are you allergic to?', {
      extension: [control('checkbox')],
      option: texts('Peanuts', 'Penicillin'),
    }),
    question('password', 'string', 'What is the password of your clinic?'),
  ];
  backend.data(profileWith('Profile', [pageOf('all', 'Profile', questions)]));
  await openApp(page, profilePath);
  const pregnant = page.getByRole('combobox', { name: /pregnant/ });
  await pregnant.selectOption('No');
  await page.getByRole('checkbox', { name: 'Penicillin' }).check();
  const password = page.getByRole('textbox', { name: /password/ });
  await password.fill('True');
  await submit(page);
  const answers = await reportedAnswers(backend);
  expect(answers).toMatchObject({
    pregnant: [{ valueCoding: { display: 'No' } }],
    allergies: [{ valueCoding: { display: 'Penicillin' } }],
    password: [{ valueString: 'True' }],
  });

  await page.goto(profilePath);
  await expect(pregnant.getByRole('option', { selected: true })).toHaveText('No');
  await expect(page.getByRole('checkbox', { name: 'Penicillin' })).toBeChecked();
  await expect(page.getByRole('checkbox', { name: 'Peanuts' })).not.toBeChecked();
  // Entering and leaving the field without typing must not change the text "True" into something
  // else, such as a boolean.
  await password.focus();
  await password.blur();
  await submit(page);
  expect(await reportedAnswers(backend, 2)).toEqual(answers);
});

test('earlier answers in a group of questions change their language with the app', async ({
  page,
  backend,
}) => {
  await openApp(page, profilePath);
  await page.getByRole('checkbox', { name: 'Currently employed' }).check();
  await page.getByRole('checkbox', { name: 'Health care' }).check();
  await submit(page);
  await reportedAnswers(backend);

  await page.goto('/settings');
  await press(page, /Language/);
  await page.getByRole('radio', { name: 'Français' }).check();
  await press(page, 'Confirm');
  // The French label shows that the change of language has taken effect before the page is left.
  await expect(page.getByRole('button', { name: 'Confirmer' })).toBeVisible();
  await page.goto(profilePath);
  await expect(page.getByText('Soins de santé')).toBeVisible();
  await press(page, 'Soumettre');
  const { employment } = await reportedAnswers(backend, 2);
  // Searches the answer as text, so the check does not depend on how deep in the group the sector
  // is nested.
  expect(JSON.stringify(employment)).toContain('Soins de santé');
  await page.goto('/selfcheck/yourprofile');
  await expect(page.getByRole('row', { name: 'Emploi 1 Soins de santé.' })).toBeVisible();
});
