import { useEffect, useRef } from 'react';
import type { DateTimeAnswer } from '@/questionnaire/answers';

// Compares the time objects by identity. A user who picks the default's time again creates a new
// object, so that the answer counts as changed.
// Of two empty answers, the one that the user has emptied has a date of null.
const isSame = (one: DateTimeAnswer, other: DateTimeAnswer) =>
  one.date === other.date && one.time === other.time;

/**
 * Sets the answer to the default, and again whenever the default changes, until the user changes
 * the answer.
 */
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
