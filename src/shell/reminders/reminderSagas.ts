import type { Action } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { selectProfiles } from '@/core/appState';
import { AUTH_LOGOUT, selectIsAuthenticated } from '@/core/session';
import { takeEveryOf, waitForSelector } from '@/core/store';
import { NotificationPermission, type setNotificationSettings } from '@/state';
import { cancelAllReminders, cancelResourceReminders } from './cancelReminders';
import {
  type cancelForResourceUri,
  type scheduleForResource,
  scheduleNotificationsOnLogin,
  type scheduleSnooze,
} from './notificationActions';

/** Imported on demand, to keep the date library and the FHIR classes out of the initial bundle. */
const loadScheduling = () => import('./medicationReminders');

/** Creates a saga that handles each action of a type with the function or saga from `load`. */
function watch<Event extends Action<string>>(
  type: Event['type'],
  load: () => Promise<(event: Event) => unknown>,
) {
  return function* watchReminderAction(): SagaIterator<void> {
    yield* takeEveryOf(type, function* (event: Event): SagaIterator<void> {
      yield call(yield call(load), event);
    });
  };
}

/** Repeats what a sign-in could not do while the device refused notifications. */
function* scheduleOncePermitted(): SagaIterator<void> {
  type Event = ReturnType<typeof setNotificationSettings>;
  yield* takeEveryOf('omv/setNotificationSettings', function* (event: Event): SagaIterator<void> {
    if (event.notificationSettings.permission !== NotificationPermission.Granted) return;
    if (!(yield select(selectIsAuthenticated()))) return;
    yield* waitForSelector(selectProfiles());
    yield put(scheduleNotificationsOnLogin());
  });
}

export const reminderSagas = [
  watch(AUTH_LOGOUT, async () => cancelAllReminders),
  watch<ReturnType<typeof cancelForResourceUri>>(
    'app/notifications/cancelForResourceUri',
    async () => cancelResourceReminders,
  ),
  watch<ReturnType<typeof scheduleForResource>>(
    'app/notifications/scheduleForResource',
    async () => (await loadScheduling()).scheduleMedicationReminders,
  ),
  watch(
    'app/notifications/scheduleNotificationsOnLogin',
    async () => (await loadScheduling()).scheduleRemindersOnLogin,
  ),
  watch<ReturnType<typeof scheduleSnooze>>(
    'app/notifications/scheduleSnooze',
    async () => (await loadScheduling()).scheduleSnoozedReminder,
  ),
  scheduleOncePermitted,
];
