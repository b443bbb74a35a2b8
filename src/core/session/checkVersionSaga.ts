import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { shellActions } from '../appState';
import { versionApi } from '../endpoints';
import { type DeviceRecord, deviceInfo } from '../native';
import { performRequest, type RequestResult } from '../requests';
import { runtimeConfig } from '../settings';

/**
 * Asks the back end whether it still supports the installed version. If the request fails, the app
 * continues as if the version were supported.
 */
export function* checkVersionSaga({
  appName,
}: ReturnType<typeof shellActions.checkAppVersion>): SagaIterator<void> {
  const { appVersion, platform }: DeviceRecord = yield call(() => deviceInfo.Device.getInfo());
  if (!appVersion) return;
  const request = versionApi.isVersionSupported({
    appName,
    env: runtimeConfig.settings.ENVIRONMENT,
    platform,
    version: releaseOf(appVersion),
  });
  const { data }: RequestResult<{ supported?: boolean }> = yield call(
    performRequest,
    request.endpoint,
    request,
  );
  yield put(shellActions.setVersionSupported(data?.supported));
}

/** Removes the build number: "2.3.1 (45)" becomes "2.3.1". */
function releaseOf(appVersion: string): string {
  return /\d*\.\d*(\.\d*)?/.exec(appVersion)?.[0] ?? appVersion;
}
