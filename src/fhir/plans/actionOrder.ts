import { getCFC } from '../base/codeableConcept';
import { PlanElements } from './planCodes';
import type { RawPlanDefinitionAction as Action, RelatedAction } from './rawPlans';

const isOfType = (action: Action | undefined, type: keyof typeof PlanElements) =>
  getCFC(action?.code?.[0]) === getCFC(PlanElements[type]);

const isAnchor = (action: Action) => isOfType(action, 'milestone') || isOfType(action, 'phase');

const afterRelations = ({ relatedAction }: Action): RelatedAction[] =>
  relatedAction?.filter(({ relationship }) => relationship?.startsWith('after')) ?? [];

/** Sorts the actions of a plan so that each phase is followed by the actions related to it. */
export function sortActions<A extends Action>(list?: readonly A[] | null): A[] {
  const actions = list ?? [];
  const anchors = orderPhasesAndMilestones(actions.filter(isAnchor));
  let others = actions.filter((action) => !isAnchor(action));
  if (!anchors.length) return others.sort(compareActions);

  function takeAfter(anchor: A, fits: (relation: RelatedAction) => boolean): A[] {
    const isTaken = (action: A) =>
      afterRelations(action).some((relation) => relation.actionId === anchor.id && fits(relation));
    const taken = others.filter(isTaken);
    others = others.filter((action) => !isTaken(action));
    return taken.sort(compareActions);
  }

  const placed = anchors.flatMap((anchor, position) => {
    if (isOfType(anchor, 'milestone')) return [anchor];
    const [previous, next] = [anchors[position - 1], anchors[position + 1]];
    return [
      anchor,
      ...(previous && isOfType(previous, 'milestone') ? takeAfter(previous, isNotBefore) : []),
      ...takeAfter(anchor, () => true),
      ...(next ? takeAfter(next, isBefore) : []),
    ];
  });
  return [...placed, ...others];
}

// An offsetDuration without a value is neither isNotBefore nor isBefore.
const isNotBefore = ({ offsetDuration }: RelatedAction) =>
  !offsetDuration || (offsetDuration.value ?? -1) >= 0;
const isBefore = ({ offsetDuration }: RelatedAction) => (offsetDuration?.value ?? 0) < 0;

/** Returns 0 unless one action follows the other or both follow the same one. */
export function compareActions(a: Action, b: Action): number {
  const [relationA, relationB] = [afterRelations(a)[0], afterRelations(b)[0]];
  const [offsetA, offsetB] = [
    relationA?.offsetDuration?.value ?? 0,
    relationB?.offsetDuration?.value ?? 0,
  ];
  if (relationA?.actionId === relationB?.actionId) return offsetA - offsetB;
  if (relationA?.actionId === b.id) return offsetA >= 0 ? 1 : -1;
  if (relationB?.actionId === a.id) return offsetB >= 0 ? -1 : 1;
  return 0;
}

/** Moves each phase or milestone behind the one that it follows. Changes the given array. */
export function orderPhasesAndMilestones<A extends Action>(list: A[]): A[] {
  for (let position = 0; position < list.length; position += 1) {
    // Phases of stored plans may follow each other in a circle. To end the loop, an action is moved
    // to the same position only once.
    const pulled = new Set<A>();
    let anchor = anchorFurtherOn(list, position);
    while (anchor && !pulled.has(anchor)) {
      list.splice(list.indexOf(anchor), 1);
      list.splice(position, 0, anchor);
      pulled.add(anchor);
      anchor = anchorFurtherOn(list, position);
    }
  }
  return list;
}

function anchorFurtherOn<A extends Action>(list: readonly A[], position: number): A | undefined {
  const action = list[position];
  const relation = action && afterRelations(action)[0];
  const index = relation ? list.findIndex(({ id }) => id === relation.actionId) : -1;
  return index > position ? list[index] : undefined;
}
