import { DateTime } from 'luxon';
import type { RawCodeableConcept } from '@/fhir';
import { FHIR_DATE_FORMAT_YEAR_MONTH } from '@/questionnaire/answers';

// The fields that the forms of immunizations and medications have in common.

export type YearMonth = { year?: string | null; month?: string | null };

/** Reads a FHIR date of any precision as written, without converting time zones. */
export function yearMonthFromFhir(date: string | undefined): YearMonth {
  const [, year, month] = /^(\d{4})(?:-(\d{2}))?/.exec(date ?? '') ?? [];
  return { year, month };
}

export function yearMonthToFhir(date: YearMonth | null | undefined): string | undefined {
  const text = `${date?.year}-${date?.month}`;
  const { isValid } = DateTime.fromFormat(text, FHIR_DATE_FORMAT_YEAR_MONTH, {
    numberingSystem: 'latn',
  });
  return isValid ? text : undefined;
}

/** Keeps the stored day and time unless another month was chosen. */
export function withYearMonth(stored: string | undefined, chosen: YearMonth | null | undefined) {
  const month = yearMonthToFhir(chosen);
  return month === yearMonthToFhir(yearMonthFromFhir(stored)) ? stored : month;
}

type Note = { text?: string };

/** Changes the text of the first note, which is the only one that the forms show. */
export function withFirstNote<Stored extends Note>(
  stored: Stored[] | undefined,
  text: string | null | undefined,
) {
  const [first, ...others] = stored ?? [];
  if ((first?.text ?? '') === (text ?? '')) return stored;
  const notes = text ? [{ ...first, text }, ...others] : others;
  return notes.length > 0 ? notes : undefined;
}

/**
 * The fields of a CodeableConcept that the inputs read, except `text`, which `textOfConcept` checks
 * itself.
 */
export const conceptShape = { coding: [{ code: 'string', display: 'string' }] } as const;

export function textOfConcept(concept: RawCodeableConcept | undefined): string | undefined {
  return [concept?.text, concept?.coding?.[0]?.display].find((text) => typeof text === 'string');
}
