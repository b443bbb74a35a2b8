/*
 * Tests the search index directly first, then the whole search through its route with prepared
 * backend data. The table shows which words match and where they are found. The later tests cover
 * the order of hits, a changed update, a failed request and the choice between two libraries.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { queryClient } from '@/core/query';
import type { FeedItem } from '@/feed';
import { renderRoute } from '@/testing';
import { matchPositions } from '../searchHighlights';
import { buildFeedSearchIndex, searchFeedIndex } from './searchIndex';

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

/**
 * `fields` is spread last, so a test can override a default such as `screen` or the publication
 * date of today.
 */
const item = (
  id: number,
  title: string,
  content: string,
  fields?: Partial<FeedItem>,
): FeedItem => ({
  id,
  guid: `guid-${id}`,
  screen: 'updates',
  title,
  content,
  link: '/stats',
  pubDate: daysAgo(0),
  ...fields,
});

/**
 * The second text writes its accent as a separate character, so that word is six characters long,
 * and its match must be `[0, 6]` although the folded term has five.
 */
const items = [
  item(1, 'Masks', 'La Santé du cœur, l’air et la COVID-19.'),
  item(2, 'Hands', 'Sante\u0301 first: masks and handwashing.'),
];

// The colon is removed, so `hand:wash` finds "handwashing" as a prefix. `first mask` leaves out
// item 1, which has only one of the words, but `first xylophone` fits no item completely and falls
// back to partial hits. In `l'hiver` the single letter is dropped from that fallback, so item 1
// does not match.
test.each([
  { text: 'sante', words: { 1: ['Santé'], 2: ['Sante\u0301'] } },
  { text: 'COEUR', words: { 1: ['cœur'] } },
  { text: 'covid^ (*', words: { 1: ['COVID'] } },
  { text: 'hand:wash', words: { 2: ['handwashing'] } },
  { text: 'first mask', words: { 2: ['first', 'masks'] } },
  { text: 'first xylophone', words: { 2: ['first'] } },
  { text: "l'air", words: { 1: ['l', 'air'] } },
  { text: "l'hiver", words: {} },
  { text: 'constructor', words: {} },
  { text: 'musk', words: {} },
  { text: '', words: {} },
  { text: undefined, words: {} },
])('searchFeedIndex for the text $text matches the words $words', ({ text, words }) => {
  const byId = Object.fromEntries(items.map((one) => [one.id, one]));
  // Slicing the original content at the positions proves that they fit the text as written, not
  // its folded form.
  const found = searchFeedIndex(buildFeedSearchIndex(items), text, byId).map((hit) => [
    hit.ref,
    matchPositions(hit, 'text').map(([start, length]) =>
      hit.resource.content.slice(start, start + length),
    ),
  ]);
  expect(Object.fromEntries(found)).toEqual(words);
});

async function submit(text: string) {
  const field = await screen.findByRole('textbox');
  fireEvent.change(field, { target: { value: text } });
  fireEvent.submit(field);
}

test('the search lists today’s updates first and indexes an edited update again', async () => {
  // The older update has the word in its title and in a shorter text, so it would lead by
  // relevance. The expected order shows that today's date counts first.
  const older = item(1, 'Masks, masks', 'Masks.', { pubDate: daysAgo(3) });
  const feedItems = [older, item(2, 'Today', 'One word on masks among many others.')];
  const { backend } = await renderRoute('/search?type=updates', {
    prepare: ({ data }) => data({ feedItems }),
  });
  await submit('masks');
  await screen.findByText('2 search results');
  expect(screen.getAllByRole('article').map(({ id }) => id)).toEqual(['2', '1']);

  // The id stays the same and only the content changes, so an index kept from before would still
  // report two results.
  backend.data({ feedItems: [older, item(2, 'Today', 'Gloves.')] });
  await act(() => queryClient.refetchQueries({ include: 'active' }));
  await screen.findByText('1 search result');
});

test('the search offers a retry, not an empty result, if content cannot be loaded', async () => {
  const feedItems = [item(1, 'Is it free?', 'Yes.', { screen: 'vaccine:faq' })];
  await renderRoute('/search?type=vaccineFaq', {
    prepare: ({ data, faults }) => {
      data({ feedItems });
      // One failure only, so the request made by the retry succeeds.
      faults([{ path: 'feed-items', status: 500, times: 1 }]);
    },
  });
  await submit('free');
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // Checked after the retry button has appeared, when the request has already failed.
  expect(screen.queryByText('No search results')).toBeNull();
  fireEvent.click(retry);
  await screen.findByRole('button', { name: 'Is it free?' });
  // The content is loaded now, so a word that it lacks must give the empty result.
  await submit('price');
  await screen.findByText('No search results');
});

test('regional pages with only some of the words are hidden if a national page has all of them', async () => {
  await renderRoute('/search?type=resources', { state: { province: 'VM-GL' } });
  // The regional library offers only partial hits for these two words, and a full national hit
  // removes them.
  await submit('sanitizer your');
  // Waits for the national hit first, since `queryByRole` looks only once and would also find
  // nothing before the results appear.
  await screen.findByRole('link', { name: /Clean your hands/ });
  expect(screen.queryByRole('link', { name: /Grand Lakes/ })).toBeNull();
});
