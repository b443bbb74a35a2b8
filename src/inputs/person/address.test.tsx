/*
 * Tests the address, contact and health card inputs the way a user meets them. `ask` builds a
 * question, `answerQuestions` renders it, and the tests fill in fields by their labels and compare
 * what `submit` returns, either `'refused'` or the answers. Within a test the form keeps its
 * state, so later steps build on earlier ones.
 */
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { LocalForm } from '@/core/forms';
import { ITEM_CONFIG_EXT_URL } from '@/fhir';
import { renderScreen } from '@/testing';
import { answerQuestions } from '@/testing/answerQuestions';
import { choose, fillIn } from '@/testing/fillIn';
import { controlQuestion } from '@/testing/questionItems';
import { FormInput } from '../FormInput';

/**
 * `settings` go on the question itself, such as `required`. `valueObject` becomes the config that
 * the inputs read, such as `contact-role`.
 */
const ask = (type: string, settings = {}, valueObject = {}) => [
  controlQuestion('q', type, 'Question', {
    ...settings,
    extension: [{ url: ITEM_CONFIG_EXT_URL, valueObject }],
  }),
];

test('the address input keeps the province when a country is first chosen, and clears it when the country changes', async () => {
  // With two allowed countries none is preselected, and the province list holds the states of
  // both. That lets the test choose a province before a country.
  const country = { allowedCountries: ['VM', 'US'] };
  const { submit } = await answerQuestions(ask('address', {}, { country }));
  await fillIn('Line 1', '1 Main St');
  await fillIn('Postal Code', ' 12345 ');
  await choose('Province', 'Estrevale');
  await choose('Country', 'Velmora');
  expect(submit()).toBe('refused');
  // `getByText` and `getByDisplayValue` throw unless exactly one element matches, so they assert
  // without `expect`.
  screen.getByText('Invalid');
  screen.getByDisplayValue('Estrevale');
  // Moving from `'VM'` to `'US'` clears the province, so the text below has none.
  await choose('Country', 'United States of America');
  await fillIn('Postal Code', '12345');
  expect(submit()).toMatchObject({
    q: [{ valueString: '1 Main St, 12345, United States of America' }],
  });
  // `toMatchObject` ignores additional properties, so a leftover province code is searched for in
  // the whole answer.
  expect(JSON.stringify(submit())).not.toContain('"EV"');
});

test('the only allowed country is filled in, so a required address can be submitted', async () => {
  const config = { country: { allowedCountries: ['VM'] }, 'address-use': 'home' };
  const { submit } = await answerQuestions(ask('address', { required: true }, config));
  // Waits until the default country is shown. It is then the only allowed country and stored,
  // which locks the select.
  expect(await screen.findByDisplayValue('Velmora')).toHaveProperty('disabled', true);
  await fillIn('Line 1', '1 Main St');
  await fillIn('City', 'Port Ellis');
  await choose('Province', 'Estrevale');
  await fillIn('Postal Code', 'a1b2c3');
  // The text contains the province as its code, `EV`, but the country by name.
  expect(submit()).toMatchObject({
    q: [
      {
        valueString: '1 Main St, Port Ellis, EV, a1b2c3, Velmora',
        extension: [{ valueAddress: { use: 'home', country: 'VM', state: 'EV' } }],
      },
    ],
  });
});

test.each([
  { type: 'address', repeats: false },
  { type: 'address', repeats: true },
  { type: 'contact', repeats: false },
  { type: 'contact', repeats: true },
])('an empty $type does not send its defaults (repeats: $repeats)', async ({ type, repeats }) => {
  // One config serves both types: the address reads `country` and `address-type`, the contact
  // reads `contact-role`.
  const config = { country: { defaultValue: 'VM' }, 'address-type': 'postal', 'contact-role': 'n' };
  const { submit } = await answerQuestions(ask(type, { repeats }, config));
  // Typing and clearing the city leaves an answer that was touched but holds nothing from the
  // user. `toEqual({})` then fails if a default is sent.
  await fillIn('City', 'P');
  submit();
  await fillIn('City', '');
  expect(submit()).toEqual({});
});

test('an incomplete contact in an optional list shows its missing fields, and a complete one is sent with its role', async () => {
  const config = { 'contact-role': 'n', 'telecom-omit-email': true };
  const { submit } = await answerQuestions(ask('contact', { repeats: true }, config));
  await fillIn('Legal first name(s)', 'Ada');
  await fillIn('Preferred phone number', '2025550199');
  await screen.findByRole('textbox', { name: 'City' });
  expect(submit()).toBe('refused');
  // The two messages belong to the last name and the relationship, which are filled in next.
  await expect.poll(() => screen.queryAllByText('Required').length).toBe(2);
  await fillIn('Last name', 'King');
  await choose('Relationship', 'Godmother');
  const relationship = { answer: [{ valueCoding: { display: 'Godmother' } }] };
  const role = { answer: [{ valueCoding: { code: 'N', display: 'Next-of-kin' } }] };
  // Items are matched by position and their number must agree. `{}` accepts any item, and the
  // third is the address, which was left empty.
  expect(submit()).toMatchObject({ q: [{ item: [{}, relationship, { answer: null }, {}, role] }] });
});

test('an optional health card needs both region and a valid number, or "none"', async () => {
  const { submit } = await answerQuestions(ask('phn'));
  // This number differs from the valid one below only in its last digit. The first refusal shows
  // the missing region, the second the invalid number. The spaces are not part of the sent value.
  await fillIn('Health Card Number', '9123 456 703');
  expect(submit()).toBe('refused');
  screen.getByText('Required');
  await choose('Province/Territory', 'Estrevale');
  expect(submit()).toBe('refused');
  screen.getByText('Invalid Health Card Number');
  await fillIn('Health Card Number', '9123 456 702');
  expect(submit()).toMatchObject({ q: [{ valueString: 'EV|9123456702' }] });

  // The region select is not a `textbox`, so finding none proves that the number field is gone.
  await choose('Province/Territory', 'No Health Card Number');
  expect(screen.queryByRole('textbox')).toBeNull();
  expect(submit()).toMatchObject({ q: [{ valueString: 'none' }] });
  // Refused because choosing "none" removed the number, and it does not come back with the region.
  await choose('Province/Territory', 'Estrevale');
  expect(submit()).toBe('refused');
});

test('a read-only health card number is masked after three characters', async () => {
  await renderScreen(
    <LocalForm name="profile" initialValue={{ phn: { code: 'EV', value: '9123456702' } }}>
      <FormInput type="phn" model=".phn" readOnly />
    </LocalForm>,
  );
  // The first three of ten characters stay readable and the other seven become asterisks.
  expect(await screen.findByLabelText('Health Card Number')).toHaveProperty('value', '912*******');
  expect(screen.queryByRole('combobox')).toBeNull();
});
