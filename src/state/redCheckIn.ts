import { accountHash } from '@/core/session';
import { runtimeConfig } from '@/core/settings';
import { readLocalStorage, writeLocalStorage } from '@/core/storage';
import { selfCheckConstants, TrelvoWorkStatusCode } from '@/vocabulary';
import type { CovidAppState, RedCheckIn } from './covidAppState';

/**
 * Returns the last status check-in on this device if it was red, and null if it was not. Undefined
 * if there was none since the last sign-out.
 */
export function redCheckInOf(slice: CovidAppState): RedCheckIn | null | undefined {
  const { redCheckIn, audience, responseIndex, lastStatusCheckInDateTime } = slice;
  if (redCheckIn !== undefined || !audience.includes(TrelvoWorkStatusCode.red)) return redCheckIn;
  // Older versions did not store the field.
  return responseIndex[selfCheckConstants.STATUS_CHECK_IN_ACTION_ID]?.find(
    ({ date, incognito }) => date === lastStatusCheckInDateTime && !incognito,
  );
}

const keyPrefix = 'redCheckIn-';

/** Whether a local storage key belongs to a red check-in that waits for its account. */
export const isKeptRedCheckInKey = (key: string) => key.startsWith(keyPrefix);

/**
 * Keeps a red status beyond the sign-out of its account, because the report of its check-in may be
 * lost. Without it, the next restore could show the account an older green status.
 */
export function keepRedCheckIn(slice: CovidAppState): void {
  const redCheckIn = redCheckInOf(slice);
  const hash = accountHash();
  // Without `PERSIST_CACHE` nothing may stay on the device.
  if (redCheckIn === undefined || !hash || !runtimeConfig.settings.PERSIST_CACHE) return;
  const isRed = slice.audience.includes(TrelvoWorkStatusCode.red);
  if (redCheckIn && isRed) writeLocalStorage(keyPrefix + hash, redCheckIn);
  else localStorage.removeItem(keyPrefix + hash);
}

/** Returns and removes the red check-in that was kept for the signed-in account. */
export function takeKeptRedCheckIn(): RedCheckIn | undefined {
  const key = keyPrefix + accountHash();
  const kept = readLocalStorage<RedCheckIn | undefined>(key, undefined);
  localStorage.removeItem(key);
  return kept;
}
