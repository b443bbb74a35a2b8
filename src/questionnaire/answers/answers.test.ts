import { describe, expect, test } from 'vitest';
import {
  EXTENDED_ANSWER_EXT_URL,
  Identifier,
  type RawAnswer,
  type RawValues,
  X_COORDINATES_EXT_URL,
  Y_COORDINATES_EXT_URL,
} from '../../fhir';
import { QuestionItem } from '../model';
import { AnswerConverter, persistentAnswer } from '.';

const { allToFhir, allFromFhir } = AnswerConverter;

function question(inputType: string, { procedureType = '', repeats = false } = {}) {
  const item = new QuestionItem({ linkId: inputType, type: 'string' });
  // Not every input has a control of its own in stored questionnaires.
  try {
    item.inputType = inputType;
  } catch {
    item.inputControl = inputType;
  }
  item.repeats = repeats;
  if (procedureType) item.config = { procedureType };
  return item;
}

const extended = (text: string, value: Partial<RawValues>) => ({
  valueString: text,
  extension: [{ url: EXTENDED_ANSWER_EXT_URL, ...value }],
});
const coding = (code: string, display: string) => ({ valueCoding: { code, display } });
const text = (valueString: string) => ({ answer: [{ valueString }] });
const unanswered = { answer: null };
const sampled = (data: string) => ({
  valueSampledData: { origin: { value: 0, unit: 'px' }, period: 0, factor: 1, dimensions: 1, data },
});
const quantity = (value: unknown, unit: string) =>
  ({ valueQuantity: { value, unit } }) as RawAnswer;

const afternoon = {
  label: '14:30:00',
  value: { hours: 14, minutes: 30, seconds: 0, offset: -240 },
};

describe('an answer goes to the response and comes back as it was', () => {
  test.each<[inputType: string, answer: unknown, stored: RawAnswer]>([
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
    [
      'phone',
      { use: 'work', value: '+14165550199' },
      extended('Work: +1 416 555 0199', {
        valueContactPoint: { use: 'work', value: '+14165550199', system: 'phone' },
      }),
    ],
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
      'specialist',
      { name: 'Dr Roy', location: undefined, date: { year: '2019', month: undefined } },
      { item: [text('Dr Roy'), unanswered, { answer: [{ valueDate: '2019' }] }] },
    ],
  ])('%s %j', (inputType, answer, stored) => {
    const asked = question(inputType);
    expect(allToFhir(asked, answer)).toEqual([stored]);
    expect(allFromFhir(asked, [stored])).toEqual(answer);
    expect(allToFhir(asked, persistentAnswer(asked, answer))).toEqual([stored]);
  });
});

function phn(value: string) {
  return extended(value, { valueIdentifier: { system: Identifier.phnIdentifier.system, value } });
}
