import { useEffect, useRef } from 'react';
import type { DateTimeAnswer } from '@/questionnaire/answers';

// The same record of a time: who chooses the time of the default again makes it their own.
const isSame = (one: DateTimeAnswer, other: DateTimeAnswer) =>
  (one.date ?? null) === (other.date ?? null) && (one.time ?? null) === (other.time ?? null);

/** Gives a default and each later one, until the person has changed the answer. */
export function useFollowedDefault(
  answer: DateTimeAnswer,
  defaultVal: DateTimeAnswer | null | undefined,
  give: (answer: DateTimeAnswer) => void,
): void {
  const given = useRef<DateTimeAnswer>({});
  useEffect(() => {
    if (!defaultVal) return;
    const before = given.current;
    given.current = defaultVal;
    if (before !== defaultVal && isSame(answer, before)) give(defaultVal);
  });
}
