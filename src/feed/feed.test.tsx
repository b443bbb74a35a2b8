/*
 * Tests how feed items are ranked, matched with the tags of a device, and loaded. The first tests
 * call plain functions with items built by `item` and `audiences`. The last group renders the
 * hooks with a store and a query client around them, answers their requests from a mock of
 * `fetch`, and reads the requested addresses back through `requests`. That group shares one cache,
 * which is purged before each test.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { Map as ImmutableMap } from 'immutable';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { cachePersistor, QueryClientRoot } from '@/core/query';
import {
  type FeedItem,
  feedPriorityWeight,
  matchesAudience,
  parseAudienceCounts,
  pickBestFeedItem,
  sortFeedItems,
  useFeedQuery,
  usePreloadContent,
} from './index';

// Vitest runs this before the imports, so the settings exist by the time the imported modules
// load.
vi.hoisted(() => {
  globalThis.environment = {
    BRAND: 'VELMORA',
    API_ENDPOINT: 'https://api.test',
    CLOUD_API_ENDPOINT: 'https://cloud.test',
    FEED_ENDPOINT: 'https://feed.test',
  };
});

/**
 * The guid is also the title, and it tells the items apart in the results, since the id is 1
 * unless a test sets another.
 */
const item = (guid: string, fields: Partial<FeedItem> = {}): FeedItem => ({
  id: 1,
  guid,
  screen: 'home',
  title: guid,
  content: '',
  pubDate: '2021-03-01T10:00:00.000Z',
  ...fields,
});

/**
 * Each argument becomes one reference. Tags that belong together are joined by commas within one
 * argument.
 */
const audiences = (...references: string[]) => ({
  audiences: references.map((reference) => ({ reference })),
});

test.each([
  ['critical', 100],
  ['urgent', 10],
  ['normal', 1],
  ['low', 0],
  [undefined, 0],
] as const)('feedPriorityWeight of an item with priority %s is %i', (priority, weight) => {
  expect(feedPriorityWeight({ priority })).toBe(weight);
});

describe('the order of feed items', () => {
  // Keyed by the guid of an item. The items called `never` and `never either` have no entry, which
  // makes them unassigned.
  const meta = { older: { assigned: '2021-03-01' }, newer: { assigned: '2021-03-02' } };

  // In each case the expected order differs from the given one, so returning the list unchanged
  // would fail. The two items that were never assigned tie and keep their order.
  test.each<[string, FeedItem[], boolean, string[]]>([
    [
      'priority counts more than region',
      [item('region', { region: 'VM-EV' }), item('urgent', { priority: 'urgent' })],
      false,
      ['urgent', 'region'],
    ],
    [
      'items of the region come before those of the country',
      [item('country', { region: 'VM' }), item('region', { region: 'VM-EV' })],
      false,
      ['region', 'country'],
    ],
    [
      'items that were never assigned come first, then the most recently assigned',
      [item('older'), item('newer'), item('never'), item('never either')],
      false,
      ['never', 'never either', 'newer', 'older'],
    ],
    [
      'recommendations come first with recommendationFirst',
      [item('critical', { priority: 'critical' }), item('advice', { screen: 'recommendation' })],
      true,
      ['advice', 'critical'],
    ],
    [
      'recommendations are sorted like other items without recommendationFirst',
      [item('advice', { screen: 'recommendation' }), item('critical', { priority: 'critical' })],
      false,
      ['critical', 'advice'],
    ],
  ])('sortFeedItems orders items so that %s', (_rule, items, recommendationFirst, order) => {
    expect(sortFeedItems(items, meta, recommendationFirst).map(({ guid }) => guid)).toEqual(order);
  });
});

test('parseAudienceCounts uses the last of several counters with the same name', () => {
  // The first two tags are not counters and leave no entry in the result.
  const tags = ['*', 'geo:prov:ev', 'action.A.completed.total:2', 'action.A.completed.total:5'];
  expect(parseAudienceCounts(tags)).toEqual({ 'action.A.completed.total': 5 });
});

describe('audiences of feed items', () => {
  const counted = ['action.A.completed.total:3'];

  // Each row holds the references of an item, the tags of the device and the expected result.
  // Several references are alternatives, while tags joined by commas must all be present.
  // `everyone` and `*` stand for each other but still have to be among the tags, and an item
  // without references behaves like one for `everyone`. A counter that the device lacks counts as
  // 0, so `action.B.completed.total<1` matches.
  test.each<[string[], string[], boolean]>([
    [['web'], ['web'], true],
    [['web'], ['native'], false],
    [['web,geo:prov:ev'], ['web'], false],
    [['web, geo:prov:ev'], ['geo:prov:ev', 'web'], true],
    [['native', 'web'], ['web'], true],
    [['everyone'], ['*'], true],
    [['*'], ['everyone'], true],
    [['everyone'], ['trelvo2:red'], false],
    [[], ['everyone'], true],
    [[], ['trelvo2:red'], false],
    [['everyone'], [], false],
    [['action.A.completed.total>=3'], counted, true],
    [['action.A.completed.total>3'], counted, false],
    [['action.A.completed.total<=3'], counted, true],
    [['action.A.completed.total<3'], counted, false],
    [['action.B.completed.total<1'], counted, true],
  ])('matchesAudience for %j with device tags %j returns %s', (references, audience, matches) => {
    expect(matchesAudience(audiences(...references), audience)).toBe(matches);
  });
});

// `for others` names four tags, but the device lacks `c` and `d`, so it does not match. `precise`
// and `as precise` both match with two tags, and the earlier one wins. With `c` as the sole tag no
// audience is complete.
test('pickBestFeedItem returns the first matching item with the most tags in an audience', () => {
  const items = [
    item('for all', audiences('everyone')),
    item('for others', audiences('a,b,c,d')),
    item('precise', audiences('everyone', 'a,b')),
    item('as precise', audiences('b,a')),
  ];
  expect(pickBestFeedItem(items, ['everyone', 'a', 'b'])?.guid).toBe('precise');
  expect(pickBestFeedItem(items, ['c'])).toBeUndefined();
  expect(pickBestFeedItem(undefined, ['a'])).toBeUndefined();
});

describe('feed queries', () => {
  const fetchMock = vi.fn<typeof fetch>();
  // The locale of the store is the default for queries. Tests that pass `en` can thus be told from
  // those that rely on `fr`.
  const store = createStore(() => ImmutableMap({ language: { locale: 'fr' } }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <QueryClientRoot>{children}</QueryClientRoot>
    </Provider>
  );
  // Decoding keeps the expected addresses readable, with `title:ASC` instead of an escaped colon.
  const requests = () => fetchMock.mock.calls.map(([url]) => decodeURIComponent(String(url)));

  beforeEach(async () => {
    // Waits for one turn of the event loop, so that promise callbacks still queued by the previous
    // test run before the purge and not after it.
    await new Promise((resolve) => setTimeout(resolve));
    await cachePersistor.purge();
    // The reset also forgets earlier calls, on which `requests` and the expected number of
    // requests depend.
    fetchMock.mockReset().mockImplementation(async () => new Response('[]'));
    vi.stubGlobal('fetch', fetchMock);
  });

  test('useFeedQuery replaces its default parameters with those of the caller', async () => {
    // The parameters get other names in the address: `contentStatus` becomes
    // `includeDraftContent`, `minDate` becomes `pubDate_gt` and `searchText` becomes
    // `title_contains`. The caller's `_sort` takes the place of the default order.
    const query = { screen: 'home', region: 'VM-EV', contentStatus: 'draft' } as const;
    const { result } = renderHook(
      () => useFeedQuery({ ...query, minDate: '2021', searchText: 'mask', _sort: 'title:ASC' }),
      { wrapper },
    );
    await waitFor(() => expect(result.current.data).toEqual([]));
    expect(requests()).toEqual([
      'https://feed.test/feed-items?_sort=title:ASC&brand=VELMORA&includeDraftContent=true&locale=fr&pubDate_gt=2021&region=VM-EV&screen=home&title_contains=mask',
    ]);
  });

  test('useFeedQuery returns updates that were loaded yesterday when offline today', async () => {
    fetchMock.mockImplementation(async () => Response.json([item('update')]));
    // Both renders use these parameters and differ only in `minDate`, by one day. The second may
    // not use the network, so it finds the item only if a changed date still leads to the same
    // cached entry.
    const updates = { screen: 'updates', region: 'VM-EV' };
    const { result: yesterday } = renderHook(
      () => useFeedQuery({ ...updates, minDate: '2021-02-01T00:00:00.000-05:00' }),
      { wrapper },
    );
    await waitFor(() => expect(yesterday.current.data).toHaveLength(1));

    const { result: today } = renderHook(
      () =>
        useFeedQuery(
          { ...updates, minDate: '2021-02-02T00:00:00.000-05:00' },
          { fetchPolicy: 'cache-only' },
        ),
      { wrapper },
    );
    expect(today.current.data).toEqual([item('update')]);
  });

  test('useFeedQuery omits items before minDate and keeps those with an invalid date', async () => {
    // The mock ignores the date in the request and returns both items, so the hook itself has to
    // filter. `old` has the default date in March, before the limit in April. `soon` cannot be
    // read as a date, and that item stays.
    const items = [item('old'), item('undated', { id: 2, pubDate: 'soon' })];
    fetchMock.mockImplementation(async () => Response.json(items));
    const { result } = renderHook(() => useFeedQuery({ minDate: '2021-04-01' }), { wrapper });
    await waitFor(() => expect(result.current.data).toMatchObject([{ guid: 'undated' }]));
  });

  test('usePreloadContent fills the cache for the screens, and continues after a failed request', async () => {
    // Captured as well as silenced, since the message about the failed request is checked below.
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    // Requests for the alert screen fail, those to the cloud address get an empty library, and the
    // others get an empty list.
    fetchMock.mockImplementation(async (url) =>
      String(url).includes('screen=alert')
        ? new Response('{}', { status: 500 })
        : new Response(
            String(url).includes('cloud') ? '{"results":[],"total":0,"reverseIncludes":{}}' : '[]',
          ),
    );
    const { result: preload } = renderHook(() => usePreloadContent(), { wrapper });
    preload.current('VM-EV', undefined, 'en');
    // The count includes requests that fail, so it shows that one failure does not stop the rest.
    await waitFor(() => expect(requests()).toHaveLength(14));
    await waitFor(() => expect(warn.mock.calls.flat()).toContain('Failed to preload'));
    // The region passed in is `VM-EV`, yet the status screen is requested for `VM`, the country.
    // The locale is the `en` of the call, not the `fr` of the store.
    expect(requests()).toContain(
      'https://feed.test/feed-items?_sort=pubDate:DESC&brand=VELMORA&locale=en&region=VM&screen=status',
    );

    // Reads from the cache alone, so a list here, even an empty one, proves that the preload
    // stored its result under the same parameters that a screen uses.
    const { result } = renderHook(
      () =>
        useFeedQuery(
          { screen: 'home', region: 'VM-EV', locale: 'en' },
          { fetchPolicy: 'cache-only' },
        ),
      { wrapper },
    );
    expect(result.current.data).toEqual([]);
  });
});
