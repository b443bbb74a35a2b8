/**
 * Returns a deep copy without nulls. FHIR has none, but some servers write them for absent values.
 * The member named `untouched` holds JSON that is no FHIR, so it keeps its nulls.
 */
export function withoutNulls<Json>(value: Json, untouched?: string): Json {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    const entries = value.filter((entry) => entry !== null);
    return entries.map((entry) => withoutNulls(entry, untouched)) as Json;
  }
  const copy = {} as Json & object;
  for (const key in value) {
    if (value[key] === null || key === '__proto__') continue;
    copy[key] = key === untouched ? value[key] : withoutNulls(value[key], untouched);
  }
  return copy;
}
