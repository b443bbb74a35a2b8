/*
 * Checks how a response is built for a task: which questionnaire family is chosen, how the survey
 * reference and the query results reach the response, and which errors appear without a
 * questionnaire. The callbacks passed in stand for the data source, so the tests can record or
 * shape what it receives and returns.
 */
import { expect, test } from 'vitest';
import { ENABLE_WHEN_QUERY_EXT_URL, type RawReference, Task, TrackerQnrFamily } from '@/fhir';
import { buildTaskQuestionnaireResponse } from '.';

const { inputCodes, TaskTypes } = Task;
const { photoTrackerQnrFamily } = TrackerQnrFamily;

function taskWith(
  inputs: Partial<Record<keyof typeof inputCodes, string>>,
  code = TaskTypes.tracker,
) {
  const input = Object.entries(inputs).map(([name, reference]) => ({
    type: { coding: [inputCodes[name as keyof typeof inputCodes]] },
    valueReference: { reference },
  }));
  // Each task gets its own array, because building a response can add the survey reference to the
  // task itself.
  const basedOn: RawReference[] = [{ reference: 'CarePlan/1' }];
  return new Task({
    resourceType: 'Task',
    id: '1',
    code,
    input,
    basedOn,
    for: { reference: 'Patient/1' },
  });
}

const isAdult = { url: ENABLE_WHEN_QUERY_EXT_URL, valueString: 'isAdult' };
/**
 * A function instead of a constant gives each build a fresh resource, since constructing a
 * questionnaire migrates the resource in place.
 */
const questionnaire = () => ({
  resourceType: 'Questionnaire',
  id: 'checkup',
  item: [{ linkId: 'work', type: 'string', enableWhen: [{ extension: [isAdult] }] }],
});

// An explicit `questionnaireFamily` wins over `tracker`, and `tracker` is used when it stands
// alone. The last row is the exception: for an `erasTracker` task, the photo tracker family wins
// over the explicit one.
test.each([
  [
    taskWith({ questionnaireFamily: 'QuestionnaireFamily/a', tracker: 'QuestionnaireFamily/b' }),
    'a',
  ],
  [taskWith({ tracker: 'QuestionnaireFamily/b' }), 'b'],
  [
    taskWith(
      { questionnaireFamily: 'QuestionnaireFamily/a', tracker: photoTrackerQnrFamily },
      TaskTypes.erasTracker,
    ),
    photoTrackerQnrFamily.split('/')[1],
  ],
])(
  'buildTaskQuestionnaireResponse uses the latest questionnaire of the task’s family',
  async (task, family) => {
    const families: string[] = [];
    const { questionnaireResponse } = await buildTaskQuestionnaireResponse(task, {
      getLatestQuestionnaire: (familyId) => {
        families.push(familyId);
        return questionnaire();
      },
      queryForPatient: () => [],
    });
    // The source must be asked exactly once, with the bare id and not the full reference.
    expect(families).toEqual([family]);
    expect(questionnaireResponse).toMatchObject({
      questionnaire: { reference: 'Questionnaire/checkup' },
      subject: { reference: 'Patient/1' },
      item: [{ linkId: 'work' }],
    });
  },
);

test('buildTaskQuestionnaireResponse adds the task’s `surveyReference` once to both `basedOn` lists', async () => {
  const task = taskWith({ tracker: 'QuestionnaireFamily/b', surveyReference: 'Survey/1' });
  const build = () =>
    buildTaskQuestionnaireResponse(task, {
      getLatestQuestionnaire: questionnaire,
      // Echoing both arguments makes the stored result show which query was run for which patient.
      queryForPatient: async (patient, query) => `${query} ${patient}`,
    });
  await build();
  // The second build meets a task that already lists the survey, so a careless append would now
  // produce a duplicate.
  const { questionnaireResponse } = await build();
  const basedOn = [{ reference: 'CarePlan/1' }, { reference: 'Survey/1' }];
  expect(task.basedOn).toEqual(basedOn);
  expect(questionnaireResponse.basedOn).toEqual(basedOn);
  // The result is stored under the text of the query, taken from the condition on `work`.
  expect(questionnaireResponse.extension).toContainEqual(
    expect.objectContaining({ valueObject: { isAdult: 'isAdult Patient/1' } }),
  );
});

// The first task names no family at all. The second names one, but the source returns null for it.
test.each([
  [taskWith({}), 'Questionnaire family is undefined for task 1'],
  [taskWith({ tracker: 'QuestionnaireFamily/b' }), 'latest questionnaire from family b for task 1'],
])('building a response throws if the task has no questionnaire', async (task, message) => {
  const source = { getLatestQuestionnaire: () => null, queryForPatient: () => [] };
  // A string given to `toThrow` only has to occur within the message, so the second row can leave
  // out its beginning.
  await expect(buildTaskQuestionnaireResponse(task, source)).rejects.toThrow(message);
});
