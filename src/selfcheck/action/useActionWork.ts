import { useLayoutEffect, useState } from 'react';
import { flushPendingChanges } from '@/core/forms';
import { useAppSelector, useAppStore } from '@/core/store';
import { isDeepEqual, type RawCarePlan } from '@/fhir';
import { usePlanDefinitionBundle } from '@/shell/bundle';
import { selectContentStatus, selectProvince } from '@/state';
import { buildActionTask } from './buildActionTask';
import { actionOpened, selectOpenAction } from './openAction';
import { redirectUrlOf } from './useActionOpened';

/**
 * Loads the region's plan and opens one of its actions, unless that is open already. A newer plan
 * replaces the task, its questions and its modules together, and only until the first answer.
 */
export function useActionWork(actionId: string) {
  const store = useAppStore();
  const region = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const plan = usePlanDefinitionBundle(region, contentStatus, true);
  const { plandefinition, related, bundle } = plan;
  const work = useAppSelector(selectOpenAction);
  // The first render does not return `work` yet. If the content of an old plan has crashed the
  // screen, the newer plan must replace it before it is rendered again.
  const [isPlanChecked, setIsPlanChecked] = useState(false);

  const action = plandefinition?.action?.find(({ id }) => id === actionId);
  const carePlan = bundle?.filterEntry<RawCarePlan>('CarePlan')[0];

  useLayoutEffect(() => setIsPlanChecked(true), []);
  useLayoutEffect(() => {
    if (!plandefinition || !action || !carePlan || !bundle?.id) return;
    // A redirect action returns to the previous screen by itself. `ActionTask` would take that for
    // the browser's Back button.
    if (redirectUrlOf(action)) return;
    if (work) {
      const isCurrent = () =>
        isDeepEqual([work.planDefinition, work.related], [plandefinition, related]);
      if (work.isAnswered || isCurrent()) return;
      // A text that is still being typed is an answer too.
      flushPendingChanges();
      if (selectOpenAction(store.getState())?.isAnswered) return;
    }
    store.dispatch(
      actionOpened({
        task: buildActionTask(action, carePlan, plandefinition),
        planDefinition: plandefinition,
        related,
        bundleId: bundle.id,
      }),
    );
  });

  // The bundle is created right after the plan has loaded, so a missing bundle is not an error.
  const isOpening = !isPlanChecked || Boolean(action && (carePlan || !bundle));
  return { ...plan, work: isPlanChecked ? work : undefined, isOpening };
}
