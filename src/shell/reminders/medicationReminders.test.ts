/*
 * Runs the medicine reminders end to end on a rendered app with a played native shell and a faked
 * backend. Actions go through the store to the sagas, which take free notification ids and write
 * them to storage; the tests then read back the pending notifications and the stored ids. The
 * shell is removed after each test, but the id counter in `medicationReminders` lives on, so the
 * exact ids in the first test hold just because it runs first.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { shellActions } from '@/core/appState';
import { nativeBridge } from '@/core/native';
import { clearUserData } from '@/core/session';
import { renderScreen } from '@/testing';
import { playNativeShell } from '@/testing/nativeShellDouble';
import {
  cancelAllReminders,
  cancelForResourceUri,
  scheduleForResource,
  scheduleNotificationsOnLogin,
  scheduleSnooze,
} from '.';
import { scheduleMedicationReminders, scheduleRemindersOnLogin } from './medicationReminders';

afterEach(() => globalThis.nativeShell?.remove());

const pending = async () =>
  (await nativeBridge.getPlugin('LocalNotifications').getPending()).notifications;
/**
 * Yields null without an entry and an empty text for an entry without ids; the tests tell the two
 * apart.
 */
const storedIds = async (id: string) =>
  (await nativeBridge.getPlugin('Storage').get({ key: `reminder-ids-MedicationRequest-${id}` }))
    .value;

const medication = (id: string, text?: string) => ({
  resourceType: 'MedicationRequest',
  id,
  medicationCodeableConcept: { text },
  subject: { reference: 'Patient/p1', display: 'Robin' },
  basedOn: [{ reference: 'CarePlan/c1' }],
});

const evening = new Date(2099, 0, 5, 20, 5);

async function startNativeApp() {
  const app = await renderScreen(null);
  return { ...app, shell: playNativeShell() };
}

test('a sign-in schedules all valid medication timings, and cancels stopped medications', async () => {
  const { store, backend } = await startNativeApp();
  await nativeBridge
    .getPlugin('Storage')
    .set({ key: 'reminder-ids-MedicationRequest-old', value: '0,1' });
  // The index becomes the id: 0 and 1 belong to the stopped medicine stored above, while 2 is a
  // snoozed reminder that no entry lists.
  await nativeBridge.getPlugin('LocalNotifications').schedule({
    notifications: ['Stopped', 'Stopped', 'Snoozed'].map((title, id) => ({ id, title, body: '' })),
  });
  const repeat = {
    boundsPeriod: { start: evening.toISOString() },
    duration: 100,
    durationUnit: 'd',
    period: 1,
    periodUnit: 'd',
  };
  // The unknown unit `moon` makes the first timing invalid; the second must still be scheduled.
  const body = {
    results: { 'MedicationRequest/a': [{ repeat: { ...repeat, periodUnit: 'moon' } }, { repeat }] },
    resources: { 'MedicationRequest/a': medication('a', 'Amoxicillin') },
  };
  backend.faults([{ path: 'calendar/reminders', body }]);

  store.dispatch(
    shellActions.profileFetched({
      profiles: ['p1', 'p2'].map((id) => ({ resourceType: 'Patient', id })),
    }),
  );
  store.dispatch(scheduleNotificationsOnLogin());

  // The ids are stored after scheduling, so this wait covers both. The 100 daily dates reuse 0 and
  // 1, which the stopped medicine freed, skip 2 of the snoozed one, run on from 3 to 99, and pass
  // over 100 to 106, reserved for the daily reminder, to end at 107.
  await expect.poll(() => storedIds('a'), { timeout: 10_000 }).toMatch(/^0,1,3,.*,99,107$/);
  expect(await storedIds('old')).toBeNull();
  expect(backend.requests().find(({ path }) => path.endsWith('reminders'))?.query).toEqual({
    subject: ['Patient/p1', 'Patient/p2'],
  });
  // Index 0 is still the snoozed reminder, which a sign-in leaves alone.
  expect((await pending())[1]).toEqual({
    id: 0,
    title: '8:05 pm Amoxicillin reminder',
    body: 'Tap to track this information for Robin',
    schedule: { at: evening },
    extra: { carePlanId: 'c1', patientId: 'p1' },
    sound: 'default',
  });

  await cancelAllReminders();
  expect([await pending(), await storedIds('a')]).toEqual([[], null]);
});

test.each([
  { name: 'a failed request', fault: { status: 500 } },
  { name: 'a reply without schedules', fault: { body: {} } },
  {
    name: 'a reply that arrives after a sign-out',
    fault: {
      delayMs: 300,
      body: {
        results: { 'MedicationRequest/b': [{ event: [evening.toISOString()] }] },
        resources: { 'MedicationRequest/b': medication('b', 'Zinc') },
      },
    },
    meanwhile: clearUserData,
  },
])('$name changes no reminder', async ({ fault, meanwhile }) => {
  const { store, backend } = await startNativeApp();
  await scheduleMedicationReminders({ dates: [evening], resource: medication('a', 'Iron') });
  backend.faults([{ path: 'calendar/reminders', ...fault }]);
  store.dispatch(
    shellActions.profileFetched({ profiles: [{ resourceType: 'Patient', id: 'p1' }] }),
  );

  // Running the saga directly gives a promise to wait for. It begins watching for a sign-out
  // before the request leaves, so `clearUserData` is called during the 300 ms delay.
  const run = store.runSaga(scheduleRemindersOnLogin).toPromise();
  await meanwhile?.();
  await run;
  // Without this check, a saga that stopped before the request would pass too.
  expect(backend.requests().filter(({ path }) => path.endsWith('reminders'))).toHaveLength(1);
  expect((await pending()).map(({ title }) => title)).toEqual(['8:05 pm Iron reminder']);
});

test('scheduling or cancelling reminders for one medication leaves the others unchanged', async () => {
  const { store, shell } = await startNativeApp();
  const expectTitles = (...titles: string[]) =>
    vi.waitFor(async () => expect((await pending()).map(({ title }) => title)).toEqual(titles));

  store.dispatch(scheduleForResource([evening], medication('a', 'Iron')));
  store.dispatch(scheduleForResource([evening], medication('b', 'Zinc')));
  await expectTitles('8:05 pm Iron reminder', '8:05 pm Zinc reminder');

  shell.calls.length = 0;
  store.dispatch(scheduleForResource([], medication('a', 'Iron')));
  // Empty rather than null: scheduling no dates still writes an entry.
  await expect.poll(() => storedIds('a')).toBe('');
  await expectTitles('8:05 pm Zinc reminder');
  expect(shell.calls.map(({ method }) => method)).not.toContain('requestPermissions');

  store.dispatch(cancelForResourceUri('MedicationRequest/b'));
  // The patient has no name and a snooze carries no medicine, hence the fallback words in title
  // and body.
  store.dispatch(scheduleSnooze(evening, { resourceType: 'Patient', id: 'p1' }, 'c1'));
  await expectTitles('8:05 pm medication reminder');
  expect((await pending())[0]?.body).toBe('Tap to track this information for your child');
});
