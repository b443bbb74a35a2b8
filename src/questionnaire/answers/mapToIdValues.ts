export type AnswerEntries = Readonly<Record<string, { id: string; value: unknown }>>;

/** Converts the values of a repeating answer to entries with the ids "a0", "a1" and so on. */
export function mapToIdValues(values: readonly unknown[] | null | undefined): AnswerEntries | null {
  if (!values?.length) return null;
  const entries = values.map((value, place) => ({ id: `a${place}`, value }));
  return Object.fromEntries(entries.map((entry) => [entry.id, entry]));
}
