import type { Dispatch } from 'redux';
import type { RootState } from '@/core/store';
import {
  type Audience,
  raiseLastSelfCheckDateTime,
  selectAudience,
  selectIsProvinceSet,
  selectLastSelfCheckDateTime,
  selectLastStatusCheckInDateTime,
  selectRedCheckIn,
  selectStatusCheckInResponses,
  selectStatusDateTime,
  setAudience,
  setLastStatusCheckInDateTime,
  setOnboarded,
  setProvince,
} from '@/state';
import { decideStatus, type Status, statusTagOf } from './decideStatus';
import type { ReportedSelfChecks } from './reportedSelfChecks';

type Store = { dispatch: Dispatch; getState: () => RootState };

const regionTagPrefix = 'geo:prov:';
const isGeographic = (tag: string) => tag.startsWith('geo:');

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
  { statusCheckIns, references }: ReportedSelfChecks,
  serverAudience?: Audience,
  restoredTags?: Audience,
): void {
  const root = getState();
  const audience = selectAudience(root);
  const current = { tag: statusTagOf(audience), date: selectStatusDateTime(root) };
  const { tag, date } = decideStatus({
    now: new Date().toISOString(),
    current,
    own: selectStatusCheckInResponses(root),
    ownRed: selectRedCheckIn(root),
    reported: statusCheckIns,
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
 * Merges the tags of the server into those of the device. `decideStatus` chooses the status tag.
 * The region and its tags are those of the device, unless it has no region yet. All other tags come
 * from the device or the server, whichever has the newer self-check.
 */
export function takeOverAudience(
  store: Store,
  serverAudience: Audience,
  checks: ReportedSelfChecks,
): void {
  const { dispatch, getState } = store;
  const deviceTime = selectLastSelfCheckDateTime(getState());
  const { lastSelfCheck } = checks;
  const keepsTags =
    deviceTime && (!lastSelfCheck || Date.parse(deviceTime) > Date.parse(lastSelfCheck));
  const ownTags = selectAudience(getState());
  const hasRegion = selectIsProvinceSet(getState());
  const geographicTags = (hasRegion ? ownTags : serverAudience).filter(isGeographic);
  const otherTags = (keepsTags ? ownTags : serverAudience).filter((tag) => !isGeographic(tag));
  takeOverStatus(store, checks, serverAudience, [...otherTags, ...geographicTags]);
  if (!keepsTags) dispatch(raiseLastSelfCheckDateTime([lastSelfCheck]));

  const regionTag = serverAudience.find((tag) => tag.startsWith(regionTagPrefix));
  if (!regionTag) return;
  dispatch(setOnboarded(true));
  if (hasRegion) return;
  dispatch(setProvince(`VM-${regionTag.slice(regionTagPrefix.length).toUpperCase()}`));
}
