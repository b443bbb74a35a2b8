import type { Result, Ruleset } from '@/decision';
import { CODING_SYSTEM_AUDIENCE } from '@/fhir';
import { type Audience, isStatusCheckIn, type ScoredTags } from '@/state';
import { selfCheckConstants, TrelvoWorkStatusCode } from '@/vocabulary';

type Check = {
  actionId: string;
  /** The modules of the action. Those that are missing are left out. */
  modules: readonly Ruleset[];
  /** Undefined if the modules could not run. */
  results?: readonly Result[];
  /** The tags that the user's earlier answers to the action have given. */
  earlierTags: Audience;
};

/**
 * Returns which tags the answers to a check remove, and which they add. All tags that the modules
 * can set are removed, even without results, so that no old one looks new.
 */
export function scoreTags({ actionId, modules, results, earlierTags }: Check): ScoredTags {
  const judged = results && judgedAudiences(results);
  const added = judged ?? [];
  const removed = modules
    .flatMap(({ code = [] }) => code)
    .flatMap(({ system, code }) => (system === CODING_SYSTEM_AUDIENCE && code ? [code] : []));
  // The modules that gave the earlier tags may be missing by now. Otherwise old advice or an old
  // green status would get today's date. A red status stays until a check-in gives another one.
  removed.push(...(isStatusCheckIn(actionId) ? [TrelvoWorkStatusCode.green] : earlierTags));
  // No module has this tag: it stands for a screening that gave no tier.
  if (added.some((tag) => tag.startsWith('vaccine:screening'))) {
    removed.push(selfCheckConstants.UNKNOWN_VACCINE_TIER);
  }
  return { removed, added, isScored: judged !== undefined };
}

/**
 * The tags of the modules that triggered, without duplicates. Undefined when a module failed and the
 * others gave no tag but the green one, since the failed module may be the one that gives the
 * advice.
 */
export function judgedAudiences(results: readonly Result[]): string[] | undefined {
  const triggered = results.filter(({ triggeredAt }) => triggeredAt);
  const tags = [...new Set(triggered.flatMap(({ audiences }) => audiences))];
  if (!results.some(({ failedAt }) => failedAt)) return tags;
  // Green means that no module found a risk. With a failed module that is not certain.
  const certain = tags.filter((tag) => tag !== TrelvoWorkStatusCode.green);
  return certain.length > 0 ? certain : undefined;
}
