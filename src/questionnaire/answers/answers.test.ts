/*
 * Checks that answers survive the way from the form to a response and back, and what becomes of
 * incomplete, outdated or unknown ones. Many tests are tables whose rows give an input type, a
 * form value and its stored counterpart. `question` makes the questions, and small builders such
 * as `coding` and `quantity` make the stored answers. The later tests turn to empty, sample and
 * blank answers, and the last two take their input types from InputTypes, so a new type is covered
 * without a new row.
 */
import { describe, expect, test, vi } from 'vitest';
import {
  EXTENDED_ANSWER_EXT_URL,
  Identifier,
  ITEM_CONFIG_EXT_URL,
  ITEM_CONTROL_EXT_URL,
  type RawAnswer,
  type RawQuestionnaireItem,
  type RawValues,
  X_COORDINATES_EXT_URL,
  Y_COORDINATES_EXT_URL,
} from '@/fhir';
import { getQuestionnaireItemType, InputTypes, isEmptyAnswer, QuestionItem } from '../model';
import { getErrors } from '../validators';
import {
  AnswerConverter,
  buildEmptyAnswer,
  buildNonEmptyAnswer,
  isBlankAnswer,
  persistentAnswer,
} from '.';

const { allToFhir, allFromFhir } = AnswerConverter;

/**
 * Names the input type in an item control extension, so that QuestionItem derives it as it would
 * for a questionnaire's item. The settings may replace the link id, but their extensions are
 * merged after the control; spreading the settings last would drop the control and with it the
 * input type.
 */
function question(inputType: string, settings: RawQuestionnaireItem = {}) {
  const control = { url: ITEM_CONTROL_EXT_URL, valueString: inputType };
  const { extension = [] } = settings;
  return new QuestionItem({ linkId: 'asked', ...settings, extension: [control, ...extension] });
}

/**
 * Changes the form's value as well as the question: a `string` then holds entries by id, and an
 * `open-select` holds an array.
 */
const repeats = { repeats: true };
/**
 * The converter looks at the procedure type before the input type, so this setting selects the
 * members of a `procedure` question.
 */
const ofType = (procedureType: string) => ({
  extension: [{ url: ITEM_CONFIG_EXT_URL, valueObject: { procedureType } }],
});
/**
 * A composite question. The link ids of its members are the keys of the form's value, as in `{
 * place: 'Valmarin', ill: undefined }`.
 */
const trip = {
  item: [
    { linkId: 'place', type: 'string', text: 'Where?' },
    { linkId: 'ill', type: 'boolean' },
  ],
};

/**
 * Holds the answer twice: as readable text, and as a structured value in an extension. With an
 * empty `value`, only the text is left to read, as in one of the outdated answers below.
 */
const extended = (text: string, value: Partial<RawValues>) => ({
  valueString: text,
  extension: [{ url: EXTENDED_ANSWER_EXT_URL, ...value }],
});
const coding = (code: string, display: string) => ({ valueCoding: { code, display } });
/**
 * A member without a link id, as in the custom composite inputs, where only the position in `item`
 * tells which member it is.
 */
const text = (valueString: string) => ({ answer: [{ valueString }] });
/**
 * Holds the place of a member that has no answer. Leaving it out would shift the members behind
 * it, and their answers would be read under the wrong keys.
 */
const unanswered = { answer: null };
/**
 * Diagram coordinates are stored by axis and not by point: (1, 4) and (2, 5) become '1 2' for x
 * and '4 5' for y.
 */
const sampled = (data: string) => ({
  valueSampledData: { origin: { value: 0, unit: 'px' }, period: 0, factor: 1, dimensions: 1, data },
});
/**
 * The cast lets the value be something other than a number, which `bloodPressure` needs: it is
 * stored as the text '120/80'.
 */
const quantity = (value: unknown, unit: string) =>
  ({ valueQuantity: { value, unit } }) as RawAnswer;

/**
 * The offset counts minutes, so -240 is written as -04:00 behind the time.
 */
const afternoon = {
  label: '14:30:00',
  value: { hours: 14, minutes: 30, seconds: 0, offset: -240 },
};

/**
 * The text has a label and a spaced number for people to read, whereas the contact point keeps the
 * number without spaces, as the form does.
 */
const phone = (use: 'home' | 'work') =>
  extended(`${use === 'home' ? 'Home' : 'Work'}: +1 416 555 0199`, {
    valueContactPoint: { use, value: '+14165550199', system: 'phone' },
  });
/**
 * What the procedure rows with problem questions have in common; they add their problems to it.
 */
const hip = { procedure: 'Hip', location: undefined, date: { year: undefined } };
/**
 * A "no" is stored as an option. For 'no problems', the code is 'no problems with anesthesia' and
 * the display is the same with a capital N. The first letter is cut off and replaced, so `what`
 * has to start with an n.
 */
const no = (what: string) => coding(`${what} with anesthesia`, `N${what.slice(1)} with anesthesia`);
/**
 * Gives one answer per place and numbers its link ids: two places yield `place.0` and `ill.0`,
 * then `place.1` and `ill.1`. The unanswered `ill` needs no null answer, because members with a
 * link id are found by that id and not by position.
 */
const trips = (...places: string[]) =>
  places.map((place, repetition) => ({
    item: [
      { linkId: `place.${repetition}`, text: 'Where?', ...text(place) },
      { linkId: `ill.${repetition}` },
    ],
  }));

/**
 * Numbers the ids from a0. The result of `allFromFhir` is compared with these entries, so it has
 * to give the same ids in the same order.
 */
const entries = (...values: unknown[]) =>
  Object.fromEntries(values.map((value, place) => [`a${place}`, { id: `a${place}`, value }]));

type Row = [
  inputType: string,
  answer: unknown,
  stored: RawAnswer | RawAnswer[],
  settings?: RawQuestionnaireItem,
];

// A row belongs here only if each side converts exactly to the other; values that are tidied on
// the way, such as '12' to 12, are in the next table. The rows with 0, `false` and an empty text
// make sure that such answers are not taken for missing ones.
describe('AnswerConverter converts an answer to a response and back without a change', () => {
  // The `evch` row shows how problems are stored twice: together in the second item, and by kind
  // in the fifth and sixth. The yes-or-no members are not stored. Reading works them out from the
  // options, so 'Pain' gives `anyPhysicalProblems: true`, the stored "no" gives
  // `anyAnxietyProblems: false`, and the common `problems` come back empty.
  test.each<Row>([
    ['boolean', false, { valueBoolean: false }],
    ['integer', 0, { valueInteger: 0 }],
    ['painScale', 7, { valueInteger: 7 }],
    ['numericSlider', 40, { valueInteger: 40 }],
    ['rating', 4, { valueInteger: 4 }],
    ['sfps', 3, { valueString: '3' }],
    ['decimal', 1.5, { valueDecimal: 1.5 }],
    ['string', 'since Monday', { valueString: 'since Monday' }],
    ['text', '', { valueString: '' }],
    ['password', 'secret', { valueString: 'secret' }],
    ['postalCode', 'A1A 1A1', { valueString: 'A1A 1A1' }],
    ['richtext', 'Take it **daily**', { valueString: 'Take it **daily**' }],
    ['url', 'https://example.org', { valueUri: 'https://example.org' }],
    ['reference', { reference: 'Patient/1' }, { valueReference: { reference: 'Patient/1' } }],
    ['radio', { code: 'a', display: 'Rash' }, coding('a', 'Rash')],
    ['slider', { code: 'a', display: 'Mild' }, coding('a', 'Mild')],
    ['choice', { value: 'a', label: 'Rash' }, coding('a', 'Rash')],
    ['open-select', { value: 'hives', label: 'hives' }, coding('hives', 'hives')],
    ['language', { value: 'fr', label: 'French' }, coding('fr', 'French')],
    ['search-select', { value: 'a', label: 'Rash' }, coding('a', 'Rash')],
    ['async-select', { value: 'a', label: 'Rash' }, coding('a', 'Rash')],
    ['temperature', { value: 99.5, code: 'F' }, quantity(99.5, 'F')],
    ['height', { value: 178, code: 'cm' }, quantity(178, 'cm')],
    ['weight', { value: 68.5, code: 'kg' }, quantity(68.5, 'kg')],
    ['dose', { value: 2, code: 'puffs' }, quantity(2, 'puffs')],
    ['frequency', { value: 3, code: 'perDay' }, quantity(3, 'perDay')],
    ['duration', { value: 10, code: 'minutes' }, quantity(10, 'minutes')],
    ['customDuration', { value: 1, code: 'week' }, quantity(1, 'week')],
    ['quantity', { value: 5, unit: 'ml' }, quantity(5, 'ml')],
    ['unit', { value: 5, unit: 'ml' }, quantity(5, 'ml')],
    ['buttonizedCounter', { value: 0, unit: 'kicks' }, quantity(0, 'kicks')],
    ['BMI', { value: 21.3, unit: 'kg/m2' }, quantity(21.3, 'kg/m2')],
    ['bloodPressure', { systolic: '120', diastolic: '80' }, quantity('120/80', 'mmHg')],
    ['date', '2021/03/04', { valueDate: '2021-03-04' }],
    ['year', { year: '2021' }, { valueDate: '2021' }],
    ['yearMonth', { year: '2021', month: '03' }, { valueDate: '2021-03' }],
    ['yearMonthDay', { year: '2021', month: '03', day: '04' }, { valueDate: '2021-03-04' }],
    ['time', { value: { hours: 7, minutes: 5 }, label: '07:05:00' }, { valueTime: '07:05:00' }],
    ['dateTime', { date: '2021/07/01' }, { valueDateTime: '2021-07-01' }],
    [
      'dateTime',
      { date: '2021/07/01', time: afternoon },
      { valueDateTime: '2021-07-01T14:30:00-04:00' },
    ],
    [
      'period',
      { start: { date: '2021/07/01', time: afternoon }, end: { date: '2021/07/02' } },
      { valuePeriod: { start: '2021-07-01T14:30:00-04:00', end: '2021-07-02' } },
    ],
    [
      'email',
      'anna@example.org',
      extended('anna@example.org', {
        valueContactPoint: { value: 'anna@example.org', system: 'email' },
      }),
    ],
    ['phone', { use: 'work', value: '+14165550199' }, phone('work')],
    [
      'name',
      { given: 'Anna', middle: 'Maria', family: 'Moreau' },
      extended('Anna Maria Moreau', {
        valueHumanName: { given: ['Anna', 'Maria'], family: 'Moreau' },
      }),
    ],
    [
      'address',
      {
        text: '12 Harbour Road, Valmarin',
        line1: '12 Harbour Road',
        city: 'Valmarin',
        use: 'home',
      },
      extended('12 Harbour Road, Valmarin', {
        valueAddress: {
          text: '12 Harbour Road, Valmarin',
          line: ['12 Harbour Road'],
          city: 'Valmarin',
          use: 'home',
        },
      }),
    ],
    ['phn', { code: 'none' }, phn('none')],
    ['phn', { code: 'EV', value: '9123947241' }, phn('EV|9123947241')],
    [
      'photo',
      { data: 'data:image/jpeg;base64,AA', title: 'Rash.jpg', size: 1, contentType: 'image/jpeg' },
      {
        valueAttachment: {
          data: 'data:image/jpeg;base64,AA',
          title: 'Rash.jpg',
          size: 1,
          contentType: 'image/jpeg',
        },
      },
    ],
    ['file', { title: 'Letter.pdf' }, { valueAttachment: { title: 'Letter.pdf' } }],
    [
      'media',
      { documentReference: 'DocumentReference/1' },
      { valueReference: { reference: 'DocumentReference/1' } },
    ],
    [
      'diagram',
      {
        diagram: 'data:image/jpeg;base64,AA',
        coordinates: [
          { x: 1, y: 4 },
          { x: 2, y: 5 },
        ],
      },
      {
        valueAttachment: {
          data: 'data:image/jpeg;base64,AA',
          extension: [
            { url: X_COORDINATES_EXT_URL, ...sampled('1 2') },
            { url: Y_COORDINATES_EXT_URL, ...sampled('4 5') },
          ],
        },
      },
    ],
    [
      'medicationSuggest',
      {
        medicationCoding: { display: 'Tylenol', code: '1', system: 'rx' },
        strengthAndFormat: '5 mg',
      },
      {
        valueCoding: {
          display: 'Tylenol',
          code: '1',
          system: 'rx',
          extension: [{ url: 'strengthAndFormat', valueString: '5 mg' }],
        },
      },
    ],
    [
      'medication',
      { medication: 'Tylenol', dose: '5 mg', frequency: undefined },
      { item: [text('Tylenol'), text('5 mg'), unanswered] },
    ],
    [
      'specialistWithType',
      { name: 'Dr Roy', location: '', date: { year: '2019', month: undefined }, type: undefined },
      { item: [text('Dr Roy'), text(''), { answer: [{ valueDate: '2019' }] }, unanswered] },
    ],
    [
      'contact',
      {
        name: { given: 'Paul', middle: undefined, family: undefined },
        relationship: { value: 'child', label: 'Child' },
        address: buildEmptyAnswer(question('address')),
        telecom: {
          email: undefined,
          phone: { use: 'home', value: '+14165550199' },
          alternatePhone: { value: undefined, use: undefined },
        },
        role: undefined,
      },
      {
        item: [
          { answer: [extended('Paul', { valueHumanName: { given: ['Paul'] } })] },
          { answer: [coding('child', 'Child')] },
          unanswered,
          { answer: [{ item: [unanswered, { answer: [phone('home')] }, unanswered] }] },
          unanswered,
        ],
      },
    ],
    [
      'checkbox',
      entries({ checked: true, code: 'a', display: 'Rash' }, { checked: true, code: 'b' }),
      [coding('a', 'Rash'), { valueCoding: { code: 'b' } }],
    ],
    ['string', entries('Anna', ''), [{ valueString: 'Anna' }, { valueString: '' }], repeats],
    ['year', entries({ year: '2019' }), [{ valueDate: '2019' }], repeats],
    ['open-select', [{ value: 'a', label: 'Rash' }], [coding('a', 'Rash')], repeats],
    ['checkbox-select', [{ value: 'a', label: 'Rash' }], [coding('a', 'Rash')]],
    [
      'medicationList',
      entries({ medication: 'Tylenol', reference: 'MedicationStatement/1' }),
      [{ item: [text('Tylenol'), text('MedicationStatement/1')] }],
    ],
    [
      'immunizationList',
      entries({
        immunization: 'MMR',
        yearMonth: { year: '2019', month: '05' },
        note: '',
        reference: '',
      }),
      [{ item: [text('MMR'), { answer: [{ valueDate: '2019-05' }] }, text(''), text('')] }],
    ],
    ['question', { place: 'Valmarin', ill: undefined }, trips('Valmarin'), trip],
    [
      'question',
      entries({ place: 'Valmarin', ill: undefined }, { place: 'Quellwood', ill: undefined }),
      trips('Valmarin', 'Quellwood'),
      { ...trip, ...repeats },
    ],
    [
      'procedure',
      { procedure: 'Hip', problems: undefined, location: undefined, date: { year: undefined } },
      { item: [text('Hip'), unanswered, unanswered, unanswered] },
      ofType('none'),
    ],
    [
      'procedure',
      {
        ...hip,
        anyProblems: true,
        problems: entries({ checked: true, code: 'rash', display: 'Rash' }),
      },
      { item: [text('Hip'), { answer: [coding('rash', 'Rash')] }, unanswered, unanswered] },
    ],
    [
      'procedure',
      { ...hip, anyProblems: false, problems: {} },
      { item: [text('Hip'), { answer: [no('no problems')] }, unanswered, unanswered] },
    ],
    [
      'procedure',
      {
        ...hip,
        problems: {},
        anyPhysicalProblems: true,
        physicalProblems: entries({ checked: true, code: 'pain', display: 'Pain' }),
        anyAnxietyProblems: false,
        anxietyProblems: {},
      },
      {
        item: [
          text('Hip'),
          { answer: [coding('pain', 'Pain'), no('no anxiety problems')] },
          unanswered,
          unanswered,
          { answer: [coding('pain', 'Pain')] },
          { answer: [no('no anxiety problems')] },
        ],
      },
      ofType('evch'),
    ],
  ])('both conversions keep the %s answer %j unchanged', (inputType, answer, stored, settings) => {
    const asked = question(inputType, settings);
    // Lets a row give one stored answer or a list of them, since both become a flat array.
    const answers = [stored].flat();
    expect(allToFhir(asked, answer)).toEqual(answers);
    // `toEqual` ignores properties that are undefined, so this does not prove that an unanswered
    // key is present. The test of empty answers below is strict about that.
    expect(allFromFhir(asked, answers)).toEqual(answer);
    // Passing the answer through `persistentAnswer` first must not change what is stored.
    expect(allToFhir(asked, persistentAnswer(asked, answer))).toEqual(answers);
  });
});

// These rows go one way, because the stored answer differs from what was entered or is null. A
// date keeps its valid leading parts: '2021/02/30' becomes '2021-02', month 13 leaves the year,
// and a day without a month is dropped. Without a year nothing is left. A `dateTime` with month 13
// is refused altogether. Numbers are parsed from text, so '007' gives 7, and blood pressure reads
// '0x78' as 120 and '8e1' as 80. An `integer` question stores '2.5' as a decimal rather than
// rounding it.
test.each<[inputType: string, answer: unknown, stored: RawAnswer | null]>([
  ['integer', '', null],
  ['integer', '12', { valueInteger: 12 }],
  ['integer', '007', { valueInteger: 7 }],
  ['integer', 'twelve', null],
  ['integer', '2.5', { valueDecimal: 2.5 }],
  ['decimal', ' ', null],
  ['temperature', { value: '', code: 'C' }, null],
  ['temperature', { value: '37.5', code: 'C' }, quantity(37.5, 'C')],
  ['quantity', { value: null, unit: 'ml' }, null],
  ['bloodPressure', { systolic: '120', diastolic: '' }, null],
  ['bloodPressure', { systolic: '0x78', diastolic: '8e1' }, quantity('120/80', 'mmHg')],
  ['boolean', '', null],
  ['url', '', null],
  ['date', '', null],
  ['date', '2021/02/30', { valueDate: '2021-02' }],
  ['yearMonthDay', { year: 2021, month: 3, day: '' }, { valueDate: '2021-03' }],
  ['yearMonthDay', { year: '2021', day: '05' }, { valueDate: '2021' }],
  ['yearMonthDay', { month: '03', day: '05' }, null],
  ['yearMonth', { year: '2021', month: '13' }, { valueDate: '2021' }],
  ['dateTime', { date: '2021/13/01', time: afternoon }, null],
  ['period', { start: { date: '2021/07/01' } }, null],
  ['period', { start: { date: null }, end: { date: null } }, null],
  ['choice', {}, null],
  ['media', { uploading: true }, null],
  ['phn', { code: 'none', value: '9123947241' }, phn('none')],
  ['phn', { code: 'EV', value: '9123 947-241' }, phn('EV|9123947241')],
  ['display', 'read this', null],
  ['telecom', { email: '', phone: { use: 'mobile' } }, null],
  ['specialist', { name: '', location: '' }, null],
  ['medicationSuggest', { medicationCoding: {}, strengthAndFormat: '5 mg' }, null],
])('toFhir converts the %s answer %j to %j', (inputType, answer, stored) => {
  // A bare object will do as the question, because the converter reads only the few properties of
  // Answerable. `toFhir` writes one value without splitting it, so these rows hold single values
  // and no lists of entries.
  expect(AnswerConverter.toFhir({ inputType }, answer)).toEqual(stored);
});

// The fallback must keep the answer rather than lose it. An object is stored as its JSON text, and
// a stored text is read back as it stands.
test('an answer of an unknown input type is stored as text and logs a warning', () => {
  // Silences the warning and records it. This works only as long as the logger ends up calling
  // `console.warn`.
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  // Neither the table of converters nor the composite shapes know this type, which is what leads
  // to the fallback.
  const hologram = question('hologram');
  expect(allToFhir(hologram, { depth: 3 })).toEqual([{ valueString: '{"depth":3}' }]);
  expect(allFromFhir(hologram, [{ valueString: 'deep' }])).toBe('deep');
  // Expects exactly one warning from each direction, in the order of the two calls above.
  expect(warn.mock.calls).toEqual([
    ['missing toFhir case for hologram'],
    ['missing fromFhir case for hologram'],
  ]);
});

// Both cases have to end in null and not in an empty list, because null is how `allToFhir` reports
// that there are no answers.
test('allToFhir leaves out unchecked options and removed entries', () => {
  const option = { code: 'a', display: 'Rash' };
  // An unchecked option stays among the form's entries and is dropped only when its value is
  // converted.
  expect(
    allToFhir(question('checkbox'), { x1: { value: { ...option, checked: false } } }),
  ).toBeNull();
  // A removed entry also stays in the form, marked with `_destroy`. It is filtered out before
  // conversion, so its text 'Anna' does not matter.
  expect(
    allToFhir(question('string', repeats), { x1: { value: 'Anna', _destroy: true } }),
  ).toBeNull();
});

// In the home region, daylight saving time skips the hour from 2:00 to 3:00 on 14 March 2021.
test.each([
  ['2021-03-14T02:30:00-05:00', -300],
  ['2021-03-14T02:30:00Z', 0],
  ['2021-03-14T02:30:00', undefined],
])('AnswerConverter keeps the time of day and the UTC offset of %s', (valueDateTime, offset) => {
  // A conversion by way of a local Date would move 2:30 to another hour, since that time does not
  // exist on this day. The answer therefore has to be taken from the text itself.
  const asked = question('dateTime');
  const answer = allFromFhir(asked, [{ valueDateTime }]);
  // The offset is in minutes: -05:00 gives -300 and Z gives 0. Without an offset it is undefined,
  // which must stay distinct from 0, or a Z would be added when the answer is written.
  expect(answer).toEqual({
    date: '2021/03/14',
    time: { label: '2:30:00', value: { hours: 2, minutes: 30, seconds: 0, offset } },
  });
  // Compares the text character by character, so the hour must regain its leading zero although
  // the label reads '2:30:00'.
  expect(allToFhir(asked, answer)).toEqual([{ valueDateTime }]);
});

// Only reading is checked for these. An array inside one answer is spread into the list of chosen
// options. A phone number stored as bare text gets the use 'mobile' and is normalised, so '416 555
// 0199' becomes '+14165550199'. '2021-NaN-05' keeps its year and day and gets null as the month.
// Text that is no date gives an answer with empty parts instead of an error.
test.each<[inputType: string, stored: unknown, answer: unknown]>([
  ['search-select', { valueString: { value: 'a', label: 'Rash' } }, { value: 'a', label: 'Rash' }],
  [
    'checkbox-select',
    { valueString: [{ value: 'a' }, { value: 'b' }] },
    [{ value: 'a' }, { value: 'b' }],
  ],
  ['phone', { valueString: '416 555 0199' }, { use: 'mobile', value: '+14165550199' }],
  [
    'phone',
    { valueString: { use: 'Home', system: 'phone', value: '1' } },
    { use: 'home', value: '1' },
  ],
  ['yearMonthDay', { valueDate: '2021-NaN-05' }, { year: '2021', month: null, day: '05' }],
  ['boolean', { valueBoolean: 'true' }, true],
  ['string', { valueQuantity: { value: 5, unit: 'days' } }, '5 days'],
  ['string', { valueCoding: { code: 'a', display: 'Rash' } }, 'Rash'],
  ['dateTime', { valueDateTime: 'yesterday' }, { date: undefined, time: {} }],
  ['phn', extended('9123947241', {}), { code: undefined, value: undefined }],
])('allFromFhir reads the %s answer %j in an outdated format', (inputType, stored, answer) => {
  // The cast is needed because RawAnswer does not allow such values, for example an object as
  // `valueString`.
  expect(allFromFhir(question(inputType), [stored as RawAnswer])).toEqual(answer);
});

// What counts as empty depends on the form of the answer. A single text is undefined, but a
// repeating one starts with one entry, `e0`, whose value is undefined. A repeating `choice` has no
// such entry, and a `checkbox` is an empty object. Quantities and composite questions keep their
// keys with undefined values.
test.each<[inputType: string, settings: RawQuestionnaireItem, answer: unknown]>([
  ['string', {}, undefined],
  ['string', repeats, { e0: { id: 'e0', value: undefined } }],
  ['choice', repeats, undefined],
  ['medicationList', repeats, undefined],
  ['checkbox', {}, {}],
  ['weight', {}, { value: undefined, code: undefined }],
  ['question', trip, { place: undefined, ill: undefined }],
])('the empty answer to a %s question with settings %j is %j', (inputType, settings, answer) => {
  // Strict, because `toEqual` would accept `{}` for `{ place: undefined, ill: undefined }`, and
  // the keys are part of what is tested.
  expect(buildEmptyAnswer(question(inputType, settings))).toStrictEqual(answer);
});

/**
 * Has to be a function declaration: the tables above call it while the module loads, and a
 * constant would not be initialised yet. The value is used both as text and in the identifier,
 * with code and number joined by a bar, as in 'EV|9123947241'.
 */
function phn(value: string) {
  return extended(value, { valueIdentifier: { system: Identifier.phnIdentifier.system, value } });
}

test('every input type that can be answered has a valid sample answer', () => {
  // Collects the types whose sample is empty or fails validation, so a failing test names the
  // types concerned.
  const withoutSample = InputTypes.filter((inputType) => {
    const asked = new QuestionItem({ linkId: 'asked', required: true });
    // Assigned directly and not through an extension as in `question`, so each name in the list is
    // tested exactly as it stands.
    asked.inputType = inputType;
    const sample = buildNonEmptyAnswer(asked);
    return isEmptyAnswer(sample) || getErrors(asked, sample) !== null;
  });
  // The exceptions hold no answer of their own, except `question`, which is here because an item
  // without members has nothing to fill in. The comparison includes the order, so it follows the
  // order of InputTypes.
  expect(withoutSample).toEqual([
    ...['group', 'display', 'question'],
    ...['linked', 'summary', 'durationCountdown'],
  ]);
});

/**
 * Selected by the item type that an input type maps to, so a new quantity input joins the test by
 * itself.
 */
const quantityTypes = InputTypes.filter((type) => getQuestionnaireItemType(type) === 'quantity');

test.each(quantityTypes)('a %s answer with a unit and no number is blank', (inputType) => {
  // Carries both a unit and a code, because quantity inputs differ in the one they use: `height`
  // has a code and `quantity` has a unit. Neither may count as an answer.
  const unit = { unit: 'kilograms', code: 'kg' };
  expect(isBlankAnswer({ inputType }, { ...unit, value: null })).toBe(true);
  // Zero is a real amount, so the check has to look for a missing number and not for a falsy one.
  expect(isBlankAnswer({ inputType }, { ...unit, value: 0 })).toBe(false);
});
