/*
 * Checks the values derived from dosages: reminder times, days left and display texts of
 * prescriptions and medication statements. The tables hold the edge cases, such as unusable
 * periods, a missing unit and a dosage that matches several display rules at once.
 */
import { DateTime } from 'luxon';
import { expect, test } from 'vitest';
import {
  MedicationRequest,
  MedicationStatement,
  type RawDosage,
  type RawTiming,
  timingCodes,
} from '..';

/**
 * Builds a prescription with one dosage. `repeat` is spread last, so a boundsPeriod in it would
 * replace the given start.
 */
const request = (start: string, repeat: RawTiming['repeat']) =>
  new MedicationRequest({
    dosageInstruction: [{ timing: { repeat: { boundsPeriod: { start }, ...repeat } } }],
  });

// The start has no offset, so it is parsed and printed in the same local zone. In the first row
// the dose after 02:00 falls exactly on the limit of 08:00 and is left out. The last three rows
// have no usable interval and keep the start alone.
test.each([
  { start: '08:00', period: 6, periodUnit: 'h', times: '08:00 14:00 20:00 02:00' },
  { start: '08:30', period: 8, periodUnit: 'h', times: '08:30 16:30 00:30' },
  // The schedule ends at 08:00 on the next day, so it has no reminder at 08:10.
  { start: '08:30', period: 710, periodUnit: 'min', times: '08:30 20:20' },
  { start: '08:00', period: 0, periodUnit: 'h', times: '08:00' },
  { start: '08:00', period: -1, periodUnit: 'h', times: '08:00' },
  { start: '08:00', period: 6, periodUnit: undefined, times: '08:00' },
])('reminders every $period $periodUnit from $start are $times', ({ start, times, ...repeat }) => {
  const { reminderSchedule } = request(`2021-03-01T${start}`, repeat);
  expect(reminderSchedule.map((time) => time.toFormat('HH:mm')).join(' ')).toBe(times);
});

// The ends lie 3 hours ahead, 118 hours ahead, 10 hours back and 50 hours back, the last because
// without a unit the end equals the start. They are hours away from a full day, so the moments
// that pass during the test don't change the rounded result.
test.each([
  { duration: 53, durationUnit: 'h', daysLeft: 1 },
  { duration: 1, durationUnit: 'wk', daysLeft: 5 },
  { duration: 40, durationUnit: 'h', daysLeft: 0 },
  { duration: 9, durationUnit: undefined, daysLeft: -2 },
])(
  'a prescription for $duration $durationUnit, begun 50 hours ago, has $daysLeft days left',
  ({ daysLeft, ...repeat }) => {
    // toBe tells -0 from 0, so the 40 hour row also checks that daysLeft never returns -0.
    expect(request(DateTime.now().minus({ hours: 50 }).toISO(), repeat).daysLeft).toBe(daysLeft);
  },
);

test('a prescription is marked "(as needed)", also without a medication name', () => {
  expect(new MedicationRequest({}).display).toBe('');
  expect(new MedicationRequest({ dosageInstruction: [{ asNeededBoolean: true }] }).display).toBe(
    ' (as needed)',
  );
});

// The first row has a timing code as well and shows that "As needed" comes first. The last lacks a
// frequency, so no sentence can be formed.
test.each<[RawDosage, string | undefined]>([
  [{ asNeededBoolean: true, timing: { code: timingCodes.bid } }, 'As needed'],
  [{ timing: { code: timingCodes.qd } }, 'Daily'],
  [{ timing: { repeat: { frequency: 1, period: 8, periodUnit: 'h' } } }, '1 time per 8 hours'],
  [{ timing: { repeat: { frequency: 2, period: 1, periodUnit: 'd' } } }, '2 times per 1 days'],
  [{ timing: { repeat: { period: 1, periodUnit: 'd' } } }, undefined],
])('timingDisplay of a medication with the dosage %j is "%s"', (dosage, display) => {
  expect(new MedicationStatement({ dosage: [dosage] }).timingDisplay).toBe(display);
});

test('MedicationStatement keeps the latest note and dosage, and removes an empty end date', () => {
  const statement = new MedicationStatement({
    note: [{ text: 'Old' }],
    dosage: [{}],
    effectivePeriod: { start: '2020-01', end: '2021-01' },
  });
  statement.addNote({ text: 'New' });
  statement.addDosage({
    doseAndRate: [{ doseQuantity: { value: 5, code: 'mg', unit: 'milligram' } }],
  });
  // An empty end must remove the key and leave the start alone. toStrictEqual is needed for this,
  // since toEqual would also accept `end: undefined`.
  statement.effectiveEndDate = '';
  expect(statement.notes).toEqual([{ text: 'New' }]);
  expect([statement.doseDisplay, statement.rateDisplay]).toEqual(['5 mg', null]);
  expect(statement.resource.effectivePeriod).toStrictEqual({ start: '2020-01' });
});
