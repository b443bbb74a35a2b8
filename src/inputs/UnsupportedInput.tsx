import { useEffect } from 'react';
import { appLogger } from '@/vocabulary';

/** Shows for an unknown type, so that nobody takes it for a question that needs no input. */
export function UnsupportedInput({ type }: { type: string }) {
  useEffect(() => appLogger.error(`No input for questions of the type "${type}"`), [type]);
  return `Unknown input type ${type}`;
}
