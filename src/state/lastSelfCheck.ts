import { selfCheckConstants } from '@/vocabulary';

const selfCheckActionIds: readonly string[] = [
  selfCheckConstants.SELF_ASSESSMENT_ACTION_ID,
  selfCheckConstants.STATUS_CHECK_IN_ACTION_ID,
  selfCheckConstants.POSTAL_CODE_ONLY_ACTION_ID,
];

/**
 * Whether submitting the action sets `lastSelfCheckDateTime`, the date of the person's advice. The
 * tracker and the health profile don't change the advice, so they don't set the date either.
 */
export function isSelfCheckAction(actionId: string): boolean {
  return selfCheckActionIds.includes(actionId);
}

export function isStatusCheckIn(actionId: string): boolean {
  return actionId === selfCheckConstants.STATUS_CHECK_IN_ACTION_ID;
}

/** Returns the latest of the times, or `current` if none is later. Future times don't count. */
export function raiseTime(
  current: string | undefined,
  times: readonly (string | undefined)[],
): string | undefined {
  const floor = Date.parse(current ?? '') || 0;
  const later = times
    .map((time) => Date.parse(time ?? ''))
    .filter((time) => time > floor && time <= Date.now());
  return later.length > 0 ? new Date(Math.max(...later)).toISOString() : current;
}
