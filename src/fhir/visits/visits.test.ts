/*
 * Exercises the FHIR wrappers for appointments, slots, schedules, encounters and locations by
 * setting values through their accessors and then looking at the plain `resource` behind them.
 * Most cases fix what happens around missing or repeated data: which entry of a list is replaced,
 * what is removed, and when a call throws. `patient` and `clinic` are shared by the cases as bare
 * references.
 */
import { expect, test } from 'vitest';
import { Appointment, Encounter, Location, PARTICIPANT_TYPE, Schedule, Slot } from '..';

const patient = { reference: 'Patient/p' };
const clinic = { reference: 'Location/l' };

test('createForSlot lists the subject before the location as participants', () => {
  const slot = new Slot({ id: 's', start: '2021-03-01T10:00:00Z', end: '2021-03-01T10:15:00Z' });
  // The subject is passed here as a string and below as a reference object. Both forms are
  // accepted, and the string comes back as `{ reference: 'Patient/p' }`.
  const appointment = Appointment.createForSlot(slot, 'Patient/p', clinic);
  expect(appointment.participantActors).toEqual([patient, clinic]);
  expect(appointment.subject).toMatchObject({ actor: patient, status: 'tentative' });
  expect(appointment.resource).toMatchObject({
    slot: [{ reference: 'Slot/s' }],
    supportingInformation: [],
    end: '2021-03-01T10:15:00Z',
  });
  expect(appointment.carePlanActivityStatus).toBe('scheduled');
  // The slot's times lie in 2021, so it has expired, while a slot without times never counts as
  // expired.
  expect([slot.isExpired, new Slot({}).isExpired]).toEqual([true, false]);
  // A slot without an id cannot be referred to, so no appointment is made for it.
  expect(() => Appointment.createForSlot(new Slot({}), patient)).toThrow("Can't make reference");
});

test('setSubject replaces every subject and keeps the order of the participants', () => {
  const earlier = { type: [PARTICIPANT_TYPE.subject], actor: { reference: 'Patient/old' } };
  const appointment = new Appointment({ participant: [earlier, { actor: clinic }, earlier] });
  appointment.setSubject(patient);
  expect(appointment.participantActors).toEqual([patient, clinic, patient]);
});

test.each([
  [60, '1 hour'],
  [90, '1.5 hours'],
  [0, '0 hours'],
  [undefined, undefined],
])('an appointment of %s minutes has the label "%s"', (minutesDuration, label) => {
  // The label is the minutes divided by 60, so 90 gives 1.5. Zero still gets a label, and only a
  // missing duration gives none.
  expect(new Appointment({ minutesDuration }).hoursDurationLabel).toBe(label);
});

test('setting the organisation of a schedule does not change its location', () => {
  const schedule = new Schedule({ actor: [] });
  schedule.organizationReference = undefined;
  // Clearing the organisation of an empty list drops `actor` altogether instead of leaving an
  // empty array.
  expect(schedule.resource).not.toHaveProperty('actor');
  schedule.organizationReference = { reference: 'Organization/a' };
  schedule.locationReference = clinic;
  schedule.organizationReference = { reference: 'Organization/b' };
  expect(schedule.resource.actor).toEqual([{ reference: 'Organization/b' }, clinic]);
  schedule.organizationReference = undefined;
  expect(schedule.resource.actor).toEqual([clinic]);
});

test('a slot stores repeatWeekDays as one comma-separated code', () => {
  const slot = new Slot({});
  slot.repeatWeekDays = ['monday', 'friday'];
  expect(slot.resource.extension?.[0]?.valueCode).toBe('monday,friday');
  expect(slot.repeatWeekDays).toEqual(['monday', 'friday']);
  slot.repeatWeekDays = [];
  expect([slot.resource.extension, slot.repeatWeekDays]).toEqual([[], []]);
});

test('an encounter can be checked out only once', () => {
  const location = new Location({ id: 'l' });
  // Each call reads `location` afresh, so the same function fails now and succeeds once the
  // organisation is set.
  const checkIn = () => Encounter.buildLocationDiariesCheckIn(patient, location, 'nine');
  expect(checkIn).toThrow('Location must have a managingOrganization');

  location.managingOrganization = { reference: 'Organization/o' };
  const stay = checkIn();
  stay.checkOut('ten');
  expect(() => stay.checkOut('eleven')).toThrow('This encounter is already checked out');
  const period = { start: 'nine', end: 'ten' };
  expect(stay.resource).toMatchObject({
    status: 'finished',
    period,
    location: [{ location: clinic, status: 'completed', period }],
  });

  // A resource with no status, period or location can be checked out too.
  const bare = new Encounter({});
  bare.checkOut('ten');
  expect(bare.endTime).toBe('ten');
});
