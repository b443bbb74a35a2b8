/*
 * Tests the medication inputs through a rendered questionnaire, from typing to the submitted
 * answer. `ask` builds a single question with the id `q`, `answerQuestions` renders it, and the
 * helpers `type` and `choose` act on the fields. `submit` returns the answers, or "refused" if
 * validation stops them. The drug search runs against a test backend that records its requests and
 * can be told to fail.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { flushPendingChanges } from '@/core/forms';
import { CODING_SYSTEM_RXNORM } from '@/fhir';
import { answerQuestions } from '@/testing/answerQuestions';
import { controlQuestion } from '@/testing/questionItems';

const ask = (type: string, required = false) => [
  controlQuestion('q', type, 'Question', { required }),
];

/**
 * Focuses the field and enters the texts one after the other. Without texts it only focuses.
 */
async function type(role: string, name: string, ...texts: string[]) {
  // Waits for the field, because the code of the input is loaded on demand.
  const field = await screen.findByRole(role, { name });
  act(() => field.focus());
  // The loop does not await, so no request can finish between two texts. React ignores a change to
  // the value the field already has.
  for (const value of texts) fireEvent.change(field, { target: { value } });
  return field;
}

const choose = async (name: string) => fireEvent.click(await screen.findByRole('option', { name }));

/**
 * The display is the drug name, a space and the dose. `toDrugEntry` cuts the last 10 characters, "
 * 81 mg Tab", and gets "Aspirin (Oral Pill)" back.
 */
const aspirin = {
  valueCoding: {
    display: 'Aspirin (Oral Pill) 81 mg Tab',
    code: '900081',
    system: CODING_SYSTEM_RXNORM,
    extension: [{ url: 'strengthAndFormat', valueString: '81 mg Tab' }],
  },
};

test.each([
  ['medication', 'Dose', 'textbox', true],
  ['medication', 'How Often', 'textbox', false],
  ['medicationSuggest', 'How Often', 'combobox', false],
  ['medicationSuggest', 'Dose', 'textbox', false],
])(
  'a %s with only "%s" shows "Required" once at its name (%s, required: %j)',
  async (input, filled, nameRole, required) => {
    const { submit } = await answerQuestions(ask(input, required));
    if (input === 'medicationSuggest' && filled === 'Dose') {
      // An empty field fires no change for an empty text, so "x" is typed first and then removed.
      await type('combobox', 'Medication', 'x', '');
      await choose('+ Add other');
    }
    await type('textbox', filled, 'one');
    expect(submit()).toBe('refused');
    const name = screen.getByRole(nameRole, { name: 'Medication' });
    // `getElementById` takes a single id, so this also fails if the name field is described by two
    // messages.
    await waitFor(() =>
      expect(
        document.getElementById(name.getAttribute('aria-describedby') ?? '')?.textContent,
      ).toBe('Required'),
    );
    await type(nameRole, 'Medication', 'Zinc');
    // The pattern expects the name before the other text in the submitted answer.
    expect(JSON.stringify(submit())).toMatch(/Zinc.*one/);
    // A required question would still be refused at the end, where both fields are empty.
    if (required) return;

    await type(nameRole, 'Medication', '');
    expect(submit()).toBe('refused');
    await type('textbox', filled, '');
    expect(submit()).toEqual({});
  },
);

test('the medicationSuggest input sends only a typed name, keeps the name on blur, and can be cleared', async () => {
  const { submit } = await answerQuestions(ask('medicationSuggest'));
  fireEvent.blur(await type('combobox', 'Medication'));
  expect(submit()).toEqual({});
  fireEvent.blur(await type('combobox', 'Medication', 'Zinc'));
  // The space after "Zinc" is what `fromDrugEntry` leaves when it joins a name with a missing
  // dose.
  expect(submit()).toMatchObject({ q: [{ valueCoding: { display: 'Zinc ' } }] });
  await type('combobox', 'Medication', '');
  expect(submit()).toEqual({});
});

// "a" is too short to search. "as" starts a request, and "asp" is overtaken by "aspi" while it
// runs. The two faults hit "as" and "aspi", so the failure is shown only after the second, and
// "aspir" then succeeds.
test('the drug search skips texts typed during a request, and works again after a failure', async () => {
  const { backend, submit } = await answerQuestions(ask('medicationSuggest'));
  backend.faults([{ path: 'rxterms', status: 500, times: 2 }]);
  await type('combobox', 'Medication', 'a', 'as', 'asp', 'aspi');
  await screen.findByText(/The search failed/);
  await type('combobox', 'Medication', 'aspir');
  await choose('Aspirin (Oral Pill)');
  await choose('81 mg Tab');
  expect(submit()).toEqual({ q: [aspirin] });
  const searches = backend.requests().filter(({ path }) => path.startsWith('/drugs'));
  expect(searches.map(({ query }) => query.terms)).toEqual(['as', 'aspi', 'aspir']);
});

// The misspelled "asprin" finds no drug, so the highlighted option is a spelling suggestion.
// Storing the typed name renders the field again, which must not reset the highlight.
test('a highlighted option of the drug search stays highlighted while the typed name is stored', async () => {
  await answerQuestions(ask('medicationSuggest'));
  const field = await type('combobox', 'Medication', 'asprin');
  const option = await screen.findByRole('option', { name: 'aspirin' });
  fireEvent.keyDown(field, { key: 'ArrowDown' });
  act(() => flushPendingChanges());
  expect(field.getAttribute('aria-activedescendant')).toBe(option.id);
});

test('an arrow key highlights the first drug, even if it is pressed as soon as the drugs appear', async () => {
  await answerQuestions(ask('medicationSuggest'));
  const field = await type('combobox', 'Medication', 'aspir');
  // React listens at the root of its tree, so the event has to bubble.
  const arrowDown = new KeyboardEvent('keydown', { key: 'ArrowDown', bubbles: true });
  // The observer reacts right after the DOM changes, before `findByRole` resolves.
  const observer = new MutationObserver(() => {
    if (!screen.queryByRole('option', { name: 'Aspirin (Oral Pill)' })) return;
    // Disconnecting first makes sure that the key is pressed only once.
    observer.disconnect();
    // A plain dispatch is used because `fireEvent` wraps the event in `act`, which could run the
    // outstanding effects and hide a wrong order.
    field.dispatchEvent(arrowDown);
  });
  observer.observe(document.body, { childList: true, subtree: true });
  const option = await screen.findByRole('option', { name: 'Aspirin (Oral Pill)' });
  await act(async () => undefined);
  expect(field.getAttribute('aria-activedescendant')).toBe(option.id);
});

// Rebuilding this answer with `fromDrugEntry` would change it to "B12 1" and add the RxNorm
// system.
test('a stored free-text medication is shown and sent unchanged', async () => {
  const extension = [{ url: 'strengthAndFormat', valueString: '1' }];
  const stored = () => ({ q: [{ valueCoding: { display: 'B12', extension } }] });
  const { submit } = await answerQuestions(ask('medicationSuggest'), { stored: stored() });
  expect(await screen.findByRole('combobox', { name: 'Medication' })).toHaveProperty(
    'value',
    'B12',
  );
  expect(submit()).toEqual(stored());
});

// Typing the exact name of a drug does not make it a coded one. The dose of 5 mg even survives the
// emptied name, and is replaced once a search result is chosen.
test('editing the name of a free-text medication keeps its dose until a searched drug is chosen', async () => {
  const extension = [{ url: 'strengthAndFormat', valueString: '5 mg' }];
  const { submit } = await answerQuestions(ask('medicationSuggest'), {
    stored: { q: [{ valueCoding: { display: 'Zinc', extension } }] },
  });
  for (const display of ['', 'Asp', 'Aspirin']) await type('combobox', 'Medication', display);
  expect(submit()).toEqual({ q: [{ valueCoding: { display: 'Aspirin', extension } }] });
  await type('combobox', 'Medication', 'Aspiri');
  await choose('Aspirin (Oral Pill)');
  await choose('81 mg Tab');
  expect(submit()).toEqual({ q: [aspirin] });
});

test('a medication card falls back to the stored name, and its remove button clears the answer', async () => {
  const { backend, submit } = await answerQuestions(ask('medicationSuggest'), {
    stored: { q: [aspirin] },
  });
  backend.faults([{ path: 'allinfo', status: 500 }]);
  // Ctrl+Enter ends the editing, after which the card is shown. Its details request fails, so the
  // name can only come from the stored answer.
  fireEvent.keyDown(await type('textbox', 'How Often'), { key: 'Enter', ctrlKey: true });
  await screen.findByText('Aspirin (Oral Pill) 81 mg Tab');
  fireEvent.click(screen.getByRole('button', { name: 'Remove' }));
  expect(submit()).toEqual({});
});

test.each(['medication', 'medicationSuggest', 'medicationList', 'immunizationList'])(
  'a read-only %s has no enabled control',
  async (input) => {
    await answerQuestions(ask(input), { readOnly: true });
    const group = await waitFor(() =>
      screen.getByRole('group', {
        // The name alone could match another group, so the element must also be a fieldset.
        name: (name, element) => name === 'Question' && element.matches('fieldset'),
      }),
    );
    const controls = [
      ...group.querySelectorAll<HTMLInputElement>('input, button[aria-haspopup=dialog]'),
    ];
    // Comparing sets also fails if no control was found, since an empty set differs from one that
    // holds `true`.
    expect(new Set(controls.map(({ disabled }) => disabled))).toEqual(new Set([true]));
  },
);
