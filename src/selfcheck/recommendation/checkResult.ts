import type { Location } from 'history';
import { parseQuery } from '@/core/query';
import { type FeedItem, parseAudienceCounts, pickBestFeedItem } from '@/feed';
import type { Audience, CovidAppState } from '@/state';
import { isJsonObject } from '@/vocabulary';

/**
 * Identifies the submit that opened a result screen. It is written when the submit happens, and the
 * browser's history keeps it with the screen, also through a reload.
 */
export type SubmittedCheck = {
  actionId: string;
  responseReference: string;
  /** Date of the newest response on the device after the submit. A later one replaces the check. */
  newestDate: string;
  /** The answers were about somebody else. */
  isIncognito: boolean;
};

/**
 * What a result screen may show: the advice for `audience`, or why there is none. "gone" means that
 * the answers were for somebody else and nothing of them is left.
 */
export type CheckResult =
  | { isOwn: true; status: 'scored'; audience: Audience }
  | { isOwn: false; status: 'scored'; audience: Audience; date: string }
  | { isOwn: boolean; status: 'unscored' }
  | { isOwn: false; status: 'gone' };

/** Returns undefined for a result screen that no submit has opened, but a card or a tab. */
export function readSubmittedCheck({ state, search }: Location): SubmittedCheck | undefined {
  if (isJsonObject(state) && isJsonObject(state.check)) return state.check as SubmittedCheck;
  const isIncognito = Boolean(parseQuery(search).incognito);
  return isIncognito
    ? { actionId: '', responseReference: '', newestDate: '', isIncognito }
    : undefined;
}

/**
 * Finds the result of a check on the device. A check of the user's own that a newer one has replaced
 * gets the device's present advice.
 */
export function findCheckResult(
  check: SubmittedCheck | undefined,
  {
    audience,
    responseIndex,
    incognitoResult,
  }: Pick<CovidAppState, 'audience' | 'responseIndex' | 'incognitoResult'>,
): CheckResult {
  if (!check) return { isOwn: true, status: 'scored', audience };
  const { actionId, responseReference, newestDate } = check;

  if (check.isIncognito) {
    if (incognitoResult?.responseReference !== responseReference) {
      return { isOwn: false, status: 'gone' };
    }
    const { audience: tags, date } = incognitoResult;
    return tags
      ? { isOwn: false, status: 'scored', audience: tags, date }
      : { isOwn: false, status: 'unscored' };
  }

  const own = (responseIndex[actionId] ?? []).filter(({ incognito }) => !incognito);
  const latest =
    own.filter(({ date }) => date > newestDate).at(-1) ??
    own.find((entry) => entry.responseReference === responseReference);
  // The audience counts the user's checks. With a lower count it is older than the last check, for
  // instance because that could not be stored and another tab then wrote its own audience.
  const total = parseAudienceCounts(audience)[`action.${actionId}.completed.total`];
  const isOutdated = total !== undefined && total < own.length;
  return latest && !latest.unscored && !isOutdated
    ? { isOwn: true, status: 'scored', audience }
    : { isOwn: true, status: 'unscored' };
}

export function isEmergency(result: CheckResult): boolean {
  return result.status === 'scored' && result.audience.some((tag) => /-ER|911/.test(tag));
}

/** Returns the feed item with the advice for a result, if there is one. */
export function pickAdvice(
  items: readonly FeedItem[] | undefined,
  result: CheckResult,
): FeedItem | undefined {
  return result.status === 'scored' ? pickBestFeedItem(items, result.audience) : undefined;
}
