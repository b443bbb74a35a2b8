/*
 * Drives the inputs for dates, times and periods through a form, and compares what a submit
 * returns with the expected answer, or with 'refused' when validation stops it. A question is
 * built by ask, may start from a stored answer, and is then changed through its fields. The clock
 * stands at 15 June 2021, which decides what time ranges and default dates offer. The last test
 * calls defaultPeriodEnd directly, without a form.
 */
import { act, fireEvent, screen, within } from '@testing-library/react';
import { Settings } from 'luxon';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DATE_RANGE_EXT_URL, DEFAULT_DATE_EXT_URL } from '@/fhir';
import { answerQuestions } from '@/testing/answerQuestions';
import { choose, fillIn } from '@/testing/fillIn';
import { controlQuestion } from '@/testing/questionItems';
import { defaultPeriodEnd } from './defaultPeriodEnd';

const ask = (type: string, settings = {}) => [controlQuestion('q', type, 'Question', settings)];

beforeEach(() => {
  // Months count from 0, so 5 is June. Just Date is faked, since the find queries wait with real
  // timers.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2021, 5, 15, 12) });
});
afterEach(() => {
  vi.useRealTimers();
  // Some tests set a default zone, which luxon keeps globally and would carry over into the next
  // test.
  Settings.defaultZone = 'system';
});

test('the yearMonthDay input clears the day when 31 March is changed to April', async () => {
  const { submit } = await answerQuestions(ask('yearMonthDay'), {
    stored: { q: [{ valueDate: '2020-03-31' }] },
  });
  // April has 30 days, so the 31st is no longer offered and the day is cleared, which leaves the
  // year and the month as the answer.
  await choose('Month', 'Apr');
  expect(screen.getByRole('combobox', { name: 'Day' })).toHaveProperty('value', '');
  expect(submit()).toEqual({ q: [{ valueDate: '2020-04' }] });
});

test('an optional yearMonthDay input requires the year and the month once a day is chosen', async () => {
  const { submit } = await answerQuestions(ask('yearMonthDay'));
  await choose('Day', '5');
  expect(submit()).toBe('refused');
  screen.getByText('Please specify a year');
  await choose('Year', '1990');
  expect(submit()).toBe('refused');
  screen.getByText('Month required');
  await choose('Month', 'Feb');
  expect(submit()).toEqual({ q: [{ valueDate: '1990-02-05' }] });
});

test.each(['3', '03', 'March'])(
  'the yearMonthDay input selects the typed month "%s" and day "05" on blur',
  async (month) => {
    const { submit } = await answerQuestions(ask('yearMonthDay'));
    // The number 3, the padded 03 and the full name must all select month 03, before a year is
    // known.
    for (const [name, value] of Object.entries({ Month: month, Day: '05', Year: '1980' })) {
      const select = await screen.findByRole('combobox', { name });
      act(() => select.focus());
      fireEvent.change(select, { target: { value } });
      act(() => select.blur());
    }
    expect(submit()).toEqual({ q: [{ valueDate: '1980-03-05' }] });
  },
);

test('an optional yearMonth input can be cleared when only the month is chosen', async () => {
  const { submit } = await answerQuestions(ask('yearMonth'));
  await choose('Month', 'Feb');
  expect(submit()).toBe('refused');
  fireEvent.click(screen.getByLabelText('Clear'));
  expect(submit()).toEqual({});
});

// The year 0202 is refused even though the question is optional and the text has the form of a
// date.
test.each([
  { type: 'datePicker', stored: '2021-03-15', isSent: true },
  { type: 'datePicker', stored: '0202-03-15', isSent: false },
  { type: 'timePicker', stored: '21:05', isSent: true },
])('the $type input accepts the value $stored: $isSent', async ({ type, stored, isSent }) => {
  const answers = () => ({ q: [{ valueString: stored }] });
  const { submit } = await answerQuestions(ask(type), { stored: answers() });
  expect(submit()).toEqual(isSent ? answers() : 'refused');
});

test('the yearMonth input clears and requires the month when the new year does not allow it', async () => {
  const extension = [{ url: DATE_RANGE_EXT_URL, valueString: 'futureonly' }];
  const { submit } = await answerQuestions(ask('yearMonth', { required: true, extension }));
  // Without a year all 12 months are offered, so February can be chosen. In 2021, the current
  // year, "futureonly" offers June to December, and February is cleared.
  await choose('Month', 'Feb');
  await choose('Year', '2021');
  expect(submit()).toBe('refused');
  screen.getByText('Month required');
});

test.each([
  { type: 'year', readOnly: false, shown: '2021' },
  { type: 'yearMonthDay', readOnly: false, shown: 'Jun 15 2021' },
  { type: 'yearMonthDay', readOnly: true, shown: '' },
])(
  'an empty $type input with a default date shows $shown (read-only: $readOnly)',
  async ({ type, readOnly, shown }) => {
    const extension = [{ url: DEFAULT_DATE_EXT_URL, valueBoolean: true }];
    await answerQuestions(ask(type, { extension }), { readOnly });
    await screen.findByRole('combobox', { name: /Year|Question/ });
    const values = screen.getAllByRole<HTMLInputElement>('combobox').map(({ value }) => value);
    expect(values.join(' ').trim()).toBe(shown);
  },
);

test('the end of a period follows the start until the user sets an end, and cannot precede the start', async () => {
  Settings.defaultZone = 'utc';
  const { submit } = await answerQuestions(ask('period'));
  const start = await screen.findByRole('group', { name: 'Start' });
  const end = screen.getByRole('group', { name: 'End' });
  await fillIn('Date', '2021/03/15', start);
  expect(submit()).toBe('refused');
  await within(end).findByText('Date required');
  within(start).getByText('Time required');

  // The second time shows that the end still follows the start after it has been filled once.
  for (const time of ['8:00', '9:00']) await choose('Time', time, start);
  await within(end).findByDisplayValue(/9:00/);
  await choose('Time', '10:00', end);
  // The end was set to 10:00 by the user, so it stays there and now precedes the start. An end
  // equal to the start is accepted below.
  await choose('Time', '11:00', start);
  expect(submit()).toBe('refused');
  screen.getByText('End must be after start');
  await choose('Time', '10:00', start);
  expect(submit()).toEqual({
    q: [{ valuePeriod: { start: '2021-03-15T10:00:00Z', end: '2021-03-15T10:00:00Z' } }],
  });
});

test('the default end of a period has the UTC offset of its own date', () => {
  Settings.defaultZone = 'America/Toronto';
  const start = { date: '2021/03/13', time: { value: { hours: 23, minutes: 0, offset: -300 } } };
  // 23:00 at -300 plus 240 minutes would be 03:00 the next day, but the clocks go forward by an
  // hour in that night, which gives 04:00 at -240.
  expect(defaultPeriodEnd(start, 240)).toEqual({
    date: '2021/03/14',
    time: { label: '4:00:00', value: { hours: 4, minutes: 0, seconds: 0, offset: -240 } },
  });
  // Zero minutes give no default, whereas an omitted length would give an end equal to the start.
  expect(defaultPeriodEnd(start, 0)).toBeUndefined();
  expect(defaultPeriodEnd({ date: '2021/03/13' }, 30)).toBeUndefined();
});
