/*
 * Exercises restoring, claiming and profile keeping through the real hooks, against a test
 * backend. `signedIn` renders a small component that exposes the hooks, signs an account in, waits
 * for the plan and returns helpers bound to that render's store and backend. Tests then usually
 * set faults or local state, run a restore or a claim, and look at three places: the state slice,
 * the cached bundle read through `client`, and the requests that the backend received. Tests about
 * races delay one reply and act while the restore waits for it.
 */
import { act } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { deviceInfo } from '@/core/native';
import { extendQueryClient, queryClient } from '@/core/query';
import { useAppDispatch } from '@/core/store';
import {
  Identifier,
  QUESTIONNAIRE_FAMILY_EXT_URL,
  type RawPatient,
  RESPONSE_AUDIENCE_EXT_URL,
  Task,
} from '@/fhir';
import {
  addOrganizationRegistration,
  type CovidAppState,
  removeOrganizationRegistration,
  selectStatusDateTime,
} from '@/state';
import { renderScreen, type TestBackend } from '@/testing';
import { selfCheckConstants } from '@/vocabulary';
import { fetchProfileAsync, selectUserPatient, useClaimPatient, useRemoteUserData } from '.';

const client = extendQueryClient(queryClient);
const red = 'trelvo2:red';
const green = 'trelvo2:green';
/**
 * Negative hours give a time in the future, and fractions give minutes: `59 / 60` is 59 minutes
 * ago.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

/**
 * The family name doubles as the resource id, so a report can be recognised in `bundleIds()`.
 * Without `authored` the response has no date, and without `audience` its extension holds no tags.
 */
const reported = (family: string, authored?: string, audience?: string[]) => ({
  device: 'member-phone',
  resource: {
    resourceType: 'QuestionnaireResponse',
    id: family,
    authored,
    subject: { reference: 'Patient/member-own' },
    extension: [
      {
        url: QUESTIONNAIRE_FAMILY_EXT_URL,
        valueReference: { reference: `QuestionnaireFamily/${family}` },
      },
      { url: RESPONSE_AUDIENCE_EXT_URL, valueObject: { audience } },
    ],
  },
});

type Hooks = ReturnType<typeof useRemoteUserData> & ReturnType<typeof useClaimPatient>;

function Probe({ hooks }: { hooks: Hooks }) {
  // Each render copies the newest callbacks into the same object. Tests should call them as
  // `hooks.name`, because a function taken out of the object earlier would keep the values of an
  // older render.
  Object.assign(hooks, useClaimPatient(), useRemoteUserData(useAppDispatch(), 'VM-EV', undefined));
  return null;
}

type Options = {
  account?: string;
  state?: Partial<CovidAppState>;
  locale?: 'en' | 'fr';
  data?: Parameters<TestBackend['data']>[0];
};

/**
 * Signs in as `account`, with `data` on the backend, and passes the other options on to
 * `renderScreen`. Faults are set by the tests after this returns, so they don't affect the
 * requests made up to then.
 */
async function signedIn({ account = 'member', data = {}, ...options }: Options = {}) {
  const hooks = {} as Hooks;
  const { store, backend } = await renderScreen(<Probe hooks={hooks} />, {
    ...options,
    prepare(prepared) {
      prepared.data(data);
      localStorage.setItem('id_token', prepared.token(`${account}@velmora.example`));
    },
  });
  // The plan arrives asynchronously. Waiting for it here keeps a test's first call from racing
  // with that request.
  await vi.waitFor(() => expect(hooks.plandefinition).toBeDefined());
  return {
    hooks,
    backend,
    dispatch: store.dispatch,
    store,
    slice: () => store.getState().get('omv'),
    // Looks the callback up at the time of the call, so a second restore uses the hooks of the
    // latest render. `act` lets the state updates of the restore reach the component before the
    // test goes on.
    restore: (force?: boolean) => act(() => hooks.restoreRemoteUserData(undefined, force)),
    // Filters the requests anew on each call and returns a separate array, so an earlier result
    // doesn't grow when more requests are sent.
    sent: (method: string, path: string) =>
      backend.requests().filter((sent) => sent.method === method && sent.path.endsWith(path)),
  };
}

/**
 * Undefined while there is no bundle. The order matters to the tests: `buildProfileBundle` puts
 * the CarePlan at index 0 and the Patient at index 1, followed by the responses.
 */
const bundleIds = () => client.readBundleFragments()[0]?.entry?.map(({ resource }) => resource?.id);

afterEach(() => void vi.restoreAllMocks());

// The English check-in of 30 hours ago has to win although the app runs in French. The French
// self-assessment is older at 40 hours, one report has no date and one lies 500 hours in the
// future. The symptom tracker and the health profile are newer, but they don't count as
// self-checks.
test('a restore takes the date of the newest self-check in any language', async () => {
  const checkedAt = hoursAgo(30);
  const { restore, slice } = await signedIn({
    locale: 'fr',
    state: { province: 'VM-EV' },
    data: {
      responses: [
        reported('status-check-in-en', checkedAt),
        reported('self-assessment-fr', hoursAgo(40)),
        reported('self-assessment-en'),
        reported('check-in-en', hoursAgo(-500)),
        reported('symptom-tracker-fr', hoursAgo(1)),
        reported('health-profile-en', hoursAgo(2)),
      ],
    },
  });
  await restore();
  expect(slice()).toMatchObject({
    lastSelfCheckDateTime: checkedAt,
    skipRiskStatusOnboard: true,
    province: 'VM-EV',
    audience: expect.arrayContaining([green]),
    organizationRegistrations: [
      {
        organization: { display: 'Northgate Mining' },
        observations: expect.arrayContaining([expect.objectContaining({ id: 'member-shift' })]),
      },
      { organization: { display: 'Harbour Schools' }, observations: [] },
    ],
  });
});

// The report is three hours old. A red status from one hour ago is newer and stays, while one from
// ten hours ago gives way to green.
test.each([
  { deviceHoursAgo: 1, status: red },
  { deviceHoursAgo: 10, status: green },
])(
  'a restore of a 3 h old green status to a device that was red $deviceHoursAgo h ago sets $status',
  async ({ deviceHoursAgo, status }) => {
    const { restore, slice, sent } = await signedIn({
      state: { audience: ['everyone', red], lastSelfCheckDateTime: hoursAgo(deviceHoursAgo) },
    });
    await restore();
    // Comparing the whole filtered list also shows that the old status tag was removed, not just
    // that the new one was added.
    expect(slice().audience.filter((tag) => tag.startsWith('trelvo2:'))).toEqual([status]);
    // Waits because the request with the new tags may be sent only after the restore has resolved.
    await vi.waitFor(() =>
      expect(sent('POST', '/deviceInfo').at(-1)?.body).toMatchObject({
        audience: expect.arrayContaining([status]),
      }),
    );
  },
);

// The server's tags are green, and its newest self-assessment is two hours old.
test.each([
  { name: 'no check-in on the device', server: { hours: 60, tag: green }, wins: 'server' },
  {
    name: 'a newer, unreported green check-in on the device',
    device: { hours: 5, tag: green, assessed: 5 },
    server: { hours: 10, tag: red },
    wins: 'device',
  },
  {
    name: 'an older green check-in and a newer self-assessment on the device',
    device: { hours: 10, tag: green, assessed: 1 },
    server: { hours: 5, tag: red },
    wins: 'server',
  },
] as const)(
  'a restore with $name takes status and date from the $wins',
  async ({ device, server, wins }) => {
    // The times are computed once, since a second `hoursAgo` call could differ by a millisecond
    // and the last assertion compares exact strings.
    const times = { device: device && hoursAgo(device.hours), server: hoursAgo(server.hours) };
    // The device's self-assessment time is set apart from its status check-in. In the last row the
    // assessment is one hour old but the check-in ten, so the server's check-in of five hours ago
    // must win. Comparing it with the assessment would wrongly keep the device's green.
    const { restore, slice, store } = await signedIn({
      state: device && {
        audience: ['everyone', device.tag],
        lastStatusCheckInDateTime: times.device,
        lastSelfCheckDateTime: hoursAgo(device.assessed),
        responseIndex: {
          [selfCheckConstants.STATUS_CHECK_IN_ACTION_ID]: [
            { responseReference: 'QuestionnaireResponse/own', date: times.device ?? '' },
          ],
        },
      },
      data: {
        responses: [
          reported('status-check-in-en', times.server, [server.tag]),
          reported('self-assessment-en', hoursAgo(2)),
        ],
      },
    });
    await restore();
    const { tag } = { device, server }[wins] ?? {};
    expect(slice().audience.filter((held) => held.startsWith('trelvo2:'))).toEqual([tag]);
    expect(selectStatusDateTime(store.getState())).toBe(times[wins]);
  },
);

const { SELF_ASSESSMENT_ACTION_ID } = selfCheckConstants;
/**
 * The start of a counter tag; the rows append the count, such as `:2`.
 */
const counter = `action.${SELF_ASSESSMENT_ACTION_ID}.completed.total`;
/**
 * The index entry holds just the advice tag of the assessment. The vaccine tag and the counter
 * exist in `audience` alone, so a restore has to decide about them separately.
 */
const assessedOnDevice = {
  audience: ['everyone', 'assessment:get-tested', 'vaccine:tier1', `${counter}:2`],
  lastSelfCheckDateTime: hoursAgo(5),
  responseIndex: {
    [SELF_ASSESSMENT_ACTION_ID]: [
      { responseReference: 'own', date: hoursAgo(5), tags: ['assessment:get-tested'] },
    ],
  },
};

// Advice and other tags are decided by different times. In the first row the device's assessment,
// 5 hours old, beats the reported one of 9 hours, but the server's check-in of 1 hour ago makes
// its vaccine tag the newer one. The second row is the reverse: the report of 3 hours ago beats
// the assessment of 5, while the device's last self-check, 1 hour ago, keeps `vaccine:tier1`. The
// counter stays at 2 in both, even where the server says 1.
test.each([
  {
    name: 'advice from the device, and newer tags of other checks from the server',
    state: assessedOnDevice,
    server: ['everyone', 'assessment:carry-on', 'vaccine:tier2', `${counter}:1`],
    reports: [
      reported('self-assessment-en', hoursAgo(9), ['assessment:stay-home']),
      reported('status-check-in-en', hoursAgo(1), [green]),
    ],
    audience: ['everyone', 'vaccine:tier2', `${counter}:2`, 'assessment:get-tested', green],
  },
  {
    name: 'advice from another device, and newer tags of other checks from this device',
    state: { ...assessedOnDevice, lastSelfCheckDateTime: hoursAgo(1) },
    server: ['everyone', 'vaccine:tier2'],
    reports: [reported('self-assessment-en', hoursAgo(3), ['assessment:911'])],
    audience: ['everyone', 'vaccine:tier1', `${counter}:2`, 'assessment:911'],
  },
  {
    name: 'the tags of the server for an account without reports',
    server: ['everyone', 'assessment:stay-home', `${counter}:1`],
    audience: ['everyone', 'assessment:stay-home', `${counter}:1`],
  },
  {
    name: 'advice and status from the reports if the server knows no device',
    state: { audience: ['everyone', 'web'] },
    reports: [
      reported('self-assessment-en', hoursAgo(9), ['assessment:911']),
      reported('status-check-in-en', hoursAgo(1), [green]),
    ],
    audience: ['everyone', 'web', 'assessment:911', green],
  },
])('a restore takes $name', async ({ state, server, reports = [], audience }) => {
  // Without `server` the backend has no device for the account, so advice and status can come only
  // from the reports and the local state.
  const devices = server ? [{ id: 'tablet', userId: 'user-member', audience: server }] : [];
  const { restore, slice } = await signedIn({ state, data: { devices, responses: reports } });
  await restore();
  // Compares sets because the order of the tags has no meaning here.
  expect(new Set(slice().audience)).toEqual(new Set(audience));
});

test('a restore that cannot fetch the tags keeps the time of the last self-check', async () => {
  const lastSelfCheckDateTime = hoursAgo(60);
  const { restore, slice, backend } = await signedIn({ state: { lastSelfCheckDateTime } });
  backend.faults([{ method: 'GET', path: 'deviceInfo', status: 500 }]);
  // The failed request for the tags must not reject the whole restore; the Patient is still
  // returned.
  expect(await restore()).toMatchObject({ userPatient: { id: 'member-own' } });
  expect(slice().lastSelfCheckDateTime).toBe(lastSelfCheckDateTime);
});

// Covers two ways to fail: an error status, and a reply whose body holds a message instead of
// device data.
test.each([{ status: 500 }, { body: { message: 'maintenance' } }])(
  'a restore whose last request gets %j still applies the reported red status',
  async (fault) => {
    const { restore, slice, backend } = await signedIn({
      state: { audience: ['everyone', green], lastStatusCheckInDateTime: hoursAgo(5) },
      data: { responses: [reported('status-check-in-en', hoursAgo(1), [red])] },
    });
    backend.faults([{ method: 'GET', path: 'deviceInfo', ...fault }]);
    await restore();
    // Red needs no confirmation by the server's tags, so the report alone replaces the device's
    // older green. A green report would have changed nothing here.
    expect(slice().audience.filter((tag) => tag.startsWith('trelvo2:'))).toEqual([red]);
    // A completed restore would block this second one for an hour. That it runs shows that a
    // restore without the tags doesn't count as complete.
    expect(await restore()).toBeDefined();
  },
);

test.each(['/patient', '/deviceInfo'])(
  'a restore discards a reply of %s that arrives after a sign-out',
  async (path) => {
    const { hooks, backend, slice, sent } = await signedIn();
    // The delay leaves time to sign out between the request and its reply.
    backend.faults([{ method: 'GET', path, delayMs: 200 }]);
    const restored = hooks.restoreRemoteUserData();
    // Signing out before the request has left would test something else, so this waits until the
    // backend has seen it.
    await vi.waitFor(() => expect(sent('GET', path)).not.toEqual([]), 10_000);
    // Taken while the reply is pending. With `/deviceInfo`, earlier steps of the restore may
    // already have stored something, and only later changes are forbidden.
    const stored = [slice(), bundleIds()];
    localStorage.removeItem('id_token');
    // The restore may reject or resolve after the sign-out; the test cares only about what was
    // stored.
    await restored.catch(() => undefined);
    expect([slice(), bundleIds()]).toEqual(stored);
  },
);

test("the restored bundle keeps the device's own responses", async () => {
  const { hooks, restore } = await signedIn({ data: { responses: [reported('check-in-en')] } });
  await act(() => hooks.createBundle());
  const bundleId = client.readBundleFragments()[0]?.id ?? '';
  // This response exists in the cache alone, so the restore can't get it back from the server and
  // has to carry it over.
  client.addBundleEntry(bundleId, { resourceType: 'QuestionnaireResponse', id: 'never-sent' });
  await restore();
  // The restored bundle reuses the id of the existing one. With a new id there would be two
  // fragments, or the old id would be gone.
  expect(client.readBundleFragments().map(({ id }) => id)).toEqual([bundleId]);
  expect(bundleIds()).toEqual(['member-care-plan', 'member-own', 'check-in-en', 'never-sent']);
});

const joined = (id: string) => ({
  patient: { reference: `Patient/at-${id}` },
  organization: { reference: `Organization/${id}` },
  observations: [],
});

// The account has no organisations on the server, so the one held before the restore must go. The
// one joined during the delay is unknown to the reply and must survive.
test('a restore without organisations keeps only the one that was joined while it runs', async () => {
  const { hooks, backend, dispatch, slice, sent } = await signedIn({
    account: 'newcomer',
    state: { organizationRegistrations: [joined('harbour-schools')] },
  });
  backend.faults([{ path: 'profile/info', delayMs: 200 }]);
  // Signing in may already have fetched the profile, so the test waits for one request more than
  // this count to be sure that the restore's own request is under way.
  const atStart = sent('GET', '/profile/info');
  await act(async () => {
    const restored = hooks.restoreRemoteUserData();
    await vi.waitFor(
      () => expect(sent('GET', '/profile/info').length).toBeGreaterThan(atStart.length),
      10_000,
    );
    dispatch(addOrganizationRegistration(joined('new')));
    await restored;
  });
  expect(slice().organizationRegistrations).toEqual([joined('new')]);
});

// The server still lists both of the member's organisations. The one left during the restore must
// not come back with the reply, and the newly joined one is kept after the one from the server.
test('a restore does not undo joining or leaving an organisation while it runs', async () => {
  const { hooks, backend, dispatch, slice, sent } = await signedIn({
    state: { organizationRegistrations: [joined('harbour-schools')] },
  });
  backend.faults([{ path: 'v1/patient', delayMs: 200 }]);
  await act(async () => {
    const restored = hooks.restoreRemoteUserData();
    await vi.waitFor(() => expect(sent('GET', '/patient')).not.toEqual([]), 10_000);
    dispatch(removeOrganizationRegistration('Organization/harbour-schools'));
    dispatch(addOrganizationRegistration(joined('new')));
    await restored;
  });
  expect(
    slice().organizationRegistrations.map(({ organization }) => organization.reference),
  ).toEqual(['Organization/northgate-mining', 'Organization/new']);
});

test('a restore creates a missing CarePlan and sends it without other resources', async () => {
  // The empty list leaves the account without a CarePlan on the server, so `buildProfileBundle`
  // has to create one.
  const { restore, sent } = await signedIn({ data: { resources: [] } });
  await restore();
  const carePlan = { id: bundleIds()?.[0], subject: { reference: 'Patient/member-own' } };
  // `backfill` isn't awaited by the restore, hence the wait. `toMatchObject` also compares array
  // lengths, so this demands a single request with a single entry, without the Patient or any
  // responses.
  await vi.waitFor(() =>
    expect(sent('POST', '/bundle')).toMatchObject([{ body: { entry: [{ resource: carePlan }] } }]),
  );
});

test('a restore runs once an hour, unless it is forced or the last one failed', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { hooks, restore, backend } = await signedIn();
  // Fails just the first matching request, so the retry below gets a normal reply.
  backend.faults([{ path: 'v1/patient', status: 500, times: 1 }]);
  await act(() => expect(hooks.restoreRemoteUserData()).rejects.toThrow());
  // A failed restore leaves no half-built bundle behind.
  expect(bundleIds()).toBeUndefined();
  // Runs directly after the failure, which shows that the hour starts only with a successful
  // restore.
  expect(await restore()).toBeDefined();

  // Moves the stored time instead of the clock: at 59 minutes a plain restore returns undefined
  // and a forced one runs, and at 61 minutes a plain one runs again.
  sessionStorage.setItem('lastRestore', hoursAgo(59 / 60));
  expect(await restore()).toBeUndefined();
  expect(await restore(true)).toBeDefined();
  sessionStorage.setItem('lastRestore', hoursAgo(61 / 60));
  expect(await restore()).toBeDefined();
});

test('useClaimPatient sends the Patient once, and rejects an invitation without a Patient', async () => {
  const { hooks, restore, sent } = await signedIn({ account: 'newcomer' });
  // There is no bundle yet, so there is no Patient to claim. That is normal without an invitation,
  // but an error with one.
  expect(await hooks.claim([])).toBeUndefined();
  await expect(hooks.claim([], 'invitation')).rejects.toThrow('no patient');

  await act(() => hooks.createBundle());
  // Both calls start before either has finished. The second resolves to undefined instead of
  // sending the Patient again.
  expect(await act(() => Promise.all([hooks.claim([]), hooks.claim([])]))).toMatchObject([
    { status: 'registration-successful' },
    undefined,
  ]);
  await restore();
  expect(await hooks.claim([])).toBeUndefined();
  // Still a single request after the concurrent calls, the restore and the claim that followed it.
  expect(sent('POST', '/claimPatient')).toMatchObject([{ body: { patientId: bundleIds()?.[1] } }]);
});

test('selectUserPatient prefers the patient of this device, then that of another device', () => {
  const onDevice = (id: string, value: string): RawPatient => ({
    resourceType: 'Patient',
    id,
    identifier: [{ system: Identifier.deviceIdentifier.system, value }],
  });
  // Has this device's identifier, yet must not be chosen, because a Patient with a managing
  // organisation isn't the user's own.
  const managed = { ...onDevice('managed', deviceInfo.info.uuid), managingOrganization: {} };
  const plain: RawPatient = { resourceType: 'Patient', id: 'plain' };
  const patients = [managed, plain, onDevice('other', 'x'), onDevice('own', deviceInfo.info.uuid)];
  // Every prefix ends with a better candidate than the ones before it, except that the first holds
  // only the managed Patient. The choice thus can't depend on taking the first match.
  const chosen = [1, 2, 3, 4].map((count) => selectUserPatient(patients.slice(0, count))?.id);
  expect(chosen).toEqual([undefined, 'plain', 'other', 'own']);
});

const nameOf = (family: string) => ({ name: [{ family }] });
const healthCard = { system: Identifier.phnIdentifier.system, value: 'none' };

/** Saves a profile in the cache as the profile form does. */
function saveProfile(id: string | undefined, family: string) {
  // Holds only the health card as identifier, so any other identifier found after a restore must
  // come from the server's Patient.
  const patient = { resourceType: 'Patient', id, ...nameOf(family), identifier: [healthCard] };
  // The completed Task marks the profile as edited. A Patient without such a Task is treated as a
  // plain copy, and the server's version replaces it.
  const task = {
    resourceType: 'Task',
    id: `profile-${id}`,
    code: Task.TaskTypes.updateProfile,
    for: { reference: `Patient/${id}` },
  };
  client.writeResource(patient);
  client.writeResource(task);
}

test('a restore keeps the profile that was saved on the device', async () => {
  const { restore } = await signedIn();
  saveProfile('member-own', 'Thibodeau');
  await restore();
  const restored = client.readResource<RawPatient>('Patient/member-own');
  expect(restored).toMatchObject({
    ...nameOf('Thibodeau'),
    identifier: expect.arrayContaining([healthCard]),
  });
  // The health card was merged into the server's identifiers rather than replacing the whole list.
  expect(restored?.identifier?.length).toBeGreaterThan(1);
});

// The visitor's profile is used only if the account has none, neither on the server nor saved on
// the device. A failed claim makes no difference to that.
test.each([
  { name: 'an account without a profile', family: 'Visitor' },
  { name: 'an account with a profile on the server', server: 'Server', family: 'Server' },
  { name: 'an account with a profile on the device', device: 'Device', family: 'Device' },
  { name: 'an account whose claim fails', hasFailed: true, family: 'Visitor' },
])("a visitor's sign-in to $name gives the Patient the family name $family", async (row) => {
  const { hooks, backend, dispatch, restore } = await signedIn();
  const [own] = (await fetchProfileAsync(dispatch)).profiles as [Required<RawPatient>];
  if (row.server) backend.data({ patients: [{ ...own, ...nameOf(row.server) }] });
  // Fetches again so that the app sees the name just given to the server's Patient.
  await fetchProfileAsync(dispatch);
  if (row.device) saveProfile('member-own', row.device);
  await act(() => hooks.createBundle());
  // Index 1 is the Patient of the new bundle, which stands for the visitor. Its id differs from
  // the account's, so both can have a saved profile.
  saveProfile(bundleIds()?.[1], 'Visitor');

  backend.faults(row.hasFailed ? [{ path: 'claimPatient', status: 503 }] : []);
  await act(() => hooks.claim([]).catch(() => undefined));
  await restore();
  // The second restore has to be forced within the hour. It checks that the name lasts once the
  // bundle holds the account's Patient in place of the visitor's.
  await restore(true);
  const account = client.readResource<RawPatient>('Patient/member-own');
  expect(account?.name?.[0]?.family).toBe(row.family);
});

test("a visitor's Patient whose claim failed is claimed after a restore has replaced it", async () => {
  const { hooks, backend, restore, sent } = await signedIn();
  await act(() => hooks.createBundle());
  // Read before the restore, which puts the account's Patient into the bundle in place of this
  // one.
  const patientId = bundleIds()?.[1];
  backend.faults([{ path: 'claimPatient', status: 500 }]);
  await act(() => hooks.claim([]).catch(() => undefined));
  await restore();
  expect(bundleIds()).toContain('member-own');

  backend.faults([]);
  await act(() => hooks.claim([]));
  // The retry still sends the visitor's id, so the pending claim must be remembered outside the
  // bundle's entries.
  expect(sent('POST', '/claimPatient').at(-1)).toMatchObject({ status: 200, body: { patientId } });
  // After the success nothing is left to claim.
  expect(await hooks.claim([])).toBeUndefined();
});
