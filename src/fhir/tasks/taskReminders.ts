import type { RawReference } from '../base/raw';
import { Reference } from '../base/reference';
import type { RawTask } from './rawTask';
import { inputCodes } from './taskCodes';
import type { TaskList } from './taskList';
import { TaskStatus, TaskStatusReady } from './taskStatus';
import { defaultEmailTaskTypes, TaskTypes } from './taskTypes';
import { TaskWrapper } from './taskWrapper';

type Lookup = (reference: string) => RawTask | null | undefined;

/** Returns those of `tasks` that need a reminder e-mail. They may wait for some of `otherTasks`. */
export function filterEmailTasks(
  tasks?: TaskList<RawTask>,
  otherTasks?: TaskList<RawTask>,
): RawTask[] {
  if (!tasks) return [];
  const pool = [...tasks, ...(otherTasks ?? [])];
  const lookup = (reference: string) =>
    pool.find((task) => new TaskWrapper(task).reference === reference);

  return tasks.filter(
    (task) =>
      new TaskWrapper(task).isOneOfType(defaultEmailTaskTypes) && isPatientReachable(task, lookup),
  );
}

/** Whether the patient can act on the task now, or once the tasks that it waits for are done. */
export function isPatientReachable(task: RawTask | null | undefined, lookup: Lookup): boolean {
  if (!task) return false;
  const reachable = new Map<string, boolean>();

  function isReachable(candidate: TaskWrapper): boolean {
    if (!isForPatient(candidate)) return false;
    if (candidate.status && TaskStatusReady.includes(candidate.status)) return true;
    if (candidate.status !== TaskStatus.draft) return false;
    const awaited = referencesAwaited(candidate);
    return awaited.length > 0 && awaited.every(isReachableByReference);
  }

  function isReachableByReference(reference: string): boolean {
    const known = reachable.get(reference);
    if (known !== undefined) return known;

    // Ends the recursion for tasks that wait for each other: they are never reachable.
    reachable.set(reference, false);
    const found = lookup(reference);
    const result = found ? isReachable(new TaskWrapper(found)) : false;
    reachable.set(reference, result);
    return result;
  }

  return isReachable(new TaskWrapper(task));
}

function isForPatient(task: TaskWrapper): boolean {
  const role = task.getInputForCode<string>(inputCodes.role);
  if (role === 'patient' || role === 'related-person' || !task.owner) return true;
  const ownerType = Reference.parse(task.owner).resourceType;
  return ownerType === 'Patient' || ownerType === 'RelatedPerson';
}

function referencesAwaited(task: TaskWrapper): string[] {
  return task.relatedTasks
    .filter(({ relationship }) => relationship?.startsWith('after'))
    .filter(({ offsetDuration }) => !offsetDuration || offsetDuration.value === 0)
    .map((related) => related.task?.reference ?? '');
}

/** Returns the reference of the person to whom a registration or an invitation is sent. */
export function getRegistrationRecipient(task: RawTask | null | undefined) {
  if (!task) return undefined;
  const wrapper = new TaskWrapper(task);
  if (wrapper.isOfType(TaskTypes.invitePractitioner)) return wrapper.for?.reference;
  if (wrapper.isOfType(TaskTypes.associateUser)) {
    return wrapper.getInputForCode<RawReference | string>(inputCodes.registerPersonReference);
  }
  return wrapper.owner?.reference;
}
