/*
 * Builds raw consent resources, one function for each kind of agreement. Each builder picks the
 * organization, the people and the policies and hands them to fhirConsent, which adds the dates,
 * the default status and the consenting party. Builders that take a single person go through
 * personalConsent, which makes that person both patient and consenting party.
 */
import { MAKER_ORGANIZATION } from '@/vocabulary';
import type { RawReference } from '../base/raw';
import { type Referable, Reference } from '../base/reference';
import type { RawConsent } from './consent';
import type { ConsentPolicy } from './consentPolicies';
import * as policies from './consentPolicies';

export const pellMarOrganization = MAKER_ORGANIZATION;

/** Builds a consent with today's UTC date. Without a `consentingParty`, the patient consents. */
export function fhirConsent(
  organization: RawReference[],
  consentingParty: RawReference | undefined,
  patient: RawReference | undefined,
  status: string | undefined,
  policy: ConsentPolicy[],
): RawConsent {
  // toISOString gives UTC, and its first ten characters are the date: "2021-03-02T00:10:00.000Z"
  // becomes "2021-03-02", even where the local date is still 1 March.
  const today = new Date().toISOString().slice(0, 10);
  // With neither person given, the list of consenting parties is empty instead of holding
  // undefined.
  const party = consentingParty ?? patient;
  return {
    resourceType: 'Consent',
    status: status || 'active',
    period: { start: today },
    dateTime: today,
    patient,
    consentingParty: party ? [party] : [],
    organization,
    policy,
  };
}

/**
 * A missing person stays undefined, so that fhirConsent can apply its own fallback.
 */
const referenceTo = (person: Referable) => (person ? Reference.to(person) : undefined);

function personalConsent(person: Referable, status: string | undefined, policy: ConsentPolicy[]) {
  return fhirConsent(
    [pellMarOrganization],
    referenceTo(person),
    referenceTo(person),
    status,
    policy,
  );
}

/**
 * Without a patient, the consenting party is also the patient. The order of the policies is fixed:
 * privacy notice first, then terms of use.
 */
export function solvanePrivacyTosConsent(
  consentingParty: Referable,
  patient?: Referable,
  status?: string,
  authority?: string,
  privacyNoticeUri?: string,
  termsOfUseUri?: string,
): RawConsent {
  // A caller's own policy needs both an authority and a URI; if either is missing or empty, the
  // latest policy is used. So 'own' with 'own/privacy' and no terms URI replaces the privacy
  // notice alone.
  const given = (uri?: string) => (authority && uri ? { authority, uri } : undefined);
  return fhirConsent(
    [pellMarOrganization],
    referenceTo(consentingParty),
    referenceTo(patient || consentingParty),
    status,
    [
      given(privacyNoticeUri) ?? policies.consentPolicyPrivacyLatest,
      given(termsOfUseUri) ?? policies.consentPolicyTermsOfUseLatest,
    ],
  );
}

/**
 * One consent covers three policies, so its status applies to them together.
 */
export function solvaneOrganizationConsent(person: Referable, status?: string): RawConsent {
  return personalConsent(person, status, [
    policies.consentPolicySoftwareAgreementLatest,
    policies.consentPolicyPrivacyLatest,
    policies.consentPolicyTermsOfUseLatest,
  ]);
}

/**
 * The references are passed on as they are. If only the patient is given, fhirConsent makes the
 * patient the consenting party.
 */
export function solvaneVerbalConsent(
  consentingParty?: RawReference,
  patient?: RawReference,
  status?: string,
): RawConsent {
  return fhirConsent([pellMarOrganization], consentingParty, patient, status, [
    policies.consentPolicyPrivacyVerbalLatest,
  ]);
}

/**
 * The consent names the organization passed in, not pellMarOrganization.
 */
export function organizationDataSharingConsent(
  organization: RawReference,
  consentingParty?: RawReference,
  patient?: RawReference,
  status?: string,
): RawConsent {
  return fhirConsent([organization], consentingParty, patient, status, [
    policies.publicHealthDataSharingConsent,
  ]);
}

export function organizationVerbalConsent(
  organization: RawReference,
  consentingParty?: RawReference,
  patient?: RawReference,
  status?: string,
): RawConsent {
  return fhirConsent([organization], consentingParty, patient, status, [
    policies.generalOrganizationConsent,
  ]);
}

export function solvaneMarketingConsent(person: Referable, status?: string): RawConsent {
  return personalConsent(person, status, [policies.consentPolicyMarketingLatest]);
}

export function solvaneDeidentifiedResearchConsent(person: Referable, status?: string): RawConsent {
  return personalConsent(person, status, [policies.consentPolicyDeidentifiedResearchLatest]);
}

export function solvaneStudyMatchingConsent(person: Referable, status?: string): RawConsent {
  return personalConsent(person, status, [policies.consentPolicyStudyMatchingLatest]);
}

export function solvaneQuorvelAccessConsent(person: Referable, status?: string): RawConsent {
  return personalConsent(person, status, [policies.consentPolicyQuorvelAccess]);
}
