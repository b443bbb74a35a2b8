/*
 * Lists the policies that a consent can name, each as a pair of authority and URI. Small helpers
 * build the pairs from the shared base URLs. The consent builders write the constants ending in
 * `Latest` into new consents, while the arrays also keep the older versions.
 */
import {
  LEGACY_POLICY_URL_BASE,
  MODEL_PAGE_URL_BASE,
  MODEL_URL_BASE,
  POLICY_PLAIN_URL_BASE,
  POLICY_URL_BASE,
} from '../base/urls';

/** The server compares both strings exactly, including the "https://". */
export type ConsentPolicy = Readonly<{ authority: string; uri: string }>;

/**
 * `base` is for URIs that do not start with their authority. When it is omitted, the authority
 * serves for both, so `current('/terms-of-use/v2')` has a URI of POLICY_URL_BASE plus that path.
 */
const policy = (authority: string, path: string, base = authority): ConsentPolicy => ({
  authority,
  uri: `${base}${path}`,
});
const legacy = (path: string) => policy(LEGACY_POLICY_URL_BASE, path);
const current = (path: string) => policy(POLICY_URL_BASE, path);

// Each array holds every published version of a policy, oldest first.

export const consentPolicySoftwareAgreementLatest = current('/software-agreement/v1');
export const consentPoliciesSoftwareAgreement = [consentPolicySoftwareAgreementLatest];

/**
 * For a new version, change this path and add the former one to the array below as its own entry,
 * or the array loses it.
 */
export const consentPolicyTermsOfUseLatest = current('/terms-of-use/v2');
export const consentPoliciesTermsOfUse = [
  legacy('/terms-of-use'),
  current('/terms-of-use/v1'),
  consentPolicyTermsOfUseLatest,
];

export const consentPolicyPrivacyLatest = current('/privacy-notice/v2');
export const consentPoliciesPrivacy = [
  legacy('/privacy-notice'),
  current('/privacy-notice/v1'),
  consentPolicyPrivacyLatest,
];

export const consentPolicyPrivacyVerbalLatest = current('/privacy-overview');
/**
 * The middle entry pairs the legacy authority with a URI under MODEL_PAGE_URL_BASE, so an
 * authority cannot be derived from its URI.
 */
export const consentPoliciesPrivacyVerbal = [
  legacy('/privacy-flyer'),
  policy(LEGACY_POLICY_URL_BASE, '/privacy-overview', MODEL_PAGE_URL_BASE),
  consentPolicyPrivacyVerbalLatest,
];

export const consentPolicyMarketingLatest = current('/marketing-consent');
export const consentPoliciesMarketing = [legacy('/marketing'), consentPolicyMarketingLatest];

export const consentPolicyDeidentifiedResearchLatest = current('/deidentified-research');
/**
 * Both entries have the same path and differ in their base URL alone.
 */
export const consentPoliciesDeidentifiedResearch = [
  legacy('/deidentified-research'),
  consentPolicyDeidentifiedResearchLatest,
];

export const consentPolicyStudyMatchingLatest = current('/study-matching');
export const consentPoliciesStudyMatching = [
  legacy('/study-matching'),
  consentPolicyStudyMatchingLatest,
];

/**
 * The authority is the plain base, but the URI starts with POLICY_URL_BASE. As the server compares
 * exactly, the two must not be aligned.
 */
export const generalOrganizationConsent = policy(
  POLICY_PLAIN_URL_BASE,
  '/general-organization-consent',
  POLICY_URL_BASE,
);
export const publicHealthDataSharingConsent = policy(
  POLICY_PLAIN_URL_BASE,
  '/publichealth-datasharing-consent',
  POLICY_URL_BASE,
);
/**
 * No separate base is passed here, so the URI starts with the plain base too.
 */
export const consentPolicyTrelvo3OrganizationConfigured = policy(
  POLICY_PLAIN_URL_BASE,
  '/trelvo3-organization-custom-consent',
);
export const consentPolicyQuorvelAccess = policy(POLICY_PLAIN_URL_BASE, '/quorvel-access-consent');

// Claims with which the identity service returns two consents from the user's metadata.
export const auth0metaSolvaneConsent = `${POLICY_URL_BASE}/solvaneConsent`;
export const auth0metaSolvaneMarketingConsent = `${POLICY_URL_BASE}/solvaneMarketingConsent`;

export const SOLVANE_HEALTH_PRIVACY_CONSENT_LINK_ID = '4c2b23a4-5c02-4a9b-b353-18547b6986ea';
export const SOLVANE_HEALTH_PRIVACY_CONSENT_LABEL_LINK_ID = '9375d8ec-b7db-434f-b5c5-5aa96a7df798';

export const CONSENT_MARKETING_EMAIL_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/ConsentMarketingEmail`;
