import { newId } from '@/vocabulary';
import { readLocalStorage, writeLocalStorage } from '../storage';

const longestPauseInSeconds = 900;

/** The session of an event that happens now; a longer pause between two events ends it. */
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
