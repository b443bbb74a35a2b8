/*
 * Tests the rule language by evaluating expressions against one shared person and comparing the
 * values or error messages. The last test evaluates nothing: it checks how rule text is split into
 * references and the text between them.
 */
import { expect, test } from 'vitest';
import { CODING_SYSTEM_SYNC_ID } from '@/fhir';
import { getReferencesFromCode, importQnr, Person, type RawFact, splitCodeWithLookup } from '.';

/**
 * The expected counts depend on this list. All five facts share one snomed code, so another fact
 * here changes the 5 below. The two temperatures differ in day, which separates `latest` from
 * `earliest`. The symptoms are a single fact with two values, hence the `count` of 2.
 */
const person = new Person(
  [
    { code: 'temperature', value: { value: 38.5, unit: 'C' }, day: 2 },
    { code: 'temperature', value: { value: 36.5, unit: 'C' }, day: 1 },
    {
      code: 'symptoms',
      value: [{ value: { code: 'cough' } }, { value: { code: 'fever' } }],
      day: 2,
    },
    { code: 'travel', value: false, day: 2 },
    { code: 'age', value: '42', day: 2 },
  ].map(
    ({ code, value, day }): RawFact => ({
      linkId: code,
      syncId: [{ code }],
      snomed: [{ code: '386661006' }],
      assertedDate: `2021-03-0${day}T08:00:00Z`,
      data: { value },
    }),
  ),
);
/**
 * A fixed `now` keeps the results stable: from 2021-02-28 to 2021-03-03 is 3 days.
 */
const context = { now: '2021-03-03', visit: { place: { name: 'Lyn' } }, nothing: null };

/**
 * Some rows guard edge cases. From 2000-06-15 to 2020-06-14 is one day short of 20 years, so 19,
 * while swapped dates still give a positive number. As a binary fraction 1.005 lies just below its
 * decimal value, so multiplying by 100 and rounding would give 1 instead of 1.01. `since` at noon
 * on day 1 drops the temperature taken at 08:00 that day.
 */
const rules: [string, unknown][] = [
  ["'temperature'|syncId|latest|value", 38.5],
  ["'temperature'|syncId|earliest|value", 36.5],
  ["'temperature'|syncId|value", [38.5, 36.5]],
  ["('temperature'|syncId|value)|max", 38.5],
  ["'temperature'|syncId gt 38", true],
  ["38 lt 'temperature'|syncId", true],
  ["'temperature'|syncId|latest lt 38", false],
  ["'temperature'|syncId|latest|toUnits('tempF')|nvalue|round(1)", 101.3],
  ["'age'|syncId|nvalue", 42],
  ["'symptoms'|syncId includes 'COUGH'", true],
  ["'symptoms'|syncId includes all ['cough', 'rash']", false],
  ["'symptoms'|syncId includes any ['cough', 'rash']", true],
  ["'symptoms'|syncId|count", 2],
  ["'travel'|syncId is 'False'", true],
  ["'travel'|syncId|positive|numFacts", 0],
  ['386661006|snomed|numFacts', 5],
  ["('temperature'|syncId concat 'age'|syncId)|numFacts", 3],
  ["'cough'|syncId|optional|latest|value", undefined],
  ["('travel'|syncId|first).assertedDate", '2021-03-02T08:00:00Z'],
  ["'temperature'|syncId|since('2021-03-01T12:00:00Z')|value", 38.5],
  // Operators that are words have the highest precedence: 1 + (2 lt 3).
  ['1 + 2 lt 3', 2],
  ['3 lt 4 && 5 gt 4', true],
  ["1 is '1'", true],
  ['null is undefined', true],
  ["['a'] concat ['b']", ['a', 'b']],
  ['visit.place.name', 'Lyn'],
  ["visit['place'].name", 'Lyn'],
  ["visit.place.name == 'Lyn' ? 'near' : 'far'", 'near'],
  ["'2000-06-15'|timeBetween('2020-06-14')", 19],
  ["'2020-06-15'|timeBetween('2000-06-15')", 20],
  ["now|timeBetween('2021-02-28', 'days')", 3],
  ['now|timeBetween(visit.nothing)', undefined],
  ['2.345|round(2)', 2.35],
  ['1.005|round(2)', 1.01],
  ['2.5|round', 3],
  ['{ limit: 1 + 2 }', { limit: 3 }],
  [' \n ', undefined],
  ['3\n  gt\n  2', true],
];

// `toEqual` compares lists and objects by content, which rows such as the `concat` one need.
test.each(rules)('the rule %s returns %j', async (code, value) => {
  expect(await person.dslQuery(context).eval(code)).toEqual(value);
});

// The fact 38.5 is first the left operand, then the right one. Finally the right operand is the
// number 38.5.
test.each([
  { operator: 'lt', belowAtAbove: [true, false, false] },
  { operator: 'lte', belowAtAbove: [true, true, false] },
  { operator: 'is', belowAtAbove: [false, true, false] },
  { operator: 'gte', belowAtAbove: [false, true, true] },
  { operator: 'gt', belowAtAbove: [false, false, true] },
])('rule $operator 38.5 for 38, 38.5, 39: $belowAtAbove', async ({ operator, belowAtAbove }) => {
  // Writes each pair as a rule, such as `38 lt 'temperature'|syncId|latest`. `Promise.all` keeps
  // the order of the pairs, so the answers line up with `belowAtAbove`.
  const compare = (operands: (string | number)[][]) =>
    Promise.all(
      operands.map(([left, right]) => person.dslQuery({}).eval(`${left} ${operator} ${right}`)),
    );
  const fact = "'temperature'|syncId|latest";
  // `belowAtAbove` describes the left operand. With the fact fixed on the left, the limits must
  // fall: 38.5 is below 39, at 38.5 and above 38.
  expect(await compare([39, 38.5, 38].map((limit) => [fact, limit]))).toEqual(belowAtAbove);
  expect(await compare([38, 38.5, 39].map((value) => [value, fact]))).toEqual(belowAtAbove);
  expect(await compare([38, 38.5, 39].map((value) => [value, 38.5]))).toEqual(belowAtAbove);
});

// The messages are only parts of the real ones, since `toThrow` looks for the text within the
// message. The first row is the counterpart of the `optional` row above, which returns undefined
// for the same missing fact.
test.each([
  ["'cough'|syncId|latest", 'Nothing found for "cough"|syncId'],
  ["'age'|syncId|latest|max", 'Expected a list of numbers'],
  ["'age'|syncId|toUnits('kg')", 'Cannot convert fact without units'],
  ["'age'|unheardOf", 'Transform unheardOf is not defined'],
  ['vist.place', 'Unknown variable vist'],
  ["'age'|latest", 'Transform latest needs facts'],
  ["'age'|syncId ||| 2", 'unexpected in expression'],
  // Rules are not trusted: they can neither call functions nor read inherited properties.
  ["alert('age')", 'A rule cannot call alert'],
  ["'age'|valueOf", 'unexpected in expression'],
  ['visit.constructor', 'unexpected in expression'],
])('the rule %s throws an error', async (code, message) => {
  await expect(person.dslQuery(context).eval(code)).rejects.toThrow(message);
});

// Unlike `visit.constructor`, which is refused as an expression, these are evaluated and find
// nothing. The second row also shows that a lookup on undefined gives undefined instead of an
// error.
test.each([
  "visit['constructor']",
  "visit.place.name['constructor']['constructor']",
  "('age'|syncId|first).toFact",
  "visit['__proto__']",
])('the rule %s returns undefined', async (code) => {
  expect(await person.dslQuery(context).eval(code)).toBeUndefined();
});

test('getReferencesFromCode finds the questions that a rule refers to', () => {
  const questions = importQnr({
    id: 'q',
    item: [{ linkId: 'fever', code: [{ system: CODING_SYSTEM_SYNC_ID, code: 'f' }] }],
  });
  // The first two references reach the same question, by its code "f" and by its linkId "fever".
  // Quotes may be double or single, and spaces may surround the bar.
  const code = `"f"|syncId is 'x' || 'fever' | linkId || '1'|snomedGroup`;
  // Joined together, the texts give the whole rule again. A reference without a match has empty
  // `resources`, whereas plain text has none. The method name is matched without regard to what
  // follows, so `snomedGroup` leaves "Group" as text.
  expect(getReferencesFromCode(code, questions)).toEqual([
    { text: '"f"|syncId', resources: questions },
    { text: " is 'x' || " },
    { text: "'fever' | linkId", resources: questions },
    { text: ' || ' },
    { text: "'1'|snomed", resources: [] },
    { text: 'Group' },
  ]);
  // An identifier without quotes is still returned as a string.
  expect(splitCodeWithLookup('12|source')).toEqual([
    { text: '12|source', identifier: '12', method: 'source' },
  ]);
});
