import { appLogger } from '@/vocabulary';
import { nativeBridge } from '../native';
import { cachePersistor } from '../query';
import { runtimeConfig } from '../settings';

type CleanUp = () => unknown;

const cleanUps = new Set<CleanUp>();

/**
 * What else must be done before the page is left, such as cancelling the device's reminders or
 * writing the store's last changes. Returns how to take it back.
 */
export function onSignOut(cleanUp: CleanUp) {
  cleanUps.add(cleanUp);
  return () => cleanUps.delete(cleanUp);
}

/** Removes from the device what belongs to the user, and starts the app anew. */
export async function signOutEverywhere(returnTo: string): Promise<void> {
  localStorage.removeItem('access_token');
  localStorage.removeItem('id_token');
  sessionStorage.clear();
  await Promise.all([...cleanUps].map(runCleanUp));
  await cachePersistor.purge();
  leaveFor(runtimeConfig.settings.FORCE_LOGOUT_REDIRECT ?? returnTo);
}

async function runCleanUp(cleanUp: CleanUp) {
  try {
    await cleanUp();
  } catch (error) {
    appLogger.error(error, 'A part of the sign-out failed');
  }
}

function leaveFor(address: string) {
  // The shell's scheme is for other apps to come back by; the page itself stays in its web view.
  window.location.assign(nativeBridge.isNative ? '/' : address);
}
