/*
 * Tests the shell's reducers, selectors and action creators together, mostly by dispatching events
 * to a real store and reading the resulting state through selectors. The profile's analytics
 * identity and the unread feed reducer are tested without a store, as plain function calls.
 */
import { createMemoryHistory } from 'history';
import { expect, test } from 'vitest';
import { configureStore } from '../store';
import { type ShellAction, shellActions } from './shellActions';
import {
  selectHasCarePlanHomeFeature,
  selectIsDeveloperOrSupport,
  selectOverlayError,
  selectOverlayLoading,
  selectRouteQuery,
} from './shellSelectors';
import { shellSliceReducers } from './shellSliceReducers';
import { unreadFeedReducer } from './unreadFeedReducer';
import type { UserProfile } from './userProfile';

const { fetchProfile, profileFetched, profileFetchFailed, profileFetchRefused, setAppError } =
  shellActions;

/**
 * No sagas run, so `fetchProfile` sends no request and the state depends only on the listed
 * events, applied in order. `address` becomes the initial location, which `selectRouteQuery`
 * reads.
 */
function storeAfter(events: ShellAction[], address = '/') {
  const history = createMemoryHistory({ initialEntries: [address] });
  const store = configureStore({ history, slices: shellSliceReducers, sagas: [] });
  for (const event of events) store.dispatch(event);
  return store.getState();
}

/**
 * Two distinct errors, so that a test can tell which of them the overlay still shows.
 */
const offline = { message: 'offline' };
const broken = { message: 'broken' };
/**
 * The first two arguments are the callbacks; the third marks the fetch as a background one.
 */
const background = fetchProfile(undefined, undefined, true);

// Rows without `loading` or `error` expect false for them. The last two rows belong together: a
// success clears the error of an earlier failed fetch, but not one that came from `setAppError`.
test.each([
  { name: 'the loader during a fetch', events: [fetchProfile()], loading: true },
  { name: 'nothing during a background fetch', events: [background] },
  { name: 'nothing after a refused fetch', events: [fetchProfile(), profileFetchRefused()] },
  {
    name: 'the error of a failed background fetch',
    events: [background, profileFetchFailed(offline)],
    error: offline,
  },
  { name: 'no error after a success', events: [profileFetchFailed(offline), profileFetched({})] },
  {
    name: 'an unrelated error after a success',
    events: [profileFetchFailed(offline), setAppError(broken), profileFetched({})],
    error: broken,
  },
])('for a profile fetch, the overlay shows $name', ({ events, loading = false, error = false }) => {
  const root = storeAfter(events);
  expect(selectOverlayLoading()(root)).toBe(loading);
  expect(selectOverlayError()(root)).toEqual(error);
});

test("selectors read the support role and the care plan feature from the user's profile", () => {
  const allowed = (profile: UserProfile) => {
    const root = storeAfter([profileFetched(profile)]);
    return [selectIsDeveloperOrSupport()(root), selectHasCarePlanHomeFeature()(root)];
  };
  expect(allowed({})).toEqual([false, false]);
  expect(allowed({ roles: ['patient', 'support'] })).toEqual([true, false]);
  // One organisation with the feature is enough, even though the other has no features. No context
  // organisation is involved, as the store holds only the shell's slices.
  const organizationPreferences = { 'Organization/1': {}, 2: { features: { carePlanHome: true } } };
  expect(allowed({ organizationPreferences })).toEqual([false, true]);
});

test('profileFetched sends the user id, first role and organisation tier to analytics', () => {
  const identity = (profile: UserProfile) => profileFetched(profile).meta.analytics.eventPayload;
  // The whole tier object is in the profile, but only its code is expected in the traits.
  const organizationPreferences = { 'Organization/1': { tier: { code: 'gold' } } };
  expect(identity({ userId: 'u', roles: ['moa', 'staff'], organizationPreferences })).toEqual({
    userId: 'u',
    traits: { role: 'moa', tier: 'gold' },
  });
  // The key itself must be absent; a `tier` that is present but undefined would fail here.
  expect(identity({ userId: 'u', roles: [] }).traits).not.toHaveProperty('tier');
});

test('selectRouteQuery returns the first value of a repeated query parameter', () => {
  expect(selectRouteQuery()(storeAfter([], '/home?a=1&a=2&b=3'))).toEqual({ a: '1', b: '3' });
});

// A guid can be in the list more than once, so removing only the first copy would leave the item
// unread.
test('markFeedItemUnread adds the guid at each call, and markFeedItemRead removes every copy', () => {
  // Builds the action type from its ending and always uses guid 'a', so the 'b' in the initial
  // list shows that other items stay untouched.
  const mark = (slice: ReturnType<typeof unreadFeedReducer>, type: 'Unread' | 'Read') =>
    unreadFeedReducer(slice, { type: `markFeedItem${type}`, guid: 'a' });
  const twice = mark(mark({ unreadFeedItems: ['b'] }, 'Unread'), 'Unread');
  expect(twice.unreadFeedItems).toEqual(['b', 'a', 'a']);
  expect(mark(twice, 'Read').unreadFeedItems).toEqual(['b']);
});
