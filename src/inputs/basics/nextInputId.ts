let last = 0;

/**
 * Returns a new id for an entry that is added in a form. Ids of entries from a stored response
 * begin with "a".
 */
export function nextInputId(): string {
  last += 1;
  return `x${last}`;
}
