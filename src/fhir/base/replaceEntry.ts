/**
 * Returns a copy of `entries` in which `change` has replaced the entry that a form shows, the
 * first for which `isShown` is true. Without such an entry, the result of `change` is appended.
 * When `change` returns undefined, the entry is removed.
 */
export function replaceEntry<Entry extends object>(
  entries: readonly Entry[] | undefined = [],
  isShown: (entry: Entry) => boolean,
  change: (shown?: Entry) => Entry | undefined,
): Entry[] {
  const place = entries.findIndex(isShown);
  const changed = change(entries[place]);
  if (place < 0) return changed ? [...entries, changed] : [...entries];
  return entries.flatMap((entry, other) => (other === place ? (changed ?? []) : entry));
}
