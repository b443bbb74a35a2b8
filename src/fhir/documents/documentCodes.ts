/*
 * Holds the fixed strings for documents: extension URLs under MODEL_URL_BASE, the codes that tell
 * renditions apart, and the status values. Each `as const` object keeps its literal values, and
 * the type of the same name is derived from them, so one import serves for both.
 */
import type { ValueOf } from '@/vocabulary';
import { MODEL_URL_BASE } from '../base/urls';

export const DOCUMENT_REFERENCE_DIRECTORY_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/DocumentReferenceDirectory`;
export const DOCUMENT_REFERENCE_TASK_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/DocumentReferenceTask`;
export const DOCUMENT_REFERENCE_QNR_RESPONSE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/DocumentReferenceQnrResponse`;
export const DOCUMENT_REFERENCE_SUPERSEDED_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/DocumentReferenceSuperseded`;
export const DOCUMENT_REFERENCE_SUMMARY_TYPE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/DocumentReferenceSummaryType`;

/** The renditions of a document. */
export const DocumentReferenceFormatCode = {
  file: 'com.pellmar.codes.file',
  thumbnail: 'com.pellmar.codes.thumbnail',
  originalFile: 'com.pellmar.codes.originalFile',
  externalLink: 'com.pellmar.codes.externalLink',
} as const;
export type DocumentReferenceFormatCode = ValueOf<typeof DocumentReferenceFormatCode>;

/**
 * Compare with the values, not the keys: `enteredInError` is stored as 'entered-in-error'. New
 * documents from DocumentReference.build start as `current`.
 */
export const DocumentReferenceStatus = {
  current: 'current',
  superseded: 'superseded',
  enteredInError: 'entered-in-error',
} as const;
export type DocumentReferenceStatus = ValueOf<typeof DocumentReferenceStatus>;
