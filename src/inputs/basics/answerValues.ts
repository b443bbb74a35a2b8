/*
 * Collects the bare values of a repeating question's entries, as an array or an Immutable `List`.
 */
import { get, List } from 'immutable';
import { flexibleForEach, type KeyedValues } from '@/questionnaire/model';

type Entries = KeyedValues<unknown> | null | undefined;

/** Returns the values of a repeating question's entries `{ id, value }`, without the empty ones. */
export function answerValuesToArray(entries: Entries): unknown[] | undefined {
  // Missing entries give undefined, while entries that are all empty give an empty array.
  if (!entries) return undefined;
  const values: unknown[] = [];
  flexibleForEach(entries, (entry) => {
    const value = entry && get(entry as { value?: unknown }, 'value', undefined);
    // Only undefined and null count as empty, so 0, false and '' are kept.
    if (value !== undefined && value !== null) values.push(value);
  });
  return values;
}

export function answerValuesToList(entries: Entries): List<unknown> | undefined {
  const values = answerValuesToArray(entries);
  return values && List(values);
}
