type Wrapped = { value?: unknown; score?: unknown; code?: unknown };

/** What rules compare: the number of a quantity, the code of a coding, the score of a result. */
export function extractValue(value: unknown): unknown {
  if (value === null) return undefined;
  if (typeof value !== 'object') return value;
  if (Array.isArray(value)) return value.length === 1 ? extractValue(value[0]) : value;

  const { value: inner, score, code } = value as Wrapped;
  if (inner !== undefined) return extractValue(inner);
  return score ?? (code || value);
}
