import { DateTime } from 'luxon';
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { selectProfiles } from '@/core/appState';
import { calendarApi } from '@/core/endpoints';
import { nativeBridge } from '@/core/native';
import { performRequest, type RequestResult } from '@/core/requests';
import { watchForSignOut } from '@/core/session';
import {
  HumanName,
  MedicationRequest,
  type RawMedicationRequest,
  type RawPatient,
  type RawResource,
  type RawTiming,
  Reference,
} from '@/fhir';
import { NotificationPermission, reminderIds, setNotificationSettings } from '@/state';
import { appLogger, isJsonObject } from '@/vocabulary';
import { cancelRemindersExceptFor, cancelStoredReminders } from './cancelReminders';
import { computeReminderDates } from './computeReminderDates';
import { inTurn } from './inTurn';
import { storedReminderIds } from './storedReminderIds';

/** The keys of `results` and `resources` are references, such as "MedicationRequest/12". */
type ReminderSchedules = {
  results?: Record<string, RawTiming[]>;
  resources?: Record<string, RawMedicationRequest>;
};

type Reminder = { medication?: string; person?: string; carePlanId?: string; patientId?: string };

let nextId = 0;

export function* scheduleRemindersOnLogin(): SagaIterator<void> {
  const profiles: readonly RawResource[] | undefined = yield select(selectProfiles());
  if (!profiles?.length) return;
  const subject = profiles.flatMap((profile) => Reference.getReferenceUriString(profile) ?? []);
  const hasSignedOut = watchForSignOut();
  const request = calendarApi.fetchReminders({ subject });
  const { data, error }: RequestResult<ReminderSchedules> = yield call(
    performRequest,
    request.endpoint,
    request,
  );
  if (error) return appLogger.error(error, 'Failed to fetch reminder schedules');
  // Without `results` nobody can tell which medicines were stopped.
  if (hasSignedOut() || !isJsonObject(data?.results)) return;
  try {
    yield call(followSchedules, data.results, data.resources ?? {});
  } catch (error) {
    yield* storeRefusal();
    throw error;
  }
}

/** Stores that the device refuses notifications, so that the app notices when it allows them. */
function* storeRefusal(): SagaIterator<void> {
  const { granted } = yield call(nativeBridge.getPlugin('LocalNotifications').checkPermission);
  if (!granted) yield put(setNotificationSettings({ permission: NotificationPermission.Denied }));
}

/** Replaces all reminders for medicines. Those that `schedules` no longer holds were stopped. */
async function followSchedules(
  schedules: Record<string, RawTiming[]>,
  resources: Record<string, RawMedicationRequest>,
): Promise<void> {
  await Promise.all([
    cancelRemindersExceptFor(Object.keys(schedules)),
    ...Object.entries(schedules).map(async ([reference, timings]) => {
      const resource = resources[reference];
      if (!resource) return;
      await scheduleMedicationReminders({ dates: timings.flatMap(datesOf), resource });
    }),
  ]);
}

/** Returns an empty array for an invalid timing, so that the others are still scheduled. */
function datesOf(timing: RawTiming): Date[] {
  try {
    return computeReminderDates(timing);
  } catch (error) {
    appLogger.error(error, 'Skipped a reminder schedule');
    return [];
  }
}

/** Schedules reminders for a resource in place of its earlier ones. */
export async function scheduleMedicationReminders({
  dates,
  resource,
}: {
  dates: readonly Date[];
  resource: RawMedicationRequest;
}): Promise<void> {
  const resourceUri = Reference.getReferenceUriString(resource);
  if (!nativeBridge.isNative || !resourceUri) return;
  const { display, subject, basedOnCarePlan } = new MedicationRequest(resource);

  await inTurn(async () => {
    await cancelStoredReminders(resourceUri);
    const ids = await schedule(dates, {
      medication: display,
      person: subject?.display,
      carePlanId: Reference.getReferenceId(basedOnCarePlan),
      patientId: Reference.getReferenceId(subject),
    });
    await storedReminderIds.write(resourceUri, ids);
  });
}

export async function scheduleSnoozedReminder({
  date,
  patient,
  carePlanId,
}: {
  date: Date;
  patient: RawPatient;
  carePlanId: string;
}): Promise<void> {
  if (!nativeBridge.isNative) return;
  const person = HumanName.getDisplay(patient.name);
  await inTurn(() => schedule([date], { person, carePlanId, patientId: patient.id }));
}

async function schedule(dates: readonly Date[], reminder: Reminder): Promise<string[]> {
  // Even for an empty array, the plugin would ask for the permission to show notifications.
  if (dates.length === 0) return [];
  const { medication, person, carePlanId, patientId } = reminder;
  const takenIds = await readTakenIds();
  const notifications = dates.map((at) => ({
    id: takeId(takenIds),
    title: `${formatTime(at)} ${medication || 'medication'} reminder`,
    body: `Tap to track this information for ${person || 'your child'}`,
    schedule: { at },
    extra: { carePlanId, patientId },
    sound: 'default',
  }));
  const { ids } = await nativeBridge.getPlugin('LocalNotifications').schedule({ notifications });
  return ids;
}

function formatTime(date: Date): string {
  return DateTime.fromJSDate(date).toFormat('h:mm a', { locale: 'en-US' }).toLowerCase();
}

/**
 * Returns the notification ids in use. `nextId` is 0 again after each start of the app, and a
 * second reminder with the same id would replace the first.
 */
async function readTakenIds(): Promise<Set<number>> {
  const { notifications } = await nativeBridge.getPlugin('LocalNotifications').getPending();
  const stored = await storedReminderIds.readAll();
  return new Set([...reminderIds, ...notifications.map(({ id }) => id), ...stored].map(Number));
}

function takeId(takenIds: Set<number>): number {
  while (takenIds.has(nextId)) nextId += 1;
  return nextId++;
}
