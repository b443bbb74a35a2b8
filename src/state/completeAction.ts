import { type Reduced, withCommands } from '@/core/store';
import { type actionCompleted, replaceAudiencePrefix } from './appActions';
import { countConsecutiveDays } from './countConsecutiveDays';
import type { CovidAppState, ResponseIndexEntry } from './covidAppState';

/** Indexes the response and counts the action's completions in the audience. */
export function completeAction(
  slice: CovidAppState,
  { code, responseReference, date, incognito }: ReturnType<typeof actionCompleted>,
): Reduced<CovidAppState> {
  const entry: ResponseIndexEntry = { responseReference, date, ...(incognito && { incognito }) };
  const entries = [...(slice.responseIndex[code] ?? []), entry].sort(oldestFirst);
  const next = { ...slice, responseIndex: { ...slice.responseIndex, [code]: entries } };
  if (incognito) return next;

  const ownDates = entries.filter((own) => !own.incognito).map((own) => own.date);
  const prefix = `action.${code}.`;
  const counters = replaceAudiencePrefix(prefix, [
    `${prefix}completed.total:${ownDates.length}`,
    `${prefix}completed.consecutive:${countConsecutiveDays(ownDates)}`,
  ]);
  return withCommands(next, ({ dispatch }) => dispatch(counters));
}

function oldestFirst(a: ResponseIndexEntry, b: ResponseIndexEntry): number {
  if (a.date === b.date) return 0;
  return a.date < b.date ? -1 : 1;
}
