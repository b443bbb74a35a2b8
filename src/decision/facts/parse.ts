import type { RawAnswer } from '@/fhir';
import type { FactValue } from './fact';
import { factTypeConverters } from './factTypeConverters';
import { fhirConverter, isFhirAnswer } from './fhirConverter';
import { isConvertedByType } from './isConvertedByType';

/**
 * Converts answers to the data of a fact: by the type of the question, or by the FHIR types of the
 * values. Answers without either are returned unchanged.
 */
export function parse(
  type: string | undefined,
  answers: readonly RawAnswer[] | null | undefined,
  date = new Date().toISOString(),
): FactValue | unknown[] | null {
  if (!answers) return null;

  const converter = factTypeConverters.get(type ?? '');
  if (converter && isConvertedByType(date)) return answers.map(converter.in);
  if (!answers.every(isFhirAnswer)) return [...answers];

  const values = answers.map(fhirConverter.in);
  return values.length === 1 ? (values[0] as FactValue) : { value: values, type: 'Array' };
}
