import type { RawValues } from '@/fhir';
import type { AnswerKind } from './answerKind';

/** An answer that lies in the form just as it is stored. */
export function unchanged(field: keyof RawValues): AnswerKind {
  return {
    toFhir: (value: unknown) => (value ? { [field]: value } : null),
    fromFhir: (answer) => answer[field] ?? null,
  };
}
