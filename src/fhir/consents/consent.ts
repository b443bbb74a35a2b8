/*
 * Describes a raw consent and tells whether it holds now, which takes both an active status and an
 * end that has not passed. Revoking and accepting return changed copies, so the caller must keep
 * the result.
 */
import { localToday, readLocalTime } from '../base/localTime';
import type { RawPeriod, RawReference, RawResource } from '../base/raw';
import type { ConsentPolicy } from './consentPolicies';

export type RawConsent = RawResource & {
  status?: string;
  period?: RawPeriod;
  dateTime?: string;
  patient?: RawReference;
  consentingParty?: RawReference[];
  organization?: RawReference[];
  policy?: ConsentPolicy[];
};

export function isConsentActive(consent?: RawConsent | null): boolean {
  return consent?.status === 'active';
}

/** A consent that ends today has expired since the start of the local day. */
export function isConsentExpired(consent?: RawConsent | null): boolean {
  const end = consent?.period?.end;
  // Without an end, a consent does not expire. The comparison is strict, so it still holds at the
  // exact end time.
  return end ? Date.now() > readLocalTime(end) : false;
}

export function isConsented(consent?: RawConsent | null): boolean {
  return isConsentActive(consent) && !isConsentExpired(consent);
}

export function revokeConsent(consent: RawConsent): RawConsent {
  return { ...consent, status: 'inactive', period: { ...consent.period, end: localToday() } };
}

export function acceptConsent(consent: RawConsent): RawConsent {
  // The old period is not spread here: its past end would keep isConsented false.
  return { ...consent, status: 'active', period: { start: localToday() } };
}
