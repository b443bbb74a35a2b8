import { newId } from '@/vocabulary';
import { readLocalStorage, writeLocalStorage } from '../storage';

const longestPauseInSeconds = 900;

/**
 * Returns the session id for an event that happens now. A new session begins when the last event is
 * more than `longestPauseInSeconds` ago.
 */
export function continueAnalyticsSession(now = Date.now()): string {
  const seconds = Math.floor(now / 1000);
  const lastEvent = readLocalStorage<number | null>('sessionTimestamp', null);
  let sessionId = readLocalStorage<string | null>('sessionId', null);

  if (!lastEvent || !sessionId || seconds - lastEvent > longestPauseInSeconds) {
    sessionId = newId();
    writeLocalStorage('sessionId', sessionId);
  }
  writeLocalStorage('sessionTimestamp', seconds);
  return sessionId;
}
