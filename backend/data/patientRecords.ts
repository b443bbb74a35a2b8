/*
 * Sample immunizations and medication statements, built from a shared base for each kind of
 * resource. Each entry spreads its base and adds what differs, including its own id.
 */
import type { Resource } from '../searchReply';

/** A device's patient has a random id, so the samples belong to every patient. */
export const EVERY_PATIENT = 'Patient/*';

const everyPatient = { reference: EVERY_PATIENT };

/**
 * The same words serve as the coding's `display` and as the `text` of the whole concept.
 */
const concept = (code: string, display: string) => ({ coding: [{ code, display }], text: display });

const immunization = {
  resourceType: 'Immunization',
  patient: everyPatient,
  status: 'completed',
  notGiven: false,
  primarySource: true,
};

export const immunizations: Resource[] = [
  {
    ...immunization,
    id: 'tdap',
    vaccineCode: concept('115', 'Tdap'),
    date: '2019-05-14',
    lotNumber: 'C5521AA',
  },
  { ...immunization, id: 'mmr', vaccineCode: concept('03', 'MMR'), date: '2008-09' },
];

const statement = {
  resourceType: 'MedicationStatement',
  subject: everyPatient,
  status: 'active',
  taken: 'y',
};

/**
 * `milligrams` is the strength of one tablet, and the rate is fixed at one tablet. `repeat` says
 * how often: alendronate is 70 mg once a week, levothyroxine 0.05 mg once a day.
 */
const oralTablet = (milligrams: number, repeat: object) => ({
  route: concept('Oral', 'Oral'),
  doseAndRate: [
    { doseQuantity: { value: milligrams, code: 'mg' }, rateQuantity: { value: 1, code: 'tablet' } },
  ],
  timing: { repeat },
});

/**
 * Dates may be partial, as FHIR allows: `2017-11` names only a month.
 */
export const medicationStatements: Resource[] = [
  {
    ...statement,
    id: 'alendronate',
    medicationCodeableConcept: concept('PC003', 'Alendronate'),
    effectivePeriod: { start: '2020-02-10' },
    dosage: [oralTablet(70, { frequency: 1, period: 1, periodUnit: 'wk' })],
  },
  {
    ...statement,
    id: 'levothyroxine',
    medicationCodeableConcept: concept('PC005', 'Levothyroxine'),
    effectivePeriod: { start: '2017-11' },
    dosage: [oralTablet(0.05, { frequency: 1, period: 1, periodUnit: 'd' })],
  },
];
