/*
 * Counts tasks by status and tells whether a whole list is completed or done by comparing that
 * count with the list's length.
 */
import type { TaskList } from './taskList';
import { TaskStatus, TaskStatusDone } from './taskStatus';

type WithStatus = { status?: TaskStatus } | null | undefined;

/** Returns -1 for an empty list, so that `areAllDone` and `haveAllCompleted` are false for it. */
export function countWithStatus(
  tasks: TaskList<WithStatus>,
  statuses: readonly TaskStatus[],
): number {
  if (!tasks?.length) return -1;
  // A null task or one without a status is not counted, so it makes both checks below false.
  return tasks.filter((task) => task?.status && statuses.includes(task.status)).length;
}

/**
 * For a missing list this compares -1 with undefined, which is false.
 */
export function haveAllCompleted(tasks: TaskList<WithStatus>): boolean {
  return countWithStatus(tasks, [TaskStatus.completed]) === tasks?.length;
}

export function areAllDone(tasks: TaskList<WithStatus>): boolean {
  return countWithStatus(tasks, TaskStatusDone) === tasks?.length;
}
