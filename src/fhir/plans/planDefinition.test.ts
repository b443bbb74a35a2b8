/*
 * Pins down how PlanDefinition reads and orders its actions. One nested plan checks flattening,
 * lookup by id, filtering by code and collecting questionnaire families, and an empty plan checks
 * the fallback values. The table at the end runs sortActions on small lists made by the helpers
 * above it and compares the order of the ids.
 */
import { expect, test } from 'vitest';
import {
  INVITE_CONFIG_EXT_URL,
  MODEL_URL_BASE,
  PlanDefinition,
  type RawPlanDefinitionAction,
  Task,
} from '../index';

const { TaskTypes } = Task;
/**
 * Joins the ids into one string, so a single comparison checks both the content and the order.
 */
const ids = (actions: readonly { id?: string }[]) => actions.map(({ id }) => id).join(' ');

const family = (id: string) => ({
  url: `${MODEL_URL_BASE}/fhir/StructureDefinition/PlanDefinitionActionTaskInput`,
  valueObject: Task.buildIOForCode(Task.inputCodes.questionnaireFamily, {
    valueReference: { reference: `QuestionnaireFamily/${id}` },
  }),
});

test('actionsFlattened lists each action before its children, the last child first', () => {
  const plan = new PlanDefinition({
    action: [
      {
        id: 'A',
        code: [TaskTypes.tutorial],
        participant: [{ type: 'patient' }],
        action: [
          { id: 'B', code: [TaskTypes.tracker], extension: [family('b')] },
          { id: 'C', code: [TaskTypes.tracker], extension: [family('c')] },
        ],
      },
      {
        id: 'D',
        participant: [{ type: 'related-person', role: { coding: [{ code: 'parent' }] } }],
      },
    ],
  });
  // A comes first, then its children from last to first, C and B, and only then the next top-level
  // action D.
  expect(ids(plan.actionsFlattened)).toBe('A C B D');
  expect(plan.findAction('B')?.parentAction?.id).toBe('A');
  expect(ids(plan.filterActionsByCode(TaskTypes.tracker))).toBe('C B');
  // With false only the top-level actions A and D are looked at, so the trackers nested in A are
  // not found.
  expect(ids(plan.filterActionsByCode([TaskTypes.tracker, TaskTypes.tutorial], false))).toBe('A');
  // D is missing as well, because actions without a code are dropped before either filter compares
  // types.
  expect(ids(plan.filterOutActionsByCode(TaskTypes.tracker))).toBe('A');
  expect(plan.trackerFamilies.map(({ reference }) => reference)).toEqual([
    'QuestionnaireFamily/c',
    'QuestionnaireFamily/b',
  ]);
  expect(plan.isCaregiver()).toBe(true);
});

test('the getters of an empty PlanDefinition return empty values', () => {
  const plan = new PlanDefinition({});
  expect(plan.actionsFlattened).toEqual([]);
  expect(plan.sortActions()).toEqual([]);
  expect(plan.isBranchPlan()).toBe(false);
  expect(plan.relatedArtifactResources).toBeUndefined();
  expect(plan.inviteConfig).toEqual(PlanDefinition.DEFAULT_INVITE_CONFIG);
});

test('inviteConfig overrides the defaults with the configured values', () => {
  const extension = [{ url: INVITE_CONFIG_EXT_URL, valueObject: { practitioner: 'skip' } }];
  expect(new PlanDefinition({ extension }).inviteConfig).toEqual({
    ...PlanDefinition.DEFAULT_INVITE_CONFIG,
    practitioner: 'skip',
  });
});

/**
 * The test against undefined, not for truthiness, lets an offset of 0 reach the action.
 */
const action = (id: string, actionId?: string, value?: number): RawPlanDefinitionAction => ({
  id,
  ...(actionId && {
    relatedAction: [
      {
        actionId,
        relationship: 'after',
        ...(value !== undefined && { offsetDuration: { value, unit: 'd' } }),
      },
    ],
  }),
});
const milestone = (...rest: Parameters<typeof action>) => ({
  ...action(...rest),
  code: [TaskTypes.milestone],
});
const phase = (...rest: Parameters<typeof action>) => ({
  ...action(...rest),
  code: [TaskTypes.phase],
});

// Equal offsets keep their input order: 2, -1, 2 gives earlier, later, same. In the phase case,
// the action 2 days before discharge lands just ahead of it, while the one 9 days before surgery
// comes last. In the circle, a opens the list although it names b as its predecessor, then c
// follows a and b follows c.
test.each([
  {
    name: 'actions without phases by offset',
    actions: [action('later', 'x', 2), action('earlier', 'x', -1), action('same', 'x', 2)],
    sorted: 'earlier later same',
  },
  {
    name: 'an action after its predecessor',
    actions: [action('after', 'x', 1), action('x')],
    sorted: 'x after',
  },
  {
    name: 'actions by phase and milestone',
    actions: [
      action('rest'),
      action('ahead', 'discharge', -2),
      action('own', 'recovery'),
      action('of surgery', 'surgery', 1),
      action('far before surgery', 'surgery', -9),
      phase('recovery', 'surgery'),
      milestone('discharge', 'recovery'),
      milestone('surgery'),
    ],
    sorted: 'surgery recovery of surgery own ahead discharge rest far before surgery',
  },
  {
    name: 'phases that follow each other in a circle',
    actions: [phase('a', 'b'), phase('b', 'c'), phase('c', 'a'), phase('self', 'self')],
    sorted: 'a c b self',
  },
])('sortActions sorts $name', ({ actions, sorted }) => {
  expect(ids(new PlanDefinition({}).sortActions(actions))).toBe(sorted);
});
