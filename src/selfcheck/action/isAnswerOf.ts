import type { RawReference } from '@/fhir';
import type { FactRecord } from '@/state';

/** Whether the fact comes from the response with this reference. */
export function isAnswerOf(
  { questionnaireResponse }: FactRecord,
  responseReference: string,
): boolean {
  return (questionnaireResponse as RawReference | undefined)?.reference === responseReference;
}
