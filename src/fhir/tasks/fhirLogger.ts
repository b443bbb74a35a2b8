/*
 * Creates the logger for the task code, named 'fhir-types'.
 */
import { named } from '@/vocabulary';

export const fhirLogger = named('fhir-types');
