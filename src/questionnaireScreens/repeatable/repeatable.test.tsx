/*
 * Tests a repeating question through its rendered controls. Most tests open a whole questionnaire
 * with `ask`, press buttons or edit fields, and then check the stored list, the hints or whether
 * submitting went through. The last one renders the component alone in a local form, to see what
 * it writes when the form has no list.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { Provider } from 'react-redux';
import { describe, expect, test, vi } from 'vitest';
import { LocalForm, selectFormValue, useFieldValue } from '@/core/forms';
import { Fact } from '@/decision';
import {
  ANSWER_CONFIRMATION_REQUIRED_EXT_URL,
  ANSWER_EXPIRED_EXT_URL,
  ANSWER_UPDATED_AT_EXT_URL,
  CONFIRMATION_REQUIRED_EXT_URL,
  ITEM_CONTROL_EXT_URL,
  type RawAnswer,
  type RawExtension,
  type RawQuestionnaireItem,
  SHORT_TEXT_EXT_URL,
} from '@/fhir';
import { toJS } from '@/questionnaire/model';
import { press } from '@/testing/press';
import { renderInKit } from '@/testing/renderInKit';
import { createScreensStore, openSinglePage } from '@/testing/renderQuestionnaire';
import { setQuestionnaireFacts } from '../slice/qnrActions';
import { QNR_FORM_MODEL } from '../slice/questionnaireResponseForms';
import { RepeatableQuestion } from './RepeatableQuestion';

/**
 * The short text names the groups and delete buttons, which is why the tests look for `Entry 1/2`
 * and `Delete Entry 1`.
 */
const allergies: RawQuestionnaireItem = {
  linkId: 'list',
  type: 'string',
  repeats: true,
  text: 'What are you allergic to?',
  extension: [
    { url: SHORT_TEXT_EXT_URL, valueString: 'Entry' },
    { url: CONFIRMATION_REQUIRED_EXT_URL, valueQuantity: { value: 1, unit: 'days' } },
  ],
};
/**
 * Keeps the link id `list`, under which `ask` stores the answers and reads them back. The
 * extensions are spread again because this property replaces the inherited array, and the short
 * text must stay.
 */
const medications: RawQuestionnaireItem = {
  ...allergies,
  type: 'question',
  text: 'What do you take?',
  extension: [
    ...(allergies.extension ?? []),
    { url: ITEM_CONTROL_EXT_URL, valueString: 'medication' },
  ],
};
const medication = (name: string): RawAnswer => ({ item: [{ answer: [{ valueString: name }] }] });

const earlier: RawExtension[] = [
  { url: ANSWER_UPDATED_AT_EXT_URL, valueDateTime: '2021-03-01T15:00:00Z' },
  { url: ANSWER_CONFIRMATION_REQUIRED_EXT_URL, valueBoolean: true },
];
const tooOld: RawExtension[] = [
  { url: ANSWER_EXPIRED_EXT_URL, valueDateTime: '2021-03-01T15:00:00Z' },
];

/** Opens a questionnaire that has only this question, with these stored answers. */
function ask(question: RawQuestionnaireItem, answer: RawAnswer[], extension: RawExtension[]) {
  const submit = vi.fn();
  const { store } = openSinglePage(
    { item: [{ linkId: 'page', type: 'group', item: [question] }] },
    {
      answers: [{ linkId: 'page', item: [{ linkId: 'list', answer, extension }] }],
      handleSubmit: submit,
    },
  );
  // Reads the store, not the inputs, so an entry that is marked as removed still counts until it
  // is deleted from the form.
  const entries = () =>
    Object.values(toJS(selectFormValue(store.getState(), `${QNR_FORM_MODEL}.list`)) ?? {}).map(
      ({ value }) => value,
    );
  return { store, submit, entries };
}

/**
 * Works only while the list has two answers, because the count is part of the group's name.
 */
const entry = (place: number) => within(screen.getByRole('group', { name: `Entry ${place}/2` }));

describe('answers from an earlier report', () => {
  const reported = [{ valueString: 'Bees' }, { valueString: 'Dust' }];

  test('one button confirms all answers, and a dialog opens before an answer is removed', async () => {
    const { submit, entries } = ask(allergies, reported, earlier);
    press('Submit');
    expect(submit).not.toHaveBeenCalled();

    press('Delete Entry 1');
    press('Cancel');
    // Cancelling must leave the stored list as it was.
    expect(entries()).toEqual(['Bees', 'Dust']);
    press('Delete Entry 1');
    press('Remove');
    // The removed entry stays in the form, marked, for 100 ms, so that its unmounting input can
    // still write to it. The check has to wait for the deletion.
    await waitFor(() => expect(entries()).toEqual(['Dust']));
    // Removing `Bees` settled that entry alone. `Dust` is still waiting, so the question needs
    // this confirmation before it can be submitted.
    press('Confirm');
    press('Submit');
    expect(submit).toHaveBeenCalledOnce();
  });

  test('each answer about medication has its own button to confirm it', () => {
    const { submit } = ask(medications, [medication('A'), medication('B')], earlier);
    fireEvent.click(entry(1).getByRole('button', { name: 'Confirm' }));
    press('Submit');
    // The second entry is still waiting, so the question is not yet marked as confirmed.
    expect(submit).not.toHaveBeenCalled();
    // The first entry was already settled, so settling this one leaves none waiting and confirms
    // the whole question.
    fireEvent.click(entry(2).getByRole('button', { name: 'Confirm' }));
    press('Submit');
    expect(submit).toHaveBeenCalledOnce();
  });

  test('each expired answer shows a hint until it is changed', () => {
    ask(allergies, reported, tooOld);
    const change = (place: number) => {
      const field = entry(place).getByRole('textbox');
      fireEvent.change(field, { target: { value: 'Cats' } });
      fireEvent.blur(field);
    };
    const hints = () => screen.queryAllByText(/is too old/).length;
    // A change settles only the entry it was made in, so the hints go from two to one to none.
    expect(hints()).toBe(2);
    change(1);
    expect(hints()).toBe(1);
    change(2);
    expect(hints()).toBe(0);
  });
});

test('removing the only answer discards its text and leaves an empty entry', async () => {
  const { entries } = ask(allergies, [], []);
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Bees' } });
  // Takes effect without a dialog, which is reserved for entries from an earlier report that must
  // be confirmed.
  press('Delete Entry 1');
  // The replacement entry has a new id and therefore a new React key, so its input mounts afresh
  // without the old text.
  await waitFor(() => expect(entries()).toEqual([undefined]));
  expect(screen.getByRole('textbox')).toHaveProperty('value', '');
});

test('earlier answers that are chosen from the list replace the empty entry', async () => {
  const { store, entries } = ask(medications, [], []);
  // No facts are loaded yet, so there is nothing to select from.
  expect(screen.queryByRole('button', { name: 'Select From My List' })).toBeNull();
  // Two of these three are chosen below, which also shows that the third stays out of the list.
  const facts = ['Paracetamol', 'Ibuprofen', 'Insulin'].map(
    (name) =>
      new Fact({
        assertedDate: '2021-03-01T15:00:00Z',
        questionType: 'medication',
        data: {
          type: 'medication',
          value: [{ value: { medicationCodeableConcept: name, dose: { valueString: '1 pill' } } }],
        },
      }),
  );
  // `act` makes React render the new button before the next query, and `void` keeps the callback
  // from returning the dispatch result to it.
  act(() => void store.dispatch(setQuestionnaireFacts(QNR_FORM_MODEL, { medications: facts })));

  press('Select From My List');
  const choose = (name: RegExp) => fireEvent.click(screen.getByRole('checkbox', { name }));
  choose(/^Paracetamol\s*1 pill\s*Reported: Mar 01, 2021/);
  choose(/^Ibuprofen/);
  fireEvent.click(screen.getByRole('button', { name: 'Confirm' }));
  // The blank entry is deleted with a delay, so the list comes down to the two chosen answers only
  // after a wait. For arrays, `toMatchObject` compares the length too.
  await waitFor(() =>
    expect(entries()).toMatchObject([{ medication: 'Paracetamol' }, { medication: 'Ibuprofen' }]),
  );
});

/**
 * Prints the form's whole value as JSON. An `output` element has the role `status`, by which the
 * test finds it.
 */
const FormValue = () => <output>{JSON.stringify(useFieldValue('.'))}</output>;

// Ids are generated, so the first pattern accepts `x` with any digits and uses `\1` to require
// that the entry's key equals its `id`. The other two tell an empty list from no list at all.
test.each([
  { settings: {}, value: /^{"names":{"(x\d+)":{"id":"\1","value":"new"}}}$/ },
  { settings: { skipBuildIfEmpty: true }, value: /^{"names":{}}$/ },
  { settings: { reallySkipBuildIfEmpty: true }, value: /^{}$/ },
])('RepeatableQuestion with $settings turns a missing list into $value', ({ settings, value }) => {
  renderInKit(
    <Provider store={createScreensStore()}>
      <LocalForm name="person">
        <RepeatableQuestion
          type="string"
          model=".names"
          buildEmptyAnswer={() => 'new'}
          {...settings}
        />
        <FormValue />
      </LocalForm>
    </Provider>,
  );
  expect(screen.getByRole('status').textContent).toMatch(value);
});
