import type { RootState } from '@/core/store';
import {
  givesAdvice,
  givesStatus,
  kindOf,
  type LaterResults,
  type ScoredTags,
  selectIncognitoResult,
  selectResponseIndex,
  selectSubmits,
} from '@/state';

type Submit = {
  actionId: string;
  responseReference: string;
  isIncognito?: boolean;
  /** The submits that the tab knew of when this one was made. */
  earlierSubmits: readonly string[];
};

/**
 * Returns the submits of all tabs that came after this one. Another tab may have replaced the list
 * without knowing of this submit, so its place in the list says nothing.
 */
export function selectLaterSubmits(
  root: RootState,
  { responseReference, earlierSubmits }: Pick<Submit, 'responseReference' | 'earlierSubmits'>,
): string[] {
  const others = (selectSubmits(root) ?? []).filter((other) => other !== responseReference);
  return others.filter((other) => !earlierSubmits.includes(other));
}

/**
 * Returns what the checks have given that were submitted after this one and already have a result.
 * Their order comes from `submits`, because the device's clock may be wrong.
 */
export function selectLaterResults(
  root: RootState,
  submit: Submit,
): LaterResults & { tags: readonly string[] } {
  const later = selectLaterSubmits(root, submit);
  if (submit.isIncognito) {
    // Each tab keeps one result for somebody else, of whatever action.
    const shown = selectIncognitoResult(root)?.responseReference ?? '';
    return { action: later.includes(shown), tags: [] };
  }
  const checks = Object.entries(selectResponseIndex(root)).flatMap(([id, entries]) =>
    entries
      .filter((entry) => !entry.incognito && later.includes(entry.responseReference))
      .map(({ tags = [] }) => ({ id, tags })),
  );
  return {
    action: checks.some(({ id }) => id === submit.actionId),
    advice: checks.some(({ id, tags }) => givesAdvice(id, tags)),
    status: checks.some(({ id, tags }) => givesStatus(id, tags)),
    tags: checks.flatMap(({ tags }) => tags),
  };
}

/**
 * Returns what a late result may still change: no tags of the kinds that a later check has given,
 * and nothing at all after a later check of the same action.
 */
export function withoutLater(
  scored: ScoredTags,
  later: ReturnType<typeof selectLaterResults>,
): ScoredTags {
  const decided = later.tags.map(kindOf);
  const isOpen = (tag: string) => !later.action && !decided.includes(kindOf(tag));
  return { ...scored, removed: scored.removed.filter(isOpen), added: scored.added.filter(isOpen) };
}
