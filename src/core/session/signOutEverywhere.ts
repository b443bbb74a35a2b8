import { appLogger } from '@/vocabulary';
import { shellActions } from '../appState';
import { logOutAtIdentityService } from '../identity/logOutAtIdentityService';
import { deviceInfo, nativeBridge } from '../native';
import { cachePersistor } from '../query';
import { waitWithLimit } from '../requests/startTimeLimit';
import { runtimeConfig } from '../settings';
import type { AppStore } from '../store';
import { getBaseUrl, getLoginUrl } from './baseUrl';
import { clearUserStorage } from './clearUserStorage';
import { startLeaving } from './leavingForSignOut';
import { pauseSignOut } from './pausedSignOut';
import { signOutMark } from './signOutMark';

type CleanUp = () => unknown;

const cleanUpDeadlineInMs = 3000;

const cleanUps = new Set<CleanUp>();

// Older web views lack BroadcastChannel, but they have no other tabs either.
const otherTabs = 'BroadcastChannel' in globalThis ? new BroadcastChannel('session') : undefined;
const restartOtherTabs = () => otherTabs?.postMessage('signedOut');

/**
 * Registers a function that runs when the user's data is removed from the device, for example to
 * cancel reminders. Returns a function that unregisters it.
 */
export function onSignOut(cleanUp: CleanUp) {
  cleanUps.add(cleanUp);
  return () => cleanUps.delete(cleanUp);
}

/** Removes the user's data from the device, and makes the other tabs restart without it. */
export async function clearUserData(): Promise<void> {
  clearUserStorage();
  signOutMark.renew();
  // Restart the other tabs even if the user closes this page during the clean-up.
  window.addEventListener('pagehide', restartOtherTabs);
  await Promise.all([...cleanUps, cachePersistor.purge].map(runCleanUp));
  window.removeEventListener('pagehide', restartOtherTabs);
  restartOtherTabs();
}

/** Removes the user's data from the device, then ends the session at the identity service. */
export async function signOutEverywhere(returnTo: string): Promise<void> {
  await clearUserData();
  await leaveThroughIdentityService(returnTo);
}

/** Ends the session at the identity service, which then opens the given URL. */
export async function leaveThroughIdentityService(returnTo: string): Promise<void> {
  // Offline, a browser would show its error page. The native shell loads the app from the device.
  if (!nativeBridge.isNative && !navigator.onLine) await pauseSignOut();
  startLeaving();
  const target = runtimeConfig.settings.FORCE_LOGOUT_REDIRECT || returnTo;
  try {
    await endIdentitySession(target);
    if (!nativeBridge.isNative) return;
  } catch (error) {
    appLogger.error(error, 'The sign-out at the identity service failed');
  }
  // The app's page cannot open the app's own URL scheme, so the native shell opens "/" instead.
  window.location.assign(nativeBridge.isNative ? '/' : target);
}

/** Without a restart, this tab would still show the user's data and send the old token. */
export function restartWhenOtherTabSignsOut({ dispatch }: Pick<AppStore, 'dispatch'>): void {
  otherTabs?.addEventListener('message', () => {
    sessionStorage.clear();
    // The new page may take a while to load. Until then, this one must not show the user's answers.
    dispatch(shellActions.userSignedOut());
    startLeaving();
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

/** Runs a clean-up with a time limit, so that a storage that hangs cannot block the sign-out. */
async function runCleanUp(cleanUp: CleanUp): Promise<void> {
  try {
    await waitWithLimit(cleanUp(), cleanUpDeadlineInMs);
  } catch (error) {
    appLogger.error(error, 'A part of the sign-out failed');
  }
}
