/*
 * Checks facts at two levels: what a single fact yields as its comparable value, id and converted
 * quantity, and how a collection of them is searched, reduced by date and rid of unreadable
 * records. A search returns a collection again, so it chains with `latest` or `earliest` and ends
 * in `value`, which gives a bare value for one remaining fact and a list for several. The helpers
 * fill in just the fields that a case needs, so the cases also show that the other fields may be
 * missing.
 */
import { createHash } from 'node:crypto';
import { DateTime } from 'luxon';
import { expect, test, vi } from 'vitest';
import { Fact, Facts, type RawFact } from '.';

const holding = (value: unknown, type?: string) => new Fact({ data: { value, type } });

// Wrappers are peeled off one after another: a list of one element gives its element, then
// `value`, then `code`, so `[{ value: { code: 'a' } }]` ends as 'a'. A score of 0 still wins over
// a code, a code that is itself a list stays whole, and a null `value` gives undefined instead of
// falling back to the code.
test.each<[unknown, unknown]>([
  [{ code: 'a', display: 'A' }, 'a'],
  [{ value: 38.5, unit: 'C' }, 38.5],
  [[{ value: { code: 'a' } }], 'a'],
  [{ score: 0, code: [{ code: 'tag' }] }, 0],
  [{ code: [{ code: 'tag' }] }, [{ code: 'tag' }]],
  [
    ['a', 'b'],
    ['a', 'b'],
  ],
  [{ value: null, code: 'a' }, undefined],
  [false, false],
  [null, undefined],
])('a fact with the value %j is compared as %j', (data, value) => {
  expect(holding(data).value).toEqual(value);
});

// Letter case is ignored for text, and a boolean matches its spelled-out form, but the number 1
// does not match the string '1'. Lists have to agree in order too.
test.each([
  { value: true, is: 'TRUE', equal: true },
  { value: 'yes', is: 'Yes', equal: true },
  { value: ['a', 'b'], is: ['a', 'b'], equal: true },
  { value: ['a', 'b'], is: ['b', 'a'], equal: false },
  { value: 1, is: '1', equal: false },
])('Fact.is($is) of the value $value returns $equal', ({ value, is, equal }) => {
  expect(holding(value).is(is)).toBe(equal);
});

// Two strings are compared alphabetically, so '9' is above '38', while the number 38 as limit
// turns '9' into 9, which is below it. 'warm' and undefined become NaN, for which every comparison
// is false.
test.each([
  { value: 39, limit: '38.5', above: true },
  { value: '9', limit: '38', above: true },
  { value: '9', limit: 38, above: false },
  { value: 'warm', limit: 38, above: false },
  { value: undefined, limit: 0, above: false },
])('Fact.gt($limit) of the value $value returns $above', ({ value, limit, above }) => {
  expect(holding(value).gt(limit)).toBe(above);
});

test('the id of a fact is a hash of its source, data, subject and response', () => {
  const fact = new Fact({ source: 'S', linkId: 'l', data: { type: 'Integer', value: 1 } });
  // The four parts are joined by hyphens, and the missing subject and response leave the two at
  // the end. The value comes before the type although the fact was built the other way round, and
  // the link id is not part of the text.
  const text = '"S"-{"value":1,"type":"Integer"}--';
  expect(fact.toFact().id).toBe(createHash('sha256').update(text).digest('hex'));
});

test.each([
  { quantity: { value: 2, unit: 'per month' }, unit: '1/d', value: 2 / 30.436875 },
  { quantity: { value: 2, unit: 'Months' }, unit: 'd', value: 2 * 30.436875 },
  { quantity: { value: 3, unit: 'Weeks' }, unit: 'Days', value: 21 },
  { quantity: { value: 0, unit: 'kg' }, unit: 'g', value: 0 },
  { quantity: { value: 38.5, unit: 'C' }, unit: 'tempF', value: 101.3 },
  { quantity: { value: 150, unit: 'lbs' }, unit: 'kg', value: 68.0389 },
])('toUnits($unit) of $quantity.value $quantity.unit is $value', ({ quantity, unit, value }) => {
  const facts = new Facts([holding(quantity, 'Quantity')]);
  expect(facts.toUnits(unit).value()).toBeCloseTo(value, 3);
  // `toUnits` returns converted copies and leaves the original facts unchanged.
  expect(facts.value()).toBe(quantity.value);
});

// The limit itself is the critical case: 38 °C has to arrive as exactly 100.4, or `gte` fails by a
// rounding error. 37.99 °C is 100.382 °F and stays below.
test.each([
  { celsius: 38, isFever: true },
  { celsius: 37.99, isFever: false },
])('$celsius °C is a fever of 100.4 °F or more: $isFever', ({ celsius, isFever }) => {
  const fact = holding({ value: celsius, unit: 'C' });
  expect(fact.toUnits('tempF').gte(100.4)).toBe(isFever);
});

// An empty string is no number, 5 has no unit and 'no' has neither, so each is refused with the
// same message.
test.each([{ value: '', unit: 'kg' }, { value: 5 }, 'no'])('toUnits rejects %j', (value) => {
  expect(() => holding(value).toUnits('g')).toThrow('Cannot convert fact without units');
});

/**
 * The fields are spread last, so a case can replace the default value or date. The day must have
 * one digit because the date puts a 0 in front of it.
 */
const onDay = (day: number, fields: RawFact): RawFact => ({
  assertedDate: `2021-05-0${day}T08:00:00Z`,
  data: { value: day },
  ...fields,
});

// Facts with the same link id compete and one of them remains; facts without any link id compete
// as one group, which is why the last two cases end in a single value. Results run from new to old
// for `latest` (3, 2) and from old to new for `earliest` (1, 2). An undated fact takes its place
// by import date, here day 2, between the other two.
test.each<{ name: string; facts: RawFact[]; latest: unknown; earliest: unknown }>([
  {
    name: 'one fact for each question',
    facts: [onDay(1, { linkId: 'a' }), onDay(3, { linkId: 'a' }), onDay(2, { linkId: 'b' })],
    latest: [3, 2],
    earliest: [1, 2],
  },
  {
    name: 'facts of equal date by import date',
    facts: [
      onDay(1, { importedDate: '2021-05-02T08:00:00Z', data: { value: 'late' } }),
      onDay(1, { importedDate: '2021-05-01T08:00:00Z', data: { value: 'early' } }),
    ],
    latest: 'late',
    earliest: 'early',
  },
  {
    name: 'undated facts by import date',
    facts: [
      onDay(1, {}),
      { importedDate: '2021-05-02T08:00:00Z', data: { value: 'undated' } },
      onDay(3, {}),
    ],
    latest: 3,
    earliest: 1,
  },
])('Facts.latest and Facts.earliest select and sort $name', ({ facts, latest, earliest }) => {
  expect(new Facts(facts).latest().value()).toEqual(latest);
  expect(new Facts(facts).earliest().value()).toEqual(earliest);
});

/**
 * The sync id is there twice so that the search by it proves that a fact is returned once, however
 * many of its codes match.
 */
const fever: RawFact = {
  source: 'S',
  linkId: 'Fever',
  syncId: [{ code: 'sync' }, { code: 'sync' }],
  snomed: [{ code: '386661006', display: 'Fever' }],
  pellCode: [{ code: 'F02', display: 'High temperature' }],
  pellGroup: [{ code: 'G1' }],
  description: { en: 'Fever' },
  questionText: { en: 'Do you have one?' },
  questionnaireResponse: { reference: 'QuestionnaireResponse/1' },
  data: { value: true, type: 'Boolean' },
};

// Link ids and Pell codes match in any letter case, Pell group codes only as written. The text
// search runs over description and question joined without a space, hence 'feverdo you'.
test.each<[string, (facts: Facts) => Facts, number]>([
  ['source', (facts) => facts.bySource('S'), 1],
  ['link id in any letter case', (facts) => facts.byLinkId('fEVER'), 1],
  ['sync id', (facts) => facts.bySyncId('sync'), 1],
  ['any of several sync ids', (facts) => facts.bySyncIds([{ code: 'x' }, { code: 'sync' }]), 1],
  ['Pell code in any letter case', (facts) => facts.byPell('f02'), 1],
  ['Pell group code in another letter case', (facts) => facts.byPellGroup('g1'), 0],
  ['SNOMED and Pell code', (facts) => facts.bySnomedPell('386661006', 'f02'), 1],
  ['SNOMED code and a wrong Pell code', (facts) => facts.bySnomedPell('386661006', 'F03'), 0],
  ['part of a Pell term', (facts) => facts.byPellTerm('TEMP'), 1],
  ['text across description and question', (facts) => facts.byText('feverdo you'), 1],
  ['type', (facts) => facts.byType('boolean'), 1],
  ['missing type', (facts) => facts.byType(''), 1],
  [
    'response',
    (facts) => facts.byQuestionnaireResponse({ reference: 'QuestionnaireResponse/1' }),
    1,
  ],
  ['missing codes', (facts) => facts.withoutCoding(), 1],
])('a search of Facts by %s returns only the matching facts', (_, search, count) => {
  // The second fact has neither codes nor a type, so it is the one hit for the two searches for
  // something missing and must stay out of the others.
  expect(search(new Facts([fever, { data: { value: 1 } }]))).toHaveLength(count);
});

test('a search finds facts that were added after an earlier search', () => {
  const facts = new Facts([fever]);
  // This search has to come first: a lookup kept from it would miss the fact pushed afterwards.
  expect(facts.bySyncId('other')).toHaveLength(0);
  facts.push(new Fact({ syncId: [{ code: 'other' }] }));
  expect(facts.bySyncId('other')).toHaveLength(1);
});

test('with setRequire(true), a search without results throws an error that names the search', () => {
  const facts = new Facts([fever]).setRequire(true);
  // The empty search itself does not throw, `latest` does. That leaves room to call
  // `setRequire(false)` in between, as the next line does.
  expect(() => facts.bySyncId('cough').latest()).toThrow('Nothing found for "cough"|syncId');
  expect(facts.bySyncId('cough').setRequire(false).latest().value()).toBeUndefined();
});

test.each([
  { text: '2 days', count: 1 },
  { text: '12weeks', count: 2 },
])('Facts.within($text) returns $count facts', ({ text, count }) => {
  // Twelve weeks are 84 days, which takes in the facts of 1 and 30 days ago but not the one of
  // 100.
  const facts = [1, 30, 100].map((days) => ({
    assertedDate: DateTime.now().minus({ days }).toISO(),
  }));
  expect(new Facts(facts).within(text)).toHaveLength(count);
  expect(() => new Facts(facts).within('days')).toThrow('"days" is no length of time');
});

test('Facts leaves out unreadable records and logs their number', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The last three records are malformed in different ways: a string for a list of codes, a number
  // as link id and a null among the codes. Each is dropped as a whole, with one warning for all of
  // them even after several reads.
  const facts = new Facts([fever, { syncId: 'sync' }, { linkId: 5 }, { snomed: [null] }]);
  expect(facts.bySyncId('sync').value()).toBe(true);
  expect(facts).toHaveLength(1);
  expect(warn).toHaveBeenCalledExactlyOnceWith(
    'Skipped 3 facts that cannot be read',
    expect.anything(),
  );
});
