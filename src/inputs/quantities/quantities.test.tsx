/*
 * Tests the quantity inputs by typing into a rendered question and checking what would be sent,
 * and tests the height conversions directly. `send` gives the answers, null when there is none, or
 * 'refused' when the form is invalid.
 */
import { fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { askQuestion, fillIn } from '@/testing/askQuestion';
import { centimetersToFeetInches, feetInchesToCentimeters } from './conversions';

// The temperature input keeps its unit in `localStorage`, so a test that ends in Fahrenheit would
// otherwise change the starting unit of the next.
beforeEach(() => localStorage.clear());

/**
 * Takes the key of the unit, such as 'ftIn', not its label.
 */
const chooseUnit = (unit: string) =>
  fireEvent.change(screen.getByRole('combobox', { name: 'Unit' }), { target: { value: unit } });

const shownIn = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name }).value;

/**
 * The typed texts use a decimal comma, or Arabic digits with the Arabic decimal separator. The
 * weight is typed in pounds, and its expected value is unrounded.
 */
const measured = [
  { type: 'temperature', typed: '37,5', value: 37.5, unit: 'C' },
  { type: 'weight', typed: '150,5', value: 150.5 / 2.20462, unit: 'kg' },
  { type: 'unit', typed: '2,5', value: 2.5, unit: 'km' },
  { type: 'quantity', typed: '٢٫٥', value: 2.5, unit: 'km' },
];

test.each(measured)('the $type input sends $typed as a number', ({ type, typed, value, unit }) => {
  const { send } = askQuestion(type, {}, { unit: { code: 'km', display: 'km' } });
  fillIn('Question', typed);
  expect(send()).toEqual([{ valueQuantity: { value, unit } }]);

  // Text that is no number is kept as the answer, so that validation refuses it instead of the
  // input silently dropping it.
  fillIn('Question', 'about 3');
  expect(send()).toBe('refused');

  fillIn('Question', '');
  expect(send()).toBeNull();
});

test.each(measured)('clearing a required $type makes the form invalid again', ({ type, typed }) => {
  const { send } = askQuestion(type, { required: true }, { unit: { code: 'km' } });
  fillIn('Question', typed);
  fillIn('Question', '');
  expect(send()).toBe('refused');
});

// French shows a decimal comma: 37.5 °C is 9 × 37.5 / 5 + 32 = 99.5 °F.
test('changing the unit converts the temperature, and the device remembers the unit', () => {
  const { send } = askQuestion('temperature', {}, { locale: 'fr' });
  fillIn('Question', '37,5');
  chooseUnit('F');
  expect(shownIn('Question')).toBe('99,5');
  expect(send()).toEqual([{ valueQuantity: { value: 99.5, unit: 'F' } }]);

  // 100 °F is 37.777… °C, shown with three decimals. Converting the shown 37.778 back would give
  // 100.0004, so the exact 100 proves that the rounded text is not used.
  fillIn('Question', '100');
  chooseUnit('C');
  expect(shownIn('Question')).toBe('37,778');
  chooseUnit('F');
  expect(send()).toEqual([{ valueQuantity: { value: 100, unit: 'F' } }]);
  expect(localStorage.getItem('temperatureUnit')).toBe('"F"');
});

// 70 kg is 154.3234 lbs. Reading the shown 154.32 back would store about 69.998 kg.
test('a stored weight is shown rounded, and changing the unit does not change the answer', () => {
  const stored = [{ valueQuantity: { value: 70, unit: 'kg' } }];
  const { send } = askQuestion('weight', {}, { stored });
  expect(shownIn('Question')).toBe('154.32');
  chooseUnit('kg');
  expect(shownIn('Question')).toBe('70');
  expect(send()).toEqual(stored);
});

// 5 ft 11.9 in is 182.63 cm, stored as 183, yet the inches field keeps the typed 11.9.
test('a height in feet and inches is sent as one answer in centimetres', () => {
  const { send } = askQuestion('height');
  fillIn('feet', '5');
  fillIn('inches', '11.9');
  expect([shownIn('feet'), shownIn('inches')]).toEqual(['5', '11.9']);
  chooseUnit('cm');
  expect(shownIn('centimeters')).toBe('183');
  expect(send()).toEqual([{ valueQuantity: { value: 183, unit: 'cm' } }]);

  // 170 cm leaves 17.6 cm after 5 ft, which is 6.93 in and rounds to 7.
  fillIn('centimeters', '170');
  chooseUnit('ftIn');
  expect([shownIn('feet'), shownIn('inches')]).toEqual(['5', '7']);
});

// One empty part counts as 0, but two empty parts give null, which differs from a typed 0 ft 0 in.
// Text that is no number comes back as it is.
test.each([
  { ft: '5', inches: '', centimeters: 152 },
  { ft: '0', inches: '0', centimeters: 0 },
  { ft: '', inches: '', centimeters: null },
  { ft: '5', inches: 'ten', centimeters: 'ten' },
])('feetInchesToCentimeters($ft, $inches) is $centimeters', ({ ft, inches, centimeters }) => {
  expect(feetInchesToCentimeters(ft, inches)).toBe(centimeters);
});

// 182 cm is 5 ft 11.65 in. The inches round to 12, which carries over to 6 ft 0 in.
test.each([
  { centimeters: 182.88, ft: 6, inches: 0 },
  { centimeters: 182, ft: 6, inches: 0 },
  { centimeters: '170', ft: 5, inches: 7 },
  { centimeters: '', ft: null, inches: null },
])('centimetersToFeetInches($centimeters) is $ft ft $inches in', ({ centimeters, ft, inches }) => {
  expect(centimetersToFeetInches(centimeters)).toEqual({ ft, inches });
});

test('a frequency shows an error only for its missing part', () => {
  const { send } = askQuestion('frequency', { required: true }, { showValidation: true });
  fillIn('number of times', '3');
  expect(screen.queryByText('Required number of times')).toBeNull();
  expect(screen.getByText('Required frequency')).toBeTruthy();
  expect(send()).toBe('refused');

  const code = screen.getByRole('combobox', { name: 'frequency' });
  fireEvent.change(code, { target: { value: 'perDay' } });
  expect(send()).toEqual([{ valueQuantity: { value: 3, unit: 'perDay' } }]);
});

// 'nights' has no code, so its display text has to stand in for one.
test('a unit without a code is sent by its text', () => {
  const option = ['days', 'nights'].map((display) => ({ valueCoding: { display } }));
  const { send } = askQuestion('customDuration', { option });
  fillIn('number of times', '3');
  const unit = screen.getByRole('combobox', { name: 'frequency' });
  fireEvent.change(unit, { target: { value: 'nights' } });
  expect(send()).toEqual([{ valueQuantity: { value: 3, unit: 'nights' } }]);
});

test('the only unit of a dose is plain text instead of a select', () => {
  askQuestion(
    'dose',
    { option: [{ valueCoding: { code: 'mg' } }] },
    { stored: [{ valueQuantity: { value: 5, unit: 'mg' } }] },
  );
  expect(screen.getByText('mg')).toBeTruthy();
  expect(screen.queryByRole('combobox')).toBeNull();
});
