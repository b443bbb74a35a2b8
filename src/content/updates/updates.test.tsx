/*
 * Tests the updates feature from the pure tab builder up to whole routes rendered against a fake
 * backend. The route tests set feed items through `prepare`, and some replace them later and
 * refetch, which imitates a change on the server while the screen is open.
 */
import { act, screen } from '@testing-library/react';
import { expect, onTestFinished, test } from 'vitest';
import { queryClient } from '@/core/query';
import { runtimeConfig } from '@/core/settings';
import type { FeedItem } from '@/feed';
import { renderRoute } from '@/testing';
import { buildUpdateTabs } from './buildUpdateTabs';
import { updateShareUrl } from './updateSharing';

/**
 * The default brand is "VELMORA" and the date is now, so a test names only the fields it is about.
 */
const item = (id: number, fields?: Partial<FeedItem>): FeedItem => ({
  id,
  guid: `guid-${id}`,
  screen: 'updates',
  title: `Update ${id}`,
  content: '',
  brand: 'VELMORA',
  pubDate: new Date().toISOString(),
  ...fields,
});

test('buildUpdateTabs separates today’s items and omits empty and zero-priority categories', () => {
  // Dates without a zone are read as local time, so these two lie on either side of midnight in
  // whatever zone the test runs.
  const items = [
    item(1, { pubDate: '2021-03-05T00:01', categories: [{ id: 1 }, { id: 2 }] }),
    item(2, { pubDate: '2021-03-04T23:59' }),
  ];
  // "Empty" has a priority but no items, and "Unranked" has item 1 but priority 0, so each is
  // dropped by a different filter.
  const categories = [
    { id: 3, text: 'Empty', priority: 2 },
    { id: 1, text: 'Travel', priority: 1 },
    { id: 2, text: 'Unranked', priority: 0 },
  ];
  const tabs = buildUpdateTabs('All', categories, items, new Date('2021-03-05T12:00'));
  expect(
    tabs.map(({ name, today, others }) => [
      name,
      today.map(({ id }) => id),
      others.map(({ id }) => id),
    ]),
  ).toEqual([
    ['All', [1], [2]],
    ['Travel', [1], []],
  ]);
});

/**
 * Swallows a rejected refetch, so that a test can go on to check what the screen shows after the
 * failure.
 */
const refetch = () => act(() => queryClient.refetchQueries({ include: 'active' }).catch(() => {}));

test('the updates screen selects the tab "All" when the selected category disappears', async () => {
  const { backend } = await renderRoute('/updates', {
    state: { appConfig: { features: { appUpgrade: true } } },
    prepare: ({ data }) =>
      data({
        feedItems: [item(1, { categories: [{ id: 1 }] }), item(2, { categories: [{ id: 2 }] })],
      }),
  });
  const tab = await screen.findByRole('tab', { name: 'Health advice' });
  act(() => tab.click());
  expect(screen.queryByText('Update 2')).toBeNull();

  // No item carries category 1 any more, so its tab vanishes. Update 3 has no category and can
  // appear only under "All", which makes it a sign that the selection has moved.
  backend.data({ feedItems: [item(2, { categories: [{ id: 2 }] }), item(3)] });
  await refetch();
  await screen.findByText('Update 3');
  expect(screen.getByRole('tab', { name: 'All', selected: true })).toBeTruthy();
});

test.each([true, false])(
  'two categories with one text each show their own updates, with appUpgrade %s',
  async (appUpgrade) => {
    // The flag goes into both the initial state and the backend's data, so the two agree on which
    // layout applies.
    const appConfig = { features: { appUpgrade } };
    await renderRoute('/updates', {
      state: { appConfig },
      prepare: ({ data }) =>
        data({
          appConfig,
          categories: [
            { id: 1, text: 'Travel', priority: 2 },
            { id: 2, text: 'Travel', priority: 1 },
          ],
          feedItems: [item(1, { categories: [{ id: 1 }] }), item(2, { categories: [{ id: 2 }] })],
        }),
    });
    // Both tabs have the same name, so only the category id can tell them apart. A selection by
    // name would show update 1 here.
    const [, second] = await screen.findAllByRole('tab', { name: 'Travel' });
    act(() => second?.click());
    await screen.findByText('Update 2');
    expect(screen.queryByText('Update 1')).toBeNull();
    expect(second?.getAttribute('aria-selected')).toBe('true');
  },
);

// The backend holds only item 12. The rows cover a lenient id, an unreadable id, an unknown id, a
// missing brand in two editions, and a draft with and without the matching content status.
test.each([
  { id: '12abc', fields: { status: null }, isShown: true },
  { id: 'abc', isShown: false },
  { id: '13', isShown: false },
  { id: '12', fields: { brand: null }, isShown: false },
  { id: '12', fields: { brand: null }, brand: 'EV' as const, isShown: true },
  { id: '12', fields: { status: 'draft' }, isShown: false },
  { id: '12', fields: { status: 'draft' }, contentStatus: 'draft' as const, isShown: true },
])('update $id is shown: $isShown ($fields, brand $brand, status $contentStatus)', async (row) => {
  await renderRoute(`/updates/${row.id}`, {
    brand: row.brand,
    state: { contentStatus: row.contentStatus },
    prepare: ({ data }) => data({ feedItems: [item(12, row.fields)] }),
  });
  // "Back" belongs to the not-found notice. Waiting for either text lets the query settle before
  // the cards are counted, where `Number(true)` stands for one article.
  await screen.findByText(row.isShown ? 'Update 12' : 'Back');
  expect(screen.queryAllByRole('article')).toHaveLength(Number(row.isShown));
});

test('UpdateDetailScreen hides a cached update that the server has withdrawn', async () => {
  const { backend } = await renderRoute('/updates/12', {
    prepare: ({ data }) => data({ feedItems: [item(12)] }),
  });
  await screen.findByText('Update 12');
  // The item is gone from the backend but was already cached by the first load, so only the check
  // for a 404 can hide it.
  backend.data({ feedItems: [] });
  await refetch();
  await screen.findByRole('button', { name: 'Back' });
  expect(screen.queryByText('Update 12')).toBeNull();
});

test("without WEB_APP_ENDPOINT a shared link uses the app's own origin and base", () => {
  runtimeConfig.settings.DEPLOY_PATH_PREFIX = '/app';
  // The settings object is shared between tests, so the prefix is taken back even if the
  // expectation fails.
  onTestFinished(() => {
    runtimeConfig.settings.DEPLOY_PATH_PREFIX = undefined;
  });
  expect(updateShareUrl('42')).toBe(`${location.origin}/app/updates/42?from=/home`);
});
