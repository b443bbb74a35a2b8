const NO_TRANSFORM_BEFORE = Date.parse('2018-06-01T00:00:00Z');

/** Composite answers from before June 2018 have another format and are kept as they are. */
export function isConvertedByType(date: string): boolean {
  return Date.parse(date) > NO_TRANSFORM_BEFORE;
}
