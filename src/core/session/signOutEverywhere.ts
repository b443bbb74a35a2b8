import { delay } from '@/fhir';
import { appLogger } from '@/vocabulary';
import { logOutAtIdentityService } from '../identity/logOutAtIdentityService';
import { deviceInfo, nativeBridge } from '../native';
import { cachePersistor } from '../query';
import { runtimeConfig } from '../settings';
import { getBaseUrl, getLoginUrl } from './baseUrl';
import { isSignInRecordKey } from './isSignInRecordKey';
import { pauseSignOut } from './pausedSignOut';
import { signOutMark } from './signOutMark';

type CleanUp = () => unknown;

const cleanUpDeadlineInMs = 3000;

const cleanUps = new Set<CleanUp>();

// Older web views lack BroadcastChannel, but they have no other tabs either.
const otherTabs = 'BroadcastChannel' in globalThis ? new BroadcastChannel('session') : undefined;

/**
 * What else must be done when the user's data leave the device, such as cancelling its reminders
 * or writing the store's last changes. Returns a function that unregisters it.
 */
export function onSignOut(cleanUp: CleanUp) {
  cleanUps.add(cleanUp);
  return () => cleanUps.delete(cleanUp);
}

/** Removes from the device what belongs to the user, and restarts the other tabs without it. */
export async function clearUserData(): Promise<void> {
  const records = Object.keys(localStorage).filter(isSignInRecordKey);
  for (const key of ['access_token', 'id_token', ...records]) localStorage.removeItem(key);
  sessionStorage.clear();
  signOutMark.renew();
  await Promise.all([...cleanUps, cachePersistor.purge].map(runCleanUp));
  otherTabs?.postMessage('signedOut');
}

/** Clears the device, then leaves the page through the identity service. */
export async function signOutEverywhere(returnTo: string): Promise<void> {
  await clearUserData();
  await leaveThroughIdentityService(returnTo);
}

/** Ends the session at the identity service, which then opens the given URL. */
export async function leaveThroughIdentityService(returnTo: string): Promise<void> {
  // Leaving now would end on the browser's error page. The native shell has the app on the device.
  if (!nativeBridge.isNative && !navigator.onLine) await pauseSignOut();
  const target = runtimeConfig.settings.FORCE_LOGOUT_REDIRECT || returnTo;
  try {
    await endIdentitySession(target);
    if (!nativeBridge.isNative) return;
  } catch (error) {
    appLogger.error(error, 'The sign-out at the identity service failed');
  }
  // The shell's scheme is for other apps to come back by; the page itself stays in its web view.
  window.location.assign(nativeBridge.isNative ? '/' : target);
}

/** Another tab would go on showing the user's data and sending the token. */
export function restartWhenOtherTabSignsOut(): void {
  otherTabs?.addEventListener('message', () => {
    sessionStorage.clear();
    window.location.replace(getBaseUrl());
  });
}

async function endIdentitySession(returnTo: string): Promise<void> {
  if (!nativeBridge.isNative) return logOutAtIdentityService(returnTo);

  const { platform } = await deviceInfo.Device.getInfo();
  if (platform === 'ios') return logOutAtIdentityService(getLoginUrl());
  await logOutAtIdentityService();
  return nativeBridge.inAppBrowser.open({ url: returnTo });
}

/** A storage that hangs must not keep the user from signing out. */
async function runCleanUp(cleanUp: CleanUp): Promise<void> {
  const rejectTooLate = async () => {
    await delay(cleanUpDeadlineInMs);
    throw new Error('No answer in time');
  };
  try {
    await Promise.race([cleanUp(), rejectTooLate()]);
  } catch (error) {
    appLogger.error(error, 'A part of the sign-out failed');
  }
}
