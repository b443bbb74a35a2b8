/*
 * Fixes the strings for the kinds of import file and for the errors of a CSV file, and pairs each
 * set with a type of the same name.
 */
import type { ValueOf } from '../valueOf';

/** The kinds of import file. */
export const CSVTag = {
  UQW: 'qwel',
  TESSIK: 'tessik',
  RAPIDSCREEN: 'rapid',
  DEFAULT: 'default',
} as const;
export type CSVTag = ValueOf<typeof CSVTag>;

export const CSVErrorCode = {
  invalidFile: 'invalid-file',
  dateError: 'date-error',
  invalidHeader: 'invalid-header',
  invalidRows: 'invalid-rows',
  duplicateItems: 'duplicate-items',
  missingData: 'missing-data',
  multipleErrors: 'multiple-errors',
} as const;
export type CSVErrorCode = ValueOf<typeof CSVErrorCode>;
