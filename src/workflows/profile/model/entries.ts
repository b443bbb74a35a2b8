import { isDeepEqual } from '@/fhir';
import { mapToIdValues } from '@/questionnaire/answers';

/**
 * A list as a form holds it. When the entries of a Patient are loaded into the form, they get the
 * ids "a0", "a1" and so on. The ids are not saved.
 */
export type Entries<Value> = Readonly<Record<string, { id: string; value?: Value | null }>>;

export function toEntries<Value>(values: readonly Value[]): Entries<Value> {
  return (mapToIdValues(values) ?? {}) as Entries<Value>;
}

type ListField<Stored, Value> = {
  /** Whether the form's list holds the stored entry. */
  isShown: (stored: Stored) => boolean;
  read: (stored: Stored) => Value;
  /** Returns nothing for an emptied entry, which is then removed. */
  write: (value: Value, stored?: Stored) => Stored | undefined;
};

/**
 * Converts a form's list to the entries to store. An entry that the person did not change stays
 * exactly as stored.
 */
export function writeEntries<Stored, Value>(
  stored: readonly Stored[] = [],
  entries: Entries<Value> | null | undefined,
  { isShown, read, write }: ListField<Stored, Value>,
): Stored[] {
  const shown = stored.filter(isShown);
  const shownIds = Object.keys(toEntries(shown));
  const kept = stored.flatMap((entry) => {
    const id = shownIds[shown.indexOf(entry)];
    if (!id) return [entry];
    const value = entries?.[id]?.value;
    const written = value ? write(value, entry) : undefined;
    if (isDeepEqual(written, write(read(entry), entry))) return [entry];
    return written ? [written] : [];
  });
  const added = Object.values(entries ?? {})
    .filter(({ id }) => !shownIds.includes(id))
    .flatMap(({ value }) => (value && write(value)) ?? []);
  return [...kept, ...added];
}
