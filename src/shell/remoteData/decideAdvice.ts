import type { Audience, ResponseIndexEntry } from '@/state';
import type { ReportedCheckIn } from './decideStatus';

/** The tags of the advice that a check gave, and the date of the check. */
export type Advice = { tags: Audience; date: string };

type Facts = {
  now: string;
  /** The advice that the device shows before the restore. */
  current: { tags: Audience; date?: string };
  /** The checks on this device that gave advice, reported or not. */
  own: readonly ResponseIndexEntry[];
  /** Those that reached the server, from all of the user's devices. */
  reported: readonly ReportedCheckIn[];
};

/**
 * Returns the advice that a restore leaves on the device: that of the newest check that gave
 * any. Undefined if the device has no advice with a date and none was reported.
 */
export function decideAdvice({ now, current, own, reported }: Facts): Advice | undefined {
  const { date = '' } = current;
  const ownCheck = own.find((check) => check.date === date);
  const ownReferences = own.map(({ responseReference }) => responseReference);
  // Dates may come from a wrong clock. The device knows which of its own checks was the last, so
  // only a check on another device replaces that one, and only if its date is not in the future.
  const isCertain = (check: ReportedCheckIn) =>
    check.date <= now && !ownReferences.includes(check.responseReference);
  const [newest] = reported
    .filter((check) => check.audience && (!ownCheck || isCertain(check)))
    .sort((a, b) => Date.parse(b.date) - Date.parse(a.date));
  if (newest?.audience && newest.date >= date) return { tags: newest.audience, date: newest.date };
  if (!date) return undefined;

  // An earlier version may have replaced the tags of the device's last check with older ones.
  const report = reported.find((check) => check.responseReference === ownCheck?.responseReference);
  return { tags: ownCheck?.tags ?? report?.audience ?? current.tags, date };
}
