import type { Action } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { AUTH_LOGOUT } from '@/core/session';
import { takeEveryOf } from '@/core/store';
import { cancelAllReminders, cancelResourceReminders } from './cancelReminders';
import type {
  cancelForResourceUri,
  scheduleForResource,
  scheduleSnooze,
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
];
