/*
 * Turns the values of a Patient or RelatedPerson into questionnaire answers. A `ProfileMap` gives,
 * for a link id, the transform that knows which property holds the value and how to read it.
 * `buildStateAnswers` collects plain values for many questions, while the other functions wrap one
 * value as a FHIR answer and differ only in their default map.
 */
import type { RawAnswer, RawResource } from '@/fhir';
import { AnswerConverter } from '../answers';
import { isEmptyAnswer, type QuestionItem } from '../model';
import {
  PROFILE_QR_TO_PATIENT,
  PROFILE_QR_TO_RELATED_PERSON,
  type ProfileMap,
} from './profileQuestions';

export function buildQrAnswerInternal(
  question: QuestionItem,
  value: unknown,
  map: ProfileMap,
): RawAnswer[] | null | undefined {
  // Null and undefined come back unchanged, which keeps them distinct from the empty list returned
  // when conversion gives nothing.
  if (value === null || value === undefined) return value;
  // The general converter steps in when the link id has no transform, the transform has no
  // `toItemAnswer`, or that function returns null or undefined.
  const answer =
    map.get(question.linkId)?.toItemAnswer?.(value) ?? AnswerConverter.toFhir(question, value);
  return answer ? [answer] : [];
}

export function buildQrAnswer(question: QuestionItem, value: unknown, map = PROFILE_QR_TO_PATIENT) {
  return buildQrAnswerInternal(question, value, map);
}

export function buildRelatedPersonQrAnswer(
  question: QuestionItem,
  value: unknown,
  map = PROFILE_QR_TO_RELATED_PERSON,
) {
  return buildQrAnswerInternal(question, value, map);
}

/**
 * Returns the resource's values by link id. If a question with a value is shown only after a "yes"
 * to another question, the answer to that other question is set to true.
 */
export function buildStateAnswers(
  questions: { values(): Iterable<QuestionItem> },
  resource: RawResource,
  map: ProfileMap,
): Map<string, unknown> {
  const values = new Map<string, unknown>();
  for (const { linkId, enableWhen = [] } of questions.values()) {
    const transform = map.get(linkId);
    if (!transform) continue;
    const property: unknown = Reflect.get(resource, transform.path);
    // With `find`, an array is narrowed to its first matching entry, or undefined; without it,
    // `getValue` gets the whole array.
    const value = transform.getValue(
      Array.isArray(property) && transform.find ? property.find(transform.find) : property,
    );
    values.set(linkId, value);

    const [gate] = enableWhen;
    // With two or more conditions, or one that expects something other than true, the value does
    // not reveal a single "yes", so nothing is inferred.
    if (enableWhen.length === 1 && gate?.question && gate.answerBoolean && !isEmptyAnswer(value))
      values.set(gate.question, true);
  }
  return values;
}
