export type AnswerEntries = Readonly<Record<string, { id: string; value: unknown }>>;

/** The entries of a repeating answer as they are read: "a0", "a1" and so on. */
export function mapToIdValues(values: readonly unknown[] | null | undefined): AnswerEntries | null {
  if (!values?.length) return null;
  const entries = values.map((value, place) => ({ id: `a${place}`, value }));
  return Object.fromEntries(entries.map((entry) => [entry.id, entry]));
}
