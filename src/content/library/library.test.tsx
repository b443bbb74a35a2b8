/*
 * Checks the library at two levels. The first tests call the tree and seen-version functions
 * directly on a small made-up graph of pages. The later ones render whole routes against a test
 * backend and cover redirects, the province's edition, a failed request and malformed data.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { RawComposition } from '@/fhir';
import { renderRoute } from '@/testing';
import { buildCompositionTree } from './compositionTree';
import { collectUpdatedChildIds } from './seenVersions';

/**
 * Each page has version 2, so a stored "1" means changed since it was seen and a stored "2" means
 * up to date.
 */
const page = (id: string, ...children: string[]): RawComposition => ({
  resourceType: 'Composition',
  id,
  meta: { versionId: '2' },
  relatesTo: children.map((child) => ({ targetReference: { reference: `Composition/${child}` } })),
});

// The pages "a" and "b" share a child. The pages "c" and "d" are children of each other.
const root = page('root', 'a', 'b', 'c');
const leaf = page('leaf');
/**
 * These two list only each other and hang below no other page, so a trail from either can never
 * reach the root.
 */
const [x, y] = [page('x', 'y'), page('y', 'x')];
const related = [page('a', 'leaf'), page('b', 'leaf'), leaf, page('c', 'd'), page('d', 'c'), x, y];
const library = { results: [root], total: 1, related };

// In the first case the root itself was never seen, which suppresses the marks even though `leaf`
// is out of date. In the last, `d` marks its parent `c`, although `c` is also a child of `d`.
test.each([
  { seen: { leaf: '1' }, dots: [] },
  { seen: { root: '2', leaf: '2' }, dots: [] },
  { seen: { root: '2', leaf: '1' }, dots: ['a', 'b'] },
  { seen: { root: '2', d: '1' }, dots: ['c'] },
])('collectUpdatedChildIds returns $dots for the seen versions $seen', ({ seen, dots }) => {
  localStorage.clear();
  for (const [id, version] of Object.entries(seen)) localStorage.setItem(id, version);
  expect(collectUpdatedChildIds(library, root)).toEqual(dots);
});

test('buildCompositionTree starts at the root and stops at a cycle', () => {
  const trailOf = (shown: RawComposition) =>
    buildCompositionTree(library, shown).map(({ id }) => id);
  // `leaf` has two parents, and `a` wins because it comes first in `related`. From `x` the walk
  // adds `y`, then finds `x` as the next parent and stops, as it is already in the trail.
  expect([root, leaf, x].map(trailOf)).toEqual([['root'], ['root', 'a', 'leaf'], ['y', 'x']]);
});

test('the library opens pages of other regions, but not their root or unknown ids', async () => {
  const { history } = await renderRoute('/resources/testing-VM-EV', {
    state: { province: 'VM-GL' },
  });
  await screen.findByRole('heading', { name: 'Getting tested in Estrevale' });
  // This id is a collection of another region, so the screen redirects to `/resources`, which then
  // opens the root for the province in the state.
  history.push('/resources/library-VM-EV');
  await waitFor(() => expect(history.location.pathname).toBe('/resources/library-VM-GL'));
  history.push('/resources/long-recovery');
  await screen.findByRole('button', { name: 'Back' });
});

test("the province's edition requests only its own library and shows no library tabs", async () => {
  const { backend } = await renderRoute('/resources', {
    brand: 'EV',
    state: { province: 'VM-EV' },
    prepare: ({ data }) => data({ appConfig: { features: { appUpgrade: false } } }),
  });
  await screen.findByText('If you feel sick (4)');
  expect(screen.queryByRole('tablist', { name: 'Resources feed' })).toBeNull();
  const asked = backend.requests().filter(({ path }) => path.includes('composition'));
  // The set merges repeated requests, so their number does not matter. A request for the country's
  // library would add "VM" and fail the test.
  expect(new Set(asked.map(({ query }) => query.region))).toEqual(new Set(['VM-EV']));
});

test('without a cached library a failed request keeps the tab bar and offers a retry', async () => {
  await renderRoute('/resources', {
    // Limited to one time, so that the click on the retry button below can succeed.
    prepare: ({ faults }) => faults([{ path: 'composition', status: 500, times: 1 }]),
  });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.getByRole('tab', { name: 'Home' })).toBeTruthy();
  fireEvent.click(retry);
  await screen.findByRole('heading', { name: /^COVID-19 in/ });
});

test('invalid pages do not keep the library from rendering', async () => {
  // The malformed entries come first, so the test would fail if reading stopped at the first bad
  // reference and lost the valid ones after it.
  const relatesTo = [null, { targetReference: { reference: 5 } }, ...(root.relatesTo ?? [])];
  const pages = [
    null,
    { ...page('a'), title: {}, relatesTo: 'b' },
    { ...page('b'), title: 'Sound', extension: [null] },
    page('c'),
  ];
  const body = { results: [{ ...root, relatesTo }], reverseIncludes: { Composition: pages } };
  await renderRoute('/resources/root', {
    prepare: ({ faults }) => faults([{ path: 'composition', status: 200, body }]),
  });
  // Only `b` has this title, so the link shows that its card was drawn despite the `null`
  // extension and the broken pages next to it.
  await screen.findByRole('link', { name: 'Sound' });
});
