/*
 * Turns the data of a fact back into answers, as the counterpart of `parse`. It selects one
 * converter and calls its `out`.
 */
import type { RawAnswer } from '@/fhir';
import { identityConverter } from './converter';
import type { FactValue } from './fact';
import { factTypeConverters } from './factTypeConverters';
import { fhirConverter, isFhirData } from './fhirConverter';
import { isConvertedByType } from './isConvertedByType';

/** The data of a fact as an answer, or as a list of answers. */
export function transform(
  data: FactValue,
  date = new Date().toISOString(),
): RawAnswer | RawAnswer[] {
  return converterOf(data, date).out(data) as RawAnswer | RawAnswer[];
}

function converterOf(data: FactValue, date: string) {
  // FHIR data is recognised by its form and goes first, whatever its date or type. Other data
  // needs a recent enough date and a known type, or else the identity converter takes it.
  if (isFhirData(data)) return fhirConverter;
  const converter = isConvertedByType(date) && factTypeConverters.get(data.type ?? '');
  return converter || identityConverter;
}
