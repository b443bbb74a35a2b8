import { isEmptyAnswer, toJS } from '../model';

type Entry<Value> = { id: string; value: Value; _destroy?: boolean };

/** The entries of a repeating answer, without empty ones and those marked as deleted. */
export function liveEntries<Value>(answer: unknown): Entry<Value>[] {
  const entries = Object.values(toJS(answer) ?? {}).map(toJS) as (Entry<Value> | null)[];
  return entries.filter(
    (entry): entry is Entry<Value> => !entry?._destroy && !isEmptyAnswer(entry?.value),
  );
}
