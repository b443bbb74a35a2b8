import type { Dispatch } from 'redux';
import type { RootState } from '@/core/store';
import {
  type Audience,
  givesAdvice,
  givesStatus,
  kindOf,
  ownResponses,
  raiseLastSelfCheckDateTime,
  selectAdviceDateTime,
  selectAudience,
  selectIsProvinceSet,
  selectLastSelfCheckDateTime,
  selectLastStatusCheckInDateTime,
  selectRedCheckIn,
  selectResponseIndex,
  selectStatusDateTime,
  setAdviceDateTime,
  setAudience,
  setLastStatusCheckInDateTime,
  setOnboarded,
  setProvince,
} from '@/state';
import { decideAdvice } from './decideAdvice';
import { decideStatus, type Status, statusTagOf } from './decideStatus';
import type { ReportedSelfChecks } from './reportedSelfChecks';

type Store = { dispatch: Dispatch; getState: () => RootState };

const regionTagPrefix = 'geo:prov:';
const isGeographic = (tag: string) => tag.startsWith('geo:');
/** Whether the tag counts the submits of an action. */
const isCounter = (tag: string) => tag.startsWith('action.');

/** Returns the audience with `status` in place of its status tags. */
function withStatus(status: Status['tag'], audience: Audience): Audience {
  const others = audience.filter((tag) => !statusTagOf([tag]));
  return status ? [...others, status] : others;
}

/**
 * Updates the device's risk status. `serverAudience` is undefined until it has been fetched. With
 * `restoredTags`, these replace the device's other tags in the same action, because each change of
 * the audience registers the device at the server.
 */
export function takeOverStatus(
  { dispatch, getState }: Store,
  { statusChecks, references }: ReportedSelfChecks,
  serverAudience?: Audience,
  restoredTags?: Audience,
): void {
  const root = getState();
  const audience = selectAudience(root);
  const current = { tag: statusTagOf(audience), date: selectStatusDateTime(root) };
  const { tag, date } = decideStatus({
    now: new Date().toISOString(),
    current,
    own: ownResponses(selectResponseIndex(root), givesStatus),
    ownRed: selectRedCheckIn(root),
    reported: statusChecks,
    reportedReferences: references,
    serverAudience,
  });
  if (restoredTags || tag !== current.tag) {
    dispatch(setAudience(withStatus(tag, restoredTags ?? audience)));
  }
  if (tag && date && date !== selectLastStatusCheckInDateTime(root)) {
    dispatch(setLastStatusCheckInDateTime(date));
  }
}

/**
 * Returns the device's advice after the restore, and which tags it replaces: all of a kind that
 * checks have given, because the server may also hold advice whose report was lost.
 */
function adviceAfterRestore(root: RootState, reported: ReportedSelfChecks['adviceChecks']) {
  const own = ownResponses(selectResponseIndex(root), givesAdvice);
  const kinds = [
    ...own.flatMap(({ tags = [] }) => tags),
    ...reported.flatMap(({ audience = [] }) => audience),
  ].map(kindOf);
  const isAdvice = (tag: string) => kinds.includes(kindOf(tag));
  const advice = decideAdvice({
    now: new Date().toISOString(),
    current: {
      tags: selectAudience(root).filter(isAdvice),
      date: selectAdviceDateTime(root),
    },
    own,
    reported,
  });
  return { advice, isReplaced: advice ? isAdvice : () => false };
}

/**
 * Merges the tags of the server into those of the device. The newest check of a kind decides on its
 * tags: `decideStatus` chooses the status tag, and `decideAdvice` those of the advice. The region and
 * the counters of submits are those of the device, unless it has none yet. All other tags come from
 * the device or the server, whichever has the newer self-check of any kind.
 */
export function takeOverAudience(
  store: Store,
  serverAudience: Audience,
  checks: ReportedSelfChecks,
): void {
  const { dispatch, getState } = store;
  const root = getState();
  const ownTags = selectAudience(root);
  // The server has no tags if none of the user's devices has registered yet.
  const serverTags = serverAudience.length > 0 ? serverAudience : ownTags;

  const { advice, isReplaced } = adviceAfterRestore(root, checks.adviceChecks);

  const deviceTime = selectLastSelfCheckDateTime(root);
  const { lastSelfCheck } = checks;
  const keepsTags =
    deviceTime && (!lastSelfCheck || Date.parse(deviceTime) > Date.parse(lastSelfCheck));
  const hasRegion = selectIsProvinceSet(root);
  const isOther = (tag: string) => !isGeographic(tag) && !isCounter(tag) && !isReplaced(tag);
  takeOverStatus(store, checks, serverAudience, [
    ...(keepsTags ? ownTags : serverTags).filter(isOther),
    ...(hasRegion ? ownTags : serverTags).filter(isGeographic),
    ...(ownTags.some(isCounter) ? ownTags : serverTags).filter(isCounter),
    ...(advice?.tags ?? []).filter((tag) => !isGeographic(tag)),
  ]);
  if (advice) dispatch(setAdviceDateTime(advice.date));
  if (!keepsTags) dispatch(raiseLastSelfCheckDateTime([lastSelfCheck]));

  const regionTag = serverAudience.find((tag) => tag.startsWith(regionTagPrefix));
  if (!regionTag) return;
  dispatch(setOnboarded(true));
  if (hasRegion) return;
  dispatch(setProvince(`VM-${regionTag.slice(regionTagPrefix.length).toUpperCase()}`));
}
