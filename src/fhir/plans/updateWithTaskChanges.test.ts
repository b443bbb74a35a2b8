/*
 * Checks how a care plan follows its tasks when one of them changes. Most tests go through follow,
 * which sets up a care plan, passes the changed task together with the others to
 * CarePlan.updateWithTaskChanges and returns the care plan for inspection. The groups cover state,
 * archiving by role, the review flag, the stage, milestones, the overall status and triage. Tables
 * are used wherever the outcome depends on a combination of start value, changed task and other
 * tasks.
 */
import { describe, expect, test, vi } from 'vitest';
import { CarePlan, type RawTask, type RawValues, Task } from '../index';

const { inputCodes, outputCodes, TaskTypes, buildIOForCode } = Task;

/**
 * The id is the name of the task type, so two tasks of one type share an id unless rest overrides
 * it. The spread comes last for that reason.
 */
const task = (type: keyof typeof TaskTypes, status: RawTask['status'], rest: RawTask = {}) => ({
  id: type,
  code: TaskTypes[type],
  status,
  ...rest,
});
/**
 * Makes a task an order that the patient owns. The state tests show that completing a task without
 * these fields does not complete the care plan.
 */
const own = { intent: 'order', owner: { reference: 'Patient/1' } } as const;
const input = (code: keyof typeof inputCodes, value: Partial<RawValues>) =>
  buildIOForCode(inputCodes[code], value);
const output = (code: keyof typeof outputCodes, value: Partial<RawValues>) =>
  buildIOForCode(outputCodes[code], value);

type Start = { state?: string; status?: 'draft' | 'active' | 'completed'; review?: boolean };

/**
 * Puts the changed task into the task list as well, so the update sees it among the tasks of the
 * care plan. The start values are assigned after construction, through the wrapper.
 */
function follow(start: Start, changed: RawTask, others: RawTask[] = [], resources = {}) {
  const carePlan = Object.assign(new CarePlan({ id: 'c' }), start);
  const updated = CarePlan.updateWithTaskChanges(
    carePlan,
    changed,
    [changed, ...others],
    resources,
  );
  // The update must work on the resource of the given care plan and return that same object, not a
  // copy.
  expect(updated).toBe(carePlan.resource);
  return carePlan;
}

// An order of the patient that is still open keeps the care plan in progress, and a newly opened
// one takes a completed care plan back, unless a reviewPatient task is completed. The state
// schedule is not left when the patient's last task is done.
test.each<{ state: string; changed: RawTask; others?: RawTask[]; next: string }>([
  { state: 'invited', changed: task('tracker', 'ready'), next: 'invited' },
  { state: 'invited', changed: task('tracker', 'in-progress'), next: 'in-progress' },
  { state: 'in-progress', changed: task('tracker', 'completed', own), next: 'completed' },
  { state: 'in-progress', changed: task('tracker', 'completed'), next: 'in-progress' },
  {
    state: 'in-progress',
    changed: task('tracker', 'completed', own),
    others: [task('tutorial', 'ready', own)],
    next: 'in-progress',
  },
  { state: 'completed', changed: task('tracker', 'ready', own), next: 'in-progress' },
  {
    state: 'completed',
    changed: task('tracker', 'ready', own),
    others: [task('reviewPatient', 'completed')],
    next: 'completed',
  },
  { state: 'schedule', changed: task('tracker', 'completed', own), next: 'schedule' },
])('a changed task moves a care plan from $state to $next', ({ state, changed, others, next }) => {
  expect(follow({ state }, changed, others).state).toBe(next);
});

describe('archiving', () => {
  const ofGeneration = (valueString: string) => ({ input: [input('generation', { valueString })] });
  const doctor = 'WorkflowRole/2d64c05c-d168-46fb-82e2-82b70fb8040b';

  // The task names its role only by the old code, yet the care plan must be found as archived
  // under 'doctor' too. The check for 'practitioner' shows that other roles are not affected.
  test('a completed review archives the care plan under the old and new codes of its role', () => {
    const performerType = [{ coding: [{ code: doctor }] }];
    const carePlan = follow({}, task('reviewQuestionnaire', 'completed', { performerType }));
    expect(carePlan.isArchived(doctor)).toBe(true);
    expect(carePlan.isArchived('doctor')).toBe(true);
    expect(carePlan.isArchived('practitioner')).toBe(false);
  });

  // An open review blocks archiving only if its generation is later. Completing 1 while 2 is open
  // leaves the plan unarchived, but completing 2 while 1 is open archives it.
  test.each([
    { changed: '1', other: '2', isArchived: false },
    { changed: '2', other: '1', isArchived: true },
  ])('completing review $changed while $other is open archives the plan: $isArchived', (row) => {
    const changed = task('drimTriage', 'completed', ofGeneration(row.changed));
    const carePlan = follow({}, changed, [task('drimTriage', 'ready', ofGeneration(row.other))]);
    // These reviews have no performerType, and the result is then found under 'practitioner'.
    expect(carePlan.isArchived('practitioner')).toBe(row.isArchived);
  });
});

// The authored date wins over lastUpdated, which serves as the fallback. Without a response there
// is no date.
test.each([
  { resource: { authored: '2021-05-03', meta: { lastUpdated: '2021-05-04' } }, date: '2021-05-03' },
  { resource: { meta: { lastUpdated: '2021-05-04' } }, date: '2021-05-04' },
  { resource: undefined, date: undefined },
])('questionnaireResponseCompleted is $date for the response $resource', ({ resource, date }) => {
  const reference = 'QuestionnaireResponse/1';
  const changed = task('completeQuestionnaire', 'completed', {
    output: [output('questionnaireResponse', { valueReference: { reference } })],
  });
  // The resources are keyed by the same reference string that the task output holds. In the last
  // row the key exists but its value is undefined.
  const carePlan = follow({}, changed, [], { [reference]: resource });
  expect(carePlan.questionnaireResponseCompleted).toBe(date);
});

// The first two rows start from the opposite value, so that the change is visible. The status
// on-hold leaves the flag as it was.
test.each([
  { status: 'ready', before: false, after: true },
  { status: 'completed', before: true, after: false },
  { status: 'on-hold', before: true, after: true },
] as const)('CarePlan.review is $after when erasReview is $status', ({ status, before, after }) => {
  expect(follow({ review: before }, task('erasReview', status)).review).toBe(after);
});

describe('stages', () => {
  const recovery = task('phase', 'ready', { definitionUri: 'recovery' });
  const discharge = task('phase', 'in-progress', { definitionUri: 'discharge' });
  // The rule leads to surgery, which is not an open phase in these tests, so that stage can only
  // come from the rule.
  const value = [{ condition: { to: 'completed', from: null }, phase: { code: 'surgery' } }];
  const rules = { output: [output('setPhaseOnTransition', { valueObject: { value } })] };

  // The phase recovery is open in each row. The first row thus shows that a rule takes precedence
  // over the single open phase, and the last that neither applies until the task is completed.
  test.each([
    { name: 'a rule applies', changed: task('tracker', 'completed', rules), stage: 'surgery' },
    { name: 'only one phase is open', changed: task('tracker', 'completed'), stage: 'recovery' },
    { name: 'the task is open', changed: task('tracker', 'ready', rules), stage: undefined },
  ])('the stage of a care plan is $stage if $name', ({ changed, stage }) => {
    expect(follow({}, changed, [recovery]).stage).toBe(stage);
  });

  // Both ready and in-progress count as open here, so there is no single phase to choose and the
  // stage stays unset.
  test('the stage of a care plan does not change while two phases are open', () => {
    expect(follow({}, task('tracker', 'completed'), [recovery, discharge]).stage).toBeUndefined();
  });
});

describe('milestones', () => {
  // Built with an input code, although the rows below use it as an output of the scheduling task.
  const date = buildIOForCode(inputCodes.appointmentDate, { valueString: '2021-05-03' });
  const birth = task('milestone', 'draft', {
    id: 'm',
    resourceType: 'Task',
    input: [input('milestoneType', { valueCoding: { code: 'expected-dd' } })],
  });
  // Points to the milestone above by its id m, which is why that task overrides the default id.
  const reference = input('milestoneReference', { valueReference: { reference: 'Task/m' } });

  // The first activity is named after the definitionUri 'due'. A second one, named after the
  // milestone type, appears only if the output is an appointment date and the input refers to the
  // milestone. An appointment given as text adds just the first, and a number adds none, which
  // leaves activity undefined.
  test.each([
    { name: 'a date', output: [date], names: ['due'] },
    {
      name: 'a date of a known type',
      output: [date],
      input: [reference],
      names: ['due', 'expected-dd'],
    },
    {
      name: 'an appointment',
      output: [output('appointment', { valueString: '2021-05-03' })],
      input: [reference],
      names: ['due'],
    },
    { name: 'a number', output: [output('appointment', { valueInteger: 3 })], names: undefined },
  ])('a completed scheduling task with $name adds activities $names', ({ names, ...entries }) => {
    const changed = task('scheduleMilestone', 'completed', { definitionUri: 'due', ...entries });
    const carePlan = follow({}, changed, [birth]);
    // The text of the concept is what tells the activities apart, so it is compared here instead
    // of the code.
    expect(carePlan.activity?.map(({ detail }) => detail?.code?.text)).toEqual(names);
    // The delivery date is expected only in the row that also adds the activity of the milestone
    // type.
    expect(carePlan.expectedDeliveryDate).toBe(
      names?.includes('expected-dd') ? '2021-05-03' : undefined,
    );
  });
});

// The changed tracker is completed in each row, so the others decide. An open tutorial prevents
// completion unless the milestone 'plan-completed' is completed, and a draft stays a draft.
test.each<{ name: string; start: Start['status']; others: RawTask[]; status: string }>([
  { name: 'all tasks done', start: 'active', others: [], status: 'completed' },
  {
    name: 'a completed "plan-completed" milestone',
    start: 'active',
    others: [
      task('tutorial', 'ready'),
      task('milestone', 'completed', { definitionUri: 'plan-completed' }),
    ],
    status: 'completed',
  },
  {
    name: 'completed status and an open task',
    start: 'completed',
    others: [task('tutorial', 'ready')],
    status: 'active',
  },
  { name: 'draft status', start: 'draft', others: [task('tutorial', 'ready')], status: 'draft' },
])('a care plan with $name gets the status $status', ({ start, others, status }) => {
  expect(follow({ status: start }, task('tracker', 'completed'), others).status).toBe(status);
});

// Calls the update directly, because follow would add the changed task to the list, which has to
// be empty here.
test('a completed questionnaire starts and completes a care plan that has no tasks', () => {
  const carePlan = CarePlan.build('Patient/1', null, null, null, 'c');
  CarePlan.updateWithTaskChanges(carePlan, task('completeQuestionnaire', 'completed'), [], {});
  expect(carePlan).toMatchObject({ state: 'in-progress', status: 'completed' });
});

describe('triage', () => {
  // The level from the questionnaire travels as an input of the patient's task, while the level
  // from the review is an output of the review task.
  const intake = (initialTriage: string) =>
    task('completeQuestionnaire', 'completed', {
      ...own,
      input: [input('initialTriage', { valueString: initialTriage })],
    });
  const uploaded = task('uploadMedia', 'completed');
  const uploading = task('uploadMedia', 'in-progress');
  // Without a code the output is still there but has no triage level, which tests the fallback to
  // the initial level.
  const review = (status: RawTask['status'], code?: string) =>
    task('reviewPatient', status, {
      output: [output('patientTriage', { valueObject: { overall: { triageLevel: { code } } } })],
    });

  // The initial level is 3 in each row. A completed review with level 2 overrides it and leads to
  // schedule, while level 3 or a missing level ends in completed. An open review gives triage,
  // even from invited, but only once the upload is done. A care plan that is already completed
  // stays so.
  test.each([
    { state: 'in-progress', others: [uploaded, review('completed', '2')], next: 'schedule' },
    { state: 'completed', others: [uploaded, review('completed', '2')], next: 'completed' },
    { state: 'in-progress', others: [uploaded, review('completed', '3')], next: 'completed' },
    { state: 'in-progress', others: [uploaded, review('completed')], next: 'completed' },
    { state: 'invited', others: [uploaded, review('ready')], next: 'triage' },
    { state: 'in-progress', others: [uploading, review('ready')], next: 'in-progress' },
  ])('triage moves a care plan from state $state to $next', ({ state, others, next }) => {
    expect(follow({ state }, intake('3'), others).state).toBe(next);
  });

  // The value 'none' is not a usable level, so the triage rules are skipped and the completed
  // questionnaire of the patient decides. With level 3, the same other tasks lead to triage in the
  // table above.
  test('a care plan without an initial triage level gets its state from the tasks alone', () => {
    // The mock keeps the expected error out of the test output and records it for the check below.
    const error = vi.spyOn(console, 'error').mockReturnValue();
    const others = [uploaded, review('ready')];
    expect(follow({ state: 'in-progress' }, intake('none'), others).state).toBe('completed');
    // The message must name both the care plan id c and the task id, which here equals the task
    // type.
    expect(error).toHaveBeenCalledExactlyOnceWith(
      'Could not find required initial triage level for state transition for carePlan c with patient qnr task completeQuestionnaire',
      { name: 'fhir-types' },
    );
  });
});
