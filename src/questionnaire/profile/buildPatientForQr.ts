import {
  CONTAINS_DEMOGRAPHICS_INFO_EXT_URL,
  type RawPatient,
  type RawQuestionnaire,
  type RawQuestionnaireResponse,
  type RawRelatedPerson,
} from '@/fhir';
import { buildState, Questionnaire } from '../engine';
import type { QuestionItem } from '../model';
import type { FieldTransform } from './fieldTransforms';
import {
  PROFILE_QR_TO_PATIENT,
  PROFILE_QR_TO_RELATED_PERSON,
  type ProfileMap,
} from './profileQuestions';
import { qrAnswersToFhir } from './qrAnswersToFhir';
import {
  combineQuestionnairePatientProperties,
  consolidatePatient,
  mergeKeys,
  type Properties,
  updatePatient,
} from './updatePatient';

/** The FHIR values of the answered questions, in the order of the questionnaire. */
function answeredQuestions(response: RawQuestionnaireResponse, { questions }: Questionnaire) {
  // Collects the answers in `readAnswers`, which is called only for answers of the response. The
  // result of `buildState` also contains initial answers.
  const held = new Map<QuestionItem, unknown[] | null | undefined>();
  buildState(questions, response, {
    readAnswers: (question, answers) => {
      held.set(question, qrAnswersToFhir(question, answers));
    },
  });
  return [...questions.values()]
    .filter((question) => held.has(question))
    .map((question) => ({ question, values: held.get(question) }));
}

/** Returns the entries of an array property from which the question is pre-filled. */
function shownEntries(
  entries: unknown,
  { find, shown }: FieldTransform,
  question: QuestionItem,
): unknown[] {
  if (!Array.isArray(entries)) return [];
  return find ? [entries.find(find)] : (shown?.(entries, question) ?? []);
}

/**
 * Removes the `shown` entries, which pre-filled a question, and inserts the replacements where the
 * first of them was. If nothing was shown, appends the replacements.
 */
function replaceShown(entries: unknown[], shown: unknown[], replacements: unknown[]): unknown[] {
  const position = entries.findIndex((entry) => shown.includes(entry));
  const kept = entries.filter((entry) => !shown.includes(entry));
  kept.splice(position < 0 ? kept.length : position, 0, ...replacements);
  return kept;
}

function applyResponse<Person extends Properties>(
  response: RawQuestionnaireResponse,
  questionnaire: RawQuestionnaire,
  person: Person,
  map: ProfileMap,
): Person {
  let updated = { ...person };
  for (const { question, values } of answeredQuestions(
    response,
    new Questionnaire(questionnaire),
  )) {
    const transform = map.get(question.linkId);
    if (!transform) continue;
    const { path } = transform;
    const updates = consolidatePatient(
      combineQuestionnairePatientProperties({}, transform, values),
    );
    const [entries, replacements] = [updated[path], updates[path]];
    if (Array.isArray(entries) && Array.isArray(replacements) && !mergeKeys.has(path)) {
      updates[path] = replaceShown(
        entries,
        shownEntries(person[path], transform, question),
        replacements,
      );
    }
    updated = updatePatient(updated, updates);
  }
  return updated;
}

/** Returns a copy of the patient with the response's answers and otherwise unchanged. */
export function buildPatientForQr(
  response: RawQuestionnaireResponse,
  questionnaire: RawQuestionnaire,
  patient: RawPatient,
): RawPatient {
  return updatePatient(applyResponse(response, questionnaire, patient, PROFILE_QR_TO_PATIENT), {
    extension: [{ url: CONTAINS_DEMOGRAPHICS_INFO_EXT_URL, valueBoolean: true }],
  });
}

export function buildRelatedPersonForQr(
  response: RawQuestionnaireResponse,
  questionnaire: RawQuestionnaire,
  relatedPerson: RawRelatedPerson,
): RawRelatedPerson {
  return applyResponse(response, questionnaire, relatedPerson, PROFILE_QR_TO_RELATED_PERSON);
}
