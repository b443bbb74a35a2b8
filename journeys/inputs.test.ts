/*
 * Fills in questionnaires and compares what the user typed with the answers the back end receives.
 * The test plan is served before each test, then openDiary opens the form, the test uses its
 * fields, and submit sends it and collects the answers by question. Text for "Who lives with you?"
 * recurs because the form cannot be sent without it. Where a test compares with toEqual, questions
 * left open must be absent from the answers as well.
 */
import type { Page } from 'playwright-core';
import { beforeEach } from 'vitest';
import { testPlan } from '../backend/data/questionnaires/testPlan';
import { expect, openApp, test } from './support/journey';
import type { JourneyBackend } from './support/journeyBackend';
import { reportedAnswers } from './support/reportedAnswers';

// Runs ahead of the test's own steps, so the plan is in place when the form opens.
beforeEach<{ backend: JourneyBackend }>(({ backend }) => {
  backend.data({ planDefinitions: testPlan });
});

/**
 * The from parameter names the screen that follows a successful submission, and submit waits for
 * exactly that address.
 */
const openDiary = (page: Page, locale: 'en' | 'fr' = 'en') =>
  openApp(page, '/action/inputs?from=/settings/location', { locale });

/** Submits the open questionnaire, and returns the answers that were sent, by question. */
async function submit(page: Page, backend: JourneyBackend, name = 'Submit') {
  await page.getByRole('button', { name, exact: true }).click();
  // Waiting for the new address makes sure that the answers have been accepted before they are
  // read.
  await expect(page).toHaveURL('/settings/location');
  return reportedAnswers(backend);
}

test('a question can get its options from a value set of the back end', async ({
  page,
  backend,
}) => {
  await openDiary(page);
  const workplace = page.getByRole('combobox', { name: 'Where do you work?' });
  await workplace.selectOption({ label: 'School or daycare' });
  await page.getByRole('textbox', { name: 'Who lives with you?' }).fill('My sister');
  // Compares only the named question, so the required answer about people may be there too.
  expect(await submit(page, backend)).toMatchObject({
    workplace: [{ valueCoding: { code: 'school', display: 'School or daycare' } }],
  });
});

test('the option "None" deselects all symptoms, and a symptom deselects "None"', async ({
  page,
  backend,
}) => {
  await openDiary(page);
  const symptom = (name: string) => page.getByRole('checkbox', { name });
  await symptom('Fever').check();
  await symptom('Cough').check();
  // Checking "None" has to clear both symptoms, and the next check has to clear "None" in turn.
  // What is sent at the end is Cough alone.
  await symptom('None').check();
  await expect(symptom('Fever')).not.toBeChecked();
  await expect(symptom('Cough')).not.toBeChecked();
  await symptom('Cough').check();
  await expect(symptom('None')).not.toBeChecked();

  await page.getByRole('textbox', { name: 'Who lives with you?' }).fill('My sister');
  expect(await submit(page, backend)).toEqual({
    symptoms: [{ valueCoding: { code: 'cough', display: 'Cough' } }],
    people: [{ valueString: 'My sister' }],
  });
});

test('a temperature in French is converted with a decimal comma: 37,5 °C is 99,5 °F', async ({
  page,
  backend,
}) => {
  await openDiary(page, 'fr');
  const temperature = page.getByRole('textbox', { name: 'What is your temperature?' });
  await temperature.fill('37,5');
  // The label starts with an invisible left-to-right mark, which is part of the option's text and
  // has to be given here too.
  await page.getByRole('combobox', { name: 'Unité' }).selectOption({ label: '\u200e°F' });
  await expect(temperature).toHaveValue('99,5');
  await page.getByRole('textbox', { name: 'Who lives with you?' }).fill('Ma sœur');
  // 37.5 × 9 / 5 + 32 = 99.5. The comma belongs to the French display, while the answer carries a
  // plain number.
  expect(await submit(page, backend, 'Soumettre')).toMatchObject({
    measured: [{ valueQuantity: { value: 99.5, unit: 'F' } }],
  });
});

test('a deleted number is not sent, and a date in the future is replaced by today', async ({
  page,
  backend,
}) => {
  await openDiary(page);
  const pills = page.getByRole('textbox', { name: 'How many pills did you take?' });
  await pills.fill('2');
  // Leaving the field lets the app take over the 2, so that emptying it afterwards is a real
  // deletion.
  await pills.blur();
  await pills.fill('');

  const firstDay = page.getByRole('textbox', { name: 'When did it begin?' });
  // This locale writes dates as year-month-day. Asking the page, and not the test process, uses
  // the browser's own time zone and so its idea of today.
  const today = await page.evaluate(() => new Date().toLocaleDateString('en-CA'));
  // January 15 of the next year is in the future on whatever day the test runs.
  const nextYear = `${Number(today.slice(0, 4)) + 1}/01/15`;
  await firstDay.fill(nextYear);
  await firstDay.blur();
  // The field shows the date with slashes, but the answer is sent with hyphens.
  await expect(firstDay).toHaveValue(today.replaceAll('-', '/'));

  await page.getByRole('textbox', { name: 'Who lives with you?' }).fill('My sister');
  expect(await submit(page, backend)).toEqual({
    'first-day': [{ valueDate: today }],
    people: [{ valueString: 'My sister' }],
  });
});

test('a text field says when it is full, also after it is left, and its answer can be sent', async ({
  page,
  backend,
}) => {
  await openDiary(page);
  const people = page.getByRole('textbox', { name: 'Who lives with you?' });
  const note = page.getByText('0 characters left');
  await people.focus();
  // 59 × 5 = 295 characters, so five are left and the note has to stay hidden.
  await page.keyboard.insertText('aunt '.repeat(59));
  await expect(people).toHaveValue(/^.{295}$/);
  await expect(note).toBeHidden();
  // Fourteen more characters would make 309. The field keeps 300 of them, so just "aunt " fits,
  // and the answer is that word sixty times, with its last space.
  await page.keyboard.insertText('aunt and uncle');
  await people.blur();
  await expect(note).toBeVisible();
  expect(await submit(page, backend)).toEqual({
    people: [{ valueString: 'aunt '.repeat(60) }],
  });
});

test('a group without a required answer shows one error, and can be sent after the answer', async ({
  page,
  backend,
}) => {
  await openDiary(page);
  await page.getByRole('button', { name: 'Submit', exact: true }).click();
  const error = page.getByText('This field is required');
  await expect(error).toBeVisible();
  // The error may stand at the group or at the question, but not at both.
  await expect(error).toHaveCount(1);
  await page.getByRole('textbox', { name: 'Who lives with you?' }).fill('My sister');
  expect(await submit(page, backend)).toEqual({ people: [{ valueString: 'My sister' }] });
});

test('the Submit button works right after typing, even if a vanishing error moves the button', async ({
  page,
  backend,
}) => {
  await page.clock.install();
  await openApp(page, '/action/single-page?from=/settings/location');
  await page.getByRole('radio', { name: 'No' }).check();
  const button = page.getByRole('button', { name: 'Submit', exact: true });
  // Sends the form without the postal code, to bring up the error that will vanish later.
  await button.click();
  await expect(page.getByText('This field is required')).toBeVisible();

  // The province field loads on demand. When it appears, the Submit button below it moves.
  await expect(page.getByRole('combobox', { name: 'Province/Territory' })).toBeVisible();
  const postalCode = page.getByRole('textbox', { name: /postal code/ });
  await postalCode.focus();
  // Waits until the button stands still.
  await button.click({ trial: true });
  const { x, y, height } = (await button.boundingBox()) ?? { x: 0, y: 0, height: 0 };
  // Points 5 pixels above the lower edge. If the button moves up by more than that, the mouse is
  // no longer over it.
  await page.mouse.move(x + 20, y + height - 5);
  // Stops the clock, so that the typed postal code is not validated before the mouse press. Its
  // error would then vanish early, and the Submit button would move.
  await page.clock.pauseAt(Date.now() + 10_000);
  await postalCode.pressSequentially('D1F 2Q3');
  await page.mouse.down();
  // The press takes the focus from the text field. Letting 400 ms pass before the release gives
  // the error time to vanish while the mouse is still down, and the click has to count all the
  // same.
  await page.clock.runFor(400);
  await page.mouse.up();
  await page.clock.resume();
  await expect(page).toHaveURL('/settings/location');
  // The empty object accepts an answer of whatever content, so this checks that there is exactly
  // one.
  expect(await reportedAnswers(backend)).toMatchObject({ 'postal-code': [{}] });
});
