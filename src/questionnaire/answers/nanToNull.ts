const notFilledIn: readonly unknown[] = ['NaN', 'undefined', 'null'];

/** Older responses contain "NaN", "undefined" or "null" for missing parts of an answer. */
export function nanToNull<Text>(text: Text): Text | null {
  return notFilledIn.includes(text) ? null : text;
}
