/*
 * Runs name, phone and telecom questions through the form as a user would: render one question,
 * fill fields by their visible labels, then submit. A submit gives either 'refused' or the answers
 * keyed by question id, and the tests compare both outcomes.
 */
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ITEM_CONFIG_EXT_URL } from '@/fhir';
import { answerQuestions } from '@/testing/answerQuestions';
import { fillIn } from '@/testing/fillIn';
import { controlQuestion, options } from '@/testing/questionItems';

/**
 * The id q is the key under which stored answers go in and submitted answers come out. The text
 * "Question" is also the label by which the phone tests find their field.
 */
const ask = (type: string, settings = {}) => [controlQuestion('q', type, 'Question', settings)];

test('a required name needs a first and a last name, and is sent with the middle name', async () => {
  const { submit } = await answerQuestions(ask('name', { required: true }));
  await fillIn('Legal first name(s)', 'Ada');
  expect(submit()).toBe('refused');
  // Following aria-describedby to the error text also proves that the error is tied to the last
  // name field, and not merely present on the page.
  const errorsId = screen
    .getByRole('textbox', { name: 'Last name' })
    .getAttribute('aria-describedby');
  expect(document.getElementById(errorsId ?? '')?.textContent).toBe('Required');
  await fillIn('Last name', 'King');
  await fillIn('Legal middle name', 'Jo');
  // The middle name lands between the other two although it was filled in last, so the order of
  // typing does not matter.
  expect(submit()).toMatchObject({ q: [{ valueString: 'Ada Jo King' }] });
});

test('a name with only a middle name is sent', async () => {
  const { submit } = await answerQuestions(ask('name'));
  await fillIn('Legal middle name', 'Jo');
  expect(submit()).toMatchObject({ q: [{ valueString: 'Jo' }] });
});

test('a phone number is sent in international format, and its default type is the question’s first option', async () => {
  const { submit } = await answerQuestions(ask('phone', { option: options({ work: 'Work' }) }));
  await fillIn('Question', '202 555');
  expect(submit()).toBe('refused');
  screen.getByText('Invalid or incomplete phone number');
  await fillIn('Question', '202 555 0199');
  // The extension holds the number without spaces, while valueString holds the type's label and a
  // spaced number. No country was typed, so +1 comes from the default country.
  const extension = [{ valueContactPoint: { use: 'work', value: '+12025550199' } }];
  expect(submit()).toMatchObject({ q: [{ valueString: 'Work: +1 202 555 0199', extension }] });
});

test('a stored phone number is shown in the national format of its country', async () => {
  await answerQuestions(ask('phone'), {
    stored: { q: [{ valueString: 'Home: +33 6 12 34 56 78' }] },
  });
  // The stored text is split into type, country and number: "Home", +33 for France, and the rest
  // with the national leading 0.
  await screen.findByDisplayValue('06 12 34 56 78');
  screen.getByDisplayValue('France (+33)');
  screen.getByDisplayValue('Home');
});

test.each([
  { type: 'phone', repeats: true },
  { type: 'telecom', repeats: true },
  { type: 'telecom', repeats: false },
])('an untouched optional $type (repeats: $repeats) sends nothing', async ({ type, repeats }) => {
  const { submit } = await answerQuestions(ask(type, { repeats }));
  // Waiting for the preselected type makes sure that the fields are there before the form is
  // submitted.
  await screen.findAllByDisplayValue('Mobile');
  // A preselected type alone is no answer. toEqual is needed here, because toMatchObject({}) would
  // also accept extra answers.
  expect(submit()).toEqual({});
});

test('a required telecom answer without e-mail needs the preferred phone number, and shows each error once', async () => {
  const extension = [{ url: ITEM_CONFIG_EXT_URL, valueObject: { 'telecom-omit-email': true } }];
  const { submit } = await answerQuestions(ask('telecom', { required: true, extension }));
  await fillIn('Alternate phone number', '12');
  expect(submit()).toBe('refused');
  // The pattern would also catch "Invalid email" or a second copy of the same error, so the
  // one-element list rules out both.
  expect(screen.getAllByText(/^Invalid/).map(({ textContent }) => textContent)).toEqual([
    'Invalid phone number',
  ]);
  await fillIn('Alternate phone number', '');
  expect(submit()).toBe('refused');
  await fillIn('Preferred phone number', '2025550199');
  // The filled middle item is the preferred phone number. The empty fields keep their places with
  // a null answer.
  expect(submit()).toMatchObject({
    q: [{ item: [{ answer: null }, { answer: [{}] }, { answer: null }] }],
  });
});
