/*
 * Builds a `Person` from the stored facts, lets it export them into the response, and passes on
 * just the `response` of that result.
 */
import { Person, type StoredFact } from '@/decision';
import type { RawQuestionnaire, RawQuestionnaireResponse } from '@/fhir';

export function prefillResponse(
  questionnaire: RawQuestionnaire,
  response: RawQuestionnaireResponse,
  facts: readonly StoredFact[],
  readResponse?: (reference: string) => RawQuestionnaireResponse | undefined,
): RawQuestionnaireResponse {
  return new Person(facts).exportToQnrResponse(questionnaire, response, readResponse).response;
}
