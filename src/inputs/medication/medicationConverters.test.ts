/*
 * Checks the dosage and statement converters on plain data. The first two tables cover how a
 * strength is split and how a timing survives loading and saving. The statement tests load a
 * stored statement, lay changes over the form values and apply them, to show that an edit touches
 * nothing else.
 */
import { expect, test } from 'vitest';
import type { RawMedicationStatement, RawTiming } from '@/fhir';
import { MedicationDosageConverter } from './medicationDosageConverter';
import { MedicationStatementConverter } from './medicationStatementConverter';

// The comma groups thousands in "1,000 mg" but is a decimal mark in "0,125 mg". A text without a
// leading number, such as "forte", becomes a code with no value.
test.each([
  ['200 mg', { value: 200, code: 'mg' }],
  ['2.5mg', { value: 2.5, code: 'mg' }],
  ['0.5 mg/mL', { value: 0.5, code: 'mg/mL' }],
  ['1,000 mg', { value: 1000, code: 'mg' }],
  ['0,125 mg', { value: 0.125, code: 'mg' }],
  ['5 mg/325 mg', { value: 5, code: 'mg/325 mg' }],
  ['forte', { code: 'forte' }],
])('doseToFhir converts the strength "%s" to %j', (value, quantity) => {
  expect(MedicationDosageConverter.doseToFhir({ value })).toEqual(quantity);
});

// The last element is the expected count, left out where the frequency has none. The "stored"
// cases lie close to the timings that the form can express, such as twice in 8 hours, and must
// come back whole.
test.each<[RawTiming, string, string?]>([
  [{ repeat: { period: 1, periodUnit: 'd', frequency: 3 } }, 'nTimesDaily', '3'],
  [{ repeat: { period: 8, periodUnit: 'h', frequency: 1 } }, 'oncePerNHours', '8'],
  [{ code: { text: 'daily', coding: [{ code: 'qd', display: 'Daily' }] } }, 'qd'],
  [{ repeat: { period: 1, periodUnit: 'wk', frequency: 1 } }, 'stored'],
  [{ repeat: { period: 3, periodUnit: 'd', frequency: 2 } }, 'stored'],
  [{ repeat: { period: 8, periodUnit: 'h', frequency: 2 } }, 'stored'],
  [{ code: { coding: [{ code: 'bed' }] } }, 'stored'],
])('the timing %j loads as frequency %s and is saved unchanged', (timing, frequency, count) => {
  // The converter gets a clone, so that if it changed its input, the expected timing would not
  // change with it.
  const value = MedicationDosageConverter.fromFhir({ timing: structuredClone(timing) }) ?? {};
  expect([value.frequency?.value, value.frequencyUnit?.value]).toEqual([frequency, count]);
  expect(MedicationDosageConverter.toFhir(value)).toEqual({ timing });
});

/**
 * A function, so that each call gives fresh data. The second coding, note and dosage, the unit
 * system and the time in the end date are details that an edit could easily lose.
 */
const stored = (): RawMedicationStatement => ({
  resourceType: 'MedicationStatement',
  id: '7',
  status: 'completed',
  medicationCodeableConcept: { coding: [{ code: 'a', display: 'A' }, { code: 'other' }] },
  effectivePeriod: { start: '2020-02-10', end: '2021-03-31T23:30:00-05:00' },
  note: [{ text: 'First' }, { text: 'Second' }],
  dosage: [
    {
      asNeededBoolean: true,
      doseAndRate: [
        {
          doseQuantity: { value: 5, code: 'mg', system: 'ucum' },
          rateQuantity: { value: 1, code: 'tablet' },
        },
      ],
    },
    { text: 'Double when ill' },
  ],
});

/**
 * Imitates the form: the loaded values with the user's changes laid over them.
 */
const edit = (changes: object) =>
  MedicationStatementConverter.applyChanges(stored(), {
    ...MedicationStatementConverter.fromFhir(stored()),
    ...changes,
  });

test('MedicationStatementConverter changes only the edited fields of a stored statement', () => {
  // Saving without an edit must give back the same statement, including the time and zone of the
  // end date.
  expect(edit({})).toEqual(stored());
  const changes = {
    medicationIsActive: true,
    notes: '',
    frequency: { value: 'bid' },
    rate: { value: '2', code: 'tablet' },
  };
  // An active medication loses its end date, and empty notes remove only the first note. The new
  // timing replaces the as-needed flag, which toEqual accepts as undefined. The strength was not
  // edited, so it keeps its system.
  expect(edit(changes)).toEqual({
    ...stored(),
    effectivePeriod: { start: '2020-02-10' },
    note: [{ text: 'Second' }],
    dosage: [
      {
        timing: {
          code: { text: 'Twice daily', coding: [{ code: 'bid', display: 'Twice daily' }] },
        },
        doseAndRate: [
          {
            doseQuantity: { value: 5, code: 'mg', system: 'ucum' },
            rateQuantity: { value: 2, code: 'tablet' },
          },
        ],
      },
      { text: 'Double when ill' },
    ],
  });
});

test('MedicationStatementConverter keeps the id but drops the old dosages when the drug changes', () => {
  // With the dose set to null the saved rate is not written either, as the converter needs both.
  // The frequency still reads as needed, so the flag remains.
  const { id, dosage } = edit({ medicationName: { value: 'b', label: 'B' }, dose: null });
  expect({ id, dosage }).toEqual({ id: '7', dosage: [{ asNeededBoolean: true }] });
});
