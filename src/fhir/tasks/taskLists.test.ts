/*
 * Checks the functions of `Task` that filter, sort, group and link lists of tasks. Small helpers
 * build raw tasks, and most results are compared by id, so an expected string such as 'D C A B'
 * also fixes the order of ties. Two tests depend on the order of their steps: the milestone test
 * changes its tasks between expectations, and the completion date test feeds the result of its
 * first call into the second.
 */
import { describe, expect, test, vi } from 'vitest';
import { PlanDefinition, type RawTask, Task } from '../index';

const { inputCodes, outputCodes, TaskTypes, buildIOForCode } = Task;

const ids = (tasks: readonly { id?: string }[]) => tasks.map(({ id }) => id).join(' ');
/**
 * `rest` is spread last, so a case can override any of the defaults, including the code.
 */
const task = (id: string, type: keyof typeof TaskTypes, rest: RawTask = {}): RawTask => ({
  resourceType: 'Task',
  id,
  code: TaskTypes[type],
  ...rest,
});
/**
 * Goes through the wrapper because the timing and the count are stored as extensions. The setters
 * write them into the raw resource, which can then be spread into another task.
 */
const repeating = (repetitionCount: number): RawTask => {
  const repeated = new Task({});
  repeated.repeatTiming = { repeat: { frequency: 1 } };
  repeated.repetitionCount = repetitionCount;
  return repeated.resource;
};

describe('reminders by e-mail', () => {
  // Builds a draft with one `after-end` relation for each reference. An undefined offset leaves
  // out `offsetDuration` altogether, which has to count as no delay, just like an offset of 0.
  const waitingFor = (offset: number | undefined, ...references: string[]): RawTask => {
    const waiting = new Task({ status: 'draft' });
    for (const reference of references) {
      waiting.addRelatedTask({
        relationship: 'after-end',
        task: { reference },
        ...(offset !== undefined && { offsetDuration: { value: offset, unit: 'd' } }),
      });
    }
    return waiting.resource;
  };
  const clinic = { reference: 'Practitioner/1' };
  // The role input outweighs the owner: with it, a task owned by a practitioner still counts as a
  // task for the patient.
  const forPatient = [buildIOForCode(inputCodes.role, { valueString: 'patient' })];

  // The task under test has the id `u`. A draft is reminded of only if it waits for at least one
  // task without delay and all of those are reachable. With an offset of 2 days the relation is
  // dropped, nothing is left to wait for, and the result is false. In the circle, `u` waits for
  // `ring` and `ring` for `u`; the second visit to `ring` finds the provisional false, which ends
  // the recursion.
  test.each([
    { name: 'that is ready', upload: { status: 'ready' }, isReminded: true },
    { name: 'of the clinic', upload: { status: 'ready', owner: clinic }, isReminded: false },
    {
      name: 'of the clinic for the patient',
      upload: { status: 'ready', owner: clinic, input: forPatient },
      isReminded: true,
    },
    { name: 'that is a draft on its own', upload: { status: 'draft' }, isReminded: false },
    { name: 'after a ready one', upload: waitingFor(undefined, 'Task/r'), isReminded: true },
    { name: 'days after a ready one', upload: waitingFor(2, 'Task/r'), isReminded: false },
    { name: 'after two drafts', upload: waitingFor(0, 'Task/d', 'Task/e'), isReminded: true },
    { name: 'after an unknown one', upload: waitingFor(0, 'Task/r', 'Task/x'), isReminded: false },
    { name: 'after itself', upload: waitingFor(0, 'Task/u'), isReminded: false },
    { name: 'in a circle of tasks', upload: waitingFor(0, 'Task/ring'), isReminded: false },
  ] as { name: string; upload: RawTask; isReminded: boolean }[])(
    'filterEmailTasks returns a task $name: $isReminded',
    (row) => {
      // These tasks serve only for looking up references. `d` and `e` are drafts that become
      // reachable through `r`, so a case that waits for both has to follow two levels of
      // relations.
      const others = [
        task('r', 'tutorial', { status: 'ready' }),
        task('d', 'tutorial', waitingFor(0, 'Task/r')),
        task('e', 'tutorial', waitingFor(0, 'Task/r')),
        task('ring', 'tutorial', waitingFor(0, 'Task/u')),
      ];
      // `uploadMedia` is one of the types that get e-mails, so the outcome depends on the status,
      // the owner and the relations alone.
      const reminders = Task.filterEmailTasks([task('u', 'uploadMedia', row.upload)], others);
      expect(reminders).toHaveLength(row.isReminded ? 1 : 0);
    },
  );
});

test('sortByPriority puts the highest type weight first and reverses equal weights', () => {
  const tasks = [
    task('A', 'completeQuestionnaire'),
    task('B', 'tutorial'),
    task('C', 'completeQuestionnaire'),
    task('D', 'associateUser'),
  ];
  // The weights are 80, 0, 80 and 100. The stable ascending sort gives B A C D, and reversing it
  // gives D C A B, which is why C comes before A.
  expect(ids(Task.sortByPriority(tasks))).toBe('D C A B');
  // The caller's array must keep its order, because the function sorts a copy.
  expect(ids(tasks)).toBe('A B C D');
});

test('sortByGeneration puts the latest generation first, or last when descending is false', () => {
  // The ids are the positions 0, 1 and 2. The last task has no usable generation, so its creation
  // date, 2021-01, is compared instead and makes it the oldest.
  const generations = ['2021-02', '2021-03', ''].map((valueString, position) => {
    const input = [buildIOForCode(inputCodes.generation, { valueString })];
    return new Task({ id: `${position}`, input, meta: { created: '2021-01' } });
  });
  expect(ids(Task.sortByGeneration(generations))).toBe('1 0 2');
  expect(ids(Task.sortByGeneration(generations, false))).toBe('2 0 1');
});

test('a task goes to the first section that lists its type, or else to the last section', () => {
  const ranked = new Task(task('ranked', 'uploadFile'));
  ranked.rank = 3;
  // `file` and `other` differ in none of the sort criteria. They keep the order in which the
  // section received them: first the listed types, then the leftovers.
  const tasks = [
    task('file', 'uploadFile'),
    task('track', 'tracker'),
    task('other', 'tutorial'),
    ranked,
    task('urgent', 'uploadFile', { priority: 'stat' }),
  ];
  // Both sections list `tracker`, but the first one takes the whole group, so nothing is left of
  // it for the second. No section lists `tutorial`, which sends `other` to the last one.
  const layout = [
    { title: 'Daily', data: ['tracker'] },
    { title: 'Once', data: ['tracker', 'upload-file'] },
  ];
  // Within 'Once', the priority `stat` beats everything, then a task with a rank comes before
  // those without one.
  expect(Task.sortIntoSectionsBySectionStructure(tasks, layout)).toEqual([
    { title: 'Daily', data: ['track'] },
    { title: 'Once', data: ['urgent', 'ranked', 'file', 'other'] },
  ]);
  // Without a layout, one section is made up that receives all tasks. Without tasks, the sections
  // of the layout are not returned at all.
  expect(Task.sortIntoSectionsBySectionStructure(tasks, undefined)).toHaveLength(1);
  expect(Task.sortIntoSectionsBySectionStructure([], layout)).toEqual([]);
});

test('sortIntoSectionsByCompletionDate adds tasks to the last day of the previous page', () => {
  const done = (id: string, end: string) => task(id, 'tracker', { executionPeriod: { end } });
  const first = Task.sortIntoSectionsByCompletionDate([
    done('b', '2021-05-03T09:00:00-07:00'),
    done('a', '2021-05-04T01:00:00Z'),
  ]);
  // The day is taken in the offset of each time itself. `a` ended at 01:00 UTC on 4 May, which
  // would still be 3 May at -07:00, yet it gets a heading of its own for 4 May.
  expect(first).toEqual([
    { heading: '2021-05-04T00:00:00Z', data: ['a'] },
    { heading: '2021-05-03T00:00:00-07:00', data: ['b'] },
  ]);

  // `c` falls on the day of the last section in `first`, while `d` is a day older. They are passed
  // with the older one first to show that the function sorts them itself.
  const next = [done('d', '2021-05-02T08:00:00-07:00'), done('c', '2021-05-03T08:00:00-07:00')];
  // The merge pushes `c` into the section object that `first` already holds, so `first` must not
  // be reused afterwards as if it were unchanged.
  expect(Task.sortIntoSectionsByCompletionDate(next, first)).toEqual([
    { heading: '2021-05-04T00:00:00Z', data: ['a'] },
    { heading: '2021-05-03T00:00:00-07:00', data: ['b', 'c'] },
    { heading: '2021-05-02T00:00:00-07:00', data: ['d'] },
  ]);
});

test('areAllDone is false for an empty list', () => {
  expect(Task.areAllDone([])).toBe(false);
  // A missing entry counts as a task that is not done, so it makes the whole list fail.
  expect(Task.areAllDone([{ status: 'completed' }, undefined])).toBe(false);
  // A failed task is done but not completed, which is what separates the two functions.
  expect(Task.areAllDone([{ status: 'completed' }, { status: 'failed' }])).toBe(true);
  expect(Task.haveAllCompleted([{ status: 'completed' }, { status: 'failed' }])).toBe(false);
});

describe('related tasks', () => {
  const groupIdentifier = { value: 'g' };
  // By default a twin has the definition and the group that the search looks for, so each case
  // spells out only what sets its candidates apart.
  const twin = (id: string, rest: RawTask = {}) =>
    task(id, 'tracker', { definitionUri: 'pain', groupIdentifier, ...rest });
  const ofGeneration = (valueString: string) => ({
    input: [buildIOForCode(inputCodes.generation, { valueString })],
  });

  // The definition must match. The group, the generation, the status and the repetitions only
  // decide between several candidates: a lone task is returned although its group differs. A
  // criterion that no candidate meets does not empty the list either, since the status case finds
  // `c` although none of its candidates has generation 2.
  test.each([
    { name: 'no unrelated task', candidates: [twin('a', { definitionUri: 'x' })], found: null },
    { name: 'the only task', candidates: [twin('a', { groupIdentifier: {} })], found: 'a' },
    {
      name: 'the task of the same group',
      candidates: [twin('a', { groupIdentifier: {} }), twin('b')],
      found: 'b',
    },
    {
      name: 'the task of the same generation',
      candidates: [twin('a', ofGeneration('1')), twin('b', ofGeneration('2'))],
      found: 'b',
    },
    {
      name: 'the task that is not done',
      candidates: [
        twin('a', { status: 'completed' }),
        twin('b', { status: 'failed' }),
        twin('c', { status: 'ready' }),
      ],
      found: 'c',
    },
    {
      name: 'the task with fewer repetitions',
      candidates: [twin('a', repeating(2)), twin('b', repeating(1))],
      found: 'b',
    },
  ])('findRelatedTask returns $name', ({ candidates, found }) => {
    const from = task('t', 'tracker', { groupIdentifier, ...ofGeneration('2') });
    expect(Task.findRelatedTask(from, candidates, 'pain')?.id ?? null).toBe(found);
  });

  test('findRelatedTask logs an error and returns null if several tasks match', () => {
    // The spy records the call and also keeps the expected message out of the test output.
    const error = vi.spyOn(console, 'error').mockReturnValue();
    // Both candidates agree in everything that could decide between them, so the function reports
    // the ambiguity instead of picking one.
    expect(Task.findRelatedTask(twin('t'), [twin('a'), twin('b')], 'pain')).toBeNull();
    expect(error).toHaveBeenCalledExactlyOnceWith(
      'Multiple tasks match this task and definitionUri pain',
      { name: 'fhir-types' },
    );
  });
});

describe('milestones', () => {
  const refersTo = (reference: string) => [
    buildIOForCode(inputCodes.milestoneReference, { valueReference: { reference } }),
  ];
  const surgery = task('m1', 'milestone', { definitionUri: 'surgery' });
  const consult = task('m2', 'milestone', { definitionUri: 'consult' });

  // A schedule task can name its milestone in three ways: by a reference to the task, by the
  // milestone's `definitionUri` in an input, or by that same value after the prefix
  // `schedule-milestone-` in its own `definitionUri`.
  test.each([
    { name: 'reference', schedule: { input: refersTo('Task/m2') }, milestone: 'm2' },
    {
      name: 'the milestoneAction input',
      schedule: { input: [buildIOForCode(inputCodes.milestoneAction, { valueString: 'surgery' })] },
      milestone: 'm1',
    },
    {
      name: 'the definitionUri',
      schedule: { definitionUri: 'schedule-milestone-consult' },
      milestone: 'm2',
    },
  ])('a milestone and its schedule task are linked by $name', ({ schedule, milestone }) => {
    const scheduleTask = task('s', 'scheduleMilestone', schedule);
    const found = Task.findMilestoneTask(scheduleTask, [surgery, consult]);
    // The candidates are raw tasks, but the result is wrapped.
    expect(found).toBeInstanceOf(Task);
    expect(found?.id).toBe(milestone);
    // Follows the link backwards, from the milestone to its schedule task, with an unrelated
    // milestone first in the list.
    expect(Task.deprecated_findScheduleMilestoneTask(found, [consult, scheduleTask])?.id).toBe('s');
    // A milestone in place of the schedule task is an error of the caller, so it throws instead of
    // finding nothing.
    expect(() => Task.findMilestoneTask(surgery, [consult])).toThrow(
      'Invalid scheduleMilestoneTask',
    );
  });

  test('findNextRelevantMilestone prefers open milestones with a date to unscheduled ones', () => {
    const restricted = (id: string, start: string, status: RawTask['status']) =>
      new Task(task(id, 'milestone', { status, restriction: { period: { start } } }));
    // The statuses drive the three expectations that follow. At first `late` wins because `early`
    // is completed. Once both are completed, the later date decides. Finally the primary milestone
    // input lets `early` win in spite of its date.
    const late = restricted('late', '2021-06-01', 'draft');
    const early = restricted('early', '2021-05-01', 'completed');
    // `toBe` compares identity: the function has to return the caller's own wrapper, not a new one
    // around the same resource.
    expect(Task.findNextRelevantMilestone([], [late, early])).toBe(late);
    late.status = 'completed';
    expect(Task.findNextRelevantMilestone([], [late, early])).toBe(late);
    early.updateInput(buildIOForCode(inputCodes.primaryMilestone, { valueBoolean: true }));
    expect(Task.findNextRelevantMilestone([], [late, early])).toBe(early);

    const milestones = [new Task(surgery), new Task(consult)];
    // Neither milestone has a date here, so `m2` is found only through the ready task that refers
    // to it. Without that task the result is null.
    const scheduling = new Task({ status: 'ready', input: refersTo('Task/m2') });
    expect(Task.findNextRelevantMilestone([scheduling], milestones)).toBe(milestones[1]);
    expect(Task.findNextRelevantMilestone([], milestones)).toBeNull();
  });
});

test('getReviewTaskForMediaReference finds the review task of an uploaded picture', () => {
  const output = [
    buildIOForCode(outputCodes.uploadedMedia, { valueReference: { reference: 'Media/1' } }),
  ];
  // The search goes from the picture to the task that has it as output, `upload`, and from there
  // to the review task whose focus is that task. The first review task has no focus and must be
  // passed over, so the type alone is not enough.
  const tasks = [
    new Task(task('other', 'reviewMedia')),
    new Task(task('upload', 'uploadMedia', { output })),
    new Task(task('review', 'reviewMedia', { focus: { reference: 'Task/upload' } })),
  ];
  expect(Task.getReviewTaskForMediaReference(tasks, 'Media/1')?.id).toBe('review');
  expect(Task.getReviewTaskForMediaReference(tasks, undefined)).toBeUndefined();
});

test.each([null, undefined])('task functions accept %s instead of a task or a list', (missing) => {
  expect(Task.filterEmailTasks(missing, missing)).toEqual([]);
  expect(Task.findNextRelevantMilestone(missing, missing)).toBeNull();
  expect(Task.sortByPriority(missing)).toEqual([]);
  expect(Task.sortByGeneration(missing)).toEqual([]);
  expect(Task.sortIntoSectionsBySectionStructure(missing, missing)).toEqual([]);
  expect(Task.sortIntoSectionsByCompletionDate(missing, missing)).toEqual([]);
  expect(Task.isPatientReachable(missing, () => missing)).toBe(false);
  expect(Task.getRegistrationRecipient(missing)).toBeUndefined();
  // 4 is the position after the four known priorities, so a missing task ranks behind all of them.
  expect(Task.priority(missing)).toBe(4);
  expect(Task.getReviewTaskForMediaReference(missing, 'Media/1')).toBeUndefined();
  expect([Task.haveAllCompleted(missing), Task.areAllDone(missing)]).toEqual([false, false]);
  expect(new PlanDefinition({}).sortActions(missing)).toEqual([]);
});
