import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { OPTION_EXCLUSIVE_EXT_URL, type RawCoding } from '@/fhir';
import { askQuestion } from '@/testing/askQuestion';

const coding = (display: string, isExclusive = false): { valueCoding: RawCoding } => ({
  valueCoding: {
    code: display.toLowerCase(),
    display,
    extension: isExclusive ? [{ url: OPTION_EXCLUSIVE_EXT_URL, valueBoolean: true }] : undefined,
  },
});
const option = [coding('Fever'), coding('Rash'), coding('None of these', true)];

const box = (name: string) => screen.getByRole<HTMLInputElement>('checkbox', { name });
const checked = () =>
  screen
    .getAllByRole<HTMLInputElement>('checkbox', { checked: true })
    .map((input) => input.labels?.[0]?.textContent || input.getAttribute('aria-label'));

test('checking an exclusive option clears all others, and checking another one clears the exclusive option', () => {
  const { send } = askQuestion('checkbox', { option });
  fireEvent.click(box('Fever'));
  fireEvent.click(box('Rash'));
  expect(checked()).toEqual(['Fever', 'Rash']);

  fireEvent.click(box('None of these'));
  expect(send()).toEqual([{ valueCoding: { code: 'none of these', display: 'None of these' } }]);

  fireEvent.click(box('Fever'));
  expect(checked()).toEqual(['Fever']);
  fireEvent.click(box('Fever'));
  expect(send()).toBeNull();
});

test('a custom option stays a custom option while its text equals the code of a listed option', () => {
  const { send } = askQuestion('open-checkbox', { option });
  fireEvent.click(screen.getByRole('button', { name: 'Add other' }));
  const field = screen.getByRole('textbox', { name: 'custom option' });
  fireEvent.focus(field);
  for (const text of ['r', 'ra', 'ras', 'rash', 'rashes']) {
    fireEvent.change(field, { target: { value: text } });
  }
  fireEvent.blur(field);
  expect(checked()).toEqual(['rashes']);
  expect(send()).toEqual([{ valueCoding: { code: 'rashes', display: 'rashes' } }]);

  fireEvent.click(screen.getByRole('button', { name: 'remove custom option' }));
  expect(screen.queryByRole('textbox')).toBeNull();
  expect(send()).toBeNull();
});

test('a custom option that was added but left empty disappears with the next change', () => {
  askQuestion('open-checkbox', { option });
  fireEvent.click(screen.getByRole('button', { name: 'Add other' }));
  fireEvent.click(box('Fever'));
  expect(screen.queryByRole('textbox')).toBeNull();
});

test('a stored answer that is no longer an option is shown and can be unchecked', () => {
  const { send } = askQuestion(
    'checkbox',
    { option },
    { stored: [coding('Fever'), coding('Chills')] },
  );
  expect(checked()).toEqual(['Fever', 'chills']);

  fireEvent.click(box('chills'));
  // A keyboard user tabs through the text field on the way to the next question.
  fireEvent.focus(screen.getByRole('textbox', { name: 'custom option' }));
  fireEvent.blur(screen.getByRole('textbox', { name: 'custom option' }));
  expect(send()).toEqual([{ valueCoding: { code: 'fever', display: 'Fever' } }]);
});
