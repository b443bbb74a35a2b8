/*
 * Holds the URLs and code values that observations are stored with and recognised by. They are
 * compared as exact strings, so changing one cuts the link to data that already carries it.
 */
import type { ValueOf } from '@/vocabulary';
import { MODEL_PAGE_URL_BASE, MODEL_URL_BASE } from '../base/urls';

/**
 * Marks a coding whose code is a reference to a category, not a term from a code list.
 */
export const TRELVO_CATEGORY_VALUE_SYSTEM = `${MODEL_URL_BASE}/fhir/StructureDefinition/trelVoCategoryValueCodeableConceptSystem`;

/**
 * The extension URLs are lookup keys for the properties of Observation. They build on a different
 * base from the system above.
 */
export const OBSERVATION_MANAGER_TYPE_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-manager-type.html`;
export const OBSERVATION_ADDRESS_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/extension-address.html`;
export const OBSERVATION_REPORTED_BY_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/reported-by.html`;
export const OBSERVATION_TEST_NUMBER_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/test-number.html`;
export const OBSERVATION_COLLECTION_METHOD_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/collection-method.html`;
export const OBSERVATION_CLINICIAN_READING_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/clinician-reading.html`;

export const ObservationStatus = {
  amended: 'amended',
  cancelled: 'cancelled',
  corrected: 'corrected',
  enteredInError: 'entered-in-error',
  final: 'final',
  preliminary: 'preliminary',
  registered: 'registered',
  unknown: 'unknown',
} as const;
export type ObservationStatus = ValueOf<typeof ObservationStatus>;

/**
 * A new value here doesn't reach isCovidTest by itself; rapidTestResults in testCodes lists its
 * entries one by one.
 */
export const JzcTestResults = { POS: 'POS', NEG: 'NEG', IND: 'IND', INV: 'INV' } as const;
export type JzcTestResults = ValueOf<typeof JzcTestResults>;

export const ReportType = { SELF: 'selfReported', ADMIN: 'adminReported' } as const;
export type ReportType = ValueOf<typeof ReportType>;

export const CollectionMethod = {
  SELF: 'selfAdministered',
  COLLECTOR: 'collectorAdministered',
} as const;
export type CollectionMethod = ValueOf<typeof CollectionMethod>;

/**
 * isPcr compares the observation code with PCR. Stored rapid tests carry a code for specimen and
 * device instead.
 */
export const CovidTestCode = { PCR: 'PCR', RAPID: 'RAPID' } as const;
export type CovidTestCode = ValueOf<typeof CovidTestCode>;
