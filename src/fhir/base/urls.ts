// Stored resources hold these addresses as they stand. Scheme and "www" belong to the name.
export const MODEL_URL_BASE = 'http://pellmar.example';
export const MODEL_PAGE_URL_BASE = 'https://www.pellmar.example';
export const LEGACY_POLICY_URL_BASE = 'http://www.pellmar.example';
export const POLICY_URL_BASE = 'https://www.solvanehealth.example';
export const POLICY_PLAIN_URL_BASE = 'http://www.solvanehealth.example';
export const QUESTIONNAIRE_ALT_URL_BASE = 'http://questionnaires.example';

export const FHIR_STANDARD_URL_BASE = 'http://hl7.org';
export const HL7_SITE_URL_BASE = 'https://www.hl7.org';

export const RESOURCE_DIFF_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/ResourceDiff`;
