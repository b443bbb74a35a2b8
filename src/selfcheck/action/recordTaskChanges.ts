import { keyByReference, type ResourceClient } from '@/core/query';
import {
  Bundle,
  CarePlan,
  type RawCarePlan,
  type RawQuestionnaireResponse,
  type RawTask,
} from '@/fhir';

/**
 * Writes the changed task to the cache, updates its care plan to match and returns the care plan.
 * `response` has the answers that complete the task. Those for somebody else are not in the cache.
 */
export function recordTaskChanges(
  client: Pick<ResourceClient, 'readBundleFragment' | 'writeResource'>,
  bundleId: string,
  task: RawTask,
  response?: RawQuestionnaireResponse,
): RawCarePlan {
  client.writeResource(task);
  const bundle = client.readBundleFragment(bundleId);
  const carePlan = bundle && new Bundle(bundle).filterEntry<RawCarePlan>('CarePlan')[0];
  if (!carePlan) throw new Error('The bundle has no care plan');

  const resources = (bundle.entry ?? []).flatMap(({ resource }) => resource ?? []);
  const others = new Bundle(bundle).filterEntry<RawTask>('Task').filter(({ id }) => id !== task.id);
  const updated = CarePlan.updateWithTaskChanges(
    structuredClone(carePlan),
    task,
    [...others, task],
    keyByReference(response ? [...resources, response] : resources),
  );
  client.writeResource(updated);
  return updated;
}
