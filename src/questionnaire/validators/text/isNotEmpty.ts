/** False, 0 and an empty object count as answers. */
export function isNotEmpty(value: unknown): boolean {
  const isEmptyList = Array.isArray(value) && value.length === 0;
  return value !== null && value !== undefined && value !== '' && !isEmptyList;
}
