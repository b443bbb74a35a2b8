/*
 * Names the code systems that stored codes refer to: two public terminologies, the app's own
 * systems under its model URL, and a workflow role system re-exported from the vocabulary; the
 * last constant is an extension URL.
 */
import { MODEL_PAGE_URL_BASE, MODEL_URL_BASE } from './urls';

export const CODING_SYSTEM_SNOMED = 'http://snomed.info/sct';
export const CODING_SYSTEM_RXNORM = 'http://www.nlm.nih.gov/research/umls/rxnorm';
export const CODING_SYSTEM_PELL = `${MODEL_URL_BASE}/pellCode`;
export const CODING_SYSTEM_SYNC_ID = `${MODEL_URL_BASE}/syncIdCode`;
export const CODING_SYSTEM_LINK_ID = `${MODEL_URL_BASE}/linkIdCode`;
export const CODING_SYSTEM_AUDIENCE = `${MODEL_URL_BASE}/audienceCode`;
export { CODING_SYSTEM_WORKFLOW_ROLE } from '@/vocabulary';

export const CODING_OPTION_HELP_TEXT_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-option-help-text.html`;
