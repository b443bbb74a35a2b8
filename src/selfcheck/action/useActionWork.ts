import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import type { RawCarePlan, RawPlanDefinition, Task } from '@/fhir';
import { selectContentStatus, selectProvince } from '@/state';
import { usePlanDefinitionBundle } from '../bundle';
import { buildActionTask } from './buildActionTask';

export type ActionWork = {
  task: Task;
  planDefinition: RawPlanDefinition;
  carePlanId?: string;
  /** Keeps the answers. */
  bundleId: string;
};

/** The task that one of the plan's actions asks for. */
export function useActionWork(actionId: string) {
  const region = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const plan = usePlanDefinitionBundle(region, contentStatus, true);
  const { plandefinition, bundle } = plan;

  const action = plandefinition?.action?.find(({ id }) => id === actionId);
  const carePlan = bundle?.filterEntry<RawCarePlan>('CarePlan')[0];
  // The answers belong to the task, so it stays the same whatever is fetched meanwhile.
  const [work, setWork] = useState<ActionWork>();
  if (plandefinition && action && bundle?.id && carePlan && work?.carePlanId !== carePlan.id) {
    setWork({
      task: buildActionTask(action, carePlan, plandefinition),
      planDefinition: plandefinition,
      carePlanId: carePlan.id,
      bundleId: bundle.id,
    });
  }
  return { ...plan, action, work };
}
