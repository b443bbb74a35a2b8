/*
 * Checks `Patient` through its public accessors and methods, mostly by setting a value and then
 * looking at the raw resource behind it. This matters because the stored form is what other code
 * reads: the order of entries, lower case, and whether an empty value leaves a trace. The later
 * tests cover lists that refuse duplicates, the summary of a contact, and the copying of personal
 * data between two raw patients.
 */
import { describe, expect, test } from 'vitest';
import {
  Identifier,
  PATIENT_CITIZENSHIP_EXT_URL,
  PATIENT_IS_TREL_VO_EXT_URL,
  PATIENT_ROLE_TYPE_EXT_URL,
  PATIENT_VERIFIED_EXT_URL,
  Patient,
  type RawPatient,
} from '../index';

describe('patient properties that are stored in extensions', () => {
  test('a patient stores no false value for verified, but does for trelVo', () => {
    const patient = new Patient({});
    patient.verified = true;
    patient.trelVo = false;
    patient.roleType = 'Employee';
    // Extensions appear in the order in which they were first written, and the role type has been
    // changed to lower case.
    expect(patient.resource.extension).toEqual([
      { url: PATIENT_VERIFIED_EXT_URL, valueBoolean: true },
      { url: PATIENT_IS_TREL_VO_EXT_URL, valueBoolean: false },
      { url: PATIENT_ROLE_TYPE_EXT_URL, valueCode: 'employee' },
    ]);

    // `verified` drops its extension when set to false. `roleType` has no such option, so its
    // entry stays with the URL alone. `toEqual` ignores keys whose value is undefined, so this
    // does not tell a missing `valueCode` from an undefined one.
    patient.verified = false;
    patient.roleType = undefined;
    expect(patient.resource.extension).toEqual([
      { url: PATIENT_IS_TREL_VO_EXT_URL, valueBoolean: false },
      { url: PATIENT_ROLE_TYPE_EXT_URL },
    ]);
  });

  test('the getters of an empty patient return their defaults', () => {
    const patient = new Patient({});
    // The null here and the false below come from the `absent` option of each property, while
    // `trelVo` has none and gives undefined.
    expect(patient.testingFrequency).toBeNull();
    expect(patient.isLocationDiariesActivated).toBe(false);
    expect(patient.isTrelvo()).toBeUndefined();
    expect(patient.isActive).toBe(true);
    // Without a name, `display` falls back to the email, which is null for a patient without
    // contacts.
    expect(patient.display).toBeNull();
    expect(patient.postalAddressText).toBe('');
  });

  test('residency reads the country that is nested in the citizenship extension', () => {
    // The country sits two levels down: the outer extension holds an inner one with the URL
    // 'code', and its first coding gives the display text.
    const valueCodeableConcept = { coding: [{ display: 'Velmora' }] };
    const extension = [
      { url: PATIENT_CITIZENSHIP_EXT_URL, extension: [{ url: 'code', valueCodeableConcept }] },
    ];
    expect(new Patient({ extension }).residency).toBe('Velmora');
  });
});

test('givenName and familyName change the first entry of `name`, or create one', () => {
  // The second given name and the second entry must survive, which shows that the setters replace
  // one value and not the whole name.
  const patient = new Patient({ name: [{ given: ['A', 'Maria'] }, { use: 'old' }] });
  patient.givenName = 'Anna';
  patient.familyName = 'Moreau';
  expect(patient.resource.name).toEqual([
    { given: ['Anna', 'Maria'], family: 'Moreau' },
    { use: 'old' },
  ]);

  const nameless = new Patient({});
  // Setting the family name has to create the list first. The new entry has no `use`, so it is
  // then found as the official name.
  nameless.familyName = 'Moreau';
  expect(nameless.display).toBe('Moreau');
});

// 'past' is ruled out as old and 'mail' as postal, so 'both' is the current address. The permanent
// one must be physical or have no type, which skips 'both' and leaves 'home'.
test('the address getters choose an address by its use and type', () => {
  const address = [
    { city: 'past', use: 'old' },
    { city: 'mail', type: 'postal' },
    { city: 'both', type: 'both' },
    { city: 'home' },
  ];
  const patient = new Patient({ address });
  expect(patient.previousAddress?.city).toBe('past');
  expect(patient.postalAddressText).toBe('mail');
  expect(patient.currentAddressText).toBe('both');
  expect(patient.permanentAddress?.city).toBe('home');
});

// A stored value has the form region|number in lower case. The unknown region 'zz' is reported as
// null while its number is still returned, and 'none' has neither part.
test.each([
  { PHN: 'EV|9A', stored: 'ev|9a', region: 'ev', number: '9a', none: false },
  { PHN: 'zz|1', stored: 'zz|1', region: null, number: '1', none: false },
  { PHN: 'None', stored: 'none', region: null, number: null, none: true },
  { PHN: null, stored: null, region: null, number: null, none: false },
])('the health card $PHN is stored as $stored', ({ PHN, stored, region, number, none }) => {
  const patient = new Patient({});
  patient.PHN = PHN;
  expect(patient.PHN).toBe(stored);
  expect(patient.healthCardProvince).toBe(region);
  expect(patient.healthCardNumber).toBe(number);
  expect(patient.isHealthCardNone).toBe(none);
});

test('addLink ignores a second link with the same reference and type', () => {
  const patient = new Patient({});
  const link = { other: { reference: 'Patient/2' }, type: 'seealso' };
  patient.addLink(link);
  // The extra `display` does not make this a new link, because just the reference and type are
  // compared. The next call differs in type and is kept.
  patient.addLink({ other: { reference: 'Patient/2', display: 'x' }, type: 'seealso' });
  patient.addLink({ ...link, type: 'refer' });
  expect(patient.link).toEqual([link, { ...link, type: 'refer' }]);
  // The type argument skips the earlier 'seealso' link to the same patient. The reference may be
  // given as an object or as a string.
  expect(patient.findFirstLink({ resourceType: 'Patient', id: '2' }, 'refer')?.type).toBe('refer');
  expect(patient.findFirstLink('Patient/3')).toBeUndefined();
});

test('addSchedule ignores a duplicate, and removeSchedule throws for a missing one', () => {
  // The unrelated extension must still be there after a schedule is added and removed.
  const patient = new Patient({ extension: [{ url: 'other' }] });
  patient.addSchedule({ reference: 'Schedule/1' });
  patient.addSchedule({ reference: 'Schedule/1', display: 'x' });
  expect(patient.assignedSchedules).toEqual([{ reference: 'Schedule/1' }]);

  patient.removeSchedule({ reference: 'Schedule/1' });
  expect(patient.resource.extension).toEqual([{ url: 'other' }]);
  expect(() => patient.removeSchedule({ reference: 'Schedule/1' })).toThrow(
    'Schedule to remove was not associated to the patient',
  );
});

test('removeGeneralPractitioner removes one practitioner, or returns null if it is missing', () => {
  const patient = new Patient({});
  const [one, two] = [{ reference: 'Practitioner/1' }, { reference: 'Practitioner/2' }];
  patient.addGeneralPractitioner(one).addGeneralPractitioner(two);
  // An equal but separate object is enough to find the entry. Success returns the patient itself
  // for chaining, and a second removal returns null.
  expect(patient.removeGeneralPractitioner({ reference: 'Practitioner/1' })).toBe(patient);
  expect(patient.generalPractitioner).toEqual([two]);
  expect(patient.removeGeneralPractitioner(one)).toBeNull();
});

test('getContactDescription shows the family relationship instead of "next of kin"', () => {
  const concept = (code: string, display: string) => ({ coding: [{ code, display }] });
  const phone = { system: 'phone', value: '911', rank: 1 };
  const contact = {
    name: { given: ['Luc'], family: 'Moreau' },
    relationship: [concept('N', 'Next-of-Kin'), concept('FTH', 'Father')],
    telecom: [phone],
  };
  expect(Patient.getContactDescription(contact)).toEqual({
    name: 'Luc Moreau',
    address: '',
    phone,
    phoneContacts: { preferred: phone, alternate: undefined },
    relationship: 'Father',
  });
  expect(Patient.getContactDescription(undefined)).toBeNull();
});

describe('copying personal data', () => {
  // Builds a health number identifier, the one kind that the copy is expected to replace in these
  // tests.
  const phn = (value: string) => ({ system: Identifier.phnIdentifier.system, value });
  const target: RawPatient = {
    resourceType: 'Patient',
    id: 'target',
    gender: 'male',
    birthDate: '1980-01-01',
    identifier: [phn('old'), { system: 'mrn', value: '1' }],
    telecom: [{ system: 'email', value: 'old@example.org' }],
  };
  // The empty gender must overwrite 'male', while the absent birth date must leave the target's
  // date alone. The 'mrn' value must not be copied.
  const source: RawPatient = {
    id: 'source',
    gender: '',
    name: [{ family: 'Moreau' }],
    identifier: [phn('EV|1'), { system: 'mrn', value: '2' }],
    telecom: [
      { system: 'email', value: 'new@example.org' },
      { system: 'phone', value: '911' },
    ],
  };

  test('syncToPatient copies personal data but not the id, and changes neither argument', () => {
    // Deep copies are taken before the call, so the last check can detect a change to nested data
    // as well.
    const [sourceBefore, targetBefore] = [structuredClone(source), structuredClone(target)];
    expect(Patient.syncToPatient(source, target)).toMatchObject({
      id: 'target',
      gender: '',
      birthDate: '1980-01-01',
      name: [{ family: 'Moreau' }],
      identifier: [{ system: 'mrn', value: '1' }, phn('ev|1')],
      telecom: [{ value: 'new@example.org' }, { value: '911' }],
    });
    expect([source, target]).toEqual([sourceBefore, targetBefore]);
  });

  test('syncToPatient returns the target when there is no source', () => {
    expect(Patient.syncToPatient(null, target)).toEqual(target);
    // A source of another type throws, although the source above passes without any
    // `resourceType`.
    expect(() => Patient.syncToPatient({ resourceType: 'Task' }, target)).toThrow(
      'expected a Patient, not a Task',
    );
  });
});
