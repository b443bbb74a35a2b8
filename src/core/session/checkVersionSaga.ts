import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { shellActions } from '../appState';
import { versionApi } from '../endpoints';
import { type DeviceRecord, deviceInfo } from '../native';
import { performRequest, type RequestResult } from '../requests';
import { runtimeConfig } from '../settings';

/** Asks whether the installed version still works with the back end. Without an answer it does. */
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

/** "2.3.1 (45)" is release 2.3.1. */
function releaseOf(appVersion: string): string {
  return /\d*\.\d*(\.\d*)?/.exec(appVersion)?.[0] ?? appVersion;
}
