/*
 * Exercises the checkbox inputs through a rendered question: clicks and typing go in, and the
 * checked boxes and the answer to be sent are compared. The tests share one list of three options,
 * of which the last is exclusive. They pin down how listed, custom and stored answers become rows,
 * and that these stay apart when a text equals a code.
 */
import { fireEvent, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test } from 'vitest';
import { OPTION_EXCLUSIVE_EXT_URL, type RawCoding } from '@/fhir';
import { answerQuestions } from '@/testing/answerQuestions';
import { askQuestion } from '@/testing/askQuestion';
import { controlQuestion, page } from '@/testing/questionItems';

/**
 * The code is the display in lower case, so "Rash" has the code "rash". The difference in case
 * shows whether a row uses the code or the display.
 */
const coding = (display: string, isExclusive = false): { valueCoding: RawCoding } => ({
  valueCoding: {
    code: display.toLowerCase(),
    display,
    extension: isExclusive ? [{ url: OPTION_EXCLUSIVE_EXT_URL, valueBoolean: true }] : undefined,
  },
});
const option = [coding('Fever'), coding('Rash'), coding('None of these', true)];

const box = (name: string) => screen.getByRole<HTMLInputElement>('checkbox', { name });
/**
 * Names the checked boxes in document order. A listed option has a label element; the checkbox of
 * a custom one has none, so its `aria-label` is taken, which is its text.
 */
const checked = () =>
  screen
    .getAllByRole<HTMLInputElement>('checkbox', { checked: true })
    .map((input) => input.labels?.[0]?.textContent || input.getAttribute('aria-label'));

test('checking an exclusive option clears all others, and checking another one clears the exclusive option', () => {
  const { send } = askQuestion('checkbox', { option });
  fireEvent.click(box('Fever'));
  fireEvent.click(box('Rash'));
  expect(checked()).toEqual(['Fever', 'Rash']);

  // Fever and Rash must drop out of the answer, not just look unchecked.
  fireEvent.click(box('None of these'));
  expect(send()).toEqual([{ valueCoding: { code: 'none of these', display: 'None of these' } }]);

  fireEvent.click(box('Fever'));
  expect(checked()).toEqual(['Fever']);
  // Unchecking the last box gives null, not an empty list.
  fireEvent.click(box('Fever'));
  expect(send()).toBeNull();
});

test('a custom option stays a custom option while its text equals the code of a listed option', () => {
  const { send } = askQuestion('open-checkbox', { option });
  fireEvent.click(screen.getByRole('button', { name: 'Add other' }));
  const field = screen.getByRole('textbox', { name: 'custom option' });
  fireEvent.focus(field);
  // The typing passes through "rash", the code of a listed option. At that step `ownAnswer` gives
  // no code, so that the row is not taken for Rash; at "rashes" the text is the code again.
  for (const text of ['r', 'ra', 'ras', 'rash', 'rashes']) {
    fireEvent.change(field, { target: { value: text } });
  }
  fireEvent.blur(field);
  expect(checked()).toEqual(['rashes']);
  expect(send()).toEqual([{ valueCoding: { code: 'rashes', display: 'rashes' } }]);

  fireEvent.click(screen.getByRole('button', { name: 'remove custom option' }));
  expect(screen.queryByRole('textbox')).toBeNull();
  // The focused row may be gone, so the focus has to move to a button that still exists.
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Add other' }));
  expect(send()).toBeNull();
});

test('a custom option that was added but left empty disappears with the next change', () => {
  askQuestion('open-checkbox', { option });
  fireEvent.click(screen.getByRole('button', { name: 'Add other' }));
  // A blank row lasts only as long as the stored answers are the ones it was added to, and this
  // click changes them.
  fireEvent.click(box('Fever'));
  expect(screen.queryByRole('textbox')).toBeNull();
});

test('a stored answer that is no longer an option is shown and can be unchecked', () => {
  const { send } = askQuestion(
    'checkbox',
    { option },
    { stored: [coding('Fever'), coding('Chills')] },
  );
  // The stored "Chills" reads "chills" because a custom row shows the code before the display.
  expect(checked()).toEqual(['Fever', 'chills']);

  fireEvent.click(box('chills'));
  // A keyboard user tabs through the text field on the way to the next question.
  fireEvent.focus(screen.getByRole('textbox', { name: 'custom option' }));
  // Passing through the field is no change of text. If it were treated as one, `ownAnswer` would
  // check the box again.
  fireEvent.blur(screen.getByRole('textbox', { name: 'custom option' }));
  expect(send()).toEqual([{ valueCoding: { code: 'fever', display: 'Fever' } }]);
});

test('tabbing through an empty custom option changes no answer', async () => {
  const { send } = askQuestion('open-checkbox', { option });
  fireEvent.click(box('None of these'));
  await userEvent.click(screen.getByRole('button', { name: 'Add other' }));
  await userEvent.click(screen.getByRole('textbox', { name: 'custom option' }));
  await userEvent.tab();
  // The exclusive option would be cleared if the blank row counted as another checked option.
  expect(checked()).toEqual(['None of these']);
  expect(send()).toEqual([{ valueCoding: { code: 'none of these', display: 'None of these' } }]);
});

/**
 * Two pages, so that the test can leave the question and come back to it.
 */
const pages = [
  page('a', 'First', [controlQuestion('q', 'open-checkbox', 'Symptoms', { option })]),
  page('b', 'Second', [controlQuestion('r', 'string', 'Remarks')]),
];

test('a custom option with the text of an option’s code is still there after a change of page', async () => {
  const { submit } = await answerQuestions(pages, { presentation: 'wizard', arePages: true });
  fireEvent.click(box('Rash'));
  // The second click unchecks Rash. `changeEntry` keeps an unchecked entry for it, beside which
  // the custom "rash" has to survive.
  fireEvent.click(box('Rash'));
  fireEvent.click(screen.getByRole('button', { name: 'Add other' }));
  const field = screen.getByRole('textbox', { name: 'custom option' });
  fireEvent.change(field, { target: { value: 'rash' } });

  fireEvent.click(screen.getByRole('button', { name: 'Next' }));
  await screen.findByText('Remarks');
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  await screen.findByRole('checkbox', { name: 'Rash' });
  // Lower case, so it is the custom row that is checked and not the listed Rash.
  expect(checked()).toEqual(['rash']);

  fireEvent.click(screen.getByRole('button', { name: 'Next' }));
  await screen.findByText('Remarks');
  // Sent without a code, since the code "rash" would mean the listed option.
  expect(submit()).toEqual({ q: [{ valueCoding: { display: 'rash' } }] });
});

test('two stored answers with the code of one option are both shown', () => {
  // Both have the code "rash" and differ only in the display. `listEntries` gives an option the
  // first answer that matches, and the other becomes a custom row.
  const stored = [coding('Rash'), { valueCoding: { code: 'rash', display: 'rash' } }];
  const { send } = askQuestion('open-checkbox', { option }, { stored });
  expect(checked()).toEqual(['Rash', 'rash']);
  fireEvent.click(box('rash'));
  expect(send()).toEqual([{ valueCoding: { code: 'rash', display: 'Rash' } }]);
});
