import type { RawValues } from '@/fhir';
import type { AnswerKind } from './answerKind';

/** An answer whose value is the same in the form and in the response. */
export function unchanged(field: keyof RawValues, isShown: AnswerKind['isShown']): AnswerKind {
  return {
    toFhir: (value: unknown) => (value ? { [field]: value } : null),
    fromFhir: (answer) => answer[field] ?? null,
    isShown,
  };
}
