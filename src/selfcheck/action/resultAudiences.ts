import type { Result, Ruleset } from '@/decision';
import { CODING_SYSTEM_AUDIENCE, type Task } from '@/fhir';
import { selfCheckConstants, TrelvoWorkStatusCode } from '@/vocabulary';
import { findModules } from './planModules';

/** The tags of the modules that triggered, without duplicates. */
function triggeredAudiences(results: readonly Result[]): string[] {
  const triggered = results.filter(({ triggeredAt }) => triggeredAt);
  return [...new Set(triggered.flatMap(({ audiences }) => audiences))];
}

/**
 * The tags of the modules that triggered. Undefined when a module failed and the others gave no tag
 * but the green one, since the failed module may be the one that gives the advice.
 */
export function judgedAudiences(results: readonly Result[]): string[] | undefined {
  const triggered = triggeredAudiences(results);
  if (!results.some(({ failedAt }) => failedAt)) return triggered;
  // Green means that no module found a risk. With a failed module that is not certain.
  const certain = triggered.filter((tag) => tag !== TrelvoWorkStatusCode.green);
  return certain.length > 0 ? certain : undefined;
}

/** All tags that the task's modules can set. Modules that are missing are left out. */
export function moduleAudiences(modules: readonly Ruleset[], task: Task) {
  return findModules(modules, task.decisionSupportModules)
    .flatMap(({ code = [] }) => code)
    .flatMap(({ system, code }) => (system === CODING_SYSTEM_AUDIENCE && code ? [code] : []));
}

/**
 * The tags to remove from the device before the new ones are added. A new vaccine tier also removes
 * `UNKNOWN_VACCINE_TIER`, a tag that belongs to no module.
 */
export function decidedAudiences(results: readonly Result[]): string[] {
  const hasTier = triggeredAudiences(results).some((tag) => tag.startsWith('vaccine:screening'));
  const tags = results.flatMap(({ audiences }) => audiences);
  return hasTier ? [...tags, selfCheckConstants.UNKNOWN_VACCINE_TIER] : tags;
}
