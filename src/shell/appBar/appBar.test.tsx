/*
 * Tests which links the app bar offers in each setting, and when the notification dot disappears.
 * `show` renders the bar with a small store of its own, while `fetch` is replaced so that no
 * request leaves the test. The brand is set on the shared runtime settings, so it is cleared after
 * each test.
 */
import { act, screen } from '@testing-library/react';
import { Map as ImmutableMap } from 'immutable';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { unreadFeedReducer } from '@/core/appState';
import { QueryClientRoot } from '@/core/query';
import { runtimeConfig } from '@/core/settings';
import { markFeedItemUnread } from '@/state';
import { initialAppState } from '@/state/initialAppState';
import { renderInKit } from '@/testing/renderInKit';
import { AppBar } from '.';

const { settings } = runtimeConfig;
const fetched = vi.fn<typeof fetch>();

// By default a request never settles, so the feed stays in its loading state. `mockReset` also
// removes the reply that an earlier test installed.
beforeEach(() => {
  settings.FEED_ENDPOINT = 'https://feed.test';
  vi.stubGlobal('fetch', fetched.mockReset().mockReturnValue(new Promise(() => {})));
});
afterEach(() => {
  settings.BRAND = undefined;
});

type Setting = ComponentProps<typeof AppBar> & { brand?: string; wallOfKindness?: boolean };

/**
 * Item `a` has already passed through the reducer in the initial state. The store passes later
 * actions to the `unread` slice alone, and the other slices stay as they are. The store is
 * returned so that a test can dispatch to it.
 */
function show({ brand = 'VELMORA', wallOfKindness = false, ...bar }: Setting) {
  settings.BRAND = brand;
  const slices = ImmutableMap({
    language: ImmutableMap({ locale: 'en' }),
    omv: { ...initialAppState, appConfig: { features: { wallOfKindness } } },
    unread: unreadFeedReducer(undefined, markFeedItemUnread('a')),
  });
  const store = createStore(
    (root: typeof slices = slices, event: ReturnType<typeof markFeedItemUnread>) =>
      root.set('unread', unreadFeedReducer(root.get('unread'), event)),
  );
  renderInKit(
    <Provider store={store}>
      <QueryClientRoot>
        <AppBar {...bar} />
      </QueryClientRoot>
    </Provider>,
  );
  return store;
}

test.each<Setting & { links: string[] }>([
  { links: ['/settings?from=/home', '/home', '/notifications?from=/home'] },
  { wallOfKindness: true, links: ['/menu?from=/home', '/home', '/notifications?from=/home'] },
  { searchType: 'selfcheck', brand: 'EV', links: ['/settings?from=/selfcheck', '/home'] },
  {
    searchType: 'updates',
    links: [
      '/settings?from=/updates',
      '/home',
      '/search?type=updates',
      '/notifications?from=/updates',
    ],
  },
])('AppBar (searchType=$searchType, brand=$brand) links to $links', ({ links, ...setting }) => {
  // The links are compared in document order, so the expected lists also fix the arrangement: left
  // button, logo, then tools.
  show(setting);
  const shown = screen.getAllByRole('link').map((link) => link.getAttribute('href'));
  expect(shown).toEqual(links);
});

test('NotificationCentreButton has a dot until every notification is opened', async () => {
  // The dates lie far in the future, so both items are later than the time at which the app was
  // first opened.
  fetched.mockImplementation(async () =>
    Response.json([
      { id: 1, guid: 'a', title: 'News', pubDate: '2999-01-01T00:00:00Z' },
      { id: 2, guid: 'b', title: 'News', pubDate: '2999-01-01T00:00:00Z' },
    ]),
  );
  const store = show({ brand: 'SOLVANE' });
  await screen.findByTitle('New notifications');
  // The dot is there at first because of `b` alone. Once `b` has been dispatched too, no unread
  // item is left, and `act` applies the update before the next line looks for the dot.
  act(() => {
    store.dispatch(markFeedItemUnread('b'));
  });
  expect(screen.queryByTitle('New notifications')).toBeNull();
});
