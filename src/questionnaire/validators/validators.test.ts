import { fromJS, OrderedMap } from 'immutable';
import { describe, expect, test } from 'vitest';
import type { Validators } from '@/core/forms';
import { type InputType, QuestionItem } from '../model';
import {
  checkDate,
  combineSubvalidators,
  getErrors,
  getValidators,
  repeating,
  subvalidator,
  subvalidators,
  typeValidators,
  validateEvPhn,
} from '.';
import { isNotEmpty } from './text';

const failing = (set: Validators | null | undefined, value: unknown) =>
  Object.keys(set ?? {}).filter((key) => !set?.[key]?.(value));

describe('validators of nested fields', () => {
  test('subvalidators returns the validators of a nested field', () => {
    const telecom = { requiredPhone: subvalidator(isNotEmpty, ['phone', 'value']) };
    expect(failing(telecom, { phone: { use: 'home' } })).toEqual(['requiredPhone']);
    const phone = subvalidators(telecom, 'phone');
    expect(failing(phone, { value: '' })).toEqual(['requiredPhone']);
    expect(failing(subvalidators(phone, 'value'), '+14165550199')).toEqual([]);
    expect(subvalidators(telecom, 'email')).toBeNull();
  });

  test('subvalidators returns the same object for the same field every time', () => {
    const { telecom } = typeValidators;
    expect(subvalidators(telecom, 'phone')).toBe(subvalidators(telecom, 'phone'));
  });

  test('subvalidators leaves out validators that are plain functions', () => {
    expect(subvalidators({ number: () => true }, 'value')).toBeNull();
  });

  test('subvalidators returns the validators of one entry of a repeating answer, and of its fields', () => {
    const trip = combineSubvalidators({ place: { required: isNotEmpty }, 'left.on': undefined });
    const trips = repeating(trip);
    const ofOne = subvalidators(trips, 'unwrap_repeating_only');
    expect(failing(ofOne, { place: '' })).toEqual(['required']);
    expect(failing(subvalidators(ofOne, 'place'), 'Valmarin')).toEqual([]);
  });
});

test.each([
  { isRequired: true, entries: {}, errors: ['required'] },
  { isRequired: true, entries: null, errors: ['required'] },
  { isRequired: true, entries: { e0: { value: '' } }, errors: ['required'] },
  { isRequired: true, entries: { e0: { value: 'a@b.example' } }, errors: [] },
  { isRequired: false, entries: {}, errors: [] },
  { isRequired: false, entries: { e0: { value: '' } }, errors: [] },
  { isRequired: false, entries: { e0: { value: 'a@b' } }, errors: ['email'] },
])('e-mails $entries (required: $isRequired) cause $errors', ({ isRequired, entries, errors }) => {
  const set = repeating({ required: isNotEmpty, email: typeValidators.email }, isRequired);
  expect(failing(set, entries)).toEqual(errors);
  expect(failing(set, fromJS(entries))).toEqual(errors);
});

const home = { line1: '12 Harbour Road', city: 'Valmarin', state: 'EV', country: 'VM' };
const checked = (isChecked: boolean) => ({
  a0: { id: 'a0', value: { checked: isChecked, code: 'a' } },
});
const at = (date: string, hours: number, offset?: number) => ({
  date,
  time: { value: { hours, minutes: 0, offset } },
});
const day = '2021/03/14';

test.each<[set: string, answer: object, errors: string[]]>([
  ['address', { ...home, postalCode: 'A1B 2C3' }, []],
  ['address', { ...home, postalCode: '12345' }, ['validPostalCode']],
  [
    'address',
    { ...home, postalCode: '12345', country: 'US', line1: 'x'.repeat(51) },
    ['validLine1'],
  ],
  ['bloodpressure', { systolic: 249, diastolic: '21' }, []],
  ['bloodpressure', { systolic: 250, diastolic: 20 }, ['diastolic', 'systolic']],
  ['bloodpressure', { systolic: 120 }, ['modifiedRequiredDiastolic', 'required']],
  ['bloodpressure', {}, ['required']],
  ['checkbox', checked(true), []],
  ['checkbox', checked(false), ['required']],
  ['dateTime', at('2021/02/29', 0), ['date']],
  ['dateTime', { date: day }, ['required', 'requiredTime']],
  ['height', { value: 300 }, []],
  ['height', { value: 10 }, ['height']],
  ['height', { value: 'tall' }, ['height']],
  // After a number was typed and deleted, the value is an empty string.
  ['height', { value: '', code: 'cm' }, ['required']],
  ['weight', { value: 500 }, []],
  ['weight', { value: 0 }, ['weight']],
  ['weight', { value: '', code: 'kg' }, ['required']],
  ['media', { uploading: true }, ['uploading']],
  ['media', { fileTooLarge: true }, ['fileSize', 'required']],
  ['period', { start: at(day, 9), end: at(day, 9) }, []],
  ['period', { start: at(day, 9), end: at(day, 8) }, ['periodEndDate']],
  ['period', { start: at(day, 9, 0), end: at(day, 8, -300) }, []],
  ['period', { start: at(day, 9), end: { date: '2021/03/13' } }, ['required', 'requiredTime']],
  ['period', { start: null, end: at(day, 9) }, ['required', 'requiredDate', 'requiredTime']],
  ['phn', { code: 'EV', value: '9123 947-241' }, []],
  ['phn', { code: 'EV', value: '9123947242' }, ['phn']],
  ['phn', { code: 'GL', value: '1234567890ab' }, []],
  ['phn', { code: 'GL', value: '0234567890' }, ['phn']],
  ['phn', { code: 'MV', value: 'ABCD 1234 5678' }, []],
  ['phn', { code: 'MV', value: '12345678' }, ['phn']],
  ['phn', { code: 'AU', value: '7' }, []],
  ['phn', { code: 'AU', value: ' - ' }, ['phn']],
  ['phn', { code: 'EV', value: '' }, ['requiredValue']],
  ['phn', { code: 'none' }, []],
  ['phone', { value: '416 555 0199', use: 'home' }, []],
  ['phone', { value: '555 0199' }, ['required', 'value']],
  ['photo', { contentType: 'image/jpeg', size: 9_999_999 }, []],
  ['photo', { contentType: 'image/png', size: 10_000_000 }, ['contentType', 'fileSize']],
  ['temperature', { value: '50', code: 'C' }, []],
  ['temperature', { value: 122, code: 'F' }, []],
  ['temperature', { value: 0, code: 'C' }, ['temperature']],
  ['temperature', { value: 32, code: 'F' }, ['temperature']],
  ['temperature', { value: 'warm', code: 'C' }, ['number']],
  ['wqhProcedure', { procedure: 'Knee', anyProblems: false }, []],
  ['wqhProcedure', { procedure: 'Knee', anyProblems: true, problems: checked(true) }, []],
  ['wqhProcedure', { procedure: 'Knee', anyProblems: true }, ['requiredProblemsCheckboxOptions']],
  ['yearMonth', { year: '2021', month: '13' }, ['month']],
  ['yearMonth', { month: '5' }, ['required', 'yearIfMonth']],
  ['yearMonth', {}, ['required']],
  ['yearMonthDay', { year: '2024', month: '2', day: '29' }, []],
  ['yearMonthDay', { year: '2023', month: '2', day: '29' }, ['yearMonthDay']],
  ['yearMonthDay', {}, ['required']],
  ['yearMonthDayNoRequire', { year: '2023' }, ['yearMonthDay']],
])('the %s validators applied to %j return the errors %j', (set, answer, errors) => {
  const validators = typeValidators[set as 'address'];
  expect(failing(validators, answer).sort()).toEqual(errors);
  expect(failing(validators, fromJS(answer)).sort()).toEqual(errors);
});

test('a contact is valid without an address, but not with an incomplete one', () => {
  const anna = {
    name: { given: 'Anna', family: 'Roy' },
    relationship: 'friend',
    telecom: { email: 'anna@post.example', phone: { value: '+14165550199', use: 'home' } },
  };
  const { contact } = typeValidators;
  expect(failing(contact, { ...anna, address: { type: 'postal', use: 'home' } })).toEqual([]);
  expect(failing(contact, { ...anna, address: home })).toEqual(['requiredPostalCode']);
});

test.each([
  ['2024/02/29', true],
  ['2024-02-29', true],
  ['2023/02/29', false],
  ['1900/02/29', false],
  ['2000/02/29', true],
  ['2024/02/00', false],
  ['2024/04/31', false],
  ['2021/06/5', false],
  ['2021/13', false],
  ['2021', true],
  ['21', false],
  ['2021/01/01/01', false],
  ['', true],
  [{ year: 2021, month: 3 }, true],
  [{ year: 2021 }, false],
])('checkDate(%j) returns %s', (date, isAccepted) => {
  expect(checkDate(date)).toBe(isAccepted);
});

test.each([
  ['email', 'anna.roy@post.example', true],
  ['email', '"anna roy"@[10.0.0.1]', true],
  ['email', '', true],
  ['email', 'anna..roy@post.example', false],
  ['email', 'anna@post', false],
  ['email', 'anna@post.example, bob@post.example', false],
  ['url', 'https://health.test/fever?days=3', true],
  ['url', 'javascript:alert(1)//https://health.example', false],
  ['url', 'health.test', false],
  ['checkNumber', ' -1.5e3 ', true],
  ['checkNumber', '1,5', false],
  ['checkPositiveInteger', '5.', true],
  ['checkPositiveInteger', '', true],
  ['checkPositiveInteger', '5.5', false],
  ['checkPositiveInteger', '0', false],
  ['checkPositiveInteger', null, false],
] as const)('typeValidators.%s(%j) returns %s', (name, value, isAccepted) => {
  expect(typeValidators[name](value)).toBe(isAccepted);
});

test('validateEvPhn accepts at most one check digit for the same first nine digits', () => {
  const accepted = (start: string) =>
    Array.from('0123456789').filter((digit) => validateEvPhn(start + digit));
  expect(accepted('912394724')).toEqual(['1']);
  // The check digit of 900000000 would be 11, and that of 900000080 would be 10.
  expect(accepted('900000000')).toEqual([]);
  expect(accepted('900000080')).toEqual([]);
});

const question = (inputType: InputType, settings: Partial<QuestionItem> = {}) => {
  const item = new QuestionItem({ linkId: inputType });
  return Object.assign(item, { inputType }, settings);
};

describe('the rules of a question', () => {
  const keys = (item: QuestionItem) => Object.keys(getValidators(item) ?? {});

  test('getValidators returns rules that require an answer only for a required question', () => {
    expect(keys(question('string'))).toEqual([]);
    expect(keys(question('height'))).toEqual(['height', 'number']);
    expect(keys(question('height', { required: true }))).toEqual(['required', 'height', 'number']);
    expect(keys(question('procedure', { required: true }))).toContain('requiredProblemsCheckbox');
  });

  test('a question that omits the e-mail address does not require one', () => {
    const telecom = question('telecom', { required: true });
    expect(keys(telecom)).toContain('requiredEmail');
    telecom.config = { 'telecom-omit-email': true };
    expect(keys(telecom)).not.toContain('requiredEmail');
  });

  test('getErrors applies the rules to every entry of a repeating answer', () => {
    const emails = question('email', { repeats: true, required: true });
    const entries = (...values: string[]) =>
      OrderedMap(values.map((value, place) => [`a${place}`, OrderedMap({ value })]));
    expect(getErrors(emails, entries('anna@post.example', 'bob'))).toEqual({ email: true });
    expect(getErrors(emails, entries('anna@post.example', ''))).toEqual({ required: true });
    expect(getErrors(emails, entries())).toEqual({ required: true });
  });

  test('getValidators returns the same object until a setting of the question or a member changes', () => {
    const trip = new QuestionItem({
      type: 'question',
      item: [{ linkId: 'place', type: 'string', required: true }],
    });
    const before = getValidators(trip);
    expect(before).toBeDefined();
    expect(getValidators(trip)).toBe(before);
    expect(getErrors(trip, { place: '' })).toEqual({ required: true });

    for (const place of trip.item ?? []) place.required = false;
    expect(getErrors(trip, { place: '' })).toBeNull();
  });
});

test('a required question in a group causes one error, and the group itself none', () => {
  const page = new QuestionItem({
    linkId: 'page',
    type: 'group',
    item: [{ linkId: 'fever', type: 'boolean', required: true }],
  });
  const errors = (answer: unknown) => {
    const found: unknown[] = [];
    page.forEach((item) => {
      const error = getErrors(item, item.type === 'group' ? undefined : answer);
      if (error) found.push([item.linkId, error]);
    });
    return found;
  };
  expect(errors(undefined)).toEqual([['fever', { required: true }]]);
  expect(errors(false)).toEqual([]);
});

test('getErrors returns `unconfirmed` for an answer that must still be confirmed', () => {
  const fever = question('boolean', { confirmationRequired: { value: 1, unit: 'days' } });
  const metadata = { updatedAt: '2021-03-14T08:00:00.000Z', confirmationRequired: true };
  expect(getErrors(fever, true, metadata)).toEqual({ unconfirmed: true });
  expect(getErrors(fever, true, { ...metadata, confirmationRequired: false })).toBeNull();
});
