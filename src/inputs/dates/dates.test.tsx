/*
 * Types into the date, time and dateTime inputs as a user would and checks the answer that the
 * form sends. askQuestion renders one question and returns send, whose result is the answer, null
 * for an empty one, or 'refused'. The clock stands at noon on 10 April 2021, so for a dateTime
 * "pastonly" also excludes the later hours of that day. The last test renders DateTimeInput with
 * its own state instead, to change the default value from outside.
 */
import { fireEvent, screen, within } from '@testing-library/react';
import { useState } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LocalForm } from '@/core/forms';
import type { DateTimeAnswer } from '@/questionnaire/answers';
import { askQuestion, fillIn } from '@/testing/askQuestion';
import { renderInKit } from '@/testing/renderInKit';
import { DateTimeInput } from './DateTimeInput';

// The tests run in a time zone whose clocks changed on 14 March.
beforeEach(() => void vi.useFakeTimers({ now: new Date('2021-04-10T12:00'), toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

/**
 * Waits for the combobox to appear, then focuses, changes and blurs it in the order of real use.
 */
async function fillInTime(text: string, name = 'Time') {
  const field = await screen.findByRole('combobox', { name });
  fireEvent.focus(field);
  fireEvent.change(field, { target: { value: text } });
  fireEvent.blur(field);
}

test('the date input replaces a date outside the time range by the nearest allowed one, and can be cleared', () => {
  const { send } = askQuestion('date', {}, { timeRange: 'pastonly' });
  fillIn('Question', '20210215');
  expect(send()).toEqual([{ valueDate: '2021-02-15' }]);
  // 15 February 2022 lies after the faked today, so today takes its place once the field is left.
  fillIn('Question', '2022/02/15');
  expect(send()).toEqual([{ valueDate: '2021-04-10' }]);
  fillIn('Question', '');
  expect(send()).toBeNull();
});

test('a date is sent even if the form is submitted before the field loses the focus', () => {
  const { send } = askQuestion('date');
  // No blur follows the change, so the submit itself must bring in the typed text.
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '2021/02/15' } });
  expect(send()).toEqual([{ valueDate: '2021-02-15' }]);
});

test('the date input with defaultDate starts at today’s date and can be cleared', () => {
  const { send } = askQuestion('date', {}, { defaultDate: true });
  expect(send()).toEqual([{ valueDate: '2021-04-10' }]);
  fillIn('Question', '');
  expect(send()).toBeNull();
});

test('the calendar has French month names and disables future days for "pastonly"', async () => {
  const { send } = askQuestion('date', {}, { timeRange: 'pastonly', locale: 'fr' });
  fireEvent.click(screen.getByRole('button', { hidden: true }));
  const calendar = within(await screen.findByRole('dialog', { name: 'Calendar' }));
  const month = calendar.getByRole<HTMLSelectElement>('combobox', { name: 'Month' });
  expect(month.selectedOptions[0]?.textContent).toBe('avril');
  expect(calendar.getByRole('gridcell', { name: '11' })).toHaveProperty('disabled', true);

  fireEvent.click(calendar.getByRole('gridcell', { name: '5' }));
  expect(send()).toEqual([{ valueDate: '2021-04-05' }]);
});

// 19:05 is sent although it is later than the faked noon and the range is "pastonly": a time
// without a date is not limited. Text that is no real time, such as 25:00 or 13:00 pm, gives an
// empty answer and does not block the form.
test.each([
  { typed: '7:05 pm', time: '19:05:00' },
  { typed: '705PM', time: '19:05:00' },
  { typed: '12:30 a.m.', time: '00:30:00' },
  { typed: '9 h 30', time: '09:30:00' },
  { typed: '9pm', time: '21:00:00' },
  { typed: '21 h', time: '21:00:00' },
  { typed: '1905', time: '19:05:00' },
  { typed: '25:00', time: null },
  { typed: '13:00 pm', time: null },
])('the typed time $typed is sent as $time', async ({ typed, time }) => {
  const { send } = askQuestion('time', {}, { timeRange: 'pastonly' });
  await fillInTime(typed, 'Question');
  expect(send()).toEqual(time && [{ valueTime: time }]);
});

test('typing filters the options of the time input', async () => {
  const { send } = askQuestion('time');
  const field = await screen.findByRole('combobox', { name: 'Question' });
  fireEvent.focus(field);
  fireEvent.mouseDown(field);
  // There is one option for each quarter of an hour: 24 × 4 = 96.
  expect(screen.getAllByRole('option')).toHaveLength(96);
  fireEvent.change(field, { target: { value: '930' } });
  const found = screen.getAllByRole('option').map((option) => option.textContent);
  // 7:30 PM is found too, as its 24-hour form 19:30 contains the digits 930. Whitespace is
  // normalised because a formatted time may have a no-break space before AM or PM.
  expect(found.map((text) => text?.replace(/\s/g, ' '))).toEqual(['9:30 AM', '7:30 PM', '9:30 PM']);
  fireEvent.click(screen.getAllByRole('option')[2] as HTMLElement);
  expect(send()).toEqual([{ valueTime: '21:30:00' }]);
});

test('a dateTime answer has the UTC offset of its date', async () => {
  const { send } = askQuestion('dateTime');
  fillIn('Date', '2021/03/01');
  await fillInTime('19:05');
  expect(send()).toEqual([{ valueDateTime: '2021-03-01T19:05:00-05:00' }]);
  // 1 March lies before the change of the clocks and 1 April after it, so the same 19:05 moves
  // from -05:00 to -04:00 when just the date changes.
  fillIn('Date', '2021/04/01');
  expect(send()).toEqual([{ valueDateTime: '2021-04-01T19:05:00-04:00' }]);
});

test('a stored dateTime answer keeps the UTC offset of another time zone', () => {
  const stored = [{ valueDateTime: '2021-03-01T19:05:00+02:00' }];
  const { send } = askQuestion('dateTime', {}, { stored });
  // Leaving the field without a change must not convert the answer to the local offset.
  fireEvent.blur(screen.getByRole('textbox', { name: 'Date' }));
  expect(send()).toEqual(stored);
});

test('the dateTime input requires another time when the new date does not allow the chosen one', async () => {
  const { send } = askQuestion(
    'dateTime',
    { required: true },
    { timeRange: 'pastonly', showValidation: true },
  );
  fillIn('Date', '2021/04/09');
  await fillInTime('23:00');
  expect(send()).toEqual([{ valueDateTime: '2021-04-09T23:00:00-04:00' }]);
  // 23:00 was past on 9 April, but on 10 April it lies 11 hours after the faked noon, so the time
  // is dropped. Typing it again does not help, and the form is refused.
  fillIn('Date', '2021/04/10');
  expect(screen.getByText('Time required')).toBeTruthy();
  await fillInTime('23:00');
  expect(send()).toBe('refused');
});

test('the time range is judged when the date field is left, not while the user corrects the date', () => {
  const stored = [{ valueDateTime: '2020-11-05T20:00:00-05:00' }];
  const { send } = askQuestion('dateTime', {}, { stored, timeRange: 'pastonly' });
  const date = screen.getByRole<HTMLInputElement>('textbox', { name: 'Date' });
  // November 2021 is in the future, but the field is not left before January replaces it, so the
  // stored time of 20:00 survives.
  fireEvent.change(date, { target: { value: '2021/11/05' } });
  fireEvent.change(date, { target: { value: '2021/01/05' } });
  fireEvent.blur(date);
  expect(send()).toEqual([{ valueDateTime: '2021-01-05T20:00:00-05:00' }]);

  // This time the field is left. The date becomes today, when 20:00 has not come yet, so the time
  // is dropped and the date is sent alone.
  fillIn('Date', '2021/11/05');
  expect(date.value).toBe('2021/04/10');
  expect(send()).toEqual([{ valueDateTime: '2021-04-10' }]);
});

const defaultOn = (date: string): DateTimeAnswer => ({
  date,
  time: { value: { hours: 9, minutes: 0 } },
});

function EndOfPeriod() {
  // State keeps the default as one object between renders. defaultOn makes a new time object on
  // each call, so passing its result directly would give the input a different default on every
  // render.
  const [defaultVal, setDefault] = useState(defaultOn('2021/04/01'));
  const [answer, setAnswer] = useState<DateTimeAnswer>();
  return (
    <LocalForm name="visit">
      <button type="button" onClick={() => setDefault(defaultOn('2021/04/02'))}>
        Later
      </button>
      <DateTimeInput name=".end" value={answer} onChange={setAnswer} defaultVal={defaultVal} />
    </LocalForm>
  );
}

test('a dateTime answer follows its default value until the user changes the answer', () => {
  renderInKit(<EndOfPeriod />);
  const date = screen.getByRole<HTMLInputElement>('textbox', { name: 'Date' });
  expect(date.value).toBe('2021/04/01');
  fireEvent.click(screen.getByRole('button', { name: 'Later' }));
  expect(date.value).toBe('2021/04/02');
  fillIn('Date', '2021/04/05');
  // This click sets a new default object with the same date as before, and the user's 5 April must
  // stay.
  fireEvent.click(screen.getByRole('button', { name: 'Later' }));
  expect(date.value).toBe('2021/04/05');
});
