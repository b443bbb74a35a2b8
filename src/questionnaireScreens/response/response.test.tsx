/*
 * Runs the response screen against a real store and query client, with the questionnaire, its
 * family and the task made by local helpers. `storeQuestionnaire` must run before `openTask`,
 * because the screen resolves the family from the task's input and then the questionnaire from the
 * family's `current` reference. The tests cover saving on a page change, submitting, prefilling
 * from facts and retrying after a failure.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { extendQueryClient, QueryClientRoot, queryClient } from '@/core/query';
import type { StoredFact } from '@/decision';
import {
  CODING_SYSTEM_SYNC_ID,
  CONFIRMATION_REQUIRED_EXT_URL,
  Extension,
  PROGRESS_INTEGER_EXT_URL,
  QUESTION_EXPIRATION_EXT_URL,
  type RawQuestionnaireItem,
  Task,
} from '@/fhir';
import { press } from '@/testing/press';
import { renderInKit } from '@/testing/renderInKit';
import { createScreensStore } from '@/testing/renderQuestionnaire';
import { selectTaskResponse } from '../slice/qnrSelectors';
import { QNR_FORM_MODEL } from '../slice/questionnaireResponseForms';
import { QuestionnaireResponseScreen } from './QuestionnaireResponseScreen';

/**
 * Extends the shared query client, so what the tests write here is also what the screen reads
 * through `client.readResource`.
 */
const client = extendQueryClient(queryClient);
// The cache outlives a test. Without the reset, the retry test would find a questionnaire stored
// earlier and its first opening would not fail.
beforeEach(() => client.cache.reset());

/**
 * The sync code equals `linkId`, which lets a stored fact with the code `smoker` match the
 * question `smoker`. `settings` is spread last and can override the defaults.
 */
const question = (linkId: string, type: string, settings: RawQuestionnaireItem = {}) => ({
  linkId,
  type,
  text: `${linkId}?`,
  code: [{ system: CODING_SYSTEM_SYNC_ID, code: linkId }],
  ...settings,
});

/**
 * Puts each question into a group of its own, so two questions give `page0` and `page1` and "Next"
 * is a real page change.
 */
function storeQuestionnaire(id: string, questions: RawQuestionnaireItem[]) {
  const item = questions.map((only, page) => ({
    linkId: `page${page}`,
    type: 'group',
    item: [only],
  }));
  client.writeResource({ resourceType: 'Questionnaire', id, item } as never);
  const current = { reference: `Questionnaire/${id}` };
  client.writeResource({ resourceType: 'QuestionnaireFamily', id: 'family', current } as never);
}

/**
 * Renders the screen for a task that has no response yet, so opening it has to build one.
 */
function openTask(facts: StoredFact[] = []) {
  const task = new Task({
    resourceType: 'Task',
    id: 'task',
    input: [
      {
        type: { coding: [Task.inputCodes.questionnaireFamily] },
        valueReference: { reference: 'QuestionnaireFamily/family' },
      },
    ],
  });
  const back = vi.fn();
  const store = createScreensStore();
  renderInKit(
    <Provider store={store}>
      <QueryClientRoot>
        <QuestionnaireResponseScreen
          task={task}
          readResource={client.readResource}
          updateTask={async () => {}}
          loadPatientFacts={() => facts}
          back={back}
        />
      </QueryClientRoot>
    </Provider>,
  );
  // A function, not a value: each call reads the store again, so an assertion after a press sees
  // the latest response.
  const response = () => selectTaskResponse(QNR_FORM_MODEL, task.id)(store.getState())?.response;
  return { response, back };
}

/**
 * `getByRole` throws unless exactly one textbox is shown, so this works while the current page has
 * a single text question.
 */
const type = (text: string) =>
  fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });

test('changing the page saves the text just typed, and only a submit completes the response', async () => {
  storeQuestionnaire('q1', [
    question('name', 'string', { required: true }),
    question('note', 'text'),
  ]);
  const { response, back } = openTask();
  await screen.findByText('name?');
  type('Amina');
  press('Next');
  expect(response()).toMatchObject({
    status: 'in-progress',
    item: [{ item: [{ linkId: 'name', answer: [{ valueString: 'Amina' }] }] }, {}],
  });
  // Progress is already 100 although the optional `note` has no answer; the required `name` has
  // one.
  expect(Extension.getExtensionValue(response(), PROGRESS_INTEGER_EXT_URL)).toBe(100);
  expect(response()?.authored).toBeUndefined();

  press('Submit');
  await waitFor(() => expect(back).toHaveBeenCalledOnce());
  expect(response()).toMatchObject({ status: 'completed', authored: expect.any(String) });
  // Going back after the submit must not save the response as in-progress again.
  press('Back');
  expect(response()?.status).toBe('completed');
});

describe('prefilled answers', () => {
  const day = { value: 1, unit: 'days' };
  // Seven days ago, well past the one day that `day` allows in both tests below.
  const lastWeek = new Date(Date.now() - 7 * 24 * 3_600_000).toISOString();
  const smoker = {
    syncId: [{ system: CODING_SYSTEM_SYNC_ID, code: 'smoker' }],
    assertedDate: lastWeek,
    data: { type: 'Boolean', value: true },
  };
  const isChosen = (name: string) => screen.getByRole('radio', { name }).matches(':checked');
  const canSubmit = () => screen.queryByRole('button', { name: 'Submit' }) !== null;
  beforeEach(() => {
    vi.spyOn(console, 'info').mockReturnValue();
    vi.spyOn(console, 'debug').mockReturnValue();
  });

  test('a prefilled answer must be confirmed, for example by selecting it again', async () => {
    const extension = [{ url: CONFIRMATION_REQUIRED_EXT_URL, valueQuantity: day }];
    storeQuestionnaire('q1', [question('smoker', 'boolean', { extension })]);
    openTask([smoker]);
    await screen.findByText('smoker?');
    // The fact selects "Yes" in advance, but the Submit button is missing until the person
    // confirms the answer.
    expect([isChosen('Yes'), canSubmit()]).toEqual([true, false]);
    // Clicking the radio that is already selected changes no value, yet it has to count as the
    // confirmation.
    fireEvent.click(screen.getByRole('radio', { name: 'Yes' }));
    expect([isChosen('Yes'), canSubmit()]).toEqual([true, true]);
  });

  test('an earlier answer that is too old is not prefilled, and the question must be answered again', async () => {
    const extension = [{ url: QUESTION_EXPIRATION_EXT_URL, valueQuantity: day }];
    storeQuestionnaire('q1', [question('smoker', 'boolean', { extension, required: true })]);
    openTask([smoker]);
    await screen.findByText(/is too old/);
    // The same fact as above is left out here, because the expiration of one day applies to its
    // date. The required question then stays open and blocks the submit.
    expect([isChosen('Yes'), canSubmit()]).toEqual([false, false]);
    fireEvent.click(screen.getByRole('radio', { name: 'No' }));
    expect(canSubmit()).toBe(true);
    expect(screen.queryByText(/is too old/)).toBeNull();
  });
});

test('a questionnaire that fails to open shows an error and opens on retry', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // No questionnaire family is stored at this point, so the build fails. It is written before the
  // click, and the second attempt finds it.
  openTask();
  const retry = await screen.findByRole('button', { name: 'Try again' });
  storeQuestionnaire('q1', [question('note', 'text')]);
  fireEvent.click(retry);
  await screen.findByText('note?');
});
