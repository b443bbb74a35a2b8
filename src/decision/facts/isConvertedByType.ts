const NO_TRANSFORM_BEFORE = Date.parse('2018-06-01T00:00:00Z');

/**
 * Whether an answer of this date is converted by the type of its question. Composite answers from
 * before June 2018 have another format and are kept as they are.
 */
export function isConvertedByType(date: string): boolean {
  return Date.parse(date) > NO_TRANSFORM_BEFORE;
}
