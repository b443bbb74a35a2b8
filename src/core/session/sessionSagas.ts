/*
 * Connects the session's actions with their effects outside the store: registering and
 * unregistering the device, syncing attributes after a sign-in, and ending the session.
 * `pollSessionExpiry` does not end a session itself but dispatches a logout, which `handleLogout`
 * picks up like any other. The device is unregistered first and `endSession` follows, since the
 * request still needs the stored token. Exceptions in the device sagas are logged and go no
 * further, so they cannot keep a logout from finishing.
 */
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select } from 'redux-saga/effects';
import { appLogger } from '@/vocabulary';
import { selectAuthToken, selectUserProfile, type UserProfile } from '../appState';
import { authApi, deviceApi } from '../endpoints';
import { intlSingleton } from '../language/intlSingleton';
import { type DeviceRecord, deviceInfo } from '../native';
import { authHeaders, performRequest, type RequestDescription } from '../requests';
import { takeLatestOf } from '../store';
import {
  AUTH_LOGOUT,
  AUTH_SUCCESS,
  type authSuccess,
  logout,
  REGISTER_DEVICE,
  type registerDevice,
  UNREGISTER_DEVICE,
  type unregisterDevice,
} from './authActions';
import { endSession, LogoutReason } from './endSession';
import { routeRequiresAuth } from './protectedRoutes';
import { selectIsAuthenticated } from './selectIsAuthenticated';
import { sessionExpiredMessage } from './sessionExpiredMessage';

/**
 * An expired token can go unnoticed for up to a minute: one that expires 90 s after a poll is
 * found at 120 s.
 */
const expiryPollInMs = 60_000;

/**
 * Returns an effect and sends nothing by itself, so callers must `yield` the result.
 */
const perform = (request: RequestDescription) => call(performRequest, request.endpoint, request);
const readDevice = () => deviceInfo.Device.getInfo();

function* handleLogout(): SagaIterator<void> {
  yield* takeLatestOf(AUTH_LOGOUT, function* (event: ReturnType<typeof logout>) {
    const { redirectAfterLogin, error, reason } = event;
    // Waits for the request to finish. In the other order, `endSession` could remove the token and
    // leave the page before the request is sent.
    yield* unregisterDeviceSaga();
    yield call(endSession, { redirectAfterLogin, error, reason });
  });
}

function* pollSessionExpiry(): SagaIterator<void> {
  while (true) {
    const token = yield select(selectAuthToken());
    // Needs a new selector each time, because a memoised one would not check the expiry again.
    const isAuthenticated: boolean = yield select(selectIsAuthenticated());
    // Without the check for a token, a page where nobody is signed in would dispatch a logout at
    // every poll.
    if (token && !isAuthenticated && routeRequiresAuth(window.location.pathname)) {
      const error = intlSingleton.formatMessage(sessionExpiredMessage);
      yield put(logout(true, error, LogoutReason.authExpired));
    }
    yield delay(expiryPollInMs);
  }
}

function* registerDeviceSaga(): SagaIterator<void> {
  yield* takeLatestOf(REGISTER_DEVICE, function* (event: ReturnType<typeof registerDevice>) {
    try {
      const { model, platform }: DeviceRecord = yield call(readDevice);
      yield perform(
        deviceApi.registerDevice({
          device_id: model,
          device_type: platform,
          device_token: event.deviceToken,
          user_id: event.auth0UserId,
        }),
      );
    } catch (error) {
      appLogger.info(error, 'Error registering device');
    }
  });
}

function* unregisterDeviceSaga(auth0UserId?: string): SagaIterator<void> {
  try {
    const { model }: DeviceRecord = yield call(readDevice);
    const profile: UserProfile = yield select(selectUserProfile());
    // `handleLogout` passes no id, so the profile's id applies. The `UNREGISTER_DEVICE` action can
    // bring its own.
    const userId = auth0UserId ?? profile.userId;
    if (model && userId) {
      yield perform({
        ...deviceApi.unregisterDevice(model, userId),
        // After a logout, the token is no longer in the store, only in local storage.
        headers: authHeaders(),
        noRedirectToLogin: true,
      });
    }
    // Also runs if the request was skipped because the model or the user id is missing, but not
    // after an exception.
    localStorage.removeItem('deviceToken');
  } catch (error) {
    appLogger.info(error, 'Error unregistering device');
  }
}

function* watchUnregisterDevice(): SagaIterator<void> {
  yield* takeLatestOf(UNREGISTER_DEVICE, ({ auth0UserId }: ReturnType<typeof unregisterDevice>) =>
    unregisterDeviceSaga(auth0UserId),
  );
}

function* syncAttributesOnSignIn(): SagaIterator<void> {
  yield* takeLatestOf(AUTH_SUCCESS, function* ({ accessToken }: ReturnType<typeof authSuccess>) {
    yield perform(authApi.syncAttributes(accessToken));
  });
}

/**
 * `session.test.ts` takes `pollSessionExpiry` from this list by its position, so keep it second.
 */
export const sessionSagas = [
  handleLogout,
  pollSessionExpiry,
  registerDeviceSaga,
  watchUnregisterDevice,
  syncAttributesOnSignIn,
];
