/*
 * Feeds small questionnaires to `getVerificationErrors` and compares the messages that come back.
 * The helpers build items with only the properties a check looks at, so each case can list its
 * items and the expected findings as plain data. The first test shortens the messages before
 * comparing them, and the second checks one complete finding, including the quoted question text.
 */
import { expect, test } from 'vitest';
import * as fhir from '@/fhir';
import { QUESTIONNAIRE_IMAGE_BUCKET } from '@/vocabulary';
import { getVerificationErrors } from '.';

type Item = fhir.RawQuestionnaireItem;

const text = (url: string, valueString: string) => ({ url, valueString });
/**
 * `more` is spread last, so its properties win over the two set here. No item gets a `text` unless
 * a case passes one, which the shortening of messages in the first test relies on.
 */
const item = (linkId: string, type: string, more?: Item): Item => ({ linkId, type, ...more });
/**
 * The control comes first among the extensions, and those in `more` follow it. To add an extension
 * to such an item, pass it here: spreading a new `extension` over the result would drop the
 * control.
 */
const input = (linkId: string, type: string, control: string, ...more: fhir.RawExtension[]) =>
  item(linkId, type, { extension: [text(fhir.ITEM_CONTROL_EXT_URL, control), ...more] });
/**
 * The item is itself boolean, so other items can depend on it through `answerBoolean`, as the
 * circular cases do.
 */
const when = (linkId: string, ...enableWhen: fhir.RawEnableWhen[]) =>
  item(linkId, 'boolean', { enableWhen });
/**
 * The values are matched by position to minimum, maximum and step. With only two values, as in
 * `slider('a', 0, 10)`, the step extension is present but its `valueInteger` is undefined, which
 * the check reports as not configured.
 */
const slider = (linkId: string, ...values: number[]) =>
  input(
    linkId,
    'integer',
    'numericSlider',
    ...[fhir.MIN_VALUE_EXT_URL, fhir.MAX_VALUE_EXT_URL, fhir.STEP_VALUE_EXT_URL].map(
      (url, index) => ({ url, valueInteger: values[index] }),
    ),
  );
/**
 * The two link ids go into extensions of the countdown itself. An empty string stands for a link
 * that was not made, and an id that no item has tests a broken link.
 */
const countdown = (linkId: string, duration: string, elapsed: string) =>
  input(
    linkId,
    'display',
    'durationCountdown',
    text(fhir.LINKED_DURATION_EXT_URL, duration),
    text(fhir.LINKED_ELAPSED_TIME_EXT_URL, elapsed),
  );
/**
 * Minutes are offered as the single unit, which a linked duration needs. The item `hours` in the
 * countdown case has the same control but no options, and is reported for it.
 */
const minutes = (linkId: string, ...more: fhir.RawExtension[]) => ({
  ...input(linkId, 'quantity', 'duration', ...more),
  option: [{ valueCoding: { code: 'min', display: 'minutes' } }],
});
/**
 * The code is fixed, so any two items built with this helper share a sync id.
 */
const synced = (linkId: string) =>
  item(linkId, 'string', { code: [{ system: fhir.CODING_SYSTEM_SYNC_ID, code: 's' }] });
/**
 * The first case puts this extension on one item twice and expects no finding, whereas a repeated
 * extension with the url `u` is reported.
 */
const format = { url: fhir.SUMMARY_FORMAT_EXT_URL };

// Findings are listed in the order in which they must be returned. In the first case, `b` and `c`
// depend on each other without being reported, as one asks for any answer and the other for
// `false`. In the circular case, 'ab' is destructured into link id `a` and question `b`; `c`
// depends on `a` but is not part of the circle, so it has no finding. The shared codings are
// listed as 2, 1 for `a` and 1, 2 for the others, which shows that their order makes no
// difference.
test.each<{ name: string; items: Item[]; findings: string[] }>([
  {
    name: 'a sound questionnaire',
    items: [
      item('a', 'dateTime', { extension: [format, format] }),
      when('b', { question: 'a', hasAnswer: true }, { question: 'c', answerBoolean: false }),
      when('c', { question: 'b', hasAnswer: true }),
      input('d', 'choice', 'painScale'),
      input('e', 'question', 'telecom'),
      slider('f', 0, 10, 5),
      minutes('g'),
      minutes('h', { url: fhir.HIDDEN_QUESTION_EXT_URL, valueBoolean: true }),
      countdown('i', 'g', 'h'),
    ],
    findings: [],
  },
  {
    name: 'repeated link ids and extensions',
    items: [
      item('a', 'group', { item: [item('a', 'string')] }),
      item('b', 'string', { extension: [{ url: 'u' }, { url: 'u' }] }),
    ],
    findings: ['a duplicate question id a', 'b has multiple extensions with url u'],
  },
  {
    name: 'shared codings',
    items: ['a', 'b', 'c'].map((linkId) =>
      item(linkId, 'string', {
        code: (linkId === 'a' ? ['2', '1'] : ['1', '2']).map((code) => ({ system: 's', code })),
      }),
    ),
    findings: ['a', 'b', 'c'].map(
      (linkId) => `warning: ${linkId} has the same coding (s:1 s:2) as 2 other questions`,
    ),
  },
  {
    name: 'a shared sync id',
    items: [synced('a'), { ...synced('b'), code: [...(synced('b').code ?? []), { code: 'x' }] }],
    findings: ['a', 'b'].map(
      (linkId) =>
        `warning: ${linkId} has the same syncId (s) as 1 other question in this questionnaire`,
    ),
  },
  {
    name: 'conditions',
    items: [
      item('q', 'question', { item: [item('sub', 'boolean')] }),
      item('yes', 'boolean'),
      when(
        'a',
        { question: 'gone' },
        { question: 'sub', answerBoolean: true },
        { question: 'q', answerBoolean: false },
      ),
      when('b', { question: 'yes', answerCoding: { code: 'x' } }, { question: 'yes' }),
      when('c', { extension: [text(fhir.ENABLE_WHEN_QUERY_EXT_URL, '')] }),
    ],
    findings: [
      "a refers to a question (gone) that doesn't exist in the questionnaire",
      'a visibility cannot depend on sub-question sub',
      'a visibility depends on non-boolean question q',
      'b visibility depends on non-choice question yes)',
      'b is enabled by option "x" that doesn\'t exist in question yes',
      'b has an incomplete enable when',
      'c Empty DS Rule for enable when',
    ],
  },
  {
    name: 'circular conditions, and a question that only depends on them',
    items: ['ab', 'ba', 'ca'].map(([linkId = '', question]) =>
      when(linkId, { question, answerBoolean: true }),
    ),
    findings: ['a has circular enable-when questions', 'b has circular enable-when questions'],
  },
  {
    name: 'links and summaries',
    items: [
      input('a', 'display', 'linked'),
      item('b', 'display', { extension: [text(fhir.SUMMARIZED_QUESTIONS_EXT_URL, 'gone,b')] }),
    ],
    findings: [
      'a has no linked questions',
      "b refers to a question (gone) that doesn't exist in the questionnaire",
      'b has circular summarized questions',
    ],
  },
  {
    name: 'composite questions',
    items: [
      { ...input('a', 'question', 'contact'), item: [item('m', 'string')] },
      input('b', 'question', 'odd'),
    ],
    findings: [
      'a should not have both child items and a input control',
      'b does not have children or a valid input control odd',
      'b has invalid input control odd',
    ],
  },
  {
    name: 'types, controls and options',
    items: [
      item('a', 'Boolean'),
      input('b', 'open-choice', 'checkbox'),
      input('c', 'string', 'unit'),
      input('d', 'quantity', 'BMI'),
      item(fhir.HEIGHT_QUESTION_LINK_ID, 'quantity'),
      input('e', 'attachment', 'diagram'),
      input('f', 'attachment', 'diagram', text(fhir.IMAGE_EXT_URL, 'https://other.example/a.png')),
      item('g', 'choice', { option: [{ valueCoding: { code: 'x' } }, {}] }),
    ],
    findings: [
      'a type is not lowercased: Boolean',
      'b needs options specified',
      'b is of type open-checkbox and must be repeating',
      'c s of type string but input control unit expects quantity',
      'c s of type unit and unit must not be empty',
      `d can't find referenced weight question ${fhir.WEIGHT_QUESTION_LINK_ID}`,
      'e does not have image url',
      `f needs an image url served from an s3 bucket with CORS headers (${QUESTIONNAIRE_IMAGE_BUCKET})`,
      'g has empty option',
    ],
  },
  {
    name: 'sliders',
    items: [slider('a', 0, 10), slider('b', 0, 10, 3), slider('c', 0, 0, 1)],
    findings: [
      'a needs min/max/step to be configured',
      'b Select a max value that is possible given your min & step values',
      'c max must be > min',
    ],
  },
  {
    name: 'a group inside a side-by-side group',
    items: [
      item('a', 'group', {
        extension: [{ url: fhir.ITEM_CONFIG_EXT_URL, valueObject: { 'side-by-side-view': true } }],
        item: [item('b', 'group'), item('c', 'string')],
      }),
    ],
    findings: [expect.stringMatching(/^warning: b is nested in a group question/)],
  },
  {
    name: 'countdowns',
    items: [
      input('hours', 'quantity', 'duration'),
      minutes('m'),
      countdown('a', '', 'gone'),
      countdown('b', 'hours', 'a'),
      countdown('c', 'm', 'm'),
    ],
    findings: [
      'a must link a question to its Duration property',
      "a refers to a question (gone) that doens't exist in the questionnaire",
      'hours is linked to a question of type durationCountdown, which only supports minutes option at this time',
      'b must link a question of type duration to its Elapsed Time property',
      'c must have its properties linked to different questions',
      expect.stringMatching(/^m is used to record the elapsed time/),
    ],
  },
])('getVerificationErrors returns the right findings for $name', ({ items, findings }) => {
  // Cuts a message down to what the cases list: `Question e "" does not have image url` becomes `e
  // does not have image url`. The empty quotes are the label of an item without text. A warning
  // gets its type in place of the first word, so a finding with the wrong type fails the
  // comparison.
  const found = getVerificationErrors({ item: items }).map(({ type, message }) =>
    message.replace('Question ', type === 'warning' ? 'warning: ' : '').replaceAll(' ""', ''),
  );
  // The arrays must agree in length and order, so an extra finding fails too. Entries made with
  // `expect.stringMatching` fix only the start of a long message.
  expect(found).toEqual(findings);
});

// These are the two sides of the limit. Exactly 40 characters are quoted whole, without the second
// line; 41 are cut to 39 and an ellipsis, which makes 40 again.
test.each([
  [`${'x'.repeat(40)}\nSecond line`, 'x'.repeat(40)],
  ['x'.repeat(41), `${'x'.repeat(39)}…`],
])('a finding quotes up to 40 characters of the first line of %j', (questionText, label) => {
  // A choice without options yields exactly one error, so the label can be checked within a
  // complete finding, with its id and type.
  expect(getVerificationErrors({ item: [item('a', 'choice', { text: questionText })] })).toEqual([
    { id: 'a', type: 'error', message: `Question a "${label}" needs options specified` },
  ]);
});
