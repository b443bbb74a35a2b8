import { useState } from 'react';

/**
 * What was typed shows just as it was typed, for as long as the form holds the answer that was made
 * of it. An answer from elsewhere shows in its place.
 */
export function useTyped<Text>(answer: unknown) {
  const [entry, setEntry] = useState<{ text: Text; answer: unknown }>();
  const typed = entry && Object.is(entry.answer, answer) ? entry.text : undefined;
  return [typed, (text: Text, madeOfIt: unknown) => setEntry({ text, answer: madeOfIt })] as const;
}
