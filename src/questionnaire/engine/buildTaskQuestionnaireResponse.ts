import {
  type RawQuestionnaire,
  type RawQuestionnaireResponse,
  type RawReference,
  Reference,
  Task,
  TrackerQnrFamily,
} from '@/fhir';
import { buildQuestionnaireResponse } from './buildQuestionnaireResponse';
import { Questionnaire } from './questionnaire';

type Found = RawQuestionnaire | null | undefined;

/** Functions that load the questionnaire and run its queries about the patient. */
type ResponseSource = {
  getLatestQuestionnaire: (familyId: string) => Found | Promise<Found>;
  /** Returns the result of a decision-support query for the patient. */
  queryForPatient: (patient: string | undefined, query: string) => unknown;
};

type TaskResponse = {
  questionnaire: RawQuestionnaire;
  questionnaireResponse: RawQuestionnaireResponse;
};

const { inputCodes, TaskTypes } = Task;

/** Builds a response without answers for a task, to the latest version of its questionnaire. */
export async function buildTaskQuestionnaireResponse(
  task: Task,
  { getLatestQuestionnaire, queryForPatient }: ResponseSource,
): Promise<TaskResponse> {
  const familyId = Reference.getReferenceId(familyOf(task));
  if (!familyId) {
    throw new Error(
      `Unable to build a questionnaire response. Questionnaire family is undefined for task ${task.id}`,
    );
  }
  const latest = await getLatestQuestionnaire(familyId);
  if (!latest) {
    throw new Error(
      `Failed to fetch latest questionnaire from family ${familyId} for task ${task.id}`,
    );
  }

  const questionnaire = new Questionnaire(latest);
  const patient = Reference.getReferenceUriString(task.for);
  const results = questionnaire.enableWhenQueries.map(
    async (query) => [query, await queryForPatient(patient, query)] as const,
  );
  addSurvey(task.basedOn, task.getInputForCode<RawReference>(inputCodes.surveyReference));
  const state = {
    questions: questionnaire.questions,
    answers: new Map(),
    dslResults: new Map(await Promise.all(results)),
  };
  return {
    questionnaire: latest,
    questionnaireResponse: buildQuestionnaireResponse(questionnaire, state, {
      subject: task.for,
      author: task.owner,
      basedOn: task.basedOn,
      task: Reference.to(task.resource),
    }),
  };
}

function familyOf(task: Task): RawReference | null {
  const tracker = task.getInputForCode<RawReference>(inputCodes.tracker);
  const isPhotoTracker =
    task.isOfType(TaskTypes.erasTracker) &&
    tracker?.reference === TrackerQnrFamily.photoTrackerQnrFamily;
  return (!isPhotoTracker && task.questionnaireFamily) || tracker;
}

/** Adds the survey to the task's `basedOn` in place. The response then gets the same references. */
function addSurvey(basedOn: RawReference[] | undefined, survey: RawReference | null): void {
  const isKnown = basedOn?.some(({ reference }) => reference === survey?.reference);
  if (survey && !isKnown) basedOn?.push(survey);
}
