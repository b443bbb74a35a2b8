import { selfCheckConstants, TrelvoWorkStatusCode } from '@/vocabulary';
import type { Audience, CovidAppState, ResponseIndexEntry } from './covidAppState';

const { SELF_ASSESSMENT_ACTION_ID, POSTAL_CODE_ONLY_ACTION_ID, STATUS_CHECK_IN_ACTION_ID } =
  selfCheckConstants;

const isSelfAssessment = (actionId: string) =>
  actionId === SELF_ASSESSMENT_ACTION_ID || actionId === POSTAL_CODE_ONLY_ACTION_ID;

export const isStatusCheckIn = (actionId: string) => actionId === STATUS_CHECK_IN_ACTION_ID;

/** Whether submitting the action sets `lastSelfCheckDateTime`. */
export const isSelfCheckAction = (actionId: string) =>
  isSelfAssessment(actionId) || isStatusCheckIn(actionId);

const isStatusTag = (tag: string) =>
  tag === TrelvoWorkStatusCode.red || tag === TrelvoWorkStatusCode.green;
const isAdviceTag = (tag: string) => !isStatusTag(tag) && !tag.startsWith('geo:');

/**
 * Whether a check gives the person's advice. `tags` are those that its answers gave: a status
 * check-in with further tags than the status and the place gives both.
 */
export function givesAdvice(actionId: string, tags: Audience = []): boolean {
  return isSelfAssessment(actionId) || (isStatusCheckIn(actionId) && tags.some(isAdviceTag));
}

/** Whether a check gives the risk status. A self-assessment does if its answers gave such a tag. */
export function givesStatus(actionId: string, tags: Audience = []): boolean {
  return isStatusCheckIn(actionId) || (isSelfAssessment(actionId) && tags.some(isStatusTag));
}

/**
 * Returns the user's own responses of one kind from the index. Unlike the query cache, the index has
 * no responses from interrupted submits.
 */
export function ownResponses(
  responseIndex: CovidAppState['responseIndex'],
  isOfKind: (actionId: string, tags?: Audience) => boolean,
): ResponseIndexEntry[] {
  return Object.entries(responseIndex).flatMap(([actionId, entries]) =>
    entries.filter(({ incognito, tags }) => !incognito && isOfKind(actionId, tags)),
  );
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
