import { DateTime, FixedOffsetZone } from 'luxon';
import { ascending } from './ascending';
import type { RawTask } from './rawTask';
import { readDateTime } from './readDateTime';
import type { TaskList } from './taskList';
import { sortByTaskPriorityPredicate } from './taskOrder';
import { TaskWrapper } from './taskWrapper';

type TaskLike = RawTask | TaskWrapper;
type DaySection = { heading: string; data: string[] };

/** Returns the groups in the order in which their keys first occur. */
function groupTasks<K>(tasks: readonly TaskLike[], keyOf: (task: TaskWrapper) => K) {
  const groups = new Map<K, TaskWrapper[]>();
  for (const task of tasks.map((item) => new TaskWrapper(item))) {
    const key = keyOf(task);
    groups.set(key, [...(groups.get(key) ?? []), task]);
  }
  return groups;
}

const idsOf = (tasks: readonly TaskWrapper[]) => tasks.flatMap(({ id }) => id ?? []);

const inSectionOrder = (a: TaskWrapper, b: TaskWrapper) =>
  sortByTaskPriorityPredicate(a, b) ||
  ascending(a.rank, b.rank) ||
  ascending(a.executionPeriod?.start, b.executionPeriod?.start) ||
  ascending(a.title, b.title);

/**
 * In `layout`, the `data` of a section lists task types. In the result, it lists the ids of the
 * tasks of these types. If several sections list a type, the first one gets its tasks. The last
 * section also gets the tasks whose type is not listed.
 */
export function sortIntoSectionsBySectionStructure<S extends { data: string[] }>(
  tasks: TaskList<TaskLike>,
  layout: readonly S[] | null | undefined,
): (S | { data: string[] })[] {
  if (!tasks?.length) return [];
  const groups = groupTasks(tasks, ({ type }) => type);
  const take = (type: string) => {
    const group = groups.get(type) ?? [];
    groups.delete(type);
    return group;
  };

  const sections = layout?.length ? layout : [{ data: [] }];
  const filled = sections.map((section) => ({ section, tasks: section.data.flatMap(take) }));
  filled[filled.length - 1]?.tasks.push(...[...groups.values()].flat());
  return filled.map(({ section, tasks }) => ({
    ...section,
    data: idsOf(tasks.sort(inSectionOrder)),
  }));
}

/**
 * Groups finished tasks by day, the latest first, and puts the new sections after those of the
 * previous pages, `earlierSections`. If the last earlier section and the first new one have the
 * same day, they are merged.
 */
export function sortIntoSectionsByCompletionDate(
  tasks: TaskList<TaskLike>,
  earlierSections?: readonly DaySection[] | null,
): DaySection[] {
  const earlier = earlierSections ?? [];
  const latestFirst = (tasks ?? [])
    .map((task) => new TaskWrapper(task))
    .sort((a, b) => ascending(b.dateCompleted, a.dateCompleted));
  const days = [...groupTasks(latestFirst, dayOfCompletion)].map(([heading, group]) => ({
    heading,
    data: idsOf(group),
  }));

  const lastDay = earlier[earlier.length - 1];
  if (lastDay && lastDay.heading === days[0]?.heading) {
    lastDay.data.push(...(days.shift()?.data ?? []));
  }
  return [...earlier, ...days];
}

function dayOfCompletion(task: TaskWrapper): string {
  const day = (readDateTime(task.dateCompleted) ?? DateTime.now()).startOf('day');
  // Without a fixed offset, a zone such as Europe/London would print "+00:00" instead of "Z".
  return (
    day.setZone(FixedOffsetZone.instance(day.offset)).toISO({ suppressMilliseconds: true }) ?? ''
  );
}
