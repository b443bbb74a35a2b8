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

/** The date arithmetic and the FHIR wrappers stay out of the first screen. */
const loadScheduling = () => import('./medicationReminders');

/** A watcher for the action type; `load` returns the function or saga that handles each action. */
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
