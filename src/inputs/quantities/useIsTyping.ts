import { useEffect, useState } from 'react';
import { afterPress } from '@/core/forms';

/**
 * Whether the user is still typing the answer to one of the questions. Moving between the fields of
 * one question, such as feet and inches, does not end the typing.
 */
export function useIsTyping(linkIds: readonly string[]): boolean {
  const [isTyping, setIsTyping] = useState(false);

  useEffect(() => {
    const questionOf = (target: EventTarget | null) =>
      target instanceof HTMLInputElement
        ? linkIds.find((id) => document.getElementById(`${id}-noFocus`)?.contains(target))
        : undefined;

    const begin = ({ target }: Event) => {
      if (questionOf(target)) setIsTyping(true);
    };
    const end = ({ target, relatedTarget }: FocusEvent) => {
      const question = questionOf(target);
      // Like the field's last change, which the form gets only after the press.
      if (question && question !== questionOf(relatedTarget)) afterPress(() => setIsTyping(false));
    };
    document.addEventListener('input', begin);
    document.addEventListener('focusout', end);
    return () => {
      document.removeEventListener('input', begin);
      document.removeEventListener('focusout', end);
    };
  }, [linkIds]);

  return isTyping;
}
