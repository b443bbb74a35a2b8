import { type Reduced, withCommands } from '@/core/store';
import { type actionCompleted, replaceAudiencePrefix } from './appActions';
import { countConsecutiveDays } from './countConsecutiveDays';
import type { CovidAppState, ResponseIndexEntry } from './covidAppState';
import { isStatusCheckIn } from './lastSelfCheck';

/** Adds a response to `responseIndex` and updates the audience tags that count completions. */
export function completeAction(
  slice: CovidAppState,
  { code, responseReference, date, incognito }: ReturnType<typeof actionCompleted>,
): Reduced<CovidAppState> {
  const entry: ResponseIndexEntry = { responseReference, date, ...(incognito && { incognito }) };
  const entries = [...(slice.responseIndex[code] ?? []), entry].sort(oldestFirst);
  const next = { ...slice, responseIndex: { ...slice.responseIndex, [code]: entries } };
  if (incognito) return next;

  const counters = replaceAudiencePrefix(`action.${code}.`, completionTags(code, entries));
  // Overwrite the stored date, even if it is later because of a wrong clock.
  const status = isStatusCheckIn(code) && { lastStatusCheckInDateTime: date };
  return withCommands({ ...next, ...status }, ({ dispatch }) => dispatch(counters));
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
