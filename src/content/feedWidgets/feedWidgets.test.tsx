/*
 * Tests the stale content log with items dated relative to now, and the way LimitedList and
 * useInitialFocus work together to move the focus. The list only says which item is the first new
 * one; the item itself takes the focus when it mounts.
 */
import { fireEvent, screen } from '@testing-library/react';
import { DateTime } from 'luxon';
import { expect, test, vi } from 'vitest';
import type { FeedItem } from '@/feed';
import { renderInKit } from '@/testing/renderInKit';
import { appLogger } from '@/vocabulary';
import { checkStaleContent, LimitedList, useInitialFocus } from '.';

const publishedBefore = (age: { days: number; hours?: number }): FeedItem => ({
  id: 1,
  guid: 'a',
  screen: 'stats',
  title: 'Cases',
  content: '',
  pubDate: DateTime.now().minus(age).toISO(),
});

/**
 * Ages on either side of the limit of 4 days: 95 hours are about 3.96 days, so this item must not
 * be logged.
 */
const fresh = publishedBefore({ days: 3, hours: 23 });
const stale = publishedBefore({ days: 4 });

// The third row has its stale item in second place, where a check of the first item alone doesn't
// reach it.
test.each([
  { items: [stale, stale], checksAll: true, hasNetworkError: true, logged: 2 },
  { items: [stale, stale], checksAll: false, hasNetworkError: true, logged: 1 },
  { items: [fresh, stale], checksAll: false, hasNetworkError: true, logged: 0 },
  { items: [fresh], checksAll: true, hasNetworkError: true, logged: 0 },
  { items: [stale], checksAll: true, hasNetworkError: false, logged: 0 },
  { items: [stale], isFirstLoad: true, checksAll: true, hasNetworkError: true, logged: 0 },
  { items: undefined, checksAll: true, hasNetworkError: true, logged: 0 },
])('row %#: checkStaleContent logs $logged stale items', (given) => {
  const { items, isFirstLoad = false, checksAll, hasNetworkError, logged } = given;
  const warn = vi.spyOn(appLogger, 'warn').mockImplementation(() => {});
  const error = vi.spyOn(appLogger, 'error').mockImplementation(() => {});
  checkStaleContent(items, isFirstLoad, checksAll, hasNetworkError, new Error('offline'));
  expect(warn).toHaveBeenCalledTimes(logged);
  // The network error is logged along with each warning, so both counts are the same.
  expect(error).toHaveBeenCalledTimes(logged);
});

/**
 * The hook reads focus only in the first render, so an item can take the focus only when it
 * mounts.
 */
const Item = ({ name, focus }: { name: string; focus: boolean }) => (
  <a ref={useInitialFocus<HTMLAnchorElement>(focus)} href="/">
    {name}
  </a>
);

test('LimitedList focuses the first new item after a press on "Show More", and no item otherwise', () => {
  // Splits the string into items of one letter. The letter is also the key, so items already shown
  // stay mounted when more are added.
  const list = (names: string) => (
    <LimitedList items={[...names]} pageSize={2}>
      {(name, _index, isFirstNew) => <Item key={name} name={name} focus={isFirstNew} />}
    </LimitedList>
  );
  const { rerender } = renderInKit(list('abcde'));
  const shown = () => screen.getAllByRole('link').map(({ textContent }) => textContent);
  expect(shown()).toEqual(['a', 'b']);
  fireEvent.click(screen.getByRole('button', { name: 'Show 2 More' }));
  expect(shown()).toEqual(['a', 'b', 'c', 'd']);
  // Two items were shown before the press, so the first new one has index 2, which is c.
  expect(document.activeElement?.textContent).toBe('c');

  // The shorter list unmounts c, and the longer one mounts it again at index 2, since two pages
  // are still open. If the list had kept its mark for the first new item, c would take the focus
  // again.
  rerender(list('a'));
  rerender(list('abcde'));
  expect(document.activeElement).toBe(document.body);

  // Four of five items are shown, so the button offers the one that is left rather than a full
  // page of two, and then disappears.
  fireEvent.click(screen.getByRole('button', { name: 'Show 1 More' }));
  expect(document.activeElement?.textContent).toBe('e');
  expect(screen.queryByRole('button')).toBeNull();
});
