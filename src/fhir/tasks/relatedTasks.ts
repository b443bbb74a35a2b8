/*
 * Looks up tasks that belong together within lists the caller supplies: the task of a plan action,
 * the milestone of a scheduling task and the reverse, the next relevant milestone, and the review
 * task for an upload. The milestone lookups prefer a direct reference and use the action id when
 * there is none. A failed lookup gives null or undefined, but a task of the wrong type makes the
 * lookups between milestones and scheduling tasks throw.
 */
import type { RawReference } from '../base/raw';
import { type Referable, Reference } from '../base/reference';
import { ascending } from './ascending';
import type { Concept } from './concept';
import { fhirLogger } from './fhirLogger';
import type { RawTask } from './rawTask';
import { readDateTime } from './readDateTime';
import { inputCodes } from './taskCodes';
import type { TaskList } from './taskList';
import { TaskStatusReady } from './taskStatus';
import { TaskTypes } from './taskTypes';
import { TaskWrapper } from './taskWrapper';

type TaskLike = RawTask | TaskWrapper;
type Maybe<T> = T | null | undefined;

/** Finds the task of the action `definitionUri`. Of several, prefers one in the group of `task`. */
export function findRelatedTask(
  task: Maybe<TaskLike>,
  candidates: TaskList<TaskLike>,
  definitionUri: Maybe<string>,
): RawTask | null {
  if (!task || !definitionUri || !candidates) return null;
  const { groupIdentifier, generation } = new TaskWrapper(task);

  const ofAction = candidates
    .map((candidate) => new TaskWrapper(candidate))
    .filter((candidate) => candidate.definitionUri === definitionUri);
  // A single match is returned even if its group differs; the group matters only when there are
  // several.
  if (ofAction.length < 2) return ofAction[0]?.resource ?? null;

  // Two missing group values count as equal, so ungrouped tasks match an ungrouped `task`.
  const ofGroup = ofAction.filter(
    (candidate) => candidate.groupIdentifier?.value === groupIdentifier?.value,
  );
  if (ofGroup.length < 2) return ofGroup[0]?.resource ?? null;

  // Prefers candidates of the same generation. If there are none, falls back to those in the group
  // that are not done.
  const ofGeneration = ofGroup.filter((candidate) => candidate.generation === generation);
  const rest = ofGeneration.length ? ofGeneration : ofGroup.filter((other) => !other.isDone());
  const [first, second] = rest;
  if (!first || !second) return first?.resource ?? null;

  // Of two repeating tasks the lower count wins, and a tie keeps the first: counts 2 and 1 give
  // the task with 1. Three or more stay ambiguous and end in the error below.
  if (rest.length === 2 && first.repeatTiming && second.repeatTiming) {
    return (second.repetitionCount < first.repetitionCount ? second : first).resource;
  }
  fhirLogger.error(`Multiple tasks match this task and definitionUri ${definitionUri}`);
  return null;
}

export function findMilestoneTask(
  scheduleMilestoneTask: Maybe<TaskLike>,
  tasks: TaskList<TaskLike>,
): Maybe<TaskWrapper> {
  if (!scheduleMilestoneTask || !tasks?.length) return undefined;
  const scheduleTask = new TaskWrapper(scheduleMilestoneTask);
  if (!scheduleTask.isOfType(TaskTypes.scheduleMilestone)) {
    throw new Error('Invalid scheduleMilestoneTask');
  }

  const milestones = ofType(tasks, TaskTypes.milestone);
  // Once a reference is present it decides alone: if no milestone has that id, the result is
  // undefined and the action is not tried.
  if (scheduleTask.getInputForCode(inputCodes.milestoneReference)) {
    return milestones.find((milestone) => isScheduledBy(milestone, scheduleTask));
  }
  const milestone = findRelatedTask(scheduleTask, milestones, milestoneActionOf(scheduleTask));
  return milestone && new TaskWrapper(milestone);
}

export function deprecated_findScheduleMilestoneTask(
  milestoneTask: Maybe<TaskLike>,
  tasks: TaskList<TaskLike>,
): TaskWrapper | undefined {
  if (!milestoneTask || !tasks?.length) return undefined;
  const milestone = new TaskWrapper(milestoneTask);
  if (!milestone.isOfType(TaskTypes.milestone)) throw new Error('Invalid milestoneTask');

  const scheduleTasks = ofType(tasks, TaskTypes.scheduleMilestone);
  // A reference match anywhere in the list beats an action match that stands earlier.
  return (
    scheduleTasks.find((task) => isScheduledBy(milestone, task)) ??
    scheduleTasks.find((task) => {
      const action = milestoneActionOf(task);
      return action && action === milestone.definitionUri;
    })
  );
}

const ofType = (tasks: readonly TaskLike[], type: Concept) =>
  tasks.map((task) => new TaskWrapper(task)).filter((task) => task.isOfType(type));

function isScheduledBy(milestone: TaskWrapper, scheduleTask: TaskWrapper): boolean {
  const reference = scheduleTask.getInputForCode<RawReference>(inputCodes.milestoneReference);
  return Boolean(milestone.id) && Reference.getReferenceId(reference) === milestone.id;
}

/**
 * Tries the action input, then the id in the schedule input, then the task's own definition:
 * 'schedule-milestone-surgery' gives 'surgery'. `||` also skips empty strings.
 */
function milestoneActionOf(scheduleTask: TaskWrapper): string | undefined {
  return (
    scheduleTask.getInputForCode<string>(inputCodes.milestoneAction) ||
    Reference.getReferenceId(
      scheduleTask.getInputForCode<RawReference>(inputCodes.scheduleMilestone),
    ) ||
    scheduleTask.definitionUri?.replace('schedule-milestone-', '')
  );
}

export function findNextRelevantMilestone(
  tasks: TaskList<TaskWrapper>,
  milestones: TaskList<TaskWrapper>,
): TaskWrapper | null {
  const relevant = (milestones ?? []).filter(
    ({ definitionUri }) => definitionUri !== 'plan-assigned',
  );
  const restricted = relevant.filter(({ restrictionPeriod }) => restrictionPeriod);
  if (restricted.length) {
    // `restricted` is a new array, so sorting it in place leaves the caller's list alone.
    // Milestones without a readable start go last.
    const startOf = (task: TaskWrapper) => readDateTime(task.restrictionPeriod?.start)?.toMillis();
    restricted.sort((a, b) => ascending(startOf(a), startOf(b)));
    // Picks the earliest incomplete milestone; once all are complete, the first marked primary,
    // else the last by start.
    return (
      restricted.find((milestone) => !milestone.isComplete()) ??
      restricted.find((milestone) => milestone.getInputForCode(inputCodes.primaryMilestone)) ??
      restricted[restricted.length - 1] ??
      null
    );
  }

  // Without restriction periods, a milestone is relevant when a task with a ready status refers to
  // it. The order of `milestones` decides between several.
  const scheduled = (tasks ?? [])
    .filter(({ status }) => status && TaskStatusReady.includes(status))
    .map((task) => task.getInputForCode<RawReference>(inputCodes.milestoneReference)?.reference);
  return relevant.find(({ reference }) => reference && scheduled.includes(reference)) ?? null;
}

/** Returns the task for reviewing an uploaded photo or video. */
export function getReviewTaskForMediaReference(
  tasks: TaskList<TaskWrapper>,
  media: Referable,
): TaskWrapper | undefined {
  const mediaReference = Reference.getReferenceUriString(media);
  if (!mediaReference || !tasks) return undefined;
  // Goes in two steps: the upload task that holds this media, then the review task whose focus is
  // that upload.
  const upload = ofType(tasks, TaskTypes.uploadMedia).find(
    (task) => task.media?.reference === mediaReference,
  );
  // An upload without a reference would otherwise match a review task without a focus.
  if (!upload?.reference) return undefined;
  return tasks.find(
    (task) => task.isOfType(TaskTypes.reviewMedia) && task.focus?.reference === upload.reference,
  );
}
