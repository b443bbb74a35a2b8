/** A North American number: 1 (234) 567-8901 */
export const TessikTelephoneRegex =
  /^[01]?[-. ]?(?:[2-9]\d{2}|\([2-9]\d{2}\))[-. ]?\d{3}[-. ]?\d{4}$/;

/**
 * Null and undefined become text without digits, so the result is false for them.
 */
export function isValidTessikPhoneNumber(text: string | null | undefined): boolean {
  return TessikTelephoneRegex.test(text ?? '');
}
