import { useEffect } from 'react';
import { appLogger } from '@/vocabulary';

/**
 * Rendered for an unknown input type. Without it the question would look as if it needed no answer.
 */
export function UnsupportedInput({ type }: { type: string }) {
  useEffect(() => appLogger.error(`No input for questions of the type "${type}"`), [type]);
  return `Unknown input type ${type}`;
}
