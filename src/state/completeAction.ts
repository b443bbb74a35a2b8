import { type Reduced, withCommands } from '@/core/store';
import { TrelvoWorkStatusCode } from '@/vocabulary';
import { type actionCompleted, replaceAudiencePrefix } from './appActions';
import { applyScoredTags } from './applyScoredTags';
import { countConsecutiveDays } from './countConsecutiveDays';
import type { Audience, CovidAppState, ResponseIndexEntry, ScoredTags } from './covidAppState';
import { initialAppState } from './initialAppState';
import { givesAdvice, givesStatus } from './lastSelfCheck';
import { withoutRepeats } from './normalizeAudience';

/**
 * Adds a response to `responseIndex` and its result to the audience, in one step: the storage must
 * never have one without the other. Then updates the audience tags that count completions.
 */
export function completeAction(
  slice: CovidAppState,
  { code, responseReference, date, incognito, tags, later }: ReturnType<typeof actionCompleted>,
): Reduced<CovidAppState> {
  const entry: ResponseIndexEntry = {
    responseReference,
    date,
    ...(incognito && { incognito }),
    ...(!tags.isScored && { unscored: true }),
    ...(!incognito && tags.added.length > 0 && { tags: tags.added }),
  };
  const entries = [...(slice.responseIndex[code] ?? []), entry].sort(oldestFirst);
  const next = { ...slice, responseIndex: { ...slice.responseIndex, [code]: entries } };
  if (incognito) {
    if (later.action) return next;
    const audience = incognitoAudience(slice.audience, tags);
    return { ...next, incognitoResult: { responseReference, date, audience } };
  }

  const audience = withoutRepeats(applyScoredTags(slice.audience, tags));
  const isRed = audience.includes(TrelvoWorkStatusCode.red);
  const counters = replaceAudiencePrefix(`action.${code}.`, completionTags(code, entries));
  return withCommands(
    {
      ...next,
      audience,
      scoredTags: withoutRepeats([...(slice.scoredTags ?? []), ...tags.removed]),
      // Overwrite the stored date, even if it is later because of a wrong clock.
      ...(!later.advice && givesAdvice(code, tags.added) && { lastSelfAssessmentDateTime: date }),
      ...(!later.status &&
        givesStatus(code, tags.added) && {
          lastStatusCheckInDateTime: date,
          redCheckIn: isRed ? { responseReference, date } : null,
        }),
    },
    ({ dispatch }) => dispatch(counters),
  );
}

/** The tags for somebody else: those of their answers, and none that say something of the user. */
function incognitoAudience(own: Audience, { added, isScored }: ScoredTags): Audience | undefined {
  if (!isScored) return undefined;
  const isGeneral = (tag: string) =>
    initialAppState.audience.includes(tag) || tag.startsWith('geo:');
  return [...own.filter(isGeneral), ...added];
}

/** The audience tags that count the user's own completions of an action. */
export function completionTags(code: string, entries: readonly ResponseIndexEntry[]): string[] {
  const ownDates = entries.filter((own) => !own.incognito).map((own) => own.date);
  if (ownDates.length === 0) return [];
  return [
    `action.${code}.completed.total:${ownDates.length}`,
    `action.${code}.completed.consecutive:${countConsecutiveDays(ownDates)}`,
  ];
}

export function oldestFirst(a: ResponseIndexEntry, b: ResponseIndexEntry): number {
  if (a.date === b.date) return 0;
  return a.date < b.date ? -1 : 1;
}
