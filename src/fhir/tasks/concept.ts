/**
 * Builds codeable concepts with exactly one coding, whose display defaults to the text.
 */
export type Concept = { text: string; coding: [{ code: string; display: string }] };

export function concept(code: string, text: string, display = text): Concept {
  return { text, coding: [{ code, display }] };
}
