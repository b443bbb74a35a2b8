import type { Audience, ResponseIndexEntry } from '@/state';
import { TrelvoWorkStatusCode } from '@/vocabulary';

const { red, green } = TrelvoWorkStatusCode;

/** Dates are ISO 8601 strings in UTC, so they can be compared as strings. */
type CheckIn = Pick<ResponseIndexEntry, 'responseReference' | 'date'>;

/** `audience` holds the tags that resulted from the answers, if the response contains them. */
export type ReportedCheckIn = CheckIn & { audience?: Audience };

/** Without a tag the status is unknown. The date is that of the check-in that set the status. */
export type Status = { tag?: TrelvoWorkStatusCode; date?: string };

type Facts = {
  now: string;
  /** The status that the device shows before the restore. */
  current: Status;
  /** The checks on this device that gave a status, reported or not. */
  own: readonly CheckIn[];
  /** The last status check-in on this device, if it was red. */
  ownRed?: CheckIn;
  /** Those that reached the server, from all of the user's devices. */
  reported: readonly ReportedCheckIn[];
  /** References to all responses that reached the server. */
  reportedReferences: readonly string[];
  /** The device's tags on the server. Absent when they could not be fetched. */
  serverAudience?: Audience;
};

/** Returns the status tag in an audience, or the red one if the audience holds both. */
export function statusTagOf(audience: Audience = []): TrelvoWorkStatusCode | undefined {
  return [red, green].find((tag) => audience.includes(tag));
}

/**
 * Returns the status that a restore leaves on the device. Clocks may be wrong and reports may have
 * failed. In doubt the status is red: the next check-in clears a needless red, but a false green
 * lets somebody in.
 */
export function decideStatus(facts: Facts): Status {
  const { current, ownRed, reportedReferences } = facts;
  const status = decideByDates(facts);
  if (status.tag === red || !ownRed) return status;
  if (reportedReferences.includes(ownRed.responseReference)) return status;
  // No other device knows of this red check-in, so only a new check-in on this device clears it.
  return current.tag === red ? current : { tag: red, date: ownRed.date };
}

function decideByDates({ now, current, reported, serverAudience, ...facts }: Facts): Status {
  const own = facts.ownRed ? [...facts.own, facts.ownRed] : facts.own;
  const ownDates = new Map(own.map(({ responseReference, date }) => [responseReference, date]));
  const newestFirst = reported
    // For the device's own check-ins, uses the date that the device stored, like `current.date`.
    // The date in the response is a moment earlier.
    .map((checkIn) => ({
      ...checkIn,
      date: ownDates.get(checkIn.responseReference) ?? checkIn.date,
    }))
    .sort((a, b) => Date.parse(b.date) - Date.parse(a.date));
  // A green check-in with a future date comes from a wrong clock, so a red check-in with an earlier
  // date may in fact be newer.
  const newestCertain = newestFirst.find(
    ({ audience, date }) => date <= now || statusTagOf(audience) !== green,
  );
  const newest = statusTagOf(newestCertain?.audience) === red ? newestCertain : newestFirst[0];
  const newestDate = newest?.date ?? '';
  const { tag, date = '' } = current;

  const isOwn = own.some((checkIn) => checkIn.date === date);
  const isFutureGreen = tag === green && date > now;
  if (isOwn && date > newestDate && !isFutureGreen) return current;

  const serverTag = statusTagOf(serverAudience);
  const newestTag = newest?.audience ? statusTagOf(newest.audience) : newest && serverTag;
  if (newestTag === red) return { tag: red, date: newestDate };
  if (serverTag === red) {
    const lastKnown = [newestDate, ...ownDates.values()].sort().at(-1);
    return { tag: red, date: (tag === red && date) || lastKnown || undefined };
  }

  if (newestTag === green && serverAudience) {
    // If the device is red, its own green check-ins were made before the red one, even if their
    // dates are later.
    const isFromElsewhere = !ownDates.has(newest?.responseReference ?? '');
    const isNewerThanRed = isFromElsewhere && date !== '' && newestDate > date && newestDate <= now;
    if (tag !== red || isNewerThanRed) return { tag: green, date: newestDate };
  }
  return current;
}
