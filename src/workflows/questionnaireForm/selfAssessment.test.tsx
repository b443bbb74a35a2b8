/*
 * Runs the self-assessment through its real form, store and query client, and replaces only
 * `updateTask` and `back`. `openSelfAssessment` caches the resources and renders the view,
 * `answerEverything` fills it in, and `answersOf` flattens the response that was sent. The tests
 * cover a full submit, answers that become disabled, a missing answer, and a failure followed by a
 * retry.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { createMemoryHistory } from 'history';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { shellSliceReducers } from '@/core/appState';
import { extendQueryClient, QueryClientRoot, queryClient } from '@/core/query';
import { configureStore } from '@/core/store';
import { type RawQuestionnaireItem, type RawQuestionnaireResponse, Task } from '@/fhir';
import { renderInKit } from '@/testing/renderInKit';
import { FormBuilderTaskView } from '../index';

const client = extendQueryClient(queryClient);

/**
 * `q.1` has a dot in its linkId, so it also exercises the escaping of names in form paths. Its
 * answer controls both a single question, `since`, and a whole group, `travel`, while `feeling` is
 * required whatever the answer is.
 */
const items: RawQuestionnaireItem[] = [
  {
    linkId: 'symptoms',
    type: 'group',
    text: 'Symptoms',
    item: [
      { linkId: 'q.1', type: 'boolean', text: 'Do you have a fever?', required: true },
      {
        linkId: 'since',
        type: 'date',
        text: 'Since when?',
        enableWhen: [{ question: 'q.1', answerBoolean: true }],
      },
    ],
  },
  {
    linkId: 'travel',
    type: 'group',
    text: 'Travel',
    enableWhen: [{ question: 'q.1', answerBoolean: true }],
    item: [{ linkId: 'country', type: 'string', text: 'Where were you?' }],
  },
  {
    linkId: 'place',
    type: 'group',
    text: 'You',
    item: [
      {
        linkId: 'feeling',
        type: 'choice',
        text: 'How do you feel?',
        required: true,
        option: [
          { valueCoding: { code: 'well', display: 'Well' } },
          { valueCoding: { code: 'ill', display: 'Ill' } },
        ],
      },
    ],
  },
];

type UpdateTask = (changes: object, response?: RawQuestionnaireResponse) => Promise<void>;

/**
 * The task names only the family, whose `current` reference leads to the questionnaire: Task, then
 * `QuestionnaireFamily/family`, then `Questionnaire/q1`. Both resources must be in the cache
 * before the view renders and reads them.
 */
function openSelfAssessment(updateTask: UpdateTask) {
  const { inputCodes, TaskTypes } = Task;
  const questionnaire = { resourceType: 'Questionnaire', id: 'q1', item: items };
  const current = { reference: 'Questionnaire/q1' };
  const family = { resourceType: 'QuestionnaireFamily', id: 'family', current };
  client.writeResource(questionnaire);
  client.writeResource(family);
  const task = new Task({
    resourceType: 'Task',
    id: 'task',
    code: TaskTypes.completeQuestionnaire,
    input: [
      {
        type: { coding: [inputCodes.questionnaireFamily] },
        valueReference: { reference: 'QuestionnaireFamily/family' },
      },
    ],
  });
  const back = vi.fn();
  const store = configureStore({
    history: createMemoryHistory(),
    slices: shellSliceReducers,
    sagas: [],
  });
  renderInKit(
    <Provider store={store}>
      <QueryClientRoot>
        <FormBuilderTaskView
          task={task}
          readResource={client.readResource}
          updateTask={updateTask}
          back={back}
        />
      </QueryClientRoot>
    </Provider>,
  );
  return { back };
}

// The client is shared by the whole module, so resources cached by one test would otherwise still
// be there in the next. The store needs no reset, as each call of `openSelfAssessment` creates
// one.
beforeEach(() => client.cache.reset());

const choose = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));
const submit = () => fireEvent.click(screen.getByRole('button', { name: 'Submit' }));

/**
 * "Yes" has to come first, since the trip and date inputs exist only while `q.1` is true. They are
 * queried without waiting, as the click has already updated the screen.
 */
async function answerEverything() {
  await screen.findByText('Do you have a fever?');
  choose('Yes');
  const trip = screen.getByRole('textbox', { name: 'Where were you?' });
  fireEvent.change(trip, { target: { value: 'Abroad' } });
  fireEvent.change(screen.getByRole('textbox', { name: /Since when/ }), {
    target: { value: '2021/03/10' },
  });
  // The option's value is its position counted from zero, so "1" picks the second option, `ill`.
  fireEvent.change(screen.getByRole('combobox'), { target: { value: '1' } });
}

/**
 * Looks one level below the groups, which is as deep as `items` goes. A question that was not sent
 * reads as undefined.
 */
const answersOf = (response: RawQuestionnaireResponse | undefined) =>
  Object.fromEntries(
    (response?.item ?? []).flatMap(({ item = [] }) =>
      item.map(({ linkId, answer }) => [linkId, answer]),
    ),
  );

test('FormBuilderTaskView shows the questions of all groups, and completes the task with the answers', async () => {
  const updateTask = vi.fn<UpdateTask>(async () => {});
  const { back } = openSelfAssessment(updateTask);
  await answerEverything();
  submit();
  // Submitting is asynchronous and `back` comes last, so once it has been called the update is
  // complete and can be checked.
  await waitFor(() => expect(back).toHaveBeenCalledOnce());

  expect(updateTask).toHaveBeenCalledOnce();
  const [changes, response] = updateTask.mock.lastCall ?? [];
  expect([changes, response?.status]).toEqual([{ status: 'completed' }, 'completed']);
  // The date was typed as 2021/03/10 but is sent in the FHIR form, with hyphens.
  expect(answersOf(response)).toEqual({
    'q.1': [{ valueBoolean: true }],
    since: [{ valueDate: '2021-03-10' }],
    country: [{ valueString: 'Abroad' }],
    feeling: [{ valueCoding: { code: 'ill', display: 'Ill' } }],
  });
});

test('answers in a group that is no longer enabled are not sent', async () => {
  const updateTask = vi.fn<UpdateTask>(async () => {});
  const { back } = openSelfAssessment(updateTask);
  await answerEverything();
  // Both dependent answers are already in the form when this switch disables their questions, so
  // the test shows that stored values are left out, not merely that empty ones are.
  choose('No');
  submit();
  await waitFor(() => expect(back).toHaveBeenCalledOnce());
  expect(answersOf(updateTask.mock.lastCall?.[1])).toMatchObject({
    'q.1': [{ valueBoolean: false }],
    since: undefined,
    country: undefined,
  });
});

test('submitting the self-assessment with a missing answer focuses its input and sends nothing', async () => {
  const updateTask = vi.fn(async () => {});
  openSelfAssessment(updateTask);
  await screen.findByText('Do you have a fever?');
  // With "No", the date and travel questions are off, which leaves `feeling` as the only required
  // question without an answer. `getByText` below throws on a second match, so it also proves that
  // just one error shows.
  choose('No');
  submit();
  expect(document.activeElement).toBe(screen.getByRole('combobox'));
  expect(screen.getByText('This field is required')).toBeDefined();
  expect(updateTask).not.toHaveBeenCalled();
});

test('a failed submit of the self-assessment keeps the answers, and a retry sends one response', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Only the first call rejects; later calls use the resolving implementation, so the retry
  // succeeds.
  const updateTask = vi.fn(async () => {}).mockRejectedValueOnce(new Error('offline'));
  const { back } = openSelfAssessment(updateTask);
  await answerEverything();
  submit();
  // The second click comes while the first submit is still pending and must not send anything.
  submit();
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(back).not.toHaveBeenCalled();
  expect(screen.getByDisplayValue('Abroad')).toBeDefined();

  fireEvent.click(retry);
  await waitFor(() => expect(back).toHaveBeenCalledOnce());
  // The two calls are the failed submit and the retry. A third would mean that the double click
  // had sent the response twice.
  expect(updateTask).toHaveBeenCalledTimes(2);
});
