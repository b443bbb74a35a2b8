import { useState } from 'react';

/**
 * Returns the text as the user typed it, such as "1,50" for the answer 1.5, and a function that
 * stores it with its answer. The text is undefined once the form holds any other answer.
 */
export function useTyped<Text>(answer: unknown) {
  const [entry, setEntry] = useState<{ text: Text; answer: unknown }>();
  const typed = entry && Object.is(entry.answer, answer) ? entry.text : undefined;
  return [typed, (text: Text, madeOfIt: unknown) => setEntry({ text, answer: madeOfIt })] as const;
}
