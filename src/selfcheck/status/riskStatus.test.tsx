/*
 * Tests the risk status and the check-in cards, from the expiry calculation up to the rendered
 * text. The clock stands still at a fixed moment, and check-in times are given as hours before it.
 * The first tests call getRiskStatusExpiry directly; the later ones use show, which sets the brand
 * and renders an element over a store with prepared slices. The brand must be set before
 * rendering, and it is reset after each test.
 */
import { act, screen } from '@testing-library/react';
import { Map as ImmutableMap } from 'immutable';
import { SnackbarProvider } from 'notistack';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { shellActions, type UserProfile } from '@/core/appState';
import { runtimeConfig } from '@/core/settings';
import type { RootState } from '@/core/store';
import type { FeedItem } from '@/feed';
import { getOrganizationExpiryHours } from '@/shell/organizationExpiry';
import type { CovidAppState } from '@/state';
import { covidAppReducer } from '@/state/covidAppReducer';
import { initialAppState } from '@/state/initialAppState';
import { renderInKit } from '@/testing/renderInKit';
import { selfCheckConstants } from '@/vocabulary';
import { getRiskStatusExpiry, RiskStatusCard, SymptomTrackerHomeCard } from '.';

const now = new Date('2021-03-05T12:00:00-05:00');
/**
 * Counts from the constant instead of the clock, since the test tables call this while the file
 * loads, before beforeEach installs the fake time.
 */
const hoursAgo = (hours: number) => new Date(now.getTime() - hours * 3_600_000).toISOString();

const { settings } = runtimeConfig;
beforeEach(() => {
  vi.useFakeTimers({ now });
});
afterEach(() => {
  vi.useRealTimers();
  settings.BRAND = undefined;
});

/**
 * Builds a profile from pairs of name and code. A pair without a code stands for an organisation
 * that sets no window, for which the default of 48 hours applies.
 */
const preferences = (...organizations: [orgName: string, code?: string][]) => ({
  organizationPreferences: Object.fromEntries(
    organizations.map(([orgName, code]) => [
      `Organization/${orgName}`,
      { orgName, expiration: code === undefined ? undefined : { code } },
    ]),
  ),
});

// In the last row Port has no window of its own and gets 48 hours, which beats Mill's 120. The tie
// at 36 goes to Mill because sorting is stable and keeps the order of the profile.
test.each([
  { name: 'the default without an organisation', profile: {}, window: [48, null] },
  {
    name: 'the shortest of all organisations',
    profile: preferences(['Mill', '120'], ['Port', '24']),
    window: [24, 'Port'],
  },
  {
    name: 'that of the first organisation if both are equal',
    profile: preferences(['Mill', '36'], ['Port', '36']),
    window: [36, 'Mill'],
  },
  {
    name: 'the default for an organisation without its own',
    profile: preferences(['Mill', '120'], ['Port']),
    window: [48, 'Port'],
  },
])('a risk status’s expiry window is $name', ({ profile, window: [orgExpiryWindow, orgName] }) => {
  expect(getRiskStatusExpiry(hoursAgo(1), profile)).toMatchObject({ orgExpiryWindow, orgName });
});

// The window here is the default of 48 hours. At 47.999 hours, 3.6 seconds remain; at exactly 48
// the expiry equals the current time, which already counts as expired. The text "no time" parses
// to NaN, and a comparison with that is false, so it counts as expired as well.
test.each([
  [hoursAgo(47.999), false],
  [hoursAgo(48), true],
  ['no time', true],
])('a check-in with the time "%s" has expired: %s', (lastCheckIn, hasExpired) => {
  expect(getRiskStatusExpiry(lastCheckIn, {}).hasExpired).toBe(hasExpired);
});

test('the expiry time is formatted for the time zone and locale of the device', () => {
  const profile = preferences(['Port', '24']);
  // Adds the 24 hours of Port to the given time. The expected strings need a device time zone that
  // is at UTC-5 on these dates.
  const endOf = (time: string) => getRiskStatusExpiry(time, profile).expiryTimeString;
  expect(endOf('2021-03-03T14:05:00-05:00')).toBe('04-03-2021 2:05 pm');
  // Covers midnight, where hour 0 must read 12, and the step into a new year.
  expect(endOf('2021-12-31T00:09:00-05:00')).toBe('01-01-2022 12:09 am');
  // The locale changes only the day-period marker, while the order of the date stays the same.
  const inFrench = getRiskStatusExpiry('2021-03-03T14:05:00-05:00', profile, 'fr-CA');
  expect(inFrench.expiryTimeString).toBe('04-03-2021 2:05 p.m.');
  expect(getOrganizationExpiryHours(profile, 'Organization/Port')).toBe(24);
  // Mill is not in this profile, so the default applies.
  expect(getOrganizationExpiryHours(profile, 'Organization/Mill')).toBe(48);
});

type Setting = { brand: string; state?: Partial<CovidAppState>; profile?: UserProfile };

/**
 * The store's reducer ignores actions and returns the same slices each time, so a dispatch during
 * a test changes no state. Values in state override the initial ones, and without a profile the
 * stored windows come into play.
 */
function show(element: ReactNode, { brand, state, profile }: Setting) {
  settings.BRAND = brand;
  const slices = { omv: { ...initialAppState, ...state }, user: ImmutableMap({ profile }) };
  renderInKit(
    <Provider store={createStore(() => ImmutableMap(slices))}>
      <SnackbarProvider>{element}</SnackbarProvider>
    </Provider>,
  );
}

const statusItem: FeedItem = {
  id: 1,
  guid: 'status',
  screen: 'self-check:status',
  title: 'Status',
  content: 'Go on with your day.',
  pubDate: '2021-03-01T10:00:00Z',
};

// The rows fix the precedence: without a status item even red is Unknown, and expiry beats both
// colours. The VELMORA row stays green after 500 hours, as that brand has no expiry. Only red and
// green come with the item's content and the details link.
test.each([
  { brand: 'SOLVANE', hours: 1, redStatus: true, status: 'Unknown', isExplained: false },
  { brand: 'SOLVANE', hours: 1, item: statusItem, redStatus: true, status: 'Red Status' },
  { brand: 'SOLVANE', hours: 48, item: statusItem, status: 'Expired', isExplained: false },
  {
    brand: 'SOLVANE',
    hours: 48,
    item: statusItem,
    redStatus: true,
    status: 'Expired',
    isExplained: false,
  },
  { brand: 'VELMORA', hours: 500, item: statusItem, status: 'Green Status' },
])('RiskStatusCard in $brand shows $status $hours h after a check-in (red: $redStatus)', (row) => {
  const { brand, hours, item, redStatus = false, status, isExplained = true } = row;
  show(<RiskStatusCard statusItem={item} redStatus={redStatus} showViewDetails />, {
    brand,
    state: { lastSelfCheckDateTime: hoursAgo(hours) },
  });
  expect(screen.getByText(status)).toBeTruthy();
  expect(screen.queryByText(statusItem.content) !== null).toBe(isExplained);
  expect(screen.queryByRole('link', { name: 'View Details' }) !== null).toBe(isExplained);
});

test('a green status changes to expired while the screen is open', () => {
  const state = { lastSelfCheckDateTime: hoursAgo(23) };
  show(<RiskStatusCard statusItem={statusItem} redStatus={false} />, {
    brand: 'SOLVANE',
    state,
    profile: preferences(['Port', '24']),
  });
  expect(screen.getByText('Green Status')).toBeTruthy();
  expect(screen.getByText(/every 24 hours by/)).toBeTruthy();

  // Brings the check-in's age from 23 to exactly 24 hours. This moves the fake date and also fires
  // the one-second timer that makes the card read the expiry again.
  act(() => vi.advanceTimersByTime(3_600_000));
  expect(screen.getByText('Expired')).toBeTruthy();
  expect(screen.queryByText('Green Status')).toBeNull();
  expect(screen.getByText(/Port requires you to update your status every 24 hours/)).toBeTruthy();
});

test('the stored expiry window applies until the profile has been loaded again', () => {
  // Runs the real reducer to store the windows, while show gets no profile. After 30 hours the
  // status has expired under Port's 24 hours but would still count under the default of 48, so the
  // test fails if the stored windows are ignored.
  const fetched = shellActions.profileFetched(preferences(['Port', '24']));
  const stored = covidAppReducer(initialAppState, fetched, {} as RootState) as CovidAppState;
  show(<RiskStatusCard statusItem={statusItem} redStatus={false} />, {
    brand: 'SOLVANE',
    state: { ...stored, lastSelfCheckDateTime: hoursAgo(30) },
  });
  expect(screen.getByText('Expired')).toBeTruthy();
  expect(screen.getByText(/Port requires you to update your status every 24 hours/)).toBeTruthy();
});

const daily = 'Help slow the spread of COVID-19. Check-in daily, even if you feel well.';
const code = 'If you have a registration code, enter the code in Settings first.';
const getStatus = 'Complete this check-in to get your COVID-19 risk status.';
const organizationRegistrations = [{ patient: {}, organization: {}, observations: [] }];

// The two VELMORA rows lie 20 minutes apart on either side of midnight, so only the second counts
// as done today. For SOLVANE, a check-in today changes the text only if there is a registration
// too.
test.each([
  { brand: 'VELMORA', doneAt: '2021-03-04T23:50-05:00', texts: [daily, 'Complete daily check-in'] },
  {
    brand: 'VELMORA',
    doneAt: '2021-03-05T00:10-05:00',
    texts: [
      'If your symptoms change later today, you can complete a new check-in.',
      'Check-in again',
    ],
  },
  { brand: 'EV', texts: [`${daily} This tool was developed for`, 'Complete daily check-in'] },
  {
    brand: 'SOLVANE',
    doneAt: '2021-03-05T00:10-05:00',
    texts: [`${code}${getStatus}`, 'Check-in'],
  },
  { brand: 'SOLVANE', state: { organizationRegistrations }, texts: [getStatus, 'Check-in'] },
  {
    brand: 'SOLVANE',
    doneAt: '2021-03-05T00:10-05:00',
    state: { organizationRegistrations },
    texts: ['Keep your status up to date by', 'Check-in'],
  },
])('check-in card in $brand (last: $doneAt) says $texts.0', ({ brand, doneAt, state, texts }) => {
  // The second entry was made while the device's clock was a year ahead.
  const responses = [doneAt ?? [], '2022-03-05T12:00-05:00']
    .flat()
    .map((date) => ({ responseReference: date, date }));
  show(<SymptomTrackerHomeCard />, {
    brand,
    state: {
      appConfig: { features: { symptomTracker: true } },
      responseIndex: { [selfCheckConstants.SYMPTOM_TRACKER_ACTION_ID]: responses },
      ...state,
    },
  });
  const [description, button] = texts;
  expect(document.body.textContent).toContain(description);
  // The check-in button is the last link, because the hint about registration codes can put a link
  // to Settings before it.
  expect(screen.getAllByRole('link').at(-1)?.textContent).toBe(button);
});

// Rows without hours have no check-in time and therefore cannot expire. The 50 hours in the last
// row exceed the default window of 48.
test.each([
  { audience: [], status: 'Your status is Unknown' },
  { audience: ['trelvo2:green'], status: 'You have a Green Status' },
  { audience: ['trelvo2:green', 'trelvo2:red'], status: 'You have a Red Status' },
  { audience: ['trelvo2:green'], hours: 50, status: 'Your status has Expired' },
])('the status icon for the tags $audience says $status', ({ audience, hours, status }) => {
  show(<SymptomTrackerHomeCard />, {
    brand: 'SOLVANE',
    state: {
      appConfig: { features: { symptomTracker: true } },
      audience,
      lastSelfCheckDateTime: hours ? hoursAgo(hours) : undefined,
    },
  });
  expect(screen.getByRole('img', { name: status })).toBeTruthy();
});
