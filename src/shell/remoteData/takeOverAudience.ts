import type { Dispatch } from 'redux';
import type { RootState } from '@/core/store';
import {
  type Audience,
  raiseLastSelfCheckDateTime,
  selectAudience,
  selectLastSelfCheckDateTime,
  selectLastStatusCheckInDateTime,
  selectStatusDateTime,
  setAudience,
  setLastStatusCheckInDateTime,
  setOnboarded,
  setProvince,
} from '@/state';
import { TrelvoWorkStatusCode } from '@/vocabulary';
import type { NewestSelfChecks, ReportedCheck } from './newestSelfChecks';

const regionTagPrefix = 'geo:prov:';

const isStatusTag = (tag: string) =>
  tag === TrelvoWorkStatusCode.red || tag === TrelvoWorkStatusCode.green;

function withStatusOf(source: Audience, tags: Audience): Audience {
  return [...tags.filter((tag) => !isStatusTag(tag)), ...source.filter(isStatusTag)];
}

function isNewer(deviceTime: string | undefined, check: ReportedCheck | undefined): boolean {
  return deviceTime !== undefined && (!check || Date.parse(deviceTime) > Date.parse(check.time));
}

/**
 * The tags follow the newest self-check and the risk status the newest status check-in, whether
 * the device or the server has it: one that was made offline never reached the server.
 */
export function takeOverAudience(
  { dispatch, getState }: { dispatch: Dispatch; getState: () => RootState },
  serverTags: Audience,
  { selfCheck, statusCheckIn }: NewestSelfChecks,
): void {
  const root = getState();
  const deviceTags = selectAudience(root);
  const keepsTags = isNewer(selectLastSelfCheckDateTime(root), selfCheck);
  const tags = keepsTags ? deviceTags : serverTags;
  const deviceStatusTime = deviceTags.some(isStatusTag)
    ? selectStatusDateTime(root)
    : selectLastStatusCheckInDateTime(root);

  if (isNewer(deviceStatusTime, statusCheckIn)) {
    dispatch(setAudience(withStatusOf(deviceTags, tags)));
  } else if (statusCheckIn) {
    // The server's tags may be those of a device that never heard of this check-in.
    dispatch(setAudience(withStatusOf(statusCheckIn.audience ?? serverTags, tags)));
    dispatch(setLastStatusCheckInDateTime(statusCheckIn.time));
  } else {
    dispatch(setAudience(tags));
  }
  if (keepsTags) return;

  dispatch(raiseLastSelfCheckDateTime([selfCheck?.time]));
  const regionTag = serverTags.find((tag) => tag.startsWith(regionTagPrefix));
  if (regionTag) {
    dispatch(setProvince(`VM-${regionTag.slice(regionTagPrefix.length).toUpperCase()}`));
    dispatch(setOnboarded(true));
  }
}
