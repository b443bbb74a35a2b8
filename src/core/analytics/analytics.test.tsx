/*
 * Tests the analytics module against a stub of the global library, from the provider and the store
 * middleware down to the client. The assertions read the calls that the stub received, so they
 * cover the whole path of an event. Storage, mocks and collected loggers are reset before each
 * test.
 */
import { act, render } from '@testing-library/react';
import { Map as ImmutableMap } from 'immutable';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, createStore } from 'redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { changeLocale } from '../language';
import { runtimeConfig } from '../settings';
import {
  AnalyticsEventName,
  AnalyticsProvider,
  analyticsClient,
  analyticsTracker,
  buildTrackMeta,
  type LogEvent,
  trackAction,
  useLogEvent,
} from '.';

const library = { track: vi.fn(), identify: vi.fn() };

beforeEach(() => {
  // The session id and the time of the last event live here, and would otherwise continue into the
  // next test.
  localStorage.clear();
  loggers.length = 0;
  vi.clearAllMocks();
  vi.stubGlobal('analytics', library);
});

const device = { uuid: 'd-1', platform: 'web', isVirtual: false };
const location = { coordinates: { lat: 49.2, lon: -122.9 }, country: 'VM', region: 'VM-EV' };

/**
 * Collects the function that `useLogEvent` returned on each render of `Screen`, for calling it and
 * for comparing identities.
 */
const loggers: LogEvent[] = [];
function Screen() {
  loggers.push(useLogEvent());
  return null;
}

/**
 * Returns a function that rerenders with changed props. Each call starts from the props first
 * given to `show`, not from the previous update, so a changed prop must be repeated to keep it.
 */
function show(props: Partial<ComponentProps<typeof AnalyticsProvider>> = {}) {
  const store = createStore(() =>
    ImmutableMap({ language: { locale: 'fr', isLanguageSet: true } }),
  );
  const tree = (more: typeof props = {}) => (
    <Provider store={store}>
      <AnalyticsProvider
        identifier="d-1"
        device={device}
        location={location}
        environment={{ appName: 'app.velmora', appVersion: '2.1', brand: 'VELMORA' }}
        rehydrating={false}
        {...props}
        {...more}
      >
        <Screen />
      </AnalyticsProvider>
    </Provider>
  );
  const { rerender } = render(tree());
  return (more: typeof props) => rerender(tree(more));
}

/**
 * The library gets name, properties and options. The context built by the provider is inside the
 * options.
 */
const sentContexts = () =>
  library.track.mock.calls.map(([name, , options]) => ({ name, ...options.context }));

test('AnalyticsProvider sends "Application Opened" once, after rehydration, but never in a self-assessment app', () => {
  const update = show({ rehydrating: true });
  expect(library.track).not.toHaveBeenCalled();
  update({ rehydrating: false });
  // Repeats `rehydrating: false`, since the first props say true. The new location rerenders the
  // provider but must not send the event again.
  update({ rehydrating: false, location: { ...location, region: 'VM-AU' } });
  expect(sentContexts()).toMatchObject([
    {
      name: 'Application Opened',
      identifier: 'd-1',
      application: { name: 'app.velmora', version: '2.1', brand: 'VELMORA' },
      demographic: { locale: 'fr' },
      location,
    },
  ]);

  vi.clearAllMocks();
  // Set before rendering, because the provider reads the list while it renders. The space after
  // the comma must not prevent the match.
  runtimeConfig.settings.SELF_ASSESSMENT_APP_IDS = 'app.sat.velmora, app.sat.ev';
  show({ environment: { appName: 'app.sat.ev' } });
  expect(library.track).not.toHaveBeenCalled();
});

test('an event after a pause of over 15 minutes starts a new analytics session, and useLogEvent always returns the same function', () => {
  // A fixed clock makes the pauses exact. Rendering already sends "Application Opened", which is
  // the first of the four events.
  vi.useFakeTimers({ now: 1_600_000_000_000 });
  const update = show();
  // Calls the function from the very first render, even after later updates.
  const later = (seconds: number) => {
    vi.advanceTimersByTime(seconds * 1000);
    act(() => loggers[0]?.(AnalyticsEventName.pageViewed, { page: 'home' }));
  };
  later(899);
  // Each pause counts from the previous event. 899 and 900 seconds keep the session, because only
  // more than 900 ends it, and 901 starts a new one.
  later(900);
  update({ location: { ...location, region: 'VM-AU' } });
  later(901);
  vi.useRealTimers();

  const contexts = sentContexts();
  const [first, second, third, fourth] = contexts.map(({ sessionId }) => sessionId);
  expect([second, third]).toEqual([first, first]);
  expect(fourth).not.toBe(first);
  // The logger dates from before the update, yet the event carries the new region.
  expect(contexts[3]?.location.region).toBe('VM-AU');
  expect(new Set(loggers).size).toBe(1);
});

test('buildTrackMeta drops properties that are not whitelisted, and logs their names without values', () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  // Covers a permitted value, an object with one permitted field, an object that is not permitted
  // at all and an empty object, which is kept.
  const properties = {
    reason: 'expired',
    error: { statusCode: 401, message: 'for ana@health.example' },
    author: { name: 'Ana' },
    size: {},
  };

  expect(buildTrackMeta('Logged Out', properties).analytics.eventPayload.properties).toEqual({
    reason: 'expired',
    error: { statusCode: 401 },
    size: {},
  });
  // `error` is listed although its status code is sent, because its message was dropped.
  expect(logged.mock.calls.flat().join()).toContain('properties: error,author. Either');
  expect(logged.mock.calls.flat().join()).not.toContain('ana@');
});

test('analyticsTracker sends the events in the meta of store actions, and adds the screen size', () => {
  // The reducer does nothing, so whatever reaches the library comes from the middleware.
  const store = createStore(() => null, applyMiddleware(analyticsTracker));
  store.dispatch(trackAction('Tour Progress', { step: 2 }));
  const identify = (eventPayload: object) => ({
    type: 'known',
    meta: { analytics: { eventType: 'identify', eventPayload } },
  });
  store.dispatch(identify({ userId: 'u-1', traits: { role: 'patient' } }));
  // Without a user id the traits move up to become the first argument.
  store.dispatch(identify({ traits: { role: 'patient' } }));
  // Carries no analytics event, so the calls expected below must not include it.
  store.dispatch(changeLocale('fr'));

  const sizes = { viewportWidth: window.innerWidth, screenHeight: window.screen.height };
  expect(library.track.mock.calls).toEqual([
    ['Tour Progress', expect.objectContaining({ step: 2, ...sizes })],
  ]);
  expect(library.identify.mock.calls).toEqual([
    ['u-1', { role: 'patient' }],
    [{ role: 'patient' }],
  ]);
});

test('analyticsClient never throws, whether the analytics library is missing or fails', () => {
  const warned = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Throws for a single call only. The client catches the error and logs one warning.
  library.track.mockImplementationOnce(() => {
    throw new Error('blocked');
  });
  analyticsClient.track('Login Succeeded');
  expect(warned).toHaveBeenCalledTimes(1);

  // A missing library is not an error, so the number of warnings stays at one.
  vi.stubGlobal('analytics', undefined);
  analyticsClient.track('Login Succeeded');
  analyticsClient.reset();
  expect(warned).toHaveBeenCalledTimes(1);
});

// The token is hidden in a path, in a nested path within a query, in its percent-encoded form and
// as a query parameter. The last value starts with neither a slash nor a scheme, so it does not
// count as a URL and stays unchanged.
test.each([
  ['/token/SECRET', '/token/[hidden]'],
  ['/home?from=/token/SECRET&focus=1', '/home?from=/token/[hidden]&focus=1'],
  ['/home?from=%2Ftoken%2FSECRET', '/home?from=%2Ftoken%2F[hidden]'],
  ['https://site.test/?id_token=SECRET', 'https://site.test/?id_token=[hidden]'],
  ['basic information', 'basic information'],
])('analyticsClient sends the property value "%s" as "%s"', (from, sent) => {
  analyticsClient.track('Action Viewed', { from });
  // The client adds the screen sizes to the properties, so the match is only partial.
  expect(library.track.mock.lastCall?.[1]).toMatchObject({ from: sent });
});
