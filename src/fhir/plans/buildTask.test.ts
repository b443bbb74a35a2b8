/*
 * Checks how buildTask combines a task with an action and a care plan, and how nested actions
 * behave. The `build` helper makes a care plan whose initial inputs, outputs and status belong to
 * action 'a', runs buildTask and wraps the result, so a test passes only what it varies. The cases
 * cover which source wins for each field, the first status, repeat timing and the refusal of other
 * resource types.
 */
import { describe, expect, test } from 'vitest';
import {
  CarePlan,
  Extension,
  PLAN_DEFINITION_ACTION_ACTIVE_DURING_PHASE_EXT_URL,
  PLAN_DEFINITION_ACTION_SHORT_TITLE_EXT_URL,
  PLAN_DEFINITION_ACTION_SORT_RANK_EXT_URL,
  PlanDefinitionAction,
  type RawPlanDefinitionAction,
  type RawTask,
  Task,
  type TaskEntry,
} from '../index';

/**
 * The text names the source of an entry, so `texts` shows where each merged entry came from.
 */
const entry = (code: string, valueString: string) => Task.buildIOForCode(code, { valueString });
const texts = (entries: TaskEntry[] | undefined) => entries?.map(({ valueString }) => valueString);

const plan = { resourceType: 'PlanDefinition', id: 'p', title: 'Fever' };
const patient = { reference: 'Patient/1' };

function build(
  raw: RawPlanDefinitionAction,
  task: RawTask = {},
  initial: { input?: TaskEntry[]; output?: TaskEntry[]; status?: RawTask['status'] } = {},
) {
  // The entry for 'other' comes first, so a lookup that ignored definitionUri would take the wrong
  // one and lose the initial values.
  const options = {
    taskInitialInputOutput: {
      tasks: [{ definitionUri: 'other' }, { definitionUri: 'a', ...initial }],
    },
  };
  const carePlan = CarePlan.build(patient, null, null, plan, 'c', null, options);
  // `raw` is spread after the default id. A test that passed its own id would no longer match the
  // initial entry for 'a'.
  const action = new PlanDefinitionAction({ id: 'a', ...raw });
  // Codes 1, 2 and 4 belong to the action. The precedence test gives 0, 1 and 2 to the care plan
  // and 3 and 2 to the task, so code 1 pits action against plan and code 2 involves all three.
  for (const input of [entry('1', 'action'), entry('2', 'action'), entry('4', 'action')]) {
    action.setTaskInput(input);
    action.setTaskOutput(input);
  }
  const built = action.buildTask(task, carePlan, plan, patient);
  // `toBe` compares identity: buildTask changes the object it is given and returns that same
  // object.
  expect(built).toBe(task);
  return new Task(built);
}

describe('values from several sources', () => {
  test('buildTask prefers the inputs of the task, then of the action, then of the care plan', () => {
    const initial = [entry('0', 'plan'), entry('1', 'plan'), entry('2', 'plan')];
    const own = [entry('3', 'task'), entry('2', 'task')];
    const task = build({}, { input: own, output: own }, { input: initial, output: initial });
    // An overridden entry vanishes from its old position, and the winner keeps its place in its
    // own list. The codes behind these texts are 0 from the plan, 1 and 4 from the action, then 3
    // and 2 from the task.
    expect(texts(task.input)).toEqual(['plan', 'action', 'action', 'task', 'task']);
    expect(task.getInputsForCode('2')).toEqual(['task']);
    expect(task.getOutputsForCode('1')).toEqual(['action']);
    expect(texts(task.output)).toEqual(texts(task.input));
  });

  // The first row sets both statuses and the care plan wins. The last sets neither, so firstStatus
  // decides, and an action that waits for nothing gives 'ready'.
  test.each<{ of: string; task: RawTask['status']; plan: RawTask['status']; status: string }>([
    { of: 'the care plan', task: 'received', plan: 'on-hold', status: 'on-hold' },
    { of: 'the task', task: 'received', plan: undefined, status: 'received' },
    { of: 'the action', task: undefined, plan: undefined, status: 'ready' },
  ])('buildTask takes the status from $of', ({ task, plan: planned, status }) => {
    expect(build({}, { status: task }, { status: planned }).status).toBe(status);
  });

  test('buildTask keeps the title and intent of a task, but takes the priority of the action', () => {
    const extension = [
      { url: PLAN_DEFINITION_ACTION_SHORT_TITLE_EXT_URL, valueString: 'short' },
      { url: PLAN_DEFINITION_ACTION_SORT_RANK_EXT_URL, valuePositiveInt: 7 },
    ];
    // The 'could' behaviour makes the action optional, which turns the default intent from 'order'
    // into 'plan'.
    const action: RawPlanDefinitionAction = {
      title: 'action',
      description: 'action',
      priority: 'asap',
      requiredBehavior: 'could',
      extension,
    };
    const fromAction = build(action);
    expect(fromAction).toMatchObject({
      title: 'action',
      shortTitle: 'short',
      description: 'action',
      intent: 'plan',
      rank: 7,
    });

    // Short title and priority are overwritten whenever the action has them, while title,
    // description and intent are filled only if the task has none.
    const own = new Task({ description: 'task', intent: 'order', priority: 'stat' });
    own.title = 'task';
    own.shortTitle = 'task';
    expect(build(action, own.resource)).toMatchObject({
      title: 'task',
      shortTitle: 'short',
      description: 'task',
      intent: 'order',
      resource: { priority: 'asap' },
    });
  });
});

test('buildTask sets the action, the patient, the owner and the plans on the task', () => {
  // The owner equals the patient only because `build` passes the patient as the owner argument.
  expect(build({ code: [Task.TaskTypes.tracker] }).resource).toMatchObject({
    resourceType: 'Task',
    definitionUri: 'a',
    code: { coding: [{ code: 'tracker' }] },
    for: patient,
    owner: patient,
    basedOn: [{ reference: 'CarePlan/c' }, { reference: 'PlanDefinition/p', display: 'Fever' }],
    intent: 'order',
  });
});

// Only relationships that start with 'after' make a task wait. The row with two relations shows
// that a leading 'before' doesn't hide a later 'after-end'.
test.each<{ name: string; action: RawPlanDefinitionAction; status: string }>([
  { name: 'a milestone', action: { code: [Task.TaskTypes.milestone] }, status: 'draft' },
  { name: 'a phase', action: { code: [Task.TaskTypes.phase] }, status: 'draft' },
  {
    name: 'a task after another',
    action: { relatedAction: [{ relationship: 'before' }, { relationship: 'after-end' }] },
    status: 'draft',
  },
  {
    name: 'a task before another',
    action: { relatedAction: [{ relationship: 'before' }] },
    status: 'ready',
  },
  {
    name: 'a task at a time of day',
    action: { timingTiming: { repeat: { timeOfDay: ['08:00:00'] } } },
    status: 'draft',
  },
  { name: 'a daily task', action: { timingTiming: { repeat: { frequency: 1 } } }, status: 'ready' },
  {
    name: 'a task during a phase',
    action: {
      extension: [
        { url: PLAN_DEFINITION_ACTION_ACTIVE_DURING_PHASE_EXT_URL, valueString: 'recovery' },
      ],
    },
    status: 'draft',
  },
])('buildTask gives $name the status $status', ({ action, status }) => {
  expect(build(action).status).toBe(status);
});

test('buildTask copies the repeat timing of the action, unless the task is perpetual', () => {
  const timingTiming = { repeat: { frequency: 1 } };
  const repeating = build({ timingTiming });
  expect(repeating.repeatTiming).toEqual(timingTiming);
  // The count is there although the task had none, because buildTask assigns repetitionCount along
  // with the timing.
  expect(Extension.getExtension(repeating.resource, 'TaskRepetitionCount')?.valueInteger).toBe(0);

  // The flag comes from the care plan, so this passes only if buildTask merges the inputs before
  // it asks whether the task is perpetual.
  const input = [Task.buildIOForCode(Task.inputCodes.perpetualTask, { valueBoolean: true })];
  expect(build({ timingTiming }, { input }).repeatTiming).toBeUndefined();
});

test('buildTask throws for a Patient in place of a Task, and does not change it', () => {
  const raw = { resourceType: 'Patient', id: '1' };
  expect(() => build({}, raw)).toThrow('expected a Task, not a Patient');
  // buildTask wraps the task before its first assignment, so the refused resource keeps its two
  // fields.
  expect(raw).toEqual({ resourceType: 'Patient', id: '1' });
});

test('actions list their ancestors and can still be serialised as JSON', () => {
  const action = new PlanDefinitionAction({ id: '1', action: [{ id: '2', action: [{}] }] });
  const grandchild = action.action?.[0]?.action?.[0];
  // Ancestors run from the nearest parent up to the root.
  expect(grandchild?.ancestorActions.map(({ id }) => id)).toEqual(['2', '1']);
  expect(grandchild?.id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-a[\da-f]{3}-[\da-f]{12}$/);
  expect(new PlanDefinitionAction({}).id).not.toBe(new PlanDefinitionAction({}).id);
  // JSON.stringify throws on a cycle, so a link from child to parent must stay out of the
  // serialised properties.
  expect(JSON.parse(JSON.stringify(action)).action[0].id).toBe('2');
});
