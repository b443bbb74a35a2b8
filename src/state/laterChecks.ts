import type { CovidAppState, ResponseIndexEntry, ScoredTags } from './covidAppState';
import { kindOf } from './normalizeAudience';

type Check = ResponseIndexEntry & { actionId: string };

/**
 * Returns the checks that were submitted after this one and already have their result. The order
 * comes from `submits`, because the device's clock may be wrong.
 */
export function laterChecks(
  { submits = [], responseIndex }: CovidAppState,
  responseReference: string,
): Check[] {
  const later = submits.slice(submits.indexOf(responseReference) + 1);
  return Object.entries(responseIndex).flatMap(([actionId, entries]) =>
    entries
      .filter((entry) => later.includes(entry.responseReference))
      .map((entry) => ({ ...entry, actionId })),
  );
}

/**
 * Returns what a late result may still change: no tags of the kinds that a later check has given,
 * and nothing at all after a later check of the same action.
 */
export function withoutDecided(
  tags: ScoredTags,
  actionId: string,
  later: readonly Check[],
): Pick<ScoredTags, 'removed' | 'added'> {
  if (later.some((check) => check.actionId === actionId)) return { removed: [], added: [] };
  const decided = later.flatMap((check) => check.tags ?? []).map(kindOf);
  const isOpen = (tag: string) => !decided.includes(kindOf(tag));
  return { removed: tags.removed.filter(isOpen), added: tags.added.filter(isOpen) };
}
