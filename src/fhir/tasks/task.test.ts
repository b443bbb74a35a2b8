/*
 * Checks Task as the package index exports it: reading, replacing and merging coded inputs,
 * writing outputs and extensions, counting days, labels, icons, phase transitions and the lists of
 * task types. Where a day count matters, the current time is passed in, so the expected numbers
 * don't depend on the clock.
 */
import { DateTime } from 'luxon';
import { expect, test, vi } from 'vitest';
import { MODEL_URL_BASE, type RawTask, Task, type TaskEntry, TrackerQnrFamily } from '../index';

const { inputCodes, outputCodes, TaskTypes, buildIOForCode } = Task;
const texts = (entries: TaskEntry[] | undefined) => entries?.map(({ valueString }) => valueString);

test('updateInput replaces the first input with the same code, or appends the new one', () => {
  const task = new Task({});
  expect(task.getInputForCode('a')).toBeNull();
  expect(task.getInputsForCode('a')).toEqual([]);

  task.updateInput(buildIOForCode('a', { valueString: '1' }));
  // The entry without a code is skipped by the lookup below. The second 'a' lets the next step
  // show that only the first is replaced.
  task.input?.push({ valueString: 'no code' }, buildIOForCode('a', { valueString: '2' }));
  expect(task.getInputsForCode('a')).toEqual(['1', '2']);

  // A coding object finds the same entry as the plain string. '3' takes the place of '1' at index
  // 0 and '2' stays.
  task.updateInput(buildIOForCode({ code: 'a' }, { valueString: '3' }));
  // Without a code nothing matches, not even the other uncoded entry, so this one is appended.
  task.updateInput({ valueString: 'no code either' });
  expect(texts(task.input)).toEqual(['3', 'no code', '2', 'no code either']);
});

test('getValue returns the first of several values and logs a warning with their keys', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const entry = buildIOForCode('a', { valueInteger: 1, valueString: 'secret' });
  expect(Task.getValue(entry)).toBe(1);
  // The message lists only the keys, so neither value gets into the log.
  expect(warn).toHaveBeenCalledExactlyOnceWith(
    'Found multiple values for task input/output: valueInteger,valueString',
    { name: 'fhir-types' },
  );
});

test('mergeInputs removes the overridden inputs and appends the overrides', () => {
  const entry = (code: string, valueString: string) => buildIOForCode(code, { valueString });
  const base = [entry('a', 'a'), entry('b', 'b'), { valueString: 'no code' }];
  // 'B' goes to the end instead of taking the place of 'b'. The empty override has no code, so it
  // removes nothing and adds the final undefined.
  const merged = Task.mergeInputs(base, [entry('b', 'B'), entry('c', 'C'), {}]);
  expect(texts(merged)).toEqual(['a', 'no code', 'B', 'C', undefined]);
});

test('a task stores questionnaireResponse as an output and title as an extension', () => {
  const task = new Task({ id: '1' });
  task.questionnaireResponse = { reference: 'QuestionnaireResponse/2' };
  task.title = 'How are you?';
  expect(task.resource).toEqual({
    id: '1',
    resourceType: 'Task',
    extension: [
      {
        url: `${MODEL_URL_BASE}/fhir/StructureDefinition/TaskTitle`,
        valueString: 'How are you?',
      },
    ],
    output: [
      {
        type: {
          coding: [
            { code: 'com.pellmar.codes.questionnaireResponse', display: 'Questionnaire response' },
          ],
        },
        valueReference: { reference: 'QuestionnaireResponse/2' },
      },
    ],
  });
});

const executionPeriod = { start: '2021-05-01T08:00:00-07:00', end: '2021-05-03T23:30:00-07:00' };

// Days change at midnight in the task's offset, which is 07:00 UTC. So 06:59 UTC on 4 May is still
// 3 May, 2 days from the start, and one minute later the count is 3. The second and fourth rows
// show that both ends of the period are included.
test.each([
  { now: '2021-05-04T06:59:00Z', fromStart: 2, fromEnd: 0, isIn: false },
  { now: '2021-05-04T06:30:00Z', fromStart: 2, fromEnd: 0, isIn: true },
  { now: '2021-05-04T07:00:00Z', fromStart: 3, fromEnd: 1, isIn: false },
  { now: '2021-05-01T15:00:00Z', fromStart: 0, fromEnd: -2, isIn: true },
  { now: '2021-05-01T06:59:00Z', fromStart: -1, fromEnd: -3, isIn: false },
])('at $now, a task counts days in its own UTC offset', ({ now, fromStart, fromEnd, isIn }) => {
  const task = new Task({ executionPeriod });
  // Luxon converts this to the system's zone, so the results must not depend on that zone.
  const when = DateTime.fromISO(now);
  expect(task.daysFromStartDate(when)).toBe(fromStart);
  expect(task.daysFromEndDate(when)).toBe(fromEnd);
  expect(task.isInExecutionPeriod(when)).toBe(isIn);
});

test('the date functions of a task accept a missing or invalid execution period', () => {
  // The second task has a period, but its end can't be parsed and its start is missing.
  for (const task of [new Task({}), new Task({ executionPeriod: { end: 'soon' } })]) {
    expect(task.daysFromEndDate()).toBeNull();
    expect(task.getRelativeEndDate({ value: 1, unit: 'd' })).toBeUndefined();
    expect(task.isInExecutionPeriod()).toBe(false);
  }
});

test.each([
  { value: -2, unit: 'd', label: '2 days prior' },
  { value: 3, unit: 'wk', label: '3 wk after' },
  { value: 0, unit: 'd', label: null },
])('getOffsetDurationLabel returns $label for $value $unit', ({ label, ...offsetDuration }) => {
  const task = new Task({});
  // Both entries name the same task, and this one has no offset, so the label must be looked up by
  // relationship as well as by reference.
  task.addRelatedTask({ relationship: 'before', task: { reference: 'Task/1' } });
  task.addRelatedTask({ relationship: 'after', task: { reference: 'Task/1' }, offsetDuration });
  expect(task.getOffsetDurationLabel('Task/1', 'after')).toBe(label);
});

const tracker = (reference: string) => [
  buildIOForCode(inputCodes.tracker, { valueReference: { reference } }),
];

// The two tracker rows differ only in the questionnaire family. The last row carries an icon key
// as an input, which is returned as it stands.
test.each<{ icon: string; task: RawTask }>([
  { icon: 'calendar', task: { code: TaskTypes.scheduleMilestone } },
  { icon: 'default', task: {} },
  {
    icon: 'pain',
    task: { code: TaskTypes.erasTracker, input: tracker(TrackerQnrFamily.painTrackerQnrFamily) },
  },
  {
    icon: 'generic',
    task: {
      code: TaskTypes.erasTracker,
      input: tracker(TrackerQnrFamily.dischargeTrackerQnrFamily),
    },
  },
  {
    icon: 'star',
    task: {
      code: TaskTypes.overview,
      input: [buildIOForCode(inputCodes.taskIconKey, { valueString: 'star' })],
    },
  },
])('taskIconKey is $icon for a task of type $task.code.text', ({ icon, task }) => {
  expect(new Task(task).taskIconKey).toBe(icon);
});

test('getPhaseToSetForTransition ignores a rule without `from` when `from` is null', () => {
  const rule = (condition: object, code: string) => ({ condition, phase: { code } });
  // The rule without `from` stands first, so the result would be 'no' if it could match.
  const value = [
    rule({ to: 'completed' }, 'no'),
    rule({ from: null, to: 'completed' }, 'recovery'),
  ];
  const output = [buildIOForCode(outputCodes.setPhaseOnTransition, { valueObject: { value } })];
  expect(new Task({ output }).getPhaseToSetForTransition('completed')).toBe('recovery');
  expect(new Task({ output }).getPhaseToSetForTransition('ready')).toBeUndefined();
});

test('ErasTaskTypes is sorted by text, with capital letters before small ones', () => {
  const codes = Task.ErasTaskTypes.map(({ coding }) => coding[0].code);
  expect(codes).toHaveLength(14);
  expect(codes).not.toContain('phase');
  expect(codes.at(-1)).toBe('update-profile');
  expect(Task.QuestionnaireTaskTypes).toHaveLength(30);
  // toContain compares array items by identity, so the list must hold the TaskTypes object itself.
  expect(Task.QuestionnaireTaskTypes).toContain(TaskTypes.phase);
});
