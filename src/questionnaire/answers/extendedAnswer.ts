import { EXTENDED_ANSWER_EXT_URL, Extension, type RawAnswer, type RawValues } from '@/fhir';

/** An answer with a readable string, and with the complete value in an extension. */
export function extendedAnswer(text: string, value: Partial<RawValues>): RawAnswer {
  return { valueString: text, extension: [{ url: EXTENDED_ANSWER_EXT_URL, ...value }] };
}

export function readExtended<T>(answer: RawAnswer): T | undefined {
  return Extension.getExtensionValue<T>(answer, EXTENDED_ANSWER_EXT_URL);
}
