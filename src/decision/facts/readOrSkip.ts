import { factsLogger } from './factsLogger';

/** Broken data costs only itself: it is named in the log, never shown there. */
export function readOrSkip<T>(name: string, read: () => T | undefined): T[] {
  try {
    const value = read();
    return value === undefined ? [] : [value];
  } catch {
    factsLogger.warn(`Skipped what cannot be read: ${name}`);
    return [];
  }
}
