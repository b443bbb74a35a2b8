import type { UserProfile } from '@/core/appState';
import {
  getTrelvoExpirationHours,
  ORGANIZATION_PREFERENCE_DEFAULT_EXPIRATION,
  twoDigits,
} from '@/vocabulary';

export type RiskStatusExpiry = {
  hasExpired: boolean;
  /** The organisation that sets the expiry window. Null without an organisation. */
  orgName: string | null;
  /** In hours. */
  orgExpiryWindow: number;
  expiryTimeString: string;
};

const hourInMs = 3_600_000;

// Formats the time without Luxon, which the home screen does not load.
function formatExpiryTime(time: Date, locale: string): string {
  if (Number.isNaN(time.getTime())) return '';
  const date = [twoDigits(time.getDate()), twoDigits(time.getMonth() + 1), time.getFullYear()];
  const hours = time.getHours();
  const clock = `${hours % 12 || 12}:${twoDigits(time.getMinutes())}`;
  const marker = new Intl.DateTimeFormat(locale, { hour: 'numeric', hour12: true })
    .formatToParts(time)
    .find(({ type }) => type === 'dayPeriod');
  return `${date.join('-')} ${clock} ${marker?.value.toLowerCase()}`;
}

/** Returns when a check-in expires. The shortest window of the user's organisations applies. */
export function getRiskStatusExpiry(
  lastCheckIn: string,
  { organizationPreferences = {} }: UserProfile,
  locale = 'en',
): RiskStatusExpiry {
  const [strictest] = Object.values(organizationPreferences)
    .map((preference) => ({
      hours: getTrelvoExpirationHours(preference),
      orgName: typeof preference.orgName === 'string' ? preference.orgName : null,
    }))
    .sort((a, b) => a.hours - b.hours);
  const { hours, orgName } = strictest ?? {
    hours: ORGANIZATION_PREFERENCE_DEFAULT_EXPIRATION,
    orgName: null,
  };

  const expiresAt = new Date(Date.parse(lastCheckIn) + hours * hourInMs);
  return {
    // An invalid time counts as expired.
    hasExpired: !(expiresAt > new Date()),
    orgName,
    orgExpiryWindow: hours,
    expiryTimeString: formatExpiryTime(expiresAt, locale),
  };
}
