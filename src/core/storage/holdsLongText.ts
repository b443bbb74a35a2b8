/**
 * Returns whether a text in the JSON value, such as a photo, has at least the given length.
 * `JSON.stringify` would copy the text to find out, which takes a phone a third of a second.
 */
export function holdsLongText(value: unknown, length: number): boolean {
  if (typeof value === 'string') return value.length >= length;
  return (
    typeof value === 'object' &&
    value !== null &&
    Object.values(value).some((member) => holdsLongText(member, length))
  );
}
