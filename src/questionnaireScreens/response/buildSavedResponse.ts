/*
 * Turns the form's current state into the response to store. The engine builds the answers, the
 * merge lays them over the stored response, the save type sets the status, and the progress is
 * written last as an extension.
 */
import {
  Extension,
  PROGRESS_INTEGER_EXT_URL,
  QuestionnaireResponseStatus,
  type RawQuestionnaireResponse,
} from '@/fhir';
import {
  buildQuestionnaireResponse,
  percentComplete,
  type Questionnaire,
  type QuestionnaireState,
} from '@/questionnaire/engine';
import type { SaveType } from './saveType';

/** Replaces the answers of the stored response. Other fields and extensions of it are kept. */
export function mergeSavedResponse(
  stored: RawQuestionnaireResponse,
  { extension = [], ...built }: RawQuestionnaireResponse,
): RawQuestionnaireResponse {
  // Top-level fields of the built response win over the stored ones. `setExtension` works on
  // `merged` in place, so the array is copied first to keep added entries out of the stored
  // response.
  const merged = { ...stored, ...built, extension: [...(stored.extension ?? [])] };
  for (const change of extension) Extension.setExtension(merged, change);
  return merged;
}

export function applySaveStatus(
  response: RawQuestionnaireResponse,
  saveType: SaveType,
): RawQuestionnaireResponse {
  // Submitting alone sets `authored`. The other save types set the status to in-progress and leave
  // an existing `authored` as it is.
  return saveType === 'submit'
    ? {
        ...response,
        status: QuestionnaireResponseStatus.completed,
        authored: new Date().toISOString(),
      }
    : { ...response, status: QuestionnaireResponseStatus.in_progress };
}

/** The stored response with the answers that the form holds now. */
export function buildSavedResponse(
  stored: RawQuestionnaireResponse,
  questionnaire: Questionnaire,
  state: QuestionnaireState,
  saveType: SaveType,
): RawQuestionnaireResponse {
  const built = buildQuestionnaireResponse(questionnaire, state);
  const response = applySaveStatus(mergeSavedResponse(stored, built), saveType);
  return Extension.setExtension(response, {
    url: PROGRESS_INTEGER_EXT_URL,
    valueInteger: percentComplete(questionnaire, state),
  });
}
