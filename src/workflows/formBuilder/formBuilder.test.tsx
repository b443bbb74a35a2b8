/*
 * Tests the form builder through the page: each test renders questions in a real provider, acts on
 * the inputs as a person would, and checks what reaches `onSubmit`. `renderForm` returns that
 * mock, so a refused submit shows as a mock without calls.
 */
import { fireEvent, screen, within } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { FormBuilderProvider } from './FormBuilderProvider';
import { FormQuestions } from './FormQuestions';
import type { FormQuestion } from './formQuestion';
import { requiredIfOthersNotEmptyValidation, requiredValidation } from './formValidations';

/**
 * `false` is a real answer here, which a plain truthiness check would take for a missing one.
 */
const yesNo = [
  { value: false, label: 'No' },
  { value: true, label: 'Yes' },
];

/**
 * Without a `model`, the form keeps its values in the component, so tests share no answers.
 */
function renderForm(questions: FormQuestion[], initialValues = {}) {
  const onSubmit = vi.fn();
  renderInKit(
    <FormBuilderProvider onSubmit={onSubmit} initialValues={initialValues}>
      <FormQuestions questions={questions} />
      <button type="submit">Send</button>
    </FormBuilderProvider>,
  );
  return onSubmit;
}

const send = () => fireEvent.click(screen.getByText('Send'));

/**
 * A pattern helps where the accessible name holds more than the label, such as the error text.
 */
function type(name: string | RegExp, text: string) {
  const field = screen.getByRole('textbox', { name });
  fireEvent.change(field, { target: { value: text } });
  fireEvent.blur(field);
}

test('submitting an incomplete form focuses the first missing answer, and "No" counts as an answer', () => {
  const onSubmit = renderForm([
    { name: 'town', label: 'Where do you live?', validations: [requiredValidation] },
    {
      name: 'fever',
      label: 'Do you have a fever?',
      componentProps: { inputType: 'radio', options: yesNo },
      validations: [requiredValidation],
    },
  ]);
  // Both validations fail already, but errors stay hidden until a field is touched.
  expect(screen.queryByText('This field is required')).toBeNull();

  send();
  expect(screen.getAllByText('This field is required')).toHaveLength(2);
  // Both fields failed, and the one that comes first on the page gets the focus.
  expect(document.activeElement).toBe(screen.getByRole('textbox', { name: /Where do you live/ }));
  expect(onSubmit).not.toHaveBeenCalled();

  type(/Where do you live/, 'Estreport');
  fireEvent.click(screen.getByRole('radio', { name: 'No' }));
  send();
  expect(onSubmit).toHaveBeenCalledWith({ town: 'Estreport', fever: false });
});

test('answering one question of a group makes the others required', () => {
  // The validation finds the group by dropping the last key of the name, so `visit.place` and
  // `visit.reason` both look at `visit`.
  const part = (name: string) => ({
    name,
    label: name,
    validations: [requiredIfOthersNotEmptyValidation],
  });
  const onSubmit = renderForm([
    {
      name: 'visit',
      label: 'Your last visit',
      subQuestions: [part('visit.place'), part('visit.reason')],
    },
  ]);
  // `visit` now holds an answer, so the empty `visit.reason` fails.
  type(/visit.place/, 'Clinic');
  send();
  expect(onSubmit).not.toHaveBeenCalled();
  expect(
    screen.getByRole('textbox', { name: /visit.reason.*This field is required/ }),
  ).toBeDefined();

  // With the text removed the group counts as empty again, and neither part is required.
  type(/visit.place/, '');
  send();
  expect(onSubmit).toHaveBeenCalledOnce();
});

test('entries of a repeatable group can be added and removed', () => {
  const onSubmit = renderForm([
    {
      name: 'contacts',
      label: 'Who was with you?',
      repeatable: true,
      subQuestions: [{ name: 'name', label: 'Name' }],
    },
  ]);
  // Looked up anew on each call, because adding and removing entries changes the list.
  const fields = () => screen.getAllByRole('textbox', { name: 'Name' });
  const fill = (place: number, value: string) => {
    fireEvent.change(fields()[place] as HTMLElement, { target: { value } });
    fireEvent.blur(fields()[place] as HTMLElement);
  };
  // This works before any click on "Add Another", because a group without a value starts with one
  // empty entry.
  fill(0, 'Amina');
  fireEvent.click(screen.getByText('Add Another'));
  fill(1, 'Zoé');
  // Removing the first of two entries shows that the second moves up with its value, though
  // entries are keyed by index.
  fireEvent.click(screen.getAllByText('Remove')[0] as HTMLElement);
  expect(fields()).toHaveLength(1);
  send();
  expect(onSubmit).toHaveBeenCalledWith({ contacts: [{ name: 'Zoé' }] });
});

test('changing an answer updates the dependent options and clears an answer that is no longer offered', () => {
  const towns: Record<string, string[]> = { north: ['Estreport'], south: ['Saltmarsh'] };
  const onSubmit = renderForm(
    [
      { name: 'region', label: 'Region' },
      {
        name: 'town',
        label: 'Town',
        componentProps: { inputType: 'select' },
        // The rule supplies the options: "north" gives Estreport, "south" gives Saltmarsh, and an
        // unknown region gives none.
        computeDependencyProps: ({ region }, question) => ({
          ...question,
          componentProps: {
            inputType: 'select',
            options: (towns[String(region)] ?? []).map((value) => ({ value, label: value })),
          },
        }),
      },
    ],
    { region: 'north', town: 'Estreport' },
  );
  const options = () =>
    within(screen.getByRole('combobox', { name: 'Town' }))
      .getAllByRole('option')
      .map(({ textContent }) => textContent);
  expect(options()).toContain('Estreport');

  // The offered values change from "Estreport" to "Saltmarsh", so the stored town is cleared.
  type('Region', 'south');
  expect(options()).toContain('Saltmarsh');
  send();
  // The matcher treats an undefined property like an absent one, so this fails only if a town is
  // left over.
  expect(onSubmit).toHaveBeenCalledWith({ region: 'south', town: undefined });
});
