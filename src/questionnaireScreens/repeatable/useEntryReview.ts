import { useState } from 'react';
import type { FieldPath } from '@/core/forms';
import { useAppDispatch } from '@/core/store';
import { touchAnswer } from '../slice/qnrActions';
import { type AnswerEntry, isNewEntry } from './useAnswerList';

const none: ReadonlySet<string> = new Set();

/**
 * Tracks which earlier answers of a repeating question the person has confirmed, changed or
 * removed. When this is done for all of them, the question itself is marked as confirmed.
 */
export function useEntryReview(form: FieldPath, linkId: string, isOld: boolean) {
  const dispatch = useAppDispatch();
  const [seen, setSeen] = useState(none);

  const isWaiting = (entry: AnswerEntry) => isOld && !isNewEntry(entry) && !seen.has(entry.id);
  const confirmAll = () => dispatch(touchAnswer(form, linkId));
  return {
    isWaiting,
    confirmAll,
    /** Call this function when the person has confirmed, changed or removed an entry. */
    settle: ({ id }: AnswerEntry, entries: readonly AnswerEntry[]) => {
      setSeen(new Set([...seen, id]));
      if (isOld && !entries.some((other) => other.id !== id && isWaiting(other))) confirmAll();
    },
  };
}
