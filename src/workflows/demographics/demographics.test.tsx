/*
 * Checks the demographic fields in three ways: converting a Patient to answers and back with
 * `readField` and `writeField`, comparing the place options with expected counts and codes, and
 * filling in the date of birth selects in a rendered form. The conversion tests share one sample
 * patient, so writes must not change it.
 */
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { Identifier, type RawPatient } from '@/fhir';
import { renderInKit } from '@/testing/renderInKit';
import { FormBuilderProvider } from '../formBuilder/FormBuilderProvider';
import { FormQuestions } from '../formBuilder/FormQuestions';
import { type FieldConfiguration, fieldFactories } from './fieldFactories';
import { type FormField, readField, writeField } from './formField';
import {
  countryOptions,
  filterCountryOptions,
  regionOptions,
  usStateOptions,
} from './placeOptions';

const phn = Identifier.phnIdentifier.system;

/**
 * The details matter to the tests below: the old name comes first, `text` is out of step with the
 * name, a third given name has no question, and gender `other` is not an option.
 */
const anna: RawPatient = {
  resourceType: 'Patient',
  id: 'anna',
  name: [
    { use: 'old', given: ['Anna'], family: 'Roy' },
    {
      use: 'official',
      prefix: ['Dr.'],
      given: ['Anna', 'Lea', 'Maria'],
      family: 'Moreau',
      text: 'A.',
    },
  ],
  telecom: [
    { system: 'phone', value: '+16135550101', use: 'home' },
    { system: 'phone', value: '+16135550102', use: 'mobile', rank: 10 },
    { system: 'email', value: 'anna@example.org' },
  ],
  address: [
    { type: 'physical', line: ['1 Main Street'], city: 'Estreport', state: 'EV', country: 'VM' },
    { type: 'postal', city: 'Saltmarsh' },
  ],
  identifier: [{ system: phn, value: 'gl|123' }],
  birthDate: '1990-02-28',
  gender: 'other',
};

type Key = keyof typeof fieldFactories;
const fieldOf = (key: Key, configuration?: FieldConfiguration): FormField =>
  (fieldFactories[key] as (configuration?: FieldConfiguration) => FormField)(configuration);

// The current name is found behind the old one, the unranked phone number is the preferred one,
// and `gl|123` is split into an upper-case region and a number. Gender is undefined because
// `other` cannot be shown.
test.each<[Key, unknown]>([
  ['name', { firstName: 'Anna', middleName: 'Lea', lastName: 'Moreau' }],
  ['previousName', 'Anna'],
  ['phoneNumber', { value: '+16135550101', use: 'home' }],
  ['alternatePhone', { value: '+16135550102', use: 'mobile' }],
  ['email', 'anna@example.org'],
  ['birthDate', { year: '1990', month: '02', day: '28' }],
  ['gender', undefined],
  ['phn', { code: 'GL', value: '123' }],
  ['maritalStatus', undefined],
])('the field %s is read from the Patient', (key, answer) => {
  expect(readField(fieldOf(key), anna)).toEqual(answer);
});

// Each row gives a field, the new answer and the properties expected to differ from `anna`. An
// emptied alternate phone removes just its own entry: indexes 0 and 2 keep the home number and the
// email. Gender expects no change, because undefined is also what was read.
test.each<[Key, unknown, Partial<RawPatient>]>([
  [
    'name',
    { firstName: 'Ann', middleName: 'Lea', lastName: 'Moreau' },
    {
      name: [
        { use: 'old', given: ['Anna'], family: 'Roy' },
        {
          use: 'official',
          prefix: ['Dr.'],
          given: ['Ann', 'Lea', 'Maria'],
          family: 'Moreau',
          text: 'Ann Lea Maria Moreau',
        },
      ],
    },
  ],
  ['gender', undefined, {}],
  ['previousName', '', { name: anna.name?.slice(1) }],
  [
    'alternatePhone',
    { value: null, use: 'mobile' },
    { telecom: [0, 2].flatMap((i) => anna.telecom?.[i] ?? []) },
  ],
  ['mailingAddress', { type: 'postal', city: '' }, { address: anna.address?.slice(0, 1) }],
  ['phn', { code: 'GL', value: '12 3-4B' }, { identifier: [{ system: phn, value: 'GL|1234b' }] }],
  ['phn', { code: 'none' }, { identifier: [{ system: phn, value: 'none' }] }],
  ['phn', { code: null, value: '' }, { identifier: [] }],
  ['birthDate', { year: '1990', month: '3' }, { birthDate: undefined }],
  ['maritalStatus', 'M', { maritalStatus: { coding: [{ code: 'M', display: 'Married' }] } }],
])('writing %s as %j leaves the rest of the patient unchanged', (key, answer, changes) => {
  // `toEqual` skips undefined properties and ignores classes, so a cleared `birthDate` and a
  // `CodeableConcept` instance both compare as plain data.
  expect(writeField(fieldOf(key), anna, answer)).toEqual({ ...anna, ...changes });
});

test('writeField gives a patient without contacts a copy of the contacts of `fallback`', () => {
  // This snapshot shows whether the write changed the shared sample through the copied contacts.
  const before = structuredClone(anna);
  const ben = { resourceType: 'Patient', id: 'ben' };
  const changed = writeField(fieldOf('email'), ben, 'ben@example.org', anna);
  expect(readField(fieldOf('email'), changed)).toBe('ben@example.org');
  expect(readField(fieldOf('phoneNumber'), changed)).toEqual({
    value: '+16135550101',
    use: 'home',
  });
  expect(anna).toEqual(before);
});

test('place options are complete, sorted by code, and have the codes that a Patient stores', () => {
  expect([regionOptions, usStateOptions, countryOptions].map(({ length }) => length)).toEqual([
    13, 50, 249,
  ]);
  expect(regionOptions[0]).toMatchObject({
    value: 'AU',
    label: { id: 'form.province.AU', defaultMessage: 'Aurelle' },
  });
  // An unknown code is dropped, and the result follows the order of the options rather than that
  // of the argument.
  expect(filterCountryOptions(['VM', 'xx', 'US']).map(({ value }) => value)).toEqual(['US', 'VM']);
});

describe('the date of birth', () => {
  // Months count from 0 in `Date`, so today is 10 March 2021. Faking `Date` alone leaves the real
  // timers running.
  beforeEach(() => vi.useFakeTimers({ now: new Date(2021, 2, 10), toFake: ['Date'] }));
  afterEach(() => vi.useRealTimers());

  test('the birth date selects offer no future dates and have month names in the current locale', () => {
    const onSubmit = vi.fn();
    renderInKit(
      <FormBuilderProvider onSubmit={onSubmit}>
        <FormQuestions questions={[fieldOf('birthDate')]} />
        <button type="submit">Send</button>
      </FormBuilderProvider>,
      { locale: 'fr' },
    );
    const select = (name: string) =>
      screen.getByRole<HTMLSelectElement>('combobox', { name: new RegExp(name) });
    const offered = (name: string) => [...select(name).options].slice(1).map(({ text }) => text);
    const choose = (name: string, text: string) => {
      const { value } = [...select(name).options].find((option) => option.text === text) ?? {};
      fireEvent.change(select(name), { target: { value } });
    };

    choose('Year', '2021');
    expect(offered('Month')).toEqual(['janv.', 'févr.', 'mars']);
    choose('Month', 'mars');
    expect(offered('Day')).toHaveLength(10);

    // March stays selected, and in 2019 it lies wholly in the past, so day 31 can be chosen.
    // Moving to February then leaves 28 days, and the form refuses to submit until the day is
    // chosen again.
    choose('Year', '2019');
    choose('Day', '31');
    choose('Month', 'févr.');
    expect(offered('Day')).toHaveLength(28);
    fireEvent.click(screen.getByText('Send'));
    expect(onSubmit).not.toHaveBeenCalled();

    choose('Day', '28');
    fireEvent.click(screen.getByText('Send'));
    // The form submits codes such as `02`, not the French labels.
    expect(onSubmit).toHaveBeenCalledWith({
      birthDate: { year: '2019', month: '02', day: '28' },
    });
  });
});
