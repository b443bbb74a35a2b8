const notFilledIn: readonly unknown[] = ['NaN', 'undefined', 'null'];

/** Older responses name the missing parts of a date or a pair of numbers so. */
export function nanToNull<Text>(text: Text): Text | null {
  return notFilledIn.includes(text) ? null : text;
}
