// Deployment values for the lowest layers, which cannot import the runtime settings.

// Stored resources contain these URLs as identifiers, so the scheme and "www" must not change.
export const MODEL_URL_BASE = 'http://pellmar.example';
export const MODEL_PAGE_URL_BASE = 'https://www.pellmar.example';
export const LEGACY_POLICY_URL_BASE = 'http://www.pellmar.example';
export const POLICY_URL_BASE = 'https://www.solvanehealth.example';
export const POLICY_PLAIN_URL_BASE = 'http://www.solvanehealth.example';
export const QUESTIONNAIRE_ALT_URL_BASE = 'http://questionnaires.example';

/** The maker's own organisation, as consents and contexts of the API name it. */
export const MAKER_ORGANIZATION = {
  reference: 'Organization/Pellmar',
  display: 'Pellmar Inc.',
} as const;

/** The bucket whose pictures questionnaires may show. */
export const QUESTIONNAIRE_IMAGE_BUCKET = 'pellmar-production-assets';

export const CLAIM_NAMESPACE = 'https://solvanehealth.example';
export const VELMORA_OCCUPATIONAL_CODE_URL = 'https://open.velmora.example/data/occupations';
export const HEALTH_MINISTRY_NAME = 'Health Velmora';
export const CONSORTIUM_CONSENT_TITLE = 'JZC Rapid Screening Consent';
