/**
 * Puts the changed entry in the place of the one that a field shows, or adds it. Nothing means that
 * the field was emptied. The other entries stay.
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
