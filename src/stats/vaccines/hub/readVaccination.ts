import { Facts, type StoredFact } from '@/decision';
import type { RawCoding } from '@/fhir';
import { selfCheckConstants } from '@/vocabulary';

const { VACCINE_NAME_SYNC_CODE, VACCINE_DOSE_DATE_SYNC_CODE, VACCINE_COMPLETION_DATE_SYNC_CODE } =
  selfCheckConstants;

/** The dates are ISO 8601, with or without a time. */
export type Vaccination = { name?: string; doseDate: string; completionDate?: string };

/** Reads the last reported vaccination from the facts. Undefined without a dose date. */
export function readVaccination(stored: readonly StoredFact[]): Vaccination | undefined {
  const facts = new Facts(stored);
  const newest = (code: string) => facts.bySyncId(code).latest().first();

  const dose = newest(VACCINE_DOSE_DATE_SYNC_CODE);
  if (typeof dose?.value !== 'string') return undefined;
  const completion = newest(VACCINE_COMPLETION_DATE_SYNC_CODE);
  // A completion date from another check-in may belong to another vaccination.
  const isSameResponse =
    completion?.questionnaireResponse?.reference === dose.questionnaireResponse?.reference;
  const vaccine = newest(VACCINE_NAME_SYNC_CODE)?.data.value as RawCoding | undefined;
  return {
    name: vaccine?.display,
    doseDate: dose.value,
    completionDate:
      isSameResponse && typeof completion?.value === 'string' ? completion.value : undefined,
  };
}
