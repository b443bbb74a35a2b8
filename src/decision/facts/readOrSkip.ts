import { factsLogger } from './factsLogger';

/**
 * Returns the value in an array, or an empty array if `read` throws. The log names the skipped data
 * but does not contain it.
 */
export function readOrSkip<T>(name: string, read: () => T | undefined): T[] {
  try {
    const value = read();
    return value === undefined ? [] : [value];
  } catch {
    factsLogger.warn(`Skipped what cannot be read: ${name}`);
    return [];
  }
}
