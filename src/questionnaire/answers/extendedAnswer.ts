import { EXTENDED_ANSWER_EXT_URL, Extension, type RawAnswer, type RawValues } from '@/fhir';

/** An answer that is a text for people to read, with the whole value beside it. */
export function extendedAnswer(text: string, value: Partial<RawValues>): RawAnswer {
  return { valueString: text, extension: [{ url: EXTENDED_ANSWER_EXT_URL, ...value }] };
}

export function readExtended<T>(answer: RawAnswer): T | undefined {
  return Extension.getExtensionValue<T>(answer, EXTENDED_ANSWER_EXT_URL);
}
