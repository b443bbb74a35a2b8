import type { ResourceClient } from '@/core/query';
import type { Result, Ruleset } from '@/decision';
import { CODING_SYSTEM_AUDIENCE, type Task } from '@/fhir';

/** The tags that hold, each once. */
export function triggeredAudiences(results: readonly Result[]): string[] {
  const triggered = results.filter(({ triggeredAt }) => triggeredAt);
  return [...new Set(triggered.flatMap(({ audiences }) => audiences))];
}

/** The tags that the task's modules decide on, as far as the modules are known. */
export function moduleAudiences(client: Pick<ResourceClient, 'readResource'>, task: Task) {
  return task.decisionSupportModules
    .flatMap(({ reference = '' }) => client.readResource<Ruleset>(reference)?.code ?? [])
    .flatMap(({ system, code }) => (system === CODING_SYSTEM_AUDIENCE && code ? [code] : []));
}
