/*
 * Renders whole questions through `askQuestion`, acts on their fields as a user would, and
 * compares the answer from `send()` with the expected one. Options and stored answers are given as
 * `valueCoding` objects, the form in which answers are also sent. The tests of the autocomplete
 * wait for the field with `findBy` queries, because its code is loaded on demand, while a native
 * select can be queried at once.
 */
import { cleanup, fireEvent, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { QueryClientRoot } from '@/core/query';
import { askQuestion } from '@/testing/askQuestion';

const optionsOf = (...names: string[]) =>
  names.map((display) => ({ valueCoding: { code: display.toLowerCase(), display } }));

const towns = (count: number) =>
  optionsOf(...Array.from({ length: count }, (_, place) => `Town ${place}`));

// The counts lie on both sides of the two limits in `isLong`: more than 10 options, or more than
// 200 on a phone.
test.each([
  { device: 'a computer', count: 10, isSearched: false },
  { device: 'a computer', count: 11, isSearched: true },
  { device: 'a phone', count: 200, isSearched: false },
  { device: 'a phone', count: 201, isSearched: true },
])(
  'a select with $count options on $device has a search field: $isSearched',
  async ({ device, count, isSearched }) => {
    // This must be in place before the question is rendered, because the need for a search field
    // is decided during rendering.
    vi.spyOn(window, 'matchMedia').mockImplementation(
      (query) => ({ matches: device === 'a phone' && query.includes('coarse') }) as MediaQueryList,
    );
    askQuestion('choice', { option: towns(count) });
    const select = await screen.findByRole('combobox');
    // A native select has the role "combobox" too, so only the kind of element tells the two
    // apart.
    expect(select instanceof HTMLInputElement).toBe(isSearched);
  },
);

test('a select stores the label of a choice, and shows the current label instead of an outdated one', () => {
  const stored = [{ valueCoding: { code: 'cough', display: 'Coughing' } }];
  const { send } = askQuestion('choice', { option: optionsOf('Fever', 'Cough') }, { stored });
  const select = screen.getByRole<HTMLSelectElement>('combobox');
  // The codes match, so the option's label "Cough" replaces the stored "Coughing".
  expect(select.selectedOptions[0]?.text).toBe('Cough');

  fireEvent.change(select, { target: { value: select.options[1]?.value } });
  expect(send()).toEqual([{ valueCoding: { code: 'fever', display: 'Fever' } }]);
});

test('a stored choice that is no longer an option is shown and sent unchanged', () => {
  const stored = [{ valueCoding: { code: 'chills', display: 'Chills' } }];
  const { send } = askQuestion('choice', { option: optionsOf('Fever', 'Cough') }, { stored });
  const select = screen.getByRole<HTMLSelectElement>('combobox');
  expect(select.selectedOptions[0]?.text).toBe('Chills');
  expect(send()).toEqual(stored);
});

test('the language input accepts translated names of languages, and a typed language that is not listed', async () => {
  const { send } = askQuestion('language', { repeats: true }, { locale: 'fr' });
  const field = await screen.findByRole('combobox');
  await userEvent.type(field, 'espag');
  await userEvent.click(screen.getByRole('option', { name: 'espagnol' }));
  await userEvent.type(field, 'Klingon');
  // Leaving the field is enough to turn the typed text into an answer. "Klingon" is no code of a
  // listed language, so it becomes both code and display.
  await userEvent.tab();
  expect(send()).toEqual([
    { valueCoding: { code: 'es', display: 'Spanish' } },
    { valueCoding: { code: 'Klingon', display: 'Klingon' } },
  ]);
});

test('the formatted placeholder of a select disappears when the user types', async () => {
  askQuestion('language');
  // The words are found in a `strong` element only if the placeholder is rendered as markdown.
  const invitation = await screen.findByText('type your own', { selector: 'strong' });
  await userEvent.type(screen.getByRole('combobox'), 'U');
  expect(invitation.isConnected).toBe(false);
});

test.each([
  { disabled: false, sent: [{ valueCoding: { code: 'fever', display: 'Fever' } }] },
  { disabled: true, sent: null },
])('a select preselects its only option unless it is disabled (disabled: $disabled)', (row) => {
  const { send } = askQuestion(
    'choice',
    { option: optionsOf('Fever') },
    { disabled: row.disabled, controlProps: { selectDefaultIfOneOption: true } },
  );
  // The only option is chosen by an effect, without any action of the user. The effect skips a
  // disabled select, whose answer stays null.
  expect(send()).toEqual(row.sent);
});

test('a select shows the options from its props until those of its value set are loaded', async () => {
  // "Ear" has no designation, so its display is used. "Eye" gives two options with the same code,
  // one per designation.
  const contains = [
    { code: 'ear', display: 'Ear' },
    { code: 'eye', designation: [{ value: 'Eye' }, { value: 'Œil' }] },
  ];
  const fetchMock = vi.fn(async () => Response.json({ expansion: { contains } }));
  vi.stubGlobal('fetch', fetchMock);
  askQuestion(
    'choice',
    { options: { reference: 'ValueSet/organs' } },
    { options: [{ code: 'other', display: 'Other' }], wrapper: QueryClientRoot },
  );
  // The reply has not arrived yet, so `options` of the value set is undefined and the options from
  // the props stand in.
  expect(screen.getByRole('option', { name: 'Other' })).toBeTruthy();

  await screen.findByRole('option', { name: 'Ear' });
  expect(screen.getAllByRole('option').map(({ textContent }) => textContent)).toEqual(
    expect.arrayContaining(['Ear', 'Eye', 'Œil']),
  );
  expect(screen.queryByRole('option', { name: 'Other' })).toBeNull();
  expect(fetchMock).toHaveBeenCalledWith(
    expect.stringMatching(/\/v1\/ValueSet\/organs\/\$expand\?displayLanguage=en$/),
    expect.anything(),
  );
});

// Markdown would change most of these texts, for example by dropping asterisks or underscores. The
// last one equals the code of the option "One", which must not appear in its place.
test.each([
  'Metformin 2*500mg, 3*250mg',
  '_5 mg_ or __10 mg__ [am](pm) `x` &amp; \\*',
  '> 5 <b>mg</b>',
  '2',
])('own text in an open-select is shown and sent as it was typed: %s', async (text) => {
  const option = [
    { valueCoding: { code: '1', display: 'None' } },
    { valueCoding: { code: '2', display: 'One' } },
  ];
  const { send } = askQuestion('open-select', { option });
  const field = await screen.findByRole<HTMLInputElement>('combobox');
  fireEvent.change(field, { target: { value: text } });
  fireEvent.blur(field);
  expect(field.value).toBe(text);

  // The longer text is the code of no option, not even "2 daily", so it is sent with itself as
  // code.
  const display = `${text} daily`;
  fireEvent.change(field, { target: { value: `${field.value} daily` } });
  fireEvent.blur(field);
  expect(send()).toEqual([{ valueCoding: { code: display, display } }]);
});

test('own text that equals the code of an option is sent without a code, and stays as it was typed', async () => {
  const option = [{ valueCoding: { code: '2', display: 'One' } }];
  const own = [{ valueCoding: { display: '2' } }];
  const first = askQuestion('open-select', { option });
  const field = await screen.findByRole('combobox');
  fireEvent.change(field, { target: { value: '2' } });
  fireEvent.blur(field);
  expect(first.send()).toEqual(own);
  // Without this, the field of the first question would remain, and the next search for a single
  // combobox would find two.
  cleanup();

  // The stored answer has no code and the option has "2", so they count as different and the label
  // "One" does not replace the text.
  const { send } = askQuestion('open-select', { option }, { stored: own });
  expect((await screen.findByRole<HTMLInputElement>('combobox')).value).toBe('2');
  expect(send()).toEqual(own);
});

test.each(['choice', 'open-select'])(
  'the type %s tells options without a code apart by their display',
  async (type) => {
    const option = [{ valueCoding: { display: 'Yes' } }, { valueCoding: { display: 'No' } }];
    const { send } = askQuestion(
      type,
      { option },
      { stored: [{ valueCoding: { display: 'No' } }] },
    );
    // Both codes are undefined. If only codes were compared, the first option, "Yes", would be
    // taken for the stored "No".
    await screen.findByDisplayValue('No');
    expect(send()).toEqual([{ valueCoding: { display: 'No' } }]);
  },
);
