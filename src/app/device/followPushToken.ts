import { selectQueryCacheRestored } from '@/core/appState';
import { deviceInfo, nativeBridge } from '@/core/native';
import { type AppStore, waitForSelector } from '@/core/store';
import { selectAllowsPush, setDeviceToken } from '@/state';

/**
 * Registers the device again with each new push token, because the back end's messages to the old
 * one no longer arrive. A token may also have changed while the app was closed.
 */
export async function followPushToken({ dispatch, getState, runSaga }: AppStore): Promise<void> {
  // The registration contains the id of the device.
  await deviceInfo.deviceInfoPromise.catch(() => undefined);
  // The stored state would replace a token that came before it.
  await runSaga(waitForSelector, selectQueryCacheRestored()).toPromise();
  nativeBridge.pushToken.onToken((token) => {
    // A device whose user has switched push notifications off must not receive them again.
    if (selectAllowsPush(getState())) dispatch(setDeviceToken(token));
  });
  if (selectAllowsPush(getState())) await nativeBridge.pushToken.reportToken();
}
