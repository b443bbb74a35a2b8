/*
 * Checks how care plans are built and how the wrapper reads and changes archive flags, activities
 * and the stage. Most expectations use the wrapper's properties. Those on `carePlan.resource`
 * check the raw data, where a missing key and an empty array differ.
 */
import { describe, expect, test } from 'vitest';
import {
  CAREPLAN_ARCHIVED_EXT_URL,
  CarePlan,
  PLANDEFINITION_BANNER_IMAGE_EXT_URL,
  PLANDEFINITION_COMPOSITION_EXT_URL,
  PlanDefinition,
} from '../index';

const patient = { resourceType: 'Patient', id: '1', name: [{ given: ['Ada'], family: 'Roy' }] };
const composition = { reference: 'Composition/1' };
const bannerImage = { reference: 'Media/1' };
/**
 * The banner is stored under the PlanDefinition constant, while buildCarePlan looks it up under
 * the CarePlan one. The bannerImage check therefore fails if the two URLs ever differ.
 */
const plan = {
  resourceType: 'PlanDefinition',
  id: 'p',
  title: 'Fever',
  type: { coding: [{ code: 'com.pellmar.codes.plandefinition.types.trelvo' }] },
  extension: [
    { url: PLANDEFINITION_COMPOSITION_EXT_URL, valueReference: composition },
    { url: PLANDEFINITION_BANNER_IMAGE_EXT_URL, valueReference: bannerImage },
  ],
};

describe('new care plans', () => {
  test.each([
    { from: 'a raw PlanDefinition', planDefinition: plan },
    { from: 'a PlanDefinition wrapper', planDefinition: new PlanDefinition(plan) },
  ])('CarePlan.build copies the data of a patient and $from', ({ planDefinition }) => {
    // No group id is passed, so groupId falls back to the id 'c'.
    const carePlan = CarePlan.build(patient, null, null, planDefinition, 'c');
    expect(carePlan).toBeInstanceOf(CarePlan);
    expect(carePlan.isTrelvoCarePlan()).toBe(true);
    expect(carePlan).toMatchObject({
      id: 'c',
      groupId: 'c',
      subject: { reference: 'Patient/1', display: 'Ada Roy' },
      intent: 'plan',
      status: 'active',
      state: 'invited',
      definition: [{ reference: 'PlanDefinition/p', display: 'Fever' }],
      planDefinitionId: 'p',
      title: 'Fever',
      supportingInfo: [composition],
      bannerImage,
      needsDetails: false,
      selfSignup: false,
      author: null,
    });
    // The start is the current time, so only its format can be checked.
    expect(carePlan.period?.start).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/);
  });

  test('CarePlan.build ignores empty options', () => {
    // The empty registrationCode must not be written, which selfSignup: false confirms below.
    const options = {
      needsDetails: true,
      appointmentDate: '2021-05-03',
      registrationCode: '',
      initialStatus: 'draft',
    } as const;
    const carePlan = CarePlan.build(null, null, 'Practitioner/1', null, undefined, 'g', options);
    expect(carePlan).toMatchObject({
      groupId: 'g',
      status: 'draft',
      needsDetails: true,
      appointmentDate: '2021-05-03',
      selfSignup: false,
      author: { reference: 'Practitioner/1' },
    });
    // The `definition` getter returns an empty array for a missing field, so only the raw resource
    // shows that the key was left out.
    expect(carePlan.resource).not.toHaveProperty('definition');
    expect(carePlan.resource).not.toHaveProperty('subject');
  });
});

test('a care plan is archived for each role separately', () => {
  // The value is the string 'true', not a boolean. isArchived compares strictly with `true`, so
  // the doctor doesn't count as archived.
  const carePlan = new CarePlan({
    extension: [{ url: `${CAREPLAN_ARCHIVED_EXT_URL}/doctor`, valueString: 'true' }],
  });
  expect(carePlan.isArchived('doctor')).toBe(false);
  carePlan.setArchived('moa', true);
  expect(carePlan.isArchived('moa')).toBe(true);
  carePlan.setArchived('moa', false);
  expect(carePlan.isArchived('moa')).toBe(false);
  // The doctor's extension still has the archive URL, so the first call removes it and returns
  // true. The second finds nothing left to remove.
  expect(carePlan.clearArchived()).toBe(true);
  expect(carePlan.clearArchived()).toBe(false);
});

test('setActivityByCode replaces only the activity with the same code and text', () => {
  const { milestone } = CarePlan.activityCodes;
  const on = (text: string, date: string) => ({
    detail: { code: { ...milestone, text }, scheduledTiming: { event: [date] } },
  });
  const carePlan = new CarePlan({});
  carePlan.setActivityByCode(milestone, on('expected-dd', '2021-05-01'), 'expected-dd');
  carePlan.setActivityByCode(milestone, on('actual-dd', '2021-05-02'), 'actual-dd');
  // This has the code and text of the first activity, so it replaces that one at index 0 and the
  // list stays at two.
  carePlan.setActivityByCode(milestone, on('expected-dd', '2021-05-03'), 'expected-dd');
  expect(carePlan.activity).toHaveLength(2);
  expect(carePlan.expectedDeliveryDate).toBe('2021-05-03');
  expect(carePlan.actualDeliveryDate).toBe('2021-05-02');
  // Milestones have another code than appointments, so they never supply an appointment date.
  expect(carePlan.appointmentDate).toBeUndefined();
});

test('lastAppointmentActivityTiming is the latest appointment that is not cancelled', () => {
  const carePlan = new CarePlan({});
  const clinic = (id: number) => ({ reference: `Appointment/${id}` });
  // 09:00 at -07:00 is 16:00 UTC, later than the 12:00 UTC of the second clinic, although it sorts
  // first as text. The differing references keep the three appointments from replacing one
  // another.
  carePlan.setActivityAppointmentDate('2021-05-03T09:00:00-07:00', clinic(1));
  carePlan.setActivityAppointmentDate('2021-05-03T12:00:00Z', clinic(2));
  carePlan.setActivityAppointmentDate('2021-06-01T12:00:00Z', clinic(3), 'cancelled');
  expect(carePlan.lastAppointmentActivityTiming?.reference).toEqual(clinic(1));
  expect(new CarePlan({}).lastAppointmentActivityTiming).toBeUndefined();
});

test('setting an empty stage on a care plan removes the stage extension', () => {
  const carePlan = new CarePlan({});
  carePlan.stage = 'pre-op';
  expect(carePlan.stageDisplay).toBe('Pre-Op');
  carePlan.stage = '';
  // Removing the last extension leaves an empty array, not a missing field.
  expect(carePlan.resource.extension).toEqual([]);
  expect(carePlan.stageDisplay).toBe('Unknown');
});
