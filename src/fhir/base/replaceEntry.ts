/**
 * Returns a copy with the changed entry in the place of the one that a form shows, or appended.
 * When `change` returns undefined, the entry is removed. The other entries stay.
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
