/*
 * Checks the conversion between a Patient and the profile form's model, mainly that an edit
 * changes its own field and loses nothing else. The sample Patient is filled with data that the
 * form cannot show or would write differently, so a careless rewrite of a field makes a test fail.
 * One large table sets a single path in the model and lists the Patient fields that may differ
 * afterwards. The remaining tests cover writing to another Patient, removed and copied addresses,
 * and empty given names.
 */
import { expect, test } from 'vitest';
import {
  Identifier,
  PATIENT_GENDER_IDENTITY,
  PATIENT_ROLE_TYPE_EXT_URL,
  PATIENT_TESTING_FREQUENCY_EXT_URL,
  type RawPatient,
} from '@/fhir';
import { toEntries } from './entries';
import { namesFromFhir, namesToFhir } from './names';
import { PatientFormModel } from './patientFormModel';

const { fromFhir, toFhir, applyChanges } = PatientFormModel;

/**
 * The form shows only the first prefix, so "Prof" has to come back from the stored name when the
 * family name is edited.
 */
const official = { given: ['Anna'], family: 'Roy', prefix: ['Dr', 'Prof'], text: 'Anna Roy' };
const secondOfficial = { use: 'official', family: 'Roy-Moreau' };
const oldName = { use: 'old', given: ['Anne'], family: 'Moreau' };
/**
 * No form field has this system, so the identifier must pass through each edit, in its place.
 */
const device = { system: Identifier.deviceIdentifier.system, value: 'device-1' };
const card = { system: Identifier.phnIdentifier.system, value: 'EV|9876543217' };
/**
 * The rank of 10 is what makes this the alternate phone. It comes first in the list, so a lookup
 * by system alone would take it for the preferred one.
 */
const alternate = { system: 'phone', value: '+15145550100', use: 'work', rank: 10 };
const phone = { system: 'phone', value: '+15145550101', use: 'home' };
/**
 * The extension describes this very address. It stays while the value is the same and has to go
 * once another address is entered.
 */
const email = {
  system: 'email',
  value: 'a@example.com',
  extension: [{ url: 'verified', valueBoolean: true }],
};
/**
 * Neither an e-mail address nor a phone number, so no form field may touch it.
 */
const fax = { system: 'fax', value: '+15145550102' };
/**
 * A write of this address changes more than the edited line: it turns the state into upper case
 * and adds a text. An unedited address must therefore not be written at all.
 */
const home = {
  line: ['1 Main St', 'Unit 2', 'Back door'],
  city: 'Estreport',
  state: 'ev',
  district: 'Old Port',
};
/**
 * Old and postal at once: it must count as the previous address, so that a new mailing address is
 * added beside it instead of replacing it.
 */
const oldPostal = { use: 'old', type: 'postal', line: ['Box 7'] };
/**
 * Not a partner, so the form does not show this contact, and adding a partner must keep it.
 */
const emergency = { relationship: [{ coding: [{ code: 'C' }] }], name: { family: 'Lee' } };
/**
 * The form has no option for this role, so it reads as no choice, yet the code must survive.
 */
const unknownRole = { url: PATIENT_ROLE_TYPE_EXT_URL, valueCode: 'volunteer' };
const frequency = (valueObject: object) => ({
  url: PATIENT_TESTING_FREQUENCY_EXT_URL,
  valueObject,
});
const every = (value: number) =>
  frequency({ repeating: true, duration: { code: 'h', unit: 'hours', value } });

/**
 * Cloned on each call, so that a conversion that modified its input could not also change the
 * expected value. The date without a day, the gender "other" and the frequency of 36 hours are
 * values for which the form has no matching input or option.
 */
const buildPatient = (): RawPatient =>
  structuredClone({
    resourceType: 'Patient',
    id: 'p1',
    managingOrganization: { reference: 'Organization/o1' },
    name: [official, secondOfficial, oldName],
    birthDate: '1980-04',
    gender: 'other',
    identifier: [device, card],
    telecom: [alternate, phone, email, fax],
    address: [oldPostal, home],
    contact: [emergency, { telecom: [phone] }],
    photo: [{ url: 'first' }, { url: 'second' }],
    extension: [unknownRole, every(36)],
  });

test('toFhir returns an unchanged Patient with all its data, including what the form cannot show', () => {
  expect(toFhir(fromFhir(buildPatient()))).toEqual(buildPatient());
});

test.each<[string, unknown, Partial<RawPatient>]>([
  [
    'name.a0.value.family',
    'Lee',
    { name: [{ ...official, family: 'Lee', text: 'Anna Lee' }, secondOfficial, oldName] },
  ],
  ['name.a0.value.given.a1.value', '', {}],
  ['previousName', 'Annie', { name: [official, secondOfficial, { ...oldName, given: ['Annie'] }] }],
  ['birthDate', { year: '1980', month: 4, day: 9 }, { birthDate: '1980-04-09' }],
  ['gender', { code: 'female', display: 'Femme' }, { gender: 'female' }],
  ['identifier.phn', {}, { identifier: [device] }],
  ['identifier.phn', { code: 'none' }, { identifier: [device, { ...card, value: 'none' }] }],
  [
    'identifier.mrn',
    'M1',
    {
      identifier: [
        device,
        card,
        { system: Identifier.hospitalPatientIdentifier.system, value: 'M1' },
      ],
    },
  ],
  [
    'telecom.a0.value.phone.value',
    '+15145550199',
    { telecom: [alternate, { ...phone, value: '+15145550199' }, email, fax] },
  ],
  [
    'telecom.a0.value.email.value',
    'b@example.com',
    { telecom: [alternate, phone, { system: 'email', value: 'b@example.com' }, fax] },
  ],
  ['alternatePhone.a0.value.phone.value', '', { telecom: [phone, email, fax] }],
  [
    'currentAddress.line1',
    '2 Main St',
    {
      address: [
        oldPostal,
        {
          ...home,
          line: ['2 Main St', 'Unit 2', 'Back door'],
          state: 'EV',
          text: '2 Main St, Unit 2, Back door, Estreport, EV',
        },
      ],
    },
  ],
  ['currentAddress', { country: 'VM' }, { address: [oldPostal] }],
  [
    'mailingAddress.line1',
    'Box 9',
    { address: [oldPostal, home, { line: ['Box 9'], text: 'Box 9', type: 'postal' }] },
  ],
  ['contact', { x1: { id: 'x1', value: { name: namesFromFhir([]) } } }, {}],
  [
    'contact',
    { x1: { id: 'x1', value: { name: namesFromFhir([{ family: 'Kim' }]) } } },
    {
      contact: [
        emergency,
        { telecom: [phone] },
        { relationship: [{ coding: [{ code: 'partner' }] }], name: { family: 'Kim', text: 'Kim' } },
      ],
    },
  ],
  ['photo', null, { photo: [{ url: 'second' }] }],
  [
    'testingFrequency',
    { value: -1 },
    { extension: [unknownRole, frequency({ repeating: false })] },
  ],
  ['testingFrequency', { value: 48 }, { extension: [unknownRole, every(48)] }],
  ['testingFrequency', { value: null }, { extension: [unknownRole] }],
  [
    'roleType',
    { value: 'vendor' },
    { extension: [{ ...unknownRole, valueCode: 'vendor' }, every(36)] },
  ],
  [
    'genderIdentity',
    { code: 'non-binary', display: 'Non binaire' },
    {
      extension: [
        unknownRole,
        every(36),
        {
          url: PATIENT_GENDER_IDENTITY,
          valueCodeableConcept: {
            coding: [{ code: 'non-binary', display: 'Non-binary' }],
            text: 'Non-binary',
          },
        },
      ],
    },
  ],
])('setting %s to %j leaves the rest of the Patient unchanged', (path, value, changes) => {
  // List entries are addressed by the ids they get on loading, so "name.a0" is the first official
  // name and "telecom.a0" the only entry of the preferred contact.
  const model = fromFhir(buildPatient()).setIn(path.split('.'), value);
  // `changes` replaces whole top-level fields. An empty object means that the edit must leave no
  // trace, as with an empty middle name or a partner without a name.
  expect(toFhir(model)).toEqual({ ...buildPatient(), ...changes });
});

test('applyChanges writes only what the person has entered into the Patient of a later account', () => {
  // The visitor's form never had this MRN, so an empty form field must not remove it from the
  // account.
  const hospital = { system: Identifier.hospitalPatientIdentifier.system, value: 'M1' };
  const account = { ...buildPatient(), identifier: [device, hospital, card] };
  const visitor = {
    resourceType: 'Patient',
    id: 'visitor',
    gender: 'male',
    birthDate: '1990-01-02',
  };
  // Only the year is edited, but a date is written as a whole, so the account gets the visitor's
  // month and day too: "1991-01-02". The visitor's gender is not an edit, so the account keeps
  // "other".
  const model = fromFhir(visitor)
    .setIn(['birthDate', 'year'], '1991')
    .setIn(['identifier', 'phn'], { code: 'none' });

  expect(applyChanges(model, account)).toEqual({
    ...account,
    birthDate: '1991-01-02',
    identifier: [device, hospital, { ...card, value: 'none' }],
  });
});

test('toFhir sets a removed address to undefined, and can copy the current address as mailing address', () => {
  const patient = { id: 'p1', address: [home] };
  const model = fromFhir(patient);
  // The key has to be present with the value undefined. If it were missing, the spread would bring
  // the old address back.
  expect({ ...patient, ...toFhir(model.delete('currentAddress')) }.address).toBeUndefined();
  // The mirrored address is a plain copy with another type, so its state stays in lower case,
  // unlike that of an edited address.
  expect(toFhir(model, true)?.address).toEqual([home, { ...home, type: 'postal' }]);
});

test.each([
  [['Anna', ''], ['Anna']],
  [
    ['', 'Maria'],
    ['', 'Maria'],
  ],
])('the given names %j are written as %j', (slots, given) => {
  // Only an empty second name is dropped. An empty first one keeps its slot, or "Maria" would move
  // from middle name to first name.
  expect(namesToFhir(toEntries([{ given: toEntries(slots) }]))).toEqual([{ given }]);
});
