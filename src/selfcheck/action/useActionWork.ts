import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import type { RawCarePlan, RawPlanDefinition, RawResource, Task } from '@/fhir';
import { usePlanDefinitionBundle } from '@/shell/bundle';
import { selectContentStatus, selectProvince } from '@/state';
import { buildActionTask } from './buildActionTask';

export type ActionWork = {
  task: Task;
  planDefinition: RawPlanDefinition;
  /** The questionnaires and decision modules that came with `planDefinition`. */
  related: readonly RawResource[];
  /** The offline bundle that holds the answers. */
  bundleId: string;
};

/** Loads the region's plan and builds a task for one of its actions. */
export function useActionWork(actionId: string) {
  const region = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const plan = usePlanDefinitionBundle(region, contentStatus, true);
  const { plandefinition, related, bundle } = plan;

  const action = plandefinition?.action?.find(({ id }) => id === actionId);
  const carePlan = bundle?.filterEntry<RawCarePlan>('CarePlan')[0];
  // `work` keeps its task when a restore replaces the care plan, because the task refers to the
  // answers given so far.
  const [work, setWork] = useState<ActionWork>();
  if (plandefinition && action && bundle?.id && carePlan && work?.bundleId !== bundle.id) {
    setWork({
      task: buildActionTask(action, carePlan, plandefinition),
      planDefinition: plandefinition,
      related,
      bundleId: bundle.id,
    });
  }
  return { ...plan, action, work };
}
