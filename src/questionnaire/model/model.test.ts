/*
 * Tests the questionnaire model through its index: the lookups by input type, the helpers for
 * answers, and QuestionItem with its composite shapes. Many tests are tables whose rows hold an
 * input and the expected result. Those for QuestionItem build an item around a raw resource, then
 * check either what the getters derive from it or what the setters wrote into it. No state is
 * shared between tests, as each creates its own items.
 */
import { Map as PersistentMap } from 'immutable';
import { expect, test } from 'vitest';
import {
  ITEM_CONTROL_EXT_URL,
  LINKED_QUESTION_EXT_URL,
  type RawQuestionnaireItem,
  SUMMARIZED_QUESTIONS_EXT_URL,
  SUMMARY_FORMAT_EXT_URL,
} from '@/fhir';
import {
  customInputShapes,
  flexibleFilter,
  getQuestionnaireAnswerType,
  getQuestionnaireItemType,
  getQuestionnaireValueType,
  InputTypes,
  isEmptyAnswer,
  QuestionItem,
} from '.';

// 'numericSlider' is a control, so its value fields follow from the stored type 'integer'.
// 'constructor' is an inherited property of every plain object and must not be found in the lookup
// tables.
test.each([
  { type: 'numericSlider', item: 'integer', value: 'valueInteger', answer: 'answerInteger' },
  { type: 'text', item: 'text', value: 'valueString', answer: 'answerString' },
  { type: 'period', item: 'period', value: 'valuePeriod', answer: null },
  { type: 'photo', item: 'attachment', value: null, answer: null },
  { type: 'constructor', item: null, value: null, answer: null },
])('the input type $type is stored as the item type $item', ({ type, item, value, answer }) => {
  expect(getQuestionnaireItemType(type)).toBe(item);
  expect(getQuestionnaireValueType(type)).toBe(value);
  expect(getQuestionnaireAnswerType(type)).toBe(answer);
});

// Covers the recursion through arrays, plain objects and Immutable.js maps. A container without
// members counts as empty, because `every` is true for it.
test.each([
  [null, true],
  ['', true],
  [[[], {}], true],
  [{ value: null, unit: '' }, true],
  [PersistentMap({ value: PersistentMap({ year: '' }) }), true],
  [false, false],
  [0, false],
  // An object with an empty `value` is not empty if it also has an `id`.
  [{ e0: { id: 'e0', value: null } }, false],
  [PersistentMap({ value: 0 }), false],
])('isEmptyAnswer(%j) returns %s', (value, isEmpty) => {
  expect(isEmptyAnswer(value)).toBe(isEmpty);
});

test('flexibleFilter returns the same kind of collection, and undefined for undefined', () => {
  // Keeps 2 and drops 1, so each result below has one entry left.
  const isLarge = (value: number) => value > 1;
  expect(flexibleFilter({ a: 1, b: 2 }, isLarge)).toEqual({ b: 2 });
  expect(flexibleFilter(PersistentMap({ a: 1, b: 2 }), isLarge)).toEqual(PersistentMap({ b: 2 }));
  expect(flexibleFilter(undefined, isLarge)).toBeUndefined();
});

/**
 * Returns a new array on each call, so that no two resources share an extension.
 */
const control = (name: string) => [{ url: ITEM_CONTROL_EXT_URL, valueString: name }];

// The rows follow the order of checks in the `inputType` getter. Summarized questions win over the
// type, so an integer item becomes 'summary'. An open choice gives 'open-select' unless its
// control is 'language' or one of the checkboxes. In the last two rows, `textProperty` reads the
// key `valueCodableConcept`, so the item with `valueCodeableConcept` falls back to its type.
test.each<[string, RawQuestionnaireItem]>([
  ['string', { type: 'string' }],
  ['phone', { type: 'string', extension: control('phone') }],
  ['open-select', { type: 'open-choice' }],
  ['open-select', { type: 'open-choice', extension: control('radio') }],
  ['open-checkbox', { type: 'open-choice', extension: control('checkbox') }],
  ['language', { type: 'open-choice', extension: control('language') }],
  [
    'linked',
    { type: 'display', extension: [{ url: LINKED_QUESTION_EXT_URL, valueString: 'a,b' }] },
  ],
  ['durationCountdown', { type: 'display', extension: control('durationCountdown') }],
  [
    'summary',
    { type: 'integer', extension: [{ url: SUMMARIZED_QUESTIONS_EXT_URL, valueString: 'a' }] },
  ],
  [
    'slider',
    {
      type: 'choice',
      extension: [{ url: ITEM_CONTROL_EXT_URL, valueCodableConcept: { text: 'slider' } }],
    },
  ],
  [
    'choice',
    {
      type: 'choice',
      extension: [{ url: ITEM_CONTROL_EXT_URL, valueCodeableConcept: { text: 'slider' } }],
    },
  ],
])('inputType is %s for the item %j', (inputType, resource) => {
  expect(new QuestionItem(resource).inputType).toBe(inputType);
});

// Setting 'open-choice' stores that type without a control, which the getter reports as
// 'open-select'.
test('inputType can be set to every input type except "open-choice"', () => {
  // Collects the input types that do not read back as they were set. Each gets a new item, so
  // nothing stays behind from the one before.
  const readBack = InputTypes.filter((inputType) => {
    const item = new QuestionItem({});
    item.inputType = inputType;
    return item.inputType !== inputType;
  });
  expect(readBack).toEqual(['open-choice']);
});

test('setting an unknown inputType throws and does not change the item', () => {
  const resource = { type: 'string', extension: control('phone') };
  const item = new QuestionItem(resource);
  expect(() => {
    item.inputType = 'hologram';
  }).toThrow('unsupported set of inputType hologram');
  // The setter checks the name before it writes, so the earlier type and control are both still
  // there.
  expect(resource).toEqual({ type: 'string', extension: control('phone') });
});

test('QuestionItem writes its settings to the resource, and removes those set to undefined or false', () => {
  const resource: RawQuestionnaireItem = { linkId: 'pain', type: 'integer' };
  const item = new QuestionItem(resource);
  item.required = true;
  item.hidden = true;
  // 0 must be stored, although it is falsy.
  item.numericSliderMin = 0;
  item.linkedQuestionIds = ['a', 'b'];
  item.syncIds = ['pain-now'];
  expect(resource.required).toBe(true);
  // These are the extensions for `hidden`, `numericSliderMin` and `linkedQuestionIds`. `required`
  // is a plain property of the resource, and the sync ids go into `code`.
  expect(resource.extension).toHaveLength(3);
  // Reading from a clone proves that the values come from the resource and not from the first item
  // object.
  expect(new QuestionItem(structuredClone(resource))).toMatchObject({
    required: true,
    hidden: true,
    numericSliderMin: 0,
    linkedQuestionIds: ['a', 'b'],
    syncIds: ['pain-now'],
  });

  item.required = false;
  item.hidden = false;
  item.numericSliderMin = undefined;
  item.linkedQuestionIds = undefined;
  item.syncIds = undefined;
  // The flag and the `code` array are deleted rather than set to false or empty, while the emptied
  // extension array remains.
  expect(resource).toEqual({ linkId: 'pain', type: 'integer', extension: [] });
});

// In a format, 0 marks the place of '__' in the short text, or follows the text if there is no
// '__'. A blank short text still replaces the question's text, so its row expects no words at all.
test.each([
  { shortText: undefined, text: 'How are you?', format: ['How are you?', 0] },
  { shortText: undefined, text: ' ', format: [0] },
  { shortText: ' ', text: 'How are you?', format: [0] },
  { shortText: 'Feels', text: 'How are you?', format: ['Feels', 0] },
  { shortText: 'Feels __ today', text: 'How are you?', format: ['Feels ', 0, ' today'] },
  { shortText: '__ today', text: 'How are you?', format: [0, ' today'] },
])('the summary of $text (short text $shortText) is $format', ({ shortText, text, format }) => {
  const item = new QuestionItem({ type: 'string', text });
  item.shortText = shortText;
  expect(item.summaryFormattingOrDefault).toEqual([{ format }]);
});

// The new text reaches the summary just when that consists of a single format with the old text as
// its single part. ['Old', 0] has two parts and stays as it is.
test.each([
  { formats: [['Old']], expected: [['New']] },
  { formats: [['Old'], ['More']], expected: [['Old'], ['More']] },
  { formats: [['Old', 0]], expected: [['Old', 0]] },
])('a display item’s new text changes summary $formats to $expected', ({ formats, expected }) => {
  const notice = new QuestionItem({ type: 'display', text: 'Old' });
  notice.summaryFormatting = formats.map((format) => ({ format }));
  // The setter compares the summary with the old text before it overwrites that text. It edits the
  // array returned by the `summaryFormatting` getter, so the change must carry through to the
  // resource.
  notice.text = 'New';
  expect(notice.text).toBe('New');
  expect(notice.summaryFormatting).toEqual(expected.map((format) => ({ format })));
});

// A display item is hidden without a format or with 'Omit'. For other types the format plays no
// part, and `hidden` decides.
test.each([
  { type: 'display', keyword: undefined, isHidden: true },
  { type: 'display', keyword: 'Omit', isHidden: true },
  { type: 'display', keyword: 'TextIfTrue', isHidden: false },
  { type: 'string', keyword: 'Omit', isHidden: false },
])('hiddenInSummary is $isHidden for $type with format $keyword', ({ type, keyword, isHidden }) => {
  const extension = keyword ? [{ url: SUMMARY_FORMAT_EXT_URL, valueString: keyword }] : [];
  expect(new QuestionItem({ type, extension }).hiddenInSummary).toBe(isHidden);
});

test('isUnconfirmed is true only if the question requires confirmation', () => {
  const takenOver = { updatedAt: '2021-03-01T08:00:00.000Z', confirmationRequired: true };
  const item = new QuestionItem({ type: 'boolean' });
  expect(item.isUnconfirmed(takenOver)).toBe(false);

  // `isUnconfirmed` needs both a value and a unit here, besides the flag and the update time in
  // the metadata.
  item.confirmationRequired = { value: 2, unit: 'days' };
  expect(item.isUnconfirmed(takenOver)).toBe(true);
  expect(item.isUnconfirmed({ ...takenOver, updatedAt: null })).toBe(false);
  // An answer counts as expired when it has `expiredAt` but no `updatedAt`, which is why the next
  // line expects false.
  expect(item.isExpired({ expiredAt: '2021-03-01T08:00:00.000Z' })).toBe(true);
  expect(item.isExpired({ ...takenOver, expiredAt: '2021-03-01T08:00:00.000Z' })).toBe(false);
});

test('forEach visits parents first, and forEachWithoutRepeatingCompositeChildren skips composite members', () => {
  const page = new QuestionItem({
    linkId: 'page',
    type: 'group',
    item: [
      { linkId: 'trip', type: 'question', item: [{ linkId: 'place', type: 'string' }] },
      { linkId: 'fever', type: 'boolean' },
    ],
  });
  const visited: string[] = [];
  page.forEach(({ linkId }) => {
    visited.push(linkId);
  });
  expect(visited).toEqual(['page', 'trip', 'place', 'fever']);

  const answered: string[] = [];
  page.forEachWithoutRepeatingCompositeChildren(({ linkId }) => {
    answered.push(linkId);
  });
  // 'trip' has the type 'question', so it is visited but 'place' inside it is not. The group
  // 'page' does not stop the walk.
  expect(answered).toEqual(['page', 'trip', 'fever']);
});

// Stored answers identify the members of a composite answer only by their position.
test('customInputShapes has the members in a fixed order and creates them on every access', () => {
  // Destructuring runs each getter once, so these members stay the same objects for the rest of
  // the test.
  const { procedure, wqhProcedure, contact } = customInputShapes;
  const inputTypes = (shape: Record<string, QuestionItem>) =>
    Object.entries(shape).map(([name, { inputType }]) => `${name} ${inputType}`);
  expect(inputTypes(procedure)).toEqual([
    'procedure string',
    'problems display',
    'location string',
    'date year',
  ]);
  expect(inputTypes(contact)).toEqual([
    'name name',
    'relationship choice',
    'address address',
    'telecom telecom',
    'role choice',
  ]);
  // The options come back through the resource, where the setter wraps each one in a
  // `valueCoding`.
  expect(wqhProcedure.problems.options?.[3]).toEqual({
    code: 'persistent nausea/vomiting',
    display: 'Persistent nausea/vomiting',
  });
  // `toBe` compares identity: a second access must give another object, so that changing one
  // contact's members cannot affect another's.
  expect(customInputShapes.contact.name).not.toBe(contact.name);
});
