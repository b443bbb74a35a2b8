/*
 * Brings a care plan up to date after one of its tasks has changed. The raw plan and tasks are
 * wrapped first, then a fixed series of steps works on the one shared plan wrapper, whose raw
 * resource is returned. Some steps return early when the type of the changed task doesn't concern
 * them, while others judge the whole task list. Two steps write `state`: followPatient moves it
 * along with the patient's own tasks, and followTriage, which runs last, may overrule that. The
 * steps between them deal with archiving, review, stage, milestones and status.
 */
import { mapToOldRoleCode } from '@/vocabulary';
import { getCFC } from '../base/codeableConcept';
import type { RawReference, RawResource } from '../base/raw';
import { fhirLogger } from '../tasks/fhirLogger';
import type { RawTask } from '../tasks/rawTask';
import { inputCodes, outputCodes } from '../tasks/taskCodes';
import { areAllDone } from '../tasks/taskCounts';
import { TaskIntent, TaskStatus, TaskStatusReady } from '../tasks/taskStatus';
import { getInitialTriage, getOverallTriage } from '../tasks/taskTriage';
import { TaskTypes } from '../tasks/taskTypes';
import { TaskWrapper } from '../tasks/taskWrapper';
import { participants } from './actionCodes';
import { activityCodes, CarePlanState, CarePlanStatus } from './carePlanCodes';
import { CarePlanWrapper } from './carePlanWrapper';
import type { RawCarePlan } from './rawPlans';

/**
 * Keyed by reference string, as found in `questionnaireResponse.reference` of a task. `Partial`
 * makes callers handle a reference that has no entry.
 */
type ResourcesByReference = Partial<Record<string, RawResource & { authored?: string }>>;

/** Updates a care plan after a task changed. Each step reads what the steps before it changed. */
export function updateWithTaskChanges(
  rawCarePlan: RawCarePlan | CarePlanWrapper,
  changedTask: RawTask,
  allTasks: readonly RawTask[],
  resourcesByReference: ResourcesByReference,
): RawCarePlan {
  const carePlan = new CarePlanWrapper(rawCarePlan);
  const changed = new TaskWrapper(changedTask);
  const tasks = allTasks.map((task) => new TaskWrapper(task));
  // Kept before the first step because followPatient may change `state`. If a plan is in progress,
  // all patient tasks are done and the review is complete with a lowered level, followPatient sets
  // `completed`. Only the value saved here tells followTriage that the plan wasn't completed
  // before and may go to `schedule`.
  const stateBefore = carePlan.state;

  followPatient(carePlan, changed, tasks);
  updateArchived(carePlan, changed, tasks);
  updateQuestionnaireCompletion(carePlan, changed, resourcesByReference);
  updateReview(carePlan, changed);
  updateStage(carePlan, changed, tasks);
  updateMilestones(carePlan, changed, tasks);
  updateStatus(carePlan, tasks);
  followTriage(carePlan, changed, tasks, stateBefore);
  return carePlan.resource;
}

/**
 * Orders owned by a patient or a related person. Tasks with another owner, or with none, don't
 * count towards the patient's progress.
 */
const tasksOfPatient = (tasks: TaskWrapper[]) =>
  tasks.filter(
    ({ intent, owner }) =>
      intent === TaskIntent.order && /^(Patient|RelatedPerson)\//.test(owner?.reference ?? ''),
  );

const findReview = (tasks: TaskWrapper[]) =>
  tasks.find((task) => task.isOfType(TaskTypes.reviewPatient));

const notBegun: readonly (TaskStatus | undefined)[] = [
  TaskStatus.draft,
  TaskStatus.ready,
  TaskStatus.requested,
];

function followPatient(carePlan: CarePlanWrapper, changed: TaskWrapper, tasks: TaskWrapper[]) {
  const own = tasksOfPatient(tasks);
  // Takes at most one step per call. An invited plan whose patient tasks are all done goes to
  // `inProgress` first, and this function sets `completed` only on a later call.
  switch (carePlan.state) {
    case CarePlanState.invited:
      if (!notBegun.includes(changed.status)) carePlan.state = CarePlanState.inProgress;
      break;
    case CarePlanState.inProgress:
      if (areAllDone(own)) carePlan.state = CarePlanState.completed;
      break;
    case CarePlanState.completed:
      // An open patient task reopens the plan unless the review is already complete. Without a
      // review task the optional chain gives undefined, so the plan does reopen.
      if (own.some((task) => !task.isDone()) && !findReview(tasks)?.isComplete()) {
        carePlan.state = CarePlanState.inProgress;
      }
      break;
  }
}

/**
 * Archives the care plan for a role when the review task of that role is done. Ignores the task if
 * the care plan has a newer task for the same review, with a higher `generation`.
 */
function updateArchived(carePlan: CarePlanWrapper, changed: TaskWrapper, tasks: TaskWrapper[]) {
  if (!changed.isOneOfType([TaskTypes.reviewQuestionnaire, TaskTypes.drimTriage])) return;
  // Both tasks need a `generation` for this comparison. If either lacks one, the changed task is
  // applied.
  const isOutdated = tasks.some(
    ({ type, definitionUri, generation }) =>
      type === changed.type &&
      definitionUri === changed.definitionUri &&
      generation &&
      changed.generation &&
      String(generation) > String(changed.generation),
  );
  if (isOutdated) return;

  const role = getCFC(changed.performerType?.[0]) || participants.practitioner.code;
  // The flag is passed on in both directions, so a review task that is open again also resets the
  // archived mark of its role.
  carePlan.setArchived(role, changed.isDone());
  const oldRole = mapToOldRoleCode(role);
  // A role may also have an older code. Both codes get the same value, so that they can't
  // contradict each other.
  if (oldRole) carePlan.setArchived(oldRole, changed.isDone());
}

function updateQuestionnaireCompletion(
  carePlan: CarePlanWrapper,
  changed: TaskWrapper,
  resourcesByReference: ResourcesByReference,
) {
  if (!changed.isOfType(TaskTypes.completeQuestionnaire) || !changed.isDone()) return;
  const response = resourcesByReference[changed.questionnaireResponse?.reference ?? ''];
  // Falls back to the last update of the resource if `authored` is missing. With neither, or with
  // no entry for the response, the plan keeps its value.
  const completed = response?.authored || response?.meta?.lastUpdated;
  if (completed) carePlan.questionnaireResponseCompleted = completed;
}

function updateReview(carePlan: CarePlanWrapper, changed: TaskWrapper) {
  if (!changed.isOfType(TaskTypes.erasReview)) return;
  if (changed.isReady()) carePlan.review = true;
  if (changed.isComplete()) carePlan.review = false;
}

function updateStage(carePlan: CarePlanWrapper, changed: TaskWrapper, tasks: TaskWrapper[]) {
  const stage = changed.getPhaseToSetForTransition(changed.status);
  if (stage) {
    carePlan.stage = stage;
  } else if (changed.isComplete()) {
    // If the transition itself names no phase, a completed task can still move the plan on, but
    // only when exactly one phase task is in a ready status. With two of them the choice would be
    // ambiguous, so the stage stays.
    const [phase, ...others] = tasks.filter(
      (task) =>
        task.isOfType(TaskTypes.phase) && task.status && TaskStatusReady.includes(task.status),
    );
    if (phase && !others.length) carePlan.stage = phase.definitionUri;
  }
}

function updateMilestones(carePlan: CarePlanWrapper, changed: TaskWrapper, tasks: TaskWrapper[]) {
  if (!changed.isOfType(TaskTypes.scheduleMilestone)) return;

  const setDate = (name: string | undefined, date: unknown) => {
    // Without a name, setActivityByCode would replace another milestone.
    if (!name || typeof date !== 'string') return;
    const detail = {
      code: { ...activityCodes.milestone, text: name },
      scheduledTiming: { event: [date] },
    };
    carePlan.setActivityByCode(activityCodes.milestone, { detail }, name);
  };

  const date = changed.getOutputForCode(inputCodes.appointmentDate);
  // The task's own milestone accepts either output, while the milestone it refers to, set below,
  // takes only the appointment date. A task `a` with the date 2024-05-01 that refers to a
  // milestone of type `b` thus dates both `a` and `b`.
  setDate(changed.definitionUri, date ?? changed.getOutputForCode(outputCodes.appointment));

  const reference = changed.getInputForCode<RawReference>(inputCodes.milestoneReference)?.reference;
  const milestone = tasks.find(
    (task) => task.isOfType(TaskTypes.milestone) && task.reference === reference,
  );
  const type = milestone?.getInputForCode<{ code?: string }>(inputCodes.milestoneType);
  // If no type is found, this repeats the same name with the same date. Without an appointment
  // date it does nothing, so a date taken from the other output survives.
  setDate(type?.code || changed.definitionUri, date);
}

function updateStatus(carePlan: CarePlanWrapper, tasks: TaskWrapper[]) {
  const planCompleted = tasks.find(({ definitionUri }) => definitionUri === 'plan-completed');
  // A finished `plan-completed` task completes the plan even while other tasks are open. An empty
  // task list completes it too, since `every` is true for an empty array.
  if (planCompleted?.isDone() || tasks.every((task) => task.isDone())) {
    carePlan.status = CarePlanStatus.completed;
  } else if (carePlan.status === CarePlanStatus.completed) {
    // Only a completed plan goes back to active; any other status is left alone.
    carePlan.status = CarePlanStatus.active;
  }
}

const triageTypes = [
  TaskTypes.completeQuestionnaire,
  TaskTypes.reviewPatient,
  TaskTypes.uploadMedia,
  TaskTypes.reviewMedia,
];

/**
 * Sets the state of a care plan whose uploaded media and answers are reviewed together. Once the
 * review is complete, the state depends on whether the review has lowered the triage level.
 */
function followTriage(
  carePlan: CarePlanWrapper,
  changed: TaskWrapper,
  tasks: TaskWrapper[],
  stateBefore: string | undefined,
) {
  const intake = tasksOfPatient(tasks).find((task) =>
    task.isOfType(TaskTypes.completeQuestionnaire),
  );
  const uploads = tasks.filter((task) => task.isOfType(TaskTypes.uploadMedia));
  const review = findReview(tasks);
  // If one of the three kinds of task is missing, or the changed task is of another type, the
  // state chosen by followPatient stands.
  if (!intake || !uploads.length || !review || !changed.isOneOfType(triageTypes)) return;

  const initialLevel = getInitialTriage(intake);
  if (!initialLevel) {
    fhirLogger.error(
      `Could not find required initial triage level for state transition for carePlan ${carePlan.id} with patient qnr task ${intake.id}`,
    );
  } else if (review.isComplete()) {
    const level = getOverallTriage(review);
    // The null check matters because JavaScript treats null as 0 in `<`, so a missing level would
    // count as lower than 2. With an initial level of 3, an overall level of 2 gives `schedule`,
    // or `completed` if the plan was completed before this call. An overall level of 3 gives
    // `completed`.
    const isLower = level !== null && level < initialLevel;
    carePlan.state =
      isLower && stateBefore !== CarePlanState.completed
        ? CarePlanState.schedule
        : CarePlanState.completed;
  } else {
    // While the review is open, the state depends on the intake and the uploads alone, and
    // replaces even a `completed` that followPatient has just set.
    carePlan.state = areAllDone([intake, ...uploads])
      ? CarePlanState.triage
      : CarePlanState.inProgress;
  }
}
