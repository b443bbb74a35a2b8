/*
 * Tests the medication and immunization lists through rendered questionnaires: `answerQuestions`
 * shows the questions, the helpers operate controls by their accessible names, and the results are
 * read from `submit`, the screen or the backend's recorded requests. Records such as Alendronate
 * and Tdap come from the test backend, unless a test replaces its responses with `faults`. Steps
 * follow each other as a user would take them, so most helpers wait for their control to appear
 * first.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { answerQuestions, presentations } from '@/testing/answerQuestions';
import type { TestBackend } from '@/testing/fetchFromBackend';
import { choose } from '@/testing/fillIn';
import { controlQuestion } from '@/testing/questionItems';

const list = (linkId: string, required = false) =>
  controlQuestion(linkId, 'medicationList', 'Question', { required });

/**
 * The name comes first and the reference last: "Alendronate" gives "Alendronate" and
 * "MedicationStatement/alendronate".
 */
const answer = (name: string) => ({
  item: [name, `MedicationStatement/${name.toLowerCase()}`].map((valueString) => ({
    answer: [{ valueString }],
  })),
});

/**
 * Waits for the control, so it can directly follow a press that leads to another step or starts
 * loading.
 */
const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.click(await screen.findByRole(role, { name }));

/**
 * `place` counts from zero among the questions on the screen that have such a button.
 */
const open = async (place = 0) => {
  const buttons = await screen.findAllByRole('button', { name: /Add or select/ });
  fireEvent.click(buttons[place] as HTMLElement);
};

const closed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

/**
 * The confirmation of an edit or deletion has a Confirm button too. Waiting for "Add new" makes
 * sure that the list is showing and that its button is the one pressed.
 */
async function confirm() {
  await screen.findByRole('button', { name: 'Add new' });
  await press('Confirm');
  await closed();
}

/**
 * Leaves out the requests that load lists, so that only writes are compared.
 */
const changes = (backend: TestBackend) =>
  backend.requests().filter(({ method }) => method !== 'GET');

test.each(presentations)(
  'in the %s presentation, a required list cannot be submitted if it is empty or its only entry is deleted',
  async (presentation) => {
    const { submit } = await answerQuestions([list('q', true)], { presentation });
    await open();
    await confirm();
    expect(submit()).toBe('refused');

    await open();
    await press('Alendronate', 'checkbox');
    await confirm();
    expect(submit()).toEqual({ q: [answer('Alendronate')] });

    await open();
    await press('Edit Alendronate');
    await press('Delete');
    // This confirms the deletion and leads back to the list, so the `confirm` helper, which
    // expects the dialog to close, does not fit here.
    await press('Confirm');
    await screen.findByText('No medications selected');
    // Cancel submits no ticks. The refusal below therefore shows that the deletion itself emptied
    // the answer.
    await press('Cancel');
    await closed();
    expect(submit()).toBe('refused');
  },
);

test.each([
  ['medicationList', 'MedicationStatement', ['alendronate', 'levothyroxine'], 'Levothyroxine'],
  ['immunizationList', 'Immunization', ['tdap', 'mmr'], 'MMR'],
])(
  'a repeating %s question keeps its stored answer and sends a ticked record',
  async (type, resourceType, ids, name) => {
    const references = ids.map((id) => [{ valueString: `${resourceType}/${id}` }]);
    const question = controlQuestion('q', type, 'Question', { repeats: true, required: true });
    // The empty items take the places before the reference: the name of a medication, or the
    // month, vaccine and note of an immunization.
    const texts = type === 'medicationList' ? [{}] : [{}, {}, {}];
    const { submit } = await answerQuestions([question], {
      stored: { q: [{ item: [...texts, { answer: references[0] }] }] },
    });
    const submitted = () => {
      const answers = submit();
      // The reference is the last item for both types, so one check serves both.
      return answers === 'refused' ? answers : answers.q?.map(({ item }) => item?.at(-1)?.answer);
    };
    // The stored answer must be submitted unchanged even before the dialog has been opened.
    expect(submitted()).toEqual(references.slice(0, 1));
    await open();
    await press(name, 'checkbox');
    await confirm();
    expect(submitted()).toEqual(references);
  },
);

test('deleting a resource removes the resource from the lists and answers of all questions', async () => {
  // The first question has no answer. The deletion is made in its dialog but has to reach the
  // answers of the second.
  const stored = { other: [answer('Alendronate'), answer('Levothyroxine')] };
  const { submit } = await answerQuestions([list('q'), list('other')], { stored });
  await open();
  await press('Edit Alendronate');
  await press('Delete');
  await press('Confirm');
  await confirm();
  expect(submit()).toEqual({ other: [answer('Levothyroxine')] });
  await open(1);
  // One of the two medications is left, so the second question's list reflects the deletion as
  // well.
  expect(await screen.findAllByRole('checkbox')).toHaveLength(1);
});

test('a resource list that fails to load has no Confirm button, and an incomplete list keeps all answers', async () => {
  const { submit } = await answerQuestions([list('q')], {
    stored: { q: [answer('Alendronate')] },
    // The first response has `results` of the wrong type, so loading fails once. The second
    // announces one record but delivers none, which makes the list incomplete. Alendronate is then
    // missing from the list, yet its answer must survive Confirm.
    prepare: ({ faults }) =>
      faults([
        { path: 'MedicationStatement', body: { results: 'none' }, times: 1 },
        { path: 'MedicationStatement', body: { results: [], total: 1 } },
      ]),
  });
  await open();
  await screen.findByText('Your list could not be loaded.');
  expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
  await press('Try again');
  await confirm();
  expect(submit()).toEqual({ q: [answer('Alendronate')] });
});

const zinc = { coding: [{ code: 'zinc', display: 'Zinc' }] };

// Each record breaks the expected shape in one place, for example an object where `coding` should
// be a list, or a number as `date`.
test.each([
  ['medicationList', { medicationCodeableConcept: { coding: zinc } }],
  ['medicationList', { medicationCodeableConcept: { coding: [{ display: { en: 'Zinc' } }] } }],
  ['medicationList', { medicationCodeableConcept: zinc, dosage: {} }],
  ['medicationList', { medicationCodeableConcept: zinc, dosage: [{ route: { coding: 'oral' } }] }],
  ['immunizationList', { vaccineCode: { coding: [{ display: { en: 'Tdap' } }] } }],
  ['immunizationList', { vaccineCode: zinc, date: 2021 }],
])('the %s input leaves out the malformed record %j and lists the others', async (type, faulty) => {
  // Has the name fields of both resource types, so the same record is valid in either list.
  const good = { id: 'good', medicationCodeableConcept: zinc, vaccineCode: zinc };
  await answerQuestions([controlQuestion('q', type, 'Question')], {
    prepare: ({ faults }) =>
      faults([{ path: '/v1/', body: { results: [{ ...faulty, id: 'faulty' }, good] } }]),
  });
  await open();
  await press('Edit Zinc');
  await screen.findByRole('button', { name: 'Delete' });
  // Leads from the form back to the list, where only the valid record has a checkbox.
  await press('Cancel');
  expect(await screen.findAllByRole('checkbox')).toHaveLength(1);
});

test('editing the note of a medication keeps its other fields, and a failed save keeps the edit', async () => {
  const { backend } = await answerQuestions([list('q')]);
  await open();
  await press('Edit Alendronate');
  // Waits until the stored frequency is selected and the year field is there, so that the form is
  // complete before the note is changed.
  await screen.findByRole('option', { name: 'Once a week', selected: true });
  await screen.findByRole('combobox', { name: 'Year' });
  fireEvent.change(screen.getByRole('textbox', { name: 'Notes' }), {
    target: { value: 'Sundays' },
  });
  backend.faults([{ method: 'PUT', path: 'MedicationStatement', status: 500 }]);
  await press('Save');
  await press('Confirm');
  // Checked without waiting, because the button has this name only while the request is running.
  expect(screen.getByRole('button', { name: 'Saving' })).toHaveProperty('disabled', true);
  await screen.findByText(/could not be saved/);

  // Cancels the confirmation, not the edit, so the form comes back with the changed note.
  await press('Cancel');
  expect(await screen.findByRole('textbox', { name: 'Notes' })).toHaveProperty('value', 'Sundays');
  // The failed request is recorded too. Its body must carry the new note beside the untouched
  // status, start date and dosage.
  expect(changes(backend).map(({ body }) => body)).toMatchObject([
    {
      id: 'alendronate',
      status: 'active',
      effectivePeriod: { start: '2020-02-10' },
      note: [{ text: 'Sundays' }],
      dosage: [{ timing: { repeat: { frequency: 1, period: 1, periodUnit: 'wk' } } }],
    },
  ]);
});

test('a form closed with Escape keeps what was entered until Cancel, and "Add new" never shows another record', async () => {
  await answerQuestions([controlQuestion('q', 'immunizationList', 'Question')]);
  const note = async () =>
    (await screen.findByRole<HTMLInputElement>('textbox', { name: 'Note' })).value;
  const type = (value: string) =>
    fireEvent.change(screen.getByRole('textbox', { name: 'Note' }), { target: { value } });
  // Escape closes the dialog without leaving the step, unlike Cancel in the form, which returns to
  // the list and drops the draft.
  const closeAndOpen = async () => {
    fireEvent.keyDown(screen.getByRole('dialog'), { key: 'Escape' });
    await closed();
    await open();
  };

  await open();
  await press('Add new');
  expect(await note()).toBe('');
  type('Sore arm');
  await closeAndOpen();
  expect(await note()).toBe('Sore arm');
  await press('Cancel');

  await press('Edit Tdap');
  expect(await note()).toBe('');
  type('Fever');
  await closeAndOpen();
  expect(await note()).toBe('Fever');
  await press('Cancel');

  // Neither "Sore arm" nor "Fever" may reappear in the form for a new record.
  await press('Add new');
  expect(await note()).toBe('');
});

test('a medication cannot end before the month in which it began', async () => {
  await answerQuestions([list('q')]);
  await open();
  await press('Edit Alendronate');
  await press('No', 'radio');
  // Limits the search to the end date, because the start date has year and month fields as well.
  const end = within(await screen.findByRole('group', { name: /stop taking/ }));
  const pick = async (name: string, option: string) => {
    fireEvent.keyDown(await end.findByRole('combobox', { name }), { key: 'ArrowDown' });
    await press(option, 'option');
  };
  // The medication began on 2020-02-10. January 2020 is therefore refused, while February is
  // accepted because only months are compared.
  await pick('Year', '2020');
  await pick('Month', 'Jan');
  await press('Save');
  await screen.findByText(/cannot be before/);
  await pick('Month', 'Feb');
  expect(screen.queryByText(/cannot be before|missing or not valid/)).toBeNull();
});

test('a record without a readable name is listed as unnamed', async () => {
  // The text is an object and there is no coding, so `textOfConcept` finds no string to use as a
  // name.
  const results = [{ id: 'a', medicationCodeableConcept: { text: { en: 'Zinc' } } }];
  await answerQuestions([list('q')], {
    prepare: ({ faults }) => faults([{ path: 'MedicationStatement', body: { results } }]),
  });
  await open();
  await screen.findByRole('checkbox', { name: 'Unnamed' });
});

test('changing a medication to a name that is not in the database clears the other fields and shows a hint', async () => {
  const { backend } = await answerQuestions([list('q')]);
  await open();
  await press('Edit Levothyroxine');
  const name = await screen.findByRole('combobox', { name: 'Medication Name' });
  // Calling `focus` directly bypasses `fireEvent`, so `act` is needed to apply the resulting
  // updates before the test goes on.
  act(() => name.focus());
  fireEvent.change(name, { target: { value: 'Zinc' } });
  fireEvent.blur(name);
  await screen.findByText(/unable to find that medication/);
  await choose('Year', '2021');
  await choose('Month', 'Mar');
  await press('Yes', 'radio');
  await choose('How Often', 'Once every number of hours');
  const count = screen.getByRole('textbox', { name: 'Once every number of hours' });
  // A fraction is refused as a number of hours, and the form stays open for the correction to 8.
  fireEvent.change(count, { target: { value: '2.5' } });
  await press('Save');
  await screen.findByText('Invalid number');

  fireEvent.change(count, { target: { value: '8' } });
  // The button ignores clicks shortly after the first one, so press it until the next step appears.
  await waitFor(
    async () => {
      await press('Save');
      screen.getByText(/sure you want to edit/);
    },
    { interval: 250 },
  );
  await press('Confirm');
  await screen.findByRole('checkbox', { name: 'Zinc', checked: true });
  expect(changes(backend)).toMatchObject([
    { method: 'PUT', body: { id: 'levothyroxine', effectivePeriod: { start: '2021-03' } } },
  ]);
  // Compares the whole dosage, whereas `toMatchObject` would let fields left over from the former
  // medication pass.
  expect(changes(backend)[0]?.body).toHaveProperty('dosage', [
    { timing: { repeat: { period: 8, periodUnit: 'h', frequency: 1 } } },
  ]);
});
