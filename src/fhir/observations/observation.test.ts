/*
 * Checks how observations are classified, when they are in effect, and that the builders and
 * getters agree on where a value is stored. Several tests build a raw resource with a static
 * method and read it back through a new Observation, so a change to one side alone makes them
 * fail.
 */
import { expect, test } from 'vitest';
import { OBSERVATION_REPORTED_BY_EXT_URL, Observation } from '..';

const concept = (code: string) => ({ coding: [{ code }] });

// The interpretation decides first and the test code second. "roche" is a device without a
// specimen, so it matches no rapid test code. PRESPOS is missing from the results that isCovidTest
// accepts, which makes isPcr false despite the PCR code.
test.each([
  { result: 'POS', code: 'PCR', is: 'isCarnWellTest isCovidTest isPcr' },
  { result: 'INV', code: 'nasal-roche', is: 'isCarnWellTest isCovidTest isRapidTest' },
  { result: 'NEG', code: 'roche', is: 'isCarnWellTest isCovidTest' },
  { result: 'PRESPOS', code: 'PCR', is: 'isCarnWellTest' },
  { result: 'HIGH', code: 'PCR', is: '' },
])('Observation getters that return true for $code with $result: $is', ({ result, code, is }) => {
  const observation = new Observation({ code: concept(code), interpretation: concept(result) });
  const kinds = ['isCarnWellTest', 'isCovidTest', 'isPcr', 'isRapidTest'] as const;
  expect(kinds.filter((kind) => observation[kind]).join(' ')).toBe(is);
});

// Seconds are dropped on both sides. 10:00:00 therefore counts although the period starts 30
// seconds later, and 11:00:05 does not although the period ends at 11:00:10.
test.each([
  ['09:59:59', false],
  ['10:00:00', true],
  ['10:59:59', true],
  ['11:00:05', false],
])('at %s, isInEffect is %s for an observation from 10:00:30 to 11:00:10', (time, isInEffect) => {
  const effectivePeriod = { start: '2021-03-01T10:00:30Z', end: '2021-03-01T11:00:10Z' };
  expect(new Observation({ effectivePeriod }).isInEffect(new Date(`2021-03-01T${time}Z`))).toBe(
    isInEffect,
  );
});

test('a rapid test is displayed as specimen and device, an unknown specimen by its code', () => {
  // 18 pairs of specimen and device plus one PCR code.
  expect(Observation.getCovidTestCodes()).toHaveLength(19);
  // The index pins the order of the list, in which the devices vary faster than the specimens.
  expect(Observation.allRapidTestCodes[15]).toEqual({
    code: 'nasal-bd-veritor',
    display: 'Nasal: BD Veritor SARS-CoV2 Assay',
  });
  expect(Observation.buildRapidTestCodeDisplay('saliva', 'id-now')).toBe('saliva: ID Now');
  expect(Observation.buildRapidTestCode('nasal')).toBeNull();
});

test('buildTrelvoManager lists only the manager as performer when there is no organisation', () => {
  const raw = Observation.buildTrelvoManager(
    { resourceType: 'Patient', id: 'p' },
    'RelatedPerson/m',
    'direct',
  );
  expect(raw.performer).toEqual([{ reference: 'RelatedPerson/m' }]);
  expect(new Observation(raw).performerManager).toEqual({ reference: 'RelatedPerson/m' });
  // Without the manager code the same performer is not taken for a manager, and the result is null
  // rather than undefined.
  expect(new Observation({ performer: raw.performer }).performerManager).toBeNull();
});

test('categoryReference returns the reference that buildTrelvoCategory stored', () => {
  const raw = Observation.buildTrelvoCategory('Patient/p', {
    reference: 'TrelvoCategory/c',
    display: 'Night shift',
  });
  expect(new Observation(raw).categoryReference).toBe('TrelvoCategory/c');
  expect(new Observation(raw).category?.text).toBe('Night shift');
});

test('buildJZCObservation stores the photo, and reportedBy can also be read from a coding', () => {
  const photo = { reference: 'DocumentReference/d' };
  // The omitted performer falls back to the subject, and the photo is stored as a "derived-from"
  // entry.
  const record = Observation.buildJZCObservation(
    { reference: 'Patient/p' },
    concept('NEG'),
    'selfReported',
    '2021-03-01',
    { code: 'PCR' },
    undefined,
    photo,
  );
  // Neither entry may appear among the photos: the first has the wrong relation, the second points
  // to another resource type.
  record.resource.related?.push(
    { type: 'replaces', target: photo },
    { type: 'derived-from', target: { reference: 'Media/m' } },
  );
  expect(record.photoReferences).toEqual([photo]);
  expect(record.reportedBy).toBe('selfReported');

  // The setter writes a string, so the coding form has to be built by hand.
  const extension = [
    { url: OBSERVATION_REPORTED_BY_EXT_URL, valueCoding: { code: 'adminReported' } },
  ];
  expect(new Observation({ extension }).reportedBy).toBe('adminReported');
});
