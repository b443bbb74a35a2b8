import type { ResourceClient } from '@/core/query';
import type { Result, Ruleset } from '@/decision';
import { CODING_SYSTEM_AUDIENCE, type Task } from '@/fhir';
import { selfCheckConstants, TrelvoWorkStatusCode } from '@/vocabulary';

/** The tags that hold, each once. */
function triggeredAudiences(results: readonly Result[]): string[] {
  const triggered = results.filter(({ triggeredAt }) => triggeredAt);
  return [...new Set(triggered.flatMap(({ audiences }) => audiences))];
}

/**
 * The tags that the answers lead to. Undefined when a module failed and no other one triggered: the
 * failed one may be the one that gives the advice.
 */
export function judgedAudiences(results: readonly Result[]): string[] | undefined {
  const triggered = triggeredAudiences(results);
  if (!results.some(({ failedAt }) => failedAt)) return triggered;
  // Green means that nothing speaks against it, which a failed module leaves open.
  const certain = triggered.filter((tag) => tag !== TrelvoWorkStatusCode.green);
  return certain.length > 0 ? certain : undefined;
}

/** The tags that the task's modules decide on, as far as the modules are known. */
export function moduleAudiences(client: Pick<ResourceClient, 'readResource'>, task: Task) {
  return task.decisionSupportModules
    .flatMap(({ reference = '' }) => client.readResource<Ruleset>(reference)?.code ?? [])
    .flatMap(({ system, code }) => (system === CODING_SYSTEM_AUDIENCE && code ? [code] : []));
}

/** The tags that the results replace. A vaccine tier also replaces "unknown", which no module owns. */
export function decidedAudiences(results: readonly Result[]): string[] {
  const hasTier = triggeredAudiences(results).some((tag) => tag.startsWith('vaccine:screening'));
  const tags = results.flatMap(({ audiences }) => audiences);
  return hasTier ? [...tags, selfCheckConstants.UNKNOWN_VACCINE_TIER] : tags;
}
