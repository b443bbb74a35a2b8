import { ascending } from './ascending';
import type { RawTask } from './rawTask';
import type { TaskList } from './taskList';
import { TaskWrapper } from './taskWrapper';

const typeWeights: Partial<Record<string, number>> = {
  'associate-user': 100,
  'update-profile': 90,
  'complete-questionnaire': 80,
  'upload-media': 70,
  'upload-file': 70,
  'online-consent': 40,
  'read-educational-material': 30,
};

const typeWeight = (task: RawTask) => typeWeights[new TaskWrapper(task).type ?? ''] ?? 0;

/** Sorts by the weight of the type, highest first. Reverses the order of tasks of equal weight. */
export function sortByPriority(tasks: TaskList<RawTask>): RawTask[] {
  return [...(tasks ?? [])].sort((a, b) => typeWeight(a) - typeWeight(b)).reverse();
}

const urgencies = ['stat', 'asap', 'urgent', 'normal'];

/** Returns 0 for the most urgent priority and 4 for a task without one. */
export function priority(task: TaskWrapper | null | undefined): number {
  const position = urgencies.indexOf(task?.resource.priority ?? '');
  return position < 0 ? urgencies.length : position;
}

export function sortByTaskPriorityPredicate(a: TaskWrapper, b: TaskWrapper): number {
  return ascending(priority(a), priority(b));
}

/** By default, sorts the latest generation first and reverses tasks of the same generation. */
export function sortByGeneration(tasks: TaskList<TaskWrapper>, descending = true): TaskWrapper[] {
  const age = (task: TaskWrapper) => task.generation || task.created;
  const sorted = [...(tasks ?? [])].sort((a, b) => ascending(age(a), age(b)));
  return descending ? sorted.reverse() : sorted;
}
