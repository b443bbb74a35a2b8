/** Returns a deep copy without nulls. FHIR has none, but some servers write them for absent values. */
export function withoutNulls<Json>(value: Json): Json {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value))
    return value.filter((entry) => entry !== null).map(withoutNulls) as Json;
  const copy = {} as Json & object;
  for (const key in value) {
    if (value[key] !== null && key !== '__proto__') copy[key] = withoutNulls(value[key]);
  }
  return copy;
}
