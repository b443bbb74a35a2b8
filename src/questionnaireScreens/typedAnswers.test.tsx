/*
 * Tests how typed, chosen and stored answers turn into the response that is sent, or into a
 * refused submit. Each test renders questions with `answerQuestions`, acts on the fields through
 * the small helpers below, and then calls `submit`, which returns either the answers by link id or
 * `'refused'`. The first group runs once for each presentation of a questionnaire; the later tests
 * use the default one and cover number and date formats, selects, value sets, ordering and
 * accessibility.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { describe, expect, test, vi } from 'vitest';
import type { RawQuestionnaireItem } from '@/fhir';
import { answerQuestions, presentations } from '@/testing/answerQuestions';
import { controlQuestion, options, page } from '@/testing/questionItems';
import { appLogger } from '@/vocabulary';

type Item = RawQuestionnaireItem;

/**
 * The settings are spread last, so they can replace the link id, as the nested `days` item does.
 * Otherwise the answer is found under `q`.
 */
const item = (type: string, settings: Item = {}): Item => ({
  linkId: 'q',
  type,
  text: 'Question',
  ...settings,
});
const control = (name: string, settings: Item = {}) =>
  controlQuestion('q', name, 'Question', settings);
const name: Item = { linkId: 'name', type: 'string', text: 'Name', required: true };

/**
 * Sets the whole text in one change event. The focus matters, because `press` sends its key to
 * whichever element is focused.
 */
function type(text: string, field = screen.getAllByRole('textbox')[0] as HTMLElement) {
  act(() => field.focus());
  fireEvent.change(field, { target: { value: text } });
}
const press = (key: string) => fireEvent.keyDown(document.activeElement as Element, { key });
const click = (role: string, label: string) =>
  fireEvent.click(screen.getByRole(role, { name: label }));

describe.each(presentations)('%s', (presentation) => {
  // Several rows start with a usable number, so a parser like `parseFloat` would accept them: `70
  // years` would become 70. The dates have the wrong order or lack the day.
  test.each([
    { asked: item('integer', { required: true }), typed: '70 years' },
    { asked: item('integer'), typed: '2.5' },
    { asked: item('decimal'), typed: 'Infinity' },
    { asked: control('weight'), typed: '150 lbs' },
    { asked: control('dose'), typed: '2 pills' },
    { asked: item('question', { item: [item('integer', { linkId: 'days' })] }), typed: '3 days' },
    { asked: item('date'), typed: '23/07/1980' },
    { asked: item('date'), typed: '2021/03' },
  ])('the invalid text $typed blocks a submit right after typing', async ({ asked, typed }) => {
    const { submit } = await answerQuestions([asked], { presentation });
    type(typed);
    // Nothing is awaited after typing, so a change that is still debounced has to count already.
    expect(submit()).toBe('refused');
    if (presentation !== 'paged') await screen.findByText(/^Invalid (number|date)$/);
  });

  // The follow-up is answered first. `Ada` satisfies only `name`, so the unanswered `q` still
  // blocks the submit until `Yes` is chosen.
  test('a required question and its required follow-up are validated separately', async () => {
    const asked = item('boolean', { required: true, item: [name] });
    const { submit } = await answerQuestions([asked], { presentation });
    type('Ada');
    expect(submit()).toBe('refused');
    click('radio', 'Yes');
    await waitFor(() =>
      expect(submit()).toEqual({ q: [{ valueBoolean: true }], name: [{ valueString: 'Ada' }] }),
    );
  });

  test('the questions of a page that is a repeating group are rendered and validated', async () => {
    const pages = [page('people', 'People', [name], { repeats: true })];
    const { submit } = await answerQuestions(pages, { presentation, arePages: true });
    expect(screen.getByRole('textbox')).toBeTruthy();
    expect(submit()).toBe('refused');
  });

  test('a required question with an unknown input control blocks the submit', async () => {
    // Replaces the logger's error output with nothing for this test.
    vi.spyOn(appLogger, 'error').mockImplementation(() => {});
    const { submit } = await answerQuestions([control('unheardOf', { required: true })], {
      presentation,
    });
    expect(submit()).toBe('refused');
  });
});

// In English, a comma followed by groups of exactly three digits separates thousands, so `1,000`
// is 1000. After a lone zero, or before one or four digits, it is a decimal separator: `0,125` is
// 0.125 and `1,2345` is 1.2345. In French the comma is the decimal separator, so `1,000` is 1, and
// a space separates thousands.
test.each([
  { locale: 'en', typed: '1,000', value: 1000 },
  { locale: 'en', typed: '1,250,000.5', value: 1_250_000.5 },
  { locale: 'en', typed: '0,125', value: 0.125 },
  { locale: 'en', typed: '37,5', value: 37.5 },
  { locale: 'en', typed: '1,2345', value: 1.2345 },
  { locale: 'fr', typed: '1,000', value: 1 },
  { locale: 'fr', typed: '10 000,5', value: 10_000.5 },
] as const)('$typed is sent as $value in the locale $locale', async ({ locale, typed, value }) => {
  const { submit } = await answerQuestions([item('decimal')], { locale });
  type(typed);
  expect(submit()).toEqual({ q: [{ valueDecimal: value }] });
});

// For a plain decimal in English, three digits after the comma would mean thousands, and `37,125`
// would become 37125.
test('a comma in a temperature is always read as the decimal separator', async () => {
  const { submit } = await answerQuestions([control('temperature')]);
  type('37,125');
  expect(submit()).toEqual({ q: [{ valueQuantity: { value: 37.125, unit: 'C' } }] });
});

// Blurring the untouched field must not alter or drop the stored `2021-03`, although the same
// precision is refused when typed. The impossible 30 February stays visible, so that the person
// can correct it.
test('a stored partial date is valid, and an impossible typed date stays in the field', async () => {
  const stored = { q: [{ valueDate: '2021-03' }] };
  const { submit } = await answerQuestions([item('date')], { stored });
  const field = screen.getByRole<HTMLInputElement>('textbox');
  fireEvent.blur(field);
  expect(submit()).toEqual(stored);
  type('2021/02/30');
  fireEvent.blur(field);
  expect(field.value).toBe('2021/02/30');
});

test('a dateTime answer with a time but no date is invalid, even if the question is optional', async () => {
  const { submit } = await answerQuestions([item('dateTime')]);
  type('2:00', await screen.findByRole('combobox', { name: 'Time' }));
  press('Enter');
  expect(submit()).toBe('refused');
  await screen.findByText('Date required');
  type('2021/03/01');
  // The time entered first is kept and joined with the date. The offset of -05:00 requires the
  // test to run in a matching time zone.
  await waitFor(() =>
    expect(submit()).toEqual({ q: [{ valueDateTime: '2021-03-01T02:00:00-05:00' }] }),
  );
});

test('Enter selects the exact match in a searchable select, or else the first match', async () => {
  const { submit } = await answerQuestions([control('language', { repeats: true })]);
  const field = await screen.findByRole('combobox');
  // `Urd` matches nothing exactly and takes Urdu. `Cree` comes twice to show that choosing it
  // again neither adds a duplicate nor removes it.
  for (const typed of ['Cree', 'Urd', 'Malay', 'Cree']) {
    type(typed, field);
    press('Enter');
  }
  const displays = ['Cree', 'Urdu', 'Malay'].map((display) => ({ valueCoding: { display } }));
  expect(submit()).toMatchObject({ q: displays });
});

// Expects an empty response: the question is left out altogether, not sent with an empty coding.
test('clearing the text of an open-choice select removes the answer', async () => {
  const stored = { q: [{ valueCoding: { code: 'Canoe', display: 'Canoe' } }] };
  const { submit } = await answerQuestions([item('open-choice')], { stored });
  const field = await screen.findByRole('combobox');
  type('', field);
  fireEvent.blur(field);
  expect(submit()).toEqual({});
});

test('a select whose value set fails to load shows an error and a button to try again', async () => {
  const { backend } = await answerQuestions(
    [item('choice', { options: { reference: 'ValueSet/workplaces' } })],
    {
      locale: 'fr',
      // The fault applies to one request only, so the second attempt gets the options.
      prepare: ({ faults }) => faults([{ path: 'ValueSet', status: 404, times: 1 }]),
    },
  );
  await screen.findByText('Impossible de charger les options.');
  click('button', 'Réessayer');
  await screen.findByRole('option', { name: 'École ou garderie' });
  expect(backend.requests().at(-1)?.query).toEqual({ displayLanguage: 'fr' });
});

// Neither a reference to a contained resource nor one to another server leads to a request. The
// error is logged with the reference and shown in place of the options.
test.each(['#places', 'https://elsewhere.example/ValueSet/places'])(
  'the value set %s is not requested',
  async (reference) => {
    const log = vi.spyOn(appLogger, 'error').mockImplementation(() => {});
    const { backend } = await answerQuestions([item('choice', { options: { reference } })]);
    await screen.findByText('The options could not be loaded.');
    expect(log).toHaveBeenCalledWith(expect.stringContaining(reference));
    expect(backend.requests().filter(({ path }) => path.includes('ValueSet'))).toEqual([]);
  },
);

// Markdown would read a leading `>` as a quotation and drop it from the label.
test.each([
  { asked: item('choice'), role: 'option' },
  { asked: control('checkbox'), role: 'checkbox' },
])('the $role keeps the leading ">" of its label', async ({ asked, role }) => {
  await answerQuestions([{ ...asked, option: options({ long: '> 5 days' }) }]);
  expect(screen.getByRole(role, { name: '> 5 days' })).toBeTruthy();
});

test('an "Add other" row without text does not count as an answer', async () => {
  const asked = control('open-checkbox', { required: true, option: options({ a: 'Cough' }) });
  const { submit } = await answerQuestions([asked]);
  click('button', 'Add other');
  // Index 0 is Cough, so index 1 is the added row. It is ticked, but still has no text.
  fireEvent.click(screen.getAllByRole('checkbox')[1] as HTMLElement);
  expect(submit()).toBe('refused');
});

test('a repeating checkbox select sends one coding for each option', async () => {
  const option = options({ a: 'Cough', b: 'Fever' });
  const { submit } = await answerQuestions([
    control('checkbox-select', { type: 'choice', repeats: true, option }),
  ]);
  // The Material UI select opens on mouse down, not on click.
  fireEvent.mouseDown(await screen.findByRole('combobox'));
  click('option', 'Cough');
  click('option', 'Fever');
  expect(submit()).toEqual({ q: option });
});

// JavaScript objects list integer-like keys in ascending order, so members kept in a plain object
// by link id would come out as 10, 20.
test('the members of a composite answer keep their order, even if their link ids are numeric', async () => {
  const members = ['20', '10'].map((linkId) => item('string', { linkId }));
  const { submit } = await answerQuestions([item('question', { item: members })]);
  type('first');
  expect(submit()).toMatchObject({ q: [{ item: [{ linkId: '20.0' }, { linkId: '10.0' }] }] });
});

// With pages sorted by numeric key, `name-10` would get the focus instead.
test('the first error in page order gets the focus, even if the link ids are numeric', async () => {
  const pages = ['20', '10'].map((id) => page(id, 'Page', [{ ...name, linkId: `name-${id}` }]));
  const { submit } = await answerQuestions(pages, { arePages: true });
  submit();
  await waitFor(() => expect(document.activeElement?.id).toBe('name-20-noFocus'));
});

test('the element of a question has an accessible name and data attributes', async () => {
  await answerQuestions([item('string', { repeats: true })]);
  // The dataset is spread into a plain object and compared in full, so an extra data attribute
  // fails the test too.
  expect({ ...screen.getByRole('group', { name: 'Question' }).dataset }).toEqual({
    linkid: 'q',
    model: '.q',
    questiontype: 'string',
    repeats: 'true',
  });
});
