/*
 * Tests the search field, slider, phone field and email field through the events a user would
 * cause, and the slider's arithmetic and `suggestEmail` directly. `renderSearch` and
 * `renderSlider` set up a field with spies and hand back what a test needs to drive it.
 * `ContactForm` keeps the state of the phone and email fields and prints it, so that tests can
 * read the reported values as text.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { EmailSuggestionField, PhoneField, SearchSelect, Slider } from '../index';
import { suggestEmail } from './email/suggestEmail';
import { offsetOf, restingValue, tickValues } from './slider/sliderScale';

/**
 * Sets the whole value in one change event, not key by key.
 */
const type = (field: HTMLElement, value: string) => fireEvent.change(field, { target: { value } });

/**
 * Leaves the field focused with "VAC" typed over the label "Earlier", and the search not yet
 * started. `press` returns what `fireEvent` returns: false if a handler prevented the default
 * action.
 */
function renderSearch() {
  const onSelect = vi.fn();
  const options = ['Influenza vaccine', 'Vaccine B'].map((label) => ({ value: label, label }));
  const texts = {
    placeholderMessage: '',
    clearButtonMessage: 'Clear',
    searchButtonMessage: 'Search',
    searchResultsMessage: 'Found',
  };
  renderInKit(
    <SearchSelect
      {...texts}
      options={options}
      value={{ label: 'Earlier' }}
      onSearch={() => {}}
      onSelect={onSelect}
    />,
  );
  const input = screen.getByRole<HTMLInputElement>('combobox');
  act(() => input.focus());
  type(input, 'VAC');
  return { input, onSelect, options, press: (key: string) => fireEvent.keyDown(input, { key }) };
}

test('SearchSelect: Enter searches, never submits, and chooses only a focused option', () => {
  const { onSelect, options, press } = renderSearch();
  // Two times false means that both presses were cancelled, so neither could submit a surrounding
  // form.
  expect([press('Enter'), press('Enter')]).toEqual([false, false]);
  expect(onSelect).not.toHaveBeenCalled();
  // The `b` element holds the matched part in the option's own case, although "VAC" was typed.
  expect(screen.getAllByRole('option').map((row) => row.querySelector('b')?.textContent)).toEqual([
    'vac',
    'Vac',
  ]);

  // The two arrow keys leave the first option focused, so Enter now chooses instead of searching.
  for (const key of ['ArrowUp', 'ArrowDown', 'Enter']) press(key);
  expect(onSelect.mock.calls).toEqual([[options[0]]]);
  expect(screen.queryByRole('option')).toBeNull();
});

test('SearchSelect closes its list on Escape, and restores the label only when the whole field loses focus', () => {
  const { input, press } = renderSearch();
  const button = screen.getByRole('button', { name: 'Search' });
  press('Enter');
  press('Escape');
  expect(input.getAttribute('aria-expanded')).toBe('false');
  // `relatedTarget` is the element that receives the focus. The button belongs to the field, so
  // the typed text stays.
  fireEvent.blur(input, { relatedTarget: button });
  expect(input.value).toBe('VAC');
  // Without a `relatedTarget` the focus goes nowhere within the field, and the label of the
  // current value returns.
  fireEvent.blur(button);
  expect(input.value).toBe('Earlier');
});

// From 0 to 12, the largest divisor up to 10 is 6, which gives seven ticks. A count of 20 is cut
// to the five whole values from 1 to 5. The range 11 has only the divisor 1, hence two ticks, and
// half of 46 is raised to the minimum, 35. An empty range still gets one tick.
test.each([
  { min: 0, max: 12, ticks: [0, 2, 4, 6, 8, 10, 12], rest: 6 },
  { min: 1, max: 5, count: 20, ticks: [1, 2, 3, 4, 5], rest: 2 },
  { min: 35, max: 46, ticks: [35, 46], rest: 35 },
  { min: 3, max: 3, ticks: [3], rest: 3 },
])(
  'a slider from $min to $max has ticks at $ticks, and without a value its thumb is at $rest',
  ({ count, ticks, rest, ...range }) => {
    expect(tickValues({ ...range, step: 1 }, count)).toEqual(ticks);
    expect(restingValue({ ...range, step: 1 })).toBe(rest);
  },
);

// With step 3, the value 4 is rounded up to 6, hence 60 per cent. Steps count from the minimum: 3
// is 2 above 1, half of the range 4. Equal limits give 0 instead of a division by zero.
test.each([
  { value: 0, min: -5, max: 5, step: 1, offset: 50 },
  { value: 4, min: 0, max: 10, step: 3, offset: 60 },
  { value: 3, min: 1, max: 5, step: 2, offset: 50 },
  { value: 3, min: 3, max: 3, step: 1, offset: 0 },
])('offsetOf($value) between $min and $max is $offset per cent', ({ value, offset, ...scale }) => {
  expect(offsetOf(value, scale)).toBe(offset);
});

/**
 * The ticks are found by `data-tick` because their row is hidden from the accessibility tree,
 * which role queries search.
 */
function renderSlider(props: Partial<ComponentProps<typeof Slider>>) {
  const onChange = vi.fn();
  const { container } = renderInKit(
    <Slider {...props} onChange={onChange}>
      <Slider.Ticks />
    </Slider>,
  );
  return {
    onChange,
    range: screen.getByRole('slider'),
    ticks: container.querySelectorAll('[data-tick]'),
  };
}

test.each([false, true])(
  'Slider: a click on the sixth tick reports 50, or nothing when disabled (disabled: %s)',
  (disabled) => {
    const { onChange, ticks } = renderSlider({ disabled });
    fireEvent.click(ticks[5] as Element);
    expect(onChange.mock.calls).toEqual(disabled ? [] : [[50]]);
  },
);

// Without changes the click reports the resting value, half of the maximum 10.
test.each([
  { changes: [], reported: 5 },
  { changes: ['7', '8'], reported: 8 },
])(
  'Slider calls onChange once, with $reported, after the changes $changes and a click',
  async ({ changes, reported }) => {
    const { onChange, range } = renderSlider({ max: 10 });
    for (const value of changes) type(range, value);
    fireEvent.click(range);
    expect(onChange).not.toHaveBeenCalled();
    // The call comes only after the click has been handled, so it is awaited. Comparing the whole
    // list of calls also shows that the 7 was not reported separately.
    await waitFor(() => expect(onChange.mock.calls).toEqual([[reported]]));
  },
);

function ContactForm({ onSubmit }: { onSubmit?: () => void }) {
  const [phone, setPhone] = useState<ComponentProps<typeof PhoneField>['value']>();
  const [email, setEmail] = useState('');
  return (
    <form onSubmit={onSubmit}>
      <PhoneField aria-label="Phone" value={phone} onChange={setPhone} />
      <EmailSuggestionField
        aria-label="Email"
        value={email}
        onChange={setEmail}
        suggestionText="Did you mean"
      />
      <p>{`${phone?.type} ${phone?.number} ${email}`}</p>
    </form>
  );
}

test('PhoneField: a typed calling code selects the country, and changing the phone type or country keeps the number', () => {
  renderInKit(<ContactForm />);
  const country = screen.getByLabelText<HTMLSelectElement>('Country of the phone number');
  type(screen.getByLabelText('Phone'), '+33');
  expect(country.selectedOptions[0]?.textContent).toBe('France (+33)');
  type(screen.getByLabelText('Phone'), '+33 6 12 34 56 78');
  type(screen.getByLabelText('Type of phone number'), 'work');
  // `getByText` throws if nothing matches, so it serves as the assertion.
  screen.getByText('work +33612345678');
  type(country, 'BE');
  screen.getByText('work +32612345678');
});

// Choosing France drops the leading 0 of the first number. In the second, 61 counts as a calling
// code and gives way to 33, leaving the 2. No calling code is recognised in 999, so those digits
// stay.
test.each([
  ['+0612345678', '+33612345678'],
  ['+612', '+332'],
  ['+999 12', '+3399912'],
])('PhoneField: choosing France keeps the digits of the number %s', (typed, number) => {
  renderInKit(<ContactForm />);
  type(screen.getByLabelText('Phone'), typed);
  type(screen.getByLabelText('Country of the phone number'), 'FR');
  screen.getByText(`mobile ${number}`);
});

test('EmailSuggestionField: picking the suggestion corrects the address without submitting', async () => {
  const onSubmit = vi.fn();
  renderInKit(<ContactForm onSubmit={onSubmit} />);
  const field = screen.getByLabelText<HTMLInputElement>('Email');
  type(field, 'ann@gmial.com');
  fireEvent.blur(field);
  const suggestion = await screen.findByRole('button', { name: 'ann@gmail.com' });
  // Repeats the blur that a browser fires when the pointer takes the focus from the field to the
  // suggestion.
  fireEvent.blur(field);
  fireEvent.click(suggestion);
  // Gives work still pending from the second blur time to settle, so that a late suggestion would
  // fail the checks below.
  await act(() => import('./email/suggestEmail'));
  expect(field.value).toBe('ann@gmail.com');
  expect(screen.queryByRole('button')).toBeNull();
  expect(onSubmit).not.toHaveBeenCalled();
});

// The name and the ending of the domain are corrected separately, and the capital in "Ann"
// survives. An empty string means that there is nothing to suggest, as for "mail.com", which is
// close to "gmail.com" but accepted.
test.each([
  ['Ann@hotmial.con', 'Ann@hotmail.com'],
  ['ann@clinic.con', 'ann@clinic.com'],
  ['ann@gmail.com', ''],
  ['ann@mail.com', ''],
  ['ann@hotmail.ca', ''],
  ['ann', ''],
])('suggestEmail(%j) is %j', (address, suggestion) => {
  expect(suggestEmail(address)).toBe(suggestion);
});
