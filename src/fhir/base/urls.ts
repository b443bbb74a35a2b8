/*
 * Gives the FHIR modules one place to import base URLs from: those of the vocabulary plus a few
 * defined here.
 */
import { MODEL_URL_BASE } from '@/vocabulary';

export {
  LEGACY_POLICY_URL_BASE,
  MODEL_PAGE_URL_BASE,
  MODEL_URL_BASE,
  POLICY_PLAIN_URL_BASE,
  POLICY_URL_BASE,
  QUESTIONNAIRE_ALT_URL_BASE,
} from '@/vocabulary';

export const FHIR_STANDARD_URL_BASE = 'http://hl7.org';
export const HL7_SITE_URL_BASE = 'https://www.hl7.org';

export const RESOURCE_DIFF_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/ResourceDiff`;
