import { type Referable, Reference } from '../base/reference';
import type { RawTask } from '../tasks/rawTask';
import { mergeEntries } from '../tasks/taskEntries';
import { TaskIntent, TaskStatus } from '../tasks/taskStatus';
import { TaskTypes } from '../tasks/taskTypes';
import { TaskWrapper } from '../tasks/taskWrapper';
import { ActionRequiredBehavior } from './actionCodes';
import { CarePlanWrapper } from './carePlanWrapper';
import type { PlanDefinitionAction } from './planDefinitionAction';
import type { RawCarePlan } from './rawPlans';

/**
 * Fills a task from an action. The task keeps its own title, description and intent. Its inputs
 * and outputs override those of the action, which override the initial ones of the care plan. An
 * initial status of the care plan, however, overrides the status of the task.
 */
export function buildTask(
  action: PlanDefinitionAction,
  rawTask: RawTask,
  rawCarePlan: RawCarePlan | CarePlanWrapper,
  basedOnResource: Referable,
  owner: RawTask['owner'],
): RawTask {
  const task = new TaskWrapper(rawTask);
  const carePlan = new CarePlanWrapper(rawCarePlan);
  const initial = carePlan.taskInitialInputOutput?.tasks?.find(
    ({ definitionUri }) => definitionUri === action.id,
  );

  rawTask.code = action.code?.[0];
  task.definitionUri = action.id;
  task.for = carePlan.subject;
  task.owner = owner;
  task.basedOn = [carePlan, basedOnResource].flatMap((resource) =>
    resource ? Reference.parse(resource) : [],
  );

  task.input = mergeEntries(initial?.input, mergeEntries(action.taskInputs, task.input));
  task.output = mergeEntries(initial?.output, mergeEntries(action.taskOutputs, task.output));

  const isOptional = action.requiredBehavior === ActionRequiredBehavior.could;
  task.intent ||= isOptional ? TaskIntent.plan : TaskIntent.order;
  task.status = initial?.status || task.status || firstStatus(action);

  const title = task.title || action.title;
  if (title) task.title = title;
  if (action.shortTitle) task.shortTitle = action.shortTitle;
  task.description ||= action.description;
  if (action.priority) rawTask.priority = action.priority;
  if (action.rank) task.rank = action.rank;

  if (action.timingTiming && !task.isPerpetualTask()) {
    const { repetitionCount } = task;
    Object.assign(task, { repeatTiming: action.timingTiming, repetitionCount });
  }
  return rawTask;
}

/** A task that waits for another task, a time of day or a phase starts as a draft. */
function firstStatus(action: PlanDefinitionAction): TaskStatus {
  const waits =
    action.relatedAction.some(({ relationship }) => relationship?.startsWith('after')) ||
    action.timingTiming?.repeat?.timeOfDay ||
    action.activeDuringPhase ||
    action.isOfType(TaskTypes.milestone) ||
    action.isOfType(TaskTypes.phase);
  return waits ? TaskStatus.draft : TaskStatus.ready;
}
