/*
 * Tests the slice `omv` through a store with the root reducer and the command layer, while the
 * session module and `fetch` are replaced. The tests dispatch actions, wait for replies where
 * needed, and check the selectors or the recorded requests. `beforeEach` resets the storage, the
 * request list and the default reply, so a test that needs other replies sets `answer` itself.
 * Some expectations rest on local days and fit the time zone America/Toronto.
 */
import { applyMiddleware, legacy_createStore as createStore, type UnknownAction } from 'redux';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { authenticationReducer, shellActions, shellSliceReducers } from '@/core/appState';
import { changeLocale, languageReducer } from '@/core/language';
import { extendQueryClient, queryClient } from '@/core/query';
import { signOutEverywhere } from '@/core/session';
import { runtimeConfig } from '@/core/settings';
import { createCommandLayer } from '@/core/store/commands';
import { createRootReducer } from '@/core/store/createRootReducer';
import { selfCheckConstants } from '@/vocabulary';
import {
  actionCompleted,
  appStarted,
  archiveFeedItem,
  clearAppState,
  loadAppConfig,
  makeSelectFeatureFlag,
  raiseLastSelfCheckDateTime,
  resetAppState,
  selectAdviceDateTime,
  selectAskShareLocation,
  selectAudience,
  selectFeedItemMeta,
  selectGeolocation,
  selectHasCompletedAction,
  selectIncognitoResult,
  selectIsAppUpdateDismissed,
  selectLastSelfCheckDateTime,
  selectLastStatusCheckInDateTime,
  selectLastSymptomTracker,
  selectOrganizationRegistrations,
  selectProvince,
  selectStatusDateTime,
  selectSymptomTrackerResponses,
  setAdviceDateTime,
  setAppUpdateAvailable,
  setAppUpdateDismissed,
  setAudience,
  setDeviceToken,
  setLastSelfCheckDateTime,
  setLastStatusCheckInDateTime,
  setNotificationSettings,
  setOrganizationRegistrationObservations,
  setOrganizationRegistrations,
  setPostalCode,
  setProvince,
  updateFeedItemMeta,
} from '.';
import { covidAppReducer } from './covidAppReducer';
import { initialAppState } from './initialAppState';
import { takeOverCachedValues } from './takeOverCachedValues';

// Vitest hoists this call above the imports, so the modules under test already get the
// replacement. The fixed base URL is the one that the last test expects to be passed on.
vi.mock('@/core/session', () => ({
  accountHash: () => undefined,
  getBaseUrl: () => 'https://app.test',
  signOutEverywhere: vi.fn(),
}));

/**
 * `body` stays undefined if the call to `fetch` had no string as its body.
 */
type Request = { url: URL; headers: Headers; body?: Record<string, unknown> };

const requests: Request[] = [];
/**
 * A test may return a promise here and settle it later, which lets it choose the order of the
 * replies.
 */
let answer: (request: Request) => Response | Promise<Response>;

beforeEach(() => {
  // The settings object is shared between the tests, and one of them changes `BRAND`, so the
  // values are set anew each time.
  Object.assign(runtimeConfig.settings, {
    API_ENDPOINT: 'https://api.test',
    CLOUD_API_ENDPOINT: 'https://cloud.test',
    BRAND: 'VELMORA',
  });
  // An `id_token` left over from one test would add an `Authorization` header to the requests of
  // the next.
  localStorage.clear();
  sessionStorage.clear();
  requests.length = 0;
  // By default the server answers with the tags it was sent, so no foreign tags get in.
  answer = ({ body }) => Response.json({ audiences: body?.audience });
  vi.stubGlobal('fetch', async (address: string, { headers, body }: RequestInit = {}) => {
    // Parsed forms let the tests look up query parameters and headers by name, whatever their
    // order or case.
    const request = {
      url: new URL(address),
      headers: new Headers(headers),
      body: typeof body === 'string' ? JSON.parse(body) : undefined,
    };
    requests.push(request);
    return answer(request);
  });
});

/**
 * Each call gives an independent store, so two calls can stand for two tabs with common storage.
 * The reducer wrapper and the middleware come from the same `createCommandLayer` call, so each
 * store has its own pair.
 */
function startApp() {
  const { collectCommands, runCommands } = createCommandLayer();
  return createStore(
    collectCommands(
      createRootReducer({
        language: languageReducer,
        omv: covidAppReducer,
        authentication: authenticationReducer,
        ...shellSliceReducers,
      }),
    ),
    applyMiddleware(runCommands),
  );
}

const tags = (...audiences: string[]) => Response.json({ audiences });

/** Waits until the promises that read a reply are settled. */
const settled = () => new Promise((resolve) => setTimeout(resolve));

describe('registering the device', () => {
  // Each row pairs an action with the part of the body that it must send. `toMatchObject` ignores
  // further fields but compares the length of arrays, so it also proves that there was exactly one
  // request. In the audience row, `*` and the second `a` must be left out.
  test.each([
    [
      setProvince('VM-BR'),
      { geoBundle: { province: 'VM-BR', postalCodes: [], coordinates: null } },
    ],
    [setPostalCode('D1F 2Q3'), { geoBundle: { province: null, postalCodes: ['D1F 2Q3'] } }],
    [setAudience(['*', 'a', 'b', 'a']), { audience: ['a', 'b'] }],
    [setDeviceToken('push-1'), { deviceInfo: { device_token: 'push-1', device_type: 'web' } }],
    [changeLocale('fr'), { locale: 'fr', timezone: 'America/Toronto' }],
  ])('the action %j sends the changed field to the server', async (event, body) => {
    startApp().dispatch(event);
    await settled();
    expect(requests).toMatchObject([{ body }]);
    expect(requests[0]?.url.href).toBe('https://api.test/api/v1/ombrivo/deviceInfo?brand=VELMORA');
    // Without a stored token the header must be absent, not just empty.
    expect(requests[0]?.headers.has('Authorization')).toBe(false);
  });

  test('a device registration contains the user’s token and is sent only after a change', async () => {
    localStorage.setItem('id_token', 'secret');
    const store = startApp();
    store.dispatch(setDeviceToken('push-1'));
    // Neither the same token again nor the notification setting may cause a request, so three
    // actions give a single `Authorization` value.
    store.dispatch(setDeviceToken('push-1'));
    store.dispatch(setNotificationSettings({ vaccines: true }));
    await settled();
    expect(requests.map(({ headers }) => headers.get('Authorization'))).toEqual(['Bearer secret']);
  });

  test('the audience comes from the newest device registration, even if older replies arrive later', async () => {
    // Keeps the `resolve` function of each request, in the order in which the requests were sent.
    const replies: ((reply: Response) => void)[] = [];
    answer = () => new Promise((resolve) => replies.push(resolve));
    const store = startApp();
    store.dispatch(setPostalCode('A1A 1A1'));
    store.dispatch(setPostalCode('B2B 2B2'));
    await settled();

    // The second request is answered first. Its repeated `geo:b` must be stored once, and the late
    // `geo:a` must change nothing.
    replies[1]?.(tags('everyone', 'geo:b', 'geo:b'));
    await settled();
    replies[0]?.(tags('everyone', 'geo:a'));
    await settled();
    expect(selectAudience(store.getState())).toEqual(['everyone', 'geo:b']);
  });

  test('the reply to a registration is ignored if another tab has registered the device since', async () => {
    const replies: ((reply: Response) => void)[] = [];
    answer = () => new Promise((resolve) => replies.push(resolve));
    const [slow, other] = [startApp(), startApp()];
    slow.dispatch(setAudience(['everyone', 'mine']));
    other.dispatch(setAudience(['everyone', 'emergency']));
    // There is no wait before this line, so both requests must have gone out during the
    // dispatches. The other store registered last, so `all-clear` must not replace `mine`. The
    // reply with just `emergency` is taken over, and `everyone` is expected beside it.
    replies[0]?.(tags('everyone', 'all-clear'));
    replies[1]?.(tags('emergency'));
    await settled();
    expect(selectAudience(slow.getState())).toEqual(['everyone', 'mine']);
    expect(selectAudience(other.getState())).toEqual(['emergency', 'everyone']);
  });

  // An empty tag list must be refused with a warning, just like a malformed reply or a failed
  // request.
  test.each([
    ['an empty array', () => tags()],
    ['a string', () => Response.json({ audiences: 'everyone' })],
    ['an array of objects', () => Response.json({ audiences: [{}] })],
    ['an HTTP error', () => new Response('', { status: 500 })],
    ['a network error', () => Promise.reject(new TypeError('offline'))],
  ])('a device registration that ends in %s does not change the audience', async (_case, reply) => {
    // Keeps the expected warning out of the output and lets the test count it.
    vi.spyOn(console, 'warn').mockReturnValue();
    answer = reply;
    const store = startApp();
    store.dispatch(setAudience(['everyone', 'mine']));
    await settled();
    expect(selectAudience(store.getState())).toEqual(['everyone', 'mine']);
    expect(console.warn).toHaveBeenCalledOnce();
  });
});

test('a device registration that failed is sent again when the network returns and at the next start', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const store = startApp();
  // Empties the list first, so the result holds only what this event caused. An empty result means
  // that no registration was sent.
  const sentAfter = async (event: UnknownAction) => {
    requests.length = 0;
    store.dispatch(event);
    await settled();
    return requests.map(({ body }) => body?.geoBundle);
  };
  const region = [expect.objectContaining({ province: 'VM-BR' })];

  answer = () => new Response('', { status: 503 });
  expect(await sentAfter(setProvince('VM-BR'))).toEqual(region);
  // News that the network is up must not resend anything by itself. Only its return after an
  // outage does, hence the step through `false` in between.
  expect(await sentAfter(shellActions.setNetworkStatus(true))).toEqual([]);
  expect(await sentAfter(shellActions.setNetworkStatus(false))).toEqual([]);
  expect(await sentAfter(shellActions.setNetworkStatus(true))).toEqual(region);
  // From here on the server accepts registrations. The first start resends the failed one, and the
  // second has nothing left to send.
  answer = () => tags('everyone');
  expect(await sentAfter(shellActions.queryCacheRestored())).toEqual(region);
  expect(await sentAfter(shellActions.queryCacheRestored())).toEqual([]);
});

describe('the app configuration', () => {
  test('loadAppConfig ignores a late reply with the features of the previous region', async () => {
    const replies = new Map<string | null, (reply: Response) => void>();
    // Holds back only the configuration requests, stored by region. The device registrations that
    // `setProvince` causes get a normal reply at once.
    answer = ({ url }) =>
      url.hostname === 'cloud.test'
        ? new Promise((resolve) => replies.set(url.searchParams.get('region'), resolve))
        : tags('everyone');
    const store = startApp();
    store.dispatch(setProvince('VM-BR'));
    store.dispatch(loadAppConfig('en'));
    store.dispatch(setProvince('VM-EV'));
    store.dispatch(loadAppConfig('en'));

    // The newer region is answered first. If the late reply for `VM-BR` were taken over,
    // `wallOfKindness` would be on.
    replies.get('VM-EV')?.(Response.json({ features: { statsMap: true } }));
    replies.get('VM-BR')?.(Response.json({ features: { wallOfKindness: true } }));
    await settled();
    expect(makeSelectFeatureFlag('statsMap')(store.getState())).toBe(true);
    expect(makeSelectFeatureFlag('wallOfKindness')(store.getState())).toBe(false);
  });

  test.each([
    ['VELMORA', 'rudir19velmora'],
    ['EV', 'rudir19ev'],
    ['SOLVANE', 'rudir19ev'],
  ])('appStarted in the edition %s checks for updates of %s', (brand, appName) => {
    runtimeConfig.settings.BRAND = brand;
    startApp().dispatch(appStarted());
    // Read without a wait, so the request must go out during the dispatch itself.
    expect(requests[0]?.url.searchParams.get('appName')).toBe(appName);
  });

  test('a dismissed update notice may show again once the app is up to date', () => {
    const store = startApp();
    store.dispatch(setAppUpdateDismissed(true));
    store.dispatch(setAppUpdateAvailable(true));
    // An available update must leave the notice dismissed. Only the news that there is none clears
    // the flag, so that a later update can be announced.
    expect(selectIsAppUpdateDismissed(store.getState())).toBe(true);
    store.dispatch(setAppUpdateAvailable(false));
    expect(selectIsAppUpdateDismissed(store.getState())).toBe(false);
  });
});

describe('actionCompleted', () => {
  const id = selfCheckConstants.SYMPTOM_TRACKER_ACTION_ID;
  // Sets `date` after the spread, because the action creator would otherwise use the current time.
  const completed = (date: string, incognito = false) => ({
    ...actionCompleted(id, `QuestionnaireResponse/${date}`, { incognito }),
    date,
  });

  // The counters use local days. 02:30 UTC on 15 March is still the evening of 14 March, the day on
  // which daylight saving time begins.
  test.each([
    ['twice on one day', ['2021-03-13T14:00:00Z', '2021-03-13T22:00:00Z'], 2, 1],
    [
      'on consecutive days',
      ['2021-03-13T15:00:00Z', '2021-03-15T02:30:00Z', '2021-03-15T15:00:00Z'],
      3,
      3,
    ],
    ['after a gap', ['2021-03-01T15:00:00Z', '2021-03-02T15:00:00Z', '2021-03-05T15:00:00Z'], 3, 1],
    ['in the past', ['2021-03-02T15:00:00Z', '2021-03-03T15:00:00Z', '2021-03-01T15:00:00Z'], 3, 3],
  ])('an action completed %s updates its counter tags', (_case, dates, total, consecutive) => {
    const store = startApp();
    // The code `${id}2` begins with the tested code. Its tag must survive, which works because the
    // replaced prefix `action.${id}.` ends with a dot.
    store.dispatch(setAudience(['everyone', `action.${id}2.completed.total:7`]));
    // In the last case 1 March is submitted after 2 and 3 March, but the entries are sorted before
    // they are counted, so the run goes 1, 2, 3. With 1, 2 and 5 March it goes 1, 2 and back to 1.
    for (const date of dates) store.dispatch(completed(date));

    expect(selectAudience(store.getState())).toEqual([
      'everyone',
      `action.${id}2.completed.total:7`,
      `action.${id}.completed.total:${total}`,
      `action.${id}.completed.consecutive:${consecutive}`,
    ]);
    // Sorts a copy, because `sort` works in place. Comparing as text is enough for times in the
    // same ISO format.
    expect(selectLastSymptomTracker(store.getState())?.date).toBe([...dates].sort().at(-1));
  });

  test('actionCompleted with incognito does not change the user’s history and audience', () => {
    const store = startApp();
    store.dispatch(completed('2021-03-02T15:00:00Z', true));
    expect(selectHasCompletedAction(store.getState(), { id })).toBe(false);
    // The audience has not changed, so there is nothing to register.
    expect(requests).toEqual([]);

    // Both responses are now in the index, but the total must be 1, since the incognito one does
    // not count.
    store.dispatch(completed('2021-03-01T15:00:00Z'));
    expect(selectSymptomTrackerResponses(store.getState())).toEqual([
      {
        responseReference: 'QuestionnaireResponse/2021-03-01T15:00:00Z',
        date: '2021-03-01T15:00:00Z',
      },
    ]);
    expect(selectAudience(store.getState())).toContain(`action.${id}.completed.total:1`);
  });

  // After each of these events another person may be using the device, so the result must not
  // stay.
  test.each([
    { name: 'a sign-out', event: shellActions.userSignedOut() },
    { name: 'a sign-in', event: { type: 'app/Authentication/AUTH_SUCCESS', token: '' } },
    { name: 'another account', event: clearAppState() },
  ])('$name removes the result of a check for somebody else', ({ event }) => {
    const store = startApp();
    store.dispatch(setAudience(['everyone', 'geo:north', 'own']));
    // `own` describes the user, so it must be missing from the friend's result, while the general
    // tags are kept there. The user's own audience keeps `own`, although `removed` lists it.
    const tags = { removed: ['own'], added: ['friend'], isScored: true };
    store.dispatch(actionCompleted(id, 'answers', { incognito: true, tags }));
    expect(selectAudience(store.getState())).toContain('own');
    expect(selectIncognitoResult(store.getState())?.audience).toEqual([
      'everyone',
      'geo:north',
      'friend',
    ]);
    store.dispatch(event);
    expect(selectIncognitoResult(store.getState())).toBeUndefined();
  });
});

describe('the restored query cache', () => {
  const cache = extendQueryClient(queryClient);
  const restore = (store: ReturnType<typeof startApp>) => {
    store.dispatch(shellActions.queryCacheRestored());
    return store.getState();
  };

  test('restoring the query cache sets only unset fields and does not register the device', () => {
    // The second `a` and the number 7 must be dropped and `everyone` added. The region code has to
    // be taken out of the longer text.
    cache.writeJson('audience', ['a', 'a', 7]);
    cache.writeJson('province', 'region:VM-MV:x');
    cache.writeJson('askShareLocation', false);
    cache.writeJson('coordinates', { latitude: 1, longitude: 2, timestamp: 3 });
    const state = restore(startApp());
    expect(selectAudience(state)).toEqual(['a', 'everyone']);
    expect(selectProvince(state)).toBe('VM-MV');
    expect(selectAskShareLocation(state)).toBe(false);
    expect(selectGeolocation(state)).toEqual({ latitude: 1, longitude: 2, timestamp: 3 });
    expect(requests).toEqual([]);

    // The cache still holds the values from above, but those that were set in the app must win
    // over them.
    const used = startApp();
    used.dispatch(setAudience(['*', 'chosen']));
    used.dispatch(setProvince('VM-BR'));
    expect(selectAudience(restore(used))).toEqual(['*', 'chosen']);
    expect(selectProvince(restore(used))).toBe('VM-BR');
  });
});

describe('the time of the last self-check', () => {
  const { SELF_ASSESSMENT_ACTION_ID, STATUS_CHECK_IN_ACTION_ID } = selfCheckConstants;
  const { SYMPTOM_TRACKER_ACTION_ID, HEALTH_PROFILE_ACTION_ID } = selfCheckConstants;
  // The tests start from `stored`, and the other times lie around it. `future` is far enough ahead
  // to be later than the clock of a test run.
  const earlier = '2021-03-04T10:00:00.000Z';
  const stored = '2021-03-05T10:00:00.000Z';
  const later = '2021-03-06T10:00:00.000Z';
  const future = '2999-03-05T10:00:00.000Z';

  // `time` is given only where the stored time must move, and defaults to `stored` in the other
  // rows.
  test.each([
    { name: 'a later check-in', id: STATUS_CHECK_IN_ACTION_ID, date: later, time: later },
    { name: 'an earlier check', id: SELF_ASSESSMENT_ACTION_ID, date: earlier },
    { name: 'a check in the future', id: SELF_ASSESSMENT_ACTION_ID, date: future },
    { name: 'a check for a friend', id: SELF_ASSESSMENT_ACTION_ID, date: later, incognito: true },
    { name: 'a tracker entry', id: SYMPTOM_TRACKER_ACTION_ID, date: later },
    { name: 'a health profile', id: HEALTH_PROFILE_ACTION_ID, date: later },
    { name: 'a submit that was never scored', date: later },
  ])('moves only to a later self-check, given $name', ({ id, date, incognito, time = stored }) => {
    // The row without an `id` dispatches no completion, so there the response exists only in the
    // cache, and that must not move the time.
    const response = { resourceType: 'QuestionnaireResponse', id: 'r', authored: date };
    const bundle = { resourceType: 'Bundle', id: 'device', entry: [{ resource: response }] };
    extendQueryClient(queryClient).writeBundleFragment(bundle);
    const store = startApp();
    store.dispatch(setLastSelfCheckDateTime(stored));
    if (id)
      store.dispatch({ ...actionCompleted(id, 'QuestionnaireResponse/r', { incognito }), date });

    // `completeAction` does not set this time itself, so the restore has to raise it from the
    // recorded responses.
    store.dispatch(shellActions.queryCacheRestored());
    expect(selectLastSelfCheckDateTime(store.getState())).toBe(time);
  });

  test('an app start sets the date of the risk status to that of the last status check-in', () => {
    const store = startApp();
    // The check-in `fast` is completed before the check-in `a`, but has a later date, because the
    // device's clock was fast.
    store.dispatch({ ...actionCompleted(STATUS_CHECK_IN_ACTION_ID, 'fast'), date: stored });
    // Submitted after `fast` but dated before it. The status must take its date from the last
    // submit, not from the latest date.
    store.dispatch({ ...actionCompleted(STATUS_CHECK_IN_ACTION_ID, 'a'), date: earlier });
    // Without status tags, a self-assessment raises the time of the last self-check and leaves the
    // status date alone.
    store.dispatch({ ...actionCompleted(SELF_ASSESSMENT_ACTION_ID, 'b'), date: later });
    store.dispatch(shellActions.queryCacheRestored());
    expect(selectLastSelfCheckDateTime(store.getState())).toBe(later);
    expect(selectStatusDateTime(store.getState())).toBe(earlier);
  });

  // `later` marks what the action must renew. In these rows a check-in renews the status with
  // whatever tags, but the advice only with `stay-home`. A self-assessment renews the advice, and
  // the status only with `trelvo2:red`. The symptom tracker renews neither.
  test.each([
    { id: SELF_ASSESSMENT_ACTION_ID, added: ['carry-on'], advice: later, status: stored },
    { id: SELF_ASSESSMENT_ACTION_ID, added: ['trelvo2:red'], advice: later, status: later },
    { id: STATUS_CHECK_IN_ACTION_ID, added: ['trelvo2:red'], advice: stored, status: later },
    { id: STATUS_CHECK_IN_ACTION_ID, added: ['geo:north'], advice: stored, status: later },
    { id: STATUS_CHECK_IN_ACTION_ID, added: ['stay-home'], advice: later, status: later },
    { id: SYMPTOM_TRACKER_ACTION_ID, added: ['unwell'], advice: stored, status: stored },
  ])('the action $id with the tags $added renews only what it gives', ({ id, added, ...dates }) => {
    const store = startApp();
    // Both dates start at `stored`, so one that the action leaves alone can be told from a renewed
    // one.
    store.dispatch(setAdviceDateTime(stored));
    store.dispatch(setLastStatusCheckInDateTime(stored));
    const tags = { removed: [], added, isScored: true };
    store.dispatch({ ...actionCompleted(id, 'answers', { tags }), date: later });
    const root = store.getState();
    expect({
      advice: selectAdviceDateTime(root),
      status: selectLastStatusCheckInDateTime(root),
    }).toEqual(dates);
  });

  test('state of an older version gets the date of the advice from the last self-assessment', () => {
    const entry = (date: string) => ({ responseReference: date, date });
    const responseIndex = {
      [SELF_ASSESSMENT_ACTION_ID]: [entry(earlier), entry(stored)],
      [STATUS_CHECK_IN_ACTION_ID]: [entry(later)],
    };
    // The last self-check here was a check-in, so its time must not pass for the date of the
    // advice. The newer of the two self-assessments has to supply it.
    const state = { ...initialAppState, responseIndex, lastSelfCheckDateTime: later };
    expect(takeOverCachedValues(state, {}).lastSelfAssessmentDateTime).toBe(stored);
  });

  test('a submit sets the last self-check time; a restore can only move that time forward', () => {
    const store = startApp();
    // The setter takes even a time in the future, and the next call moves it back, as after a
    // wrong clock was corrected.
    store.dispatch(setLastSelfCheckDateTime(future));
    store.dispatch(setLastSelfCheckDateTime(stored));
    // None of these may count: one is before the stored time, one is in the future, and two are
    // not times.
    store.dispatch(raiseLastSelfCheckDateTime([earlier, future, undefined, 'no time']));
    expect(selectLastSelfCheckDateTime(store.getState())).toBe(stored);
    store.dispatch(raiseLastSelfCheckDateTime([later, earlier]));
    expect(selectLastSelfCheckDateTime(store.getState())).toBe(later);
  });
});

test('archiveFeedItem keeps the time at which the feed item was assigned', () => {
  const store = startApp();
  store.dispatch(updateFeedItemMeta({ 'g-1': { assigned: '2021-03-01T10:00:00Z' } }));
  // Has to merge into the item's fields, since replacing them would lose `assigned`.
  store.dispatch(archiveFeedItem('g-1'));
  expect(selectFeedItemMeta(store.getState())['g-1']).toEqual({
    archived: true,
    assigned: '2021-03-01T10:00:00Z',
  });
});

test('setOrganizationRegistrationObservations moves the organisation to the front', () => {
  const joined = (id: string, ...observations: string[]) => ({
    patient: { reference: `Patient/${id}` },
    organization: { reference: `Organization/${id}` },
    observations,
  });
  const store = startApp();
  // `b` is listed twice, and after the update only one entry may remain, at the front.
  store.dispatch(
    setOrganizationRegistrations([joined('a'), joined('b'), joined('c'), joined('b')]),
  );
  store.dispatch(setOrganizationRegistrationObservations('Organization/b', ['new']));
  // No registration belongs to this organisation, so `lost` must not turn up in the list.
  store.dispatch(setOrganizationRegistrationObservations('Organization/unknown', ['lost']));
  expect(selectOrganizationRegistrations(store.getState())).toEqual([
    joined('b', 'new'),
    joined('a'),
    joined('c'),
  ]);
});

test('resetAppState restores the initial state and signs the user out', async () => {
  const store = startApp();
  // Comparing with the slice of the new store keeps the test independent of the particular initial
  // values.
  const atStart = store.getState().get('omv');
  store.dispatch(setProvince('VM-BR'));
  store.dispatch(resetAppState());
  expect(store.getState().get('omv')).toEqual(atStart);

  // Only the call is checked here, because the function is a mock.
  expect(signOutEverywhere).toHaveBeenCalledWith('https://app.test');
});
