/*
 * Checks how check-ins become chart rows, from the cached resources to the grouped sections.
 * `build` makes a questionnaire and responses from short descriptions, lets a test change or
 * remove some of them, and runs `buildSymptomHistory` on a cache that is a plain array. The
 * check-ins are listed oldest first. The last tests need no history and build their rows with
 * `rowsOf`.
 */
import { expect, test } from 'vitest';
import { type CheckIn, trackerHistory } from '@/testing';
import { buildSymptomHistory } from './buildSymptomHistory';
import { addDays } from './charts/daySeries';
import { dayKey } from './dayKey';
import { groupRows } from './rows/groupRows';
import { type SymptomRow, withoutDuplicateBooleanRows } from './symptomRow';

const day = (daysAgo: number) => dayKey(addDays(new Date(), -daysAgo));

/**
 * `edit` receives all resources, the questionnaire first, and returns those that are in the cache.
 */
function build(checkIns: CheckIn[], edit = (resources: object[]) => resources) {
  const { questionnaire, responses, responseIndex } = trackerHistory(checkIns);
  const resources = edit([questionnaire, ...responses]) as { resourceType: string; id: string }[];
  const readResource = <Found>(reference: string) =>
    resources.find(({ resourceType, id }) => `${resourceType}/${id}` === reference) as Found;
  // Reversed because `buildSymptomHistory` expects the newest entry first.
  const entries = Object.values(responseIndex).flat().reverse();
  const history = buildSymptomHistory({ readResource }, entries);
  const rows = [...history.symptomRows.values()];
  return { ...history, rows, row: (text: string) => rows.find((row) => row.text === text) };
}

test('buildSymptomHistory charts a day’s newest symptoms and lists all its test results', () => {
  const { row, testResults } = build([
    { daysAgo: 2, others: ['chills'] },
    { daysAgo: 0, cough: 'severe', others: ['chills'], testResult: 'negative' },
    { daysAgo: 0, cough: 'mild', testResult: 'positive' },
  ]);
  // The later check-in of today gives 1 for "mild", and the "severe" one before it is ignored.
  // Chills is false today for the same reason.
  expect(row('Cough')?.data).toEqual({ [day(0)]: 1, [day(2)]: 0 });
  expect(row('Chills')?.data).toEqual({ [day(0)]: false, [day(2)]: true });
  // `symptomsOf` leaves out options that exclude the others.
  expect(row('None of these')).toBeUndefined();
  const completedOn = day(0);
  expect(testResults).toEqual([
    { completedOn, result: 'positive' },
    { completedOn, result: 'negative' },
  ]);
});

// The newest check-in with a temperature sets the row's unit, and older values are converted to
// it: 37 × 9 / 5 + 32 = 98.6. In the last case the newest has none, so the older one sets the unit
// and is only rounded.
test.each<{
  older: CheckIn['temperature'];
  newer: CheckIn['temperature'];
  shown: number;
  unit: string;
}>([
  { older: [37, 'C'], newer: [99, 'F'], shown: 98.6, unit: 'F' },
  { older: [98.6, 'F'], newer: [38, 'C'], shown: 37, unit: 'C' },
  { older: [100.456, 'F'], newer: undefined, shown: 100.46, unit: 'F' },
])('older temperature $older is charted as $shown $unit', ({ older, newer, shown, unit }) => {
  const { row } = build([
    { daysAgo: 1, temperature: older },
    { daysAgo: 0, temperature: newer },
  ]);
  expect(row('Temperature')).toMatchObject({
    unit,
    data: { [day(1)]: shown, [day(0)]: newer?.[0] },
  });
});

test('answers to an older questionnaire are matched to the rows by sync id, not by link id', () => {
  const checkIns: CheckIn[] = [{ daysAgo: 1, cough: 'severe' }, { daysAgo: 0 }];
  // Gives the older response its own copy of the questionnaire, with another id and another link
  // id for the cough question. The sync id stays the same, so the answer 3 still reaches the row.
  const { row } = build(checkIns, ([questionnaire = {}, older, newer = {}]) => {
    const renamed = JSON.stringify([questionnaire, older])
      .replaceAll('"linkId":"cough"', '"linkId":"q1"')
      .replaceAll('sample-tracker-en', 'first-version');
    return [questionnaire, newer, ...JSON.parse(renamed)];
  });
  expect(row('Cough')?.data).toEqual({ [day(0)]: 0, [day(1)]: 3 });
});

test('options without a code are told apart by their text', () => {
  const { row } = build([{ daysAgo: 0, cough: 'severe', others: ['chills'] }], (resources) =>
    JSON.parse(JSON.stringify(resources).replace(/"code":"(severe|chills|stomach)",/g, '')),
  );
  expect(row('Chills')?.data).toEqual({ [day(0)]: true });
  expect(row('Upset stomach')?.data).toEqual({ [day(0)]: false });
  // The chosen severity has lost its code too, so no number can be charted. `toEqual` treats an
  // undefined property like an absent one.
  expect(row('Cough')?.data).toEqual({ [day(0)]: undefined });
});

test('the newest check-in that is in the cache gives the rows', () => {
  const checkIns: CheckIn[] = [{ daysAgo: 1, cough: 'severe' }, { daysAgo: 1 }, { daysAgo: 0 }];
  // Index 0 is the questionnaire, so 1 to 3 are the check-ins from oldest to newest.
  const without = (lost: number) =>
    build(checkIns, (all) => all.filter((_, index) => index !== lost));
  // Yesterday's newest check-in is lost. Its day stays empty, and the "severe" one from earlier
  // that day does not fill it.
  expect(without(2).row('Cough')?.data).toEqual({ [day(0)]: 0 });
  expect(without(2).missingQuestionnaireResponseIds).toEqual(['sample-check-in-2']);
  // Now the middle check-in is the newest one left. It builds the rows and gives yesterday's
  // value.
  expect(without(3).row('Cough')?.data).toEqual({ [day(1)]: 0 });
  expect(without(0).rows).toEqual([]);
});

const rowsOf = (...rows: Partial<SymptomRow>[]) =>
  new Map(
    rows.map((row, index): [string, SymptomRow] => [
      `${index}`,
      { rowId: `${index}`, text: 'Cough', data: {}, chartType: 'booleanOptions', ...row },
    ]),
  );

// Row 0 shares the text "Cough" with the severity row 1 and is dropped. Row 2 has a text of its
// own.
test('withoutDuplicateBooleanRows drops a checkbox row named like a severity question', () => {
  const rows = rowsOf({}, { chartType: 'symptomSeverity' }, { text: 'Chills' });
  expect([...withoutDuplicateBooleanRows(rows).keys()]).toEqual(['1', '2']);
});

test('groupRows leaves out rows without a section, unless no section has rows', () => {
  const config = { sections: [{ name: 'Without an id' }, { id: 'empty' }, { id: 'main' }] };
  // The array must match in length, so this also shows that sections without rows are left out.
  expect(groupRows(rowsOf({}, { summarySectionId: 'main' }), config)).toMatchObject([
    { id: 'main', rows: [{ rowId: '1' }] },
  ]);
  expect(groupRows(rowsOf({}), config)).toMatchObject([{ rows: [{ rowId: '0' }] }]);
});
