const NO_TRANSFORM_BEFORE = Date.parse('2018-06-01T00:00:00Z');

/** Older responses hold the answers of composite questions in a form of their own. */
export function isConvertedByType(date: string): boolean {
  return Date.parse(date) > NO_TRANSFORM_BEFORE;
}
