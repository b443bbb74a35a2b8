/*
 * Checks the migration that the `Questionnaire` constructor applies to a stored resource, the
 * selection of items by link id, and the calculation of progress. The migration tests compare raw
 * resources before and after, while the progress test runs a constructed questionnaire with
 * answers keyed by link id.
 */
import { expect, test } from 'vitest';
import {
  CLINICAL_CAT_EXT_URL,
  ITEM_CONFIG_EXT_URL,
  ITEM_CONTROL_EXT_URL,
  type RawQuestionnaire,
  type RawQuestionnaireItem,
  SCHEMA_VERSION_EXT_URL,
  SUMMARIZED_QUESTIONS_EXT_URL,
  SUMMARY_CONFIG_EXT_URL,
} from '@/fhir';
import { percentComplete, Questionnaire, subset } from '.';

const questionnaireOf = (...item: RawQuestionnaireItem[]) =>
  new Questionnaire({ resourceType: 'Questionnaire', id: 'checkup', item });

const category = (valueString: string) => ({ url: CLINICAL_CAT_EXT_URL, valueString });
const control = (valueString: string) => ({ url: ITEM_CONTROL_EXT_URL, valueString });
const config = (valueObject: object) => ({ url: ITEM_CONFIG_EXT_URL, valueObject });
/**
 * Met when `fever` is answered with false.
 */
const isFever = { question: 'fever', answerBoolean: false };

// `required` is dropped from the group but kept on the string. `hasAnswer` goes if an answer is
// named too: `matchEnableWhen` looks at it first, so any answer to `fever` would otherwise meet
// the condition. A category moves from a single member to its composite question; in the row with
// two members it is removed without being moved.
test.each<[stored: RawQuestionnaireItem, fixed: RawQuestionnaireItem]>([
  [{ type: 'group', required: true }, { type: 'group' }],
  [
    { type: 'string', required: true },
    { type: 'string', required: true },
  ],
  [{ enableWhen: [{ ...isFever, hasAnswer: true }] }, { enableWhen: [isFever] }],
  [{ enableWhen: isFever as never }, { enableWhen: [isFever] }],
  [
    { type: 'integer', extension: [{ url: SUMMARIZED_QUESTIONS_EXT_URL, valueString: 'a' }] },
    { type: 'display', extension: [{ url: SUMMARIZED_QUESTIONS_EXT_URL, valueString: 'a' }] },
  ],
  [
    { type: 'question', item: [{ extension: [category('Travel')], enableWhen: [isFever] }] },
    { type: 'question', extension: [category('Travel')], item: [{ extension: [] }] },
  ],
  [
    { type: 'question', item: [{ extension: [category('Travel')] }, {}] },
    { type: 'question', item: [{ extension: [] }, {}] },
  ],
  [
    { extension: [control('evchProcedure'), config({ columns: 2 })] },
    { extension: [control('procedure'), config({ columns: 2, procedureType: 'evch' })] },
  ],
])('the stored item %j is %j after the migration', (stored, fixed) => {
  const { resource } = questionnaireOf({ type: 'group', item: [stored] });
  // The strict comparison also tells a missing key from an undefined one, so dropped fields must
  // really be gone.
  expect(resource.item).toStrictEqual([{ type: 'group', item: [fixed] }]);
});

test('a questionnaire is migrated once, starting from its stored schema version', () => {
  const summary = { sections: [{ component: 'Surgery', name: 'Operations' }, { name: 'Other' }] };
  const stored: RawQuestionnaire = {
    resourceType: 'Questionnaire',
    item: [{ type: 'group', required: true }],
    extension: [
      { url: SCHEMA_VERSION_EXT_URL, valueInteger: 1 },
      { url: SUMMARY_CONFIG_EXT_URL, valueObject: summary },
    ],
  };
  new Questionnaire(stored);
  // The stored version 1 skips the step that drops `required` from groups, which does run above
  // where no version is stored. The step that follows renames the 'Surgery' section and raises the
  // version to 2, both in the stored object itself.
  expect(stored.item).toEqual([{ type: 'group', required: true }]);
  expect(stored.extension?.[0]).toEqual({ url: SCHEMA_VERSION_EXT_URL, valueInteger: 2 });
  expect(summary.sections.map(({ name }) => name)).toEqual(['Surgery History', 'Other']);

  // Puts the old name back into the object that `stored` refers to. Version 2 is now recorded, so
  // the second construction leaves the name alone.
  summary.sections = [{ component: 'Surgery', name: 'Operations' }];
  new Questionnaire(stored);
  expect(summary.sections[0]?.name).toBe('Operations');
});

test('subset keeps the chosen items with their members and the groups around them', () => {
  const fever = { linkId: 'fever', item: [{ linkId: 'since' }] };
  const questionnaire = {
    item: [
      { linkId: 'today', text: 'Today', item: [fever, { linkId: 'cough' }] },
      { linkId: 'trip' },
    ],
  };
  // `today` keeps its text but loses `cough`; `since` stays because its parent was chosen.
  expect(subset(questionnaire, ['fever'])).toEqual({
    item: [{ linkId: 'today', text: 'Today', item: [fever] }],
  });
});

const required = (linkId: string) => ({ linkId, type: 'string', required: true });
const optional = (linkId: string, type = 'string') => ({ linkId, type });

// The optional 'c' counts once it is answered: 2 of 3 gives 66. '2021/13/01' is no valid date, so
// 'b' is expected but not answered, which gives 1 of 2. In the last row the questionnaire has no
// `fever`, so 'b' is not shown and does not count.
test.each<[items: RawQuestionnaireItem[], answers: Record<string, unknown>, percent: number]>([
  [[required('a'), required('b')], {}, 0],
  [[required('a'), required('b')], { a: 'x' }, 50],
  [[required('a'), required('b'), required('c')], { a: 'x' }, 34],
  [[required('a'), required('b'), required('c')], { a: 'x', b: 'x' }, 66],
  [[required('a'), required('b')], { a: 'x', b: '' }, 50],
  // An unanswered optional question is ignored. One with an invalid answer counts as incomplete.
  [[required('a'), optional('b')], { a: 'x' }, 100],
  [[required('a'), required('b'), optional('c')], { a: 'x', c: 'x' }, 66],
  [[required('a'), optional('b', 'date')], { a: 'x', b: '2021/13/01' }, 50],
  [[required('a'), { ...required('b'), enableWhen: [isFever] }], { a: 'x' }, 100],
])('percentComplete for the items %j and the answers %j is %i', (item, answers, percent) => {
  const questionnaire = questionnaireOf({ linkId: 'page', type: 'group', item });
  const { questions } = questionnaire;
  const state = { questions, answers: new Map(Object.entries(answers)) };
  expect(percentComplete(questionnaire, state)).toBe(percent);
});
