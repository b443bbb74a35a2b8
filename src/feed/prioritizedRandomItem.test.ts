/*
 * Fixes Math.random to a known value, so that the pick among the items of highest priority becomes
 * predictable.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { FeedItem } from './feedItem';
import { prioritizedRandomItem } from './prioritizedRandomItem';

afterEach(() => void vi.restoreAllMocks());

// In the third row all items weigh 0 and the stable sort leaves "low" first. Null does not equal
// "low", so the candidates are indexes 0 and 2, and floor(0.99 * 2) = 1 picks index 2.
test.each<{ priorities: FeedItem['priority'][]; random: number; picked?: number }>([
  { priorities: ['normal', 'urgent', 'urgent'], random: 0, picked: 1 },
  { priorities: ['urgent', 'urgent', 'normal'], random: 0.99, picked: 1 },
  { priorities: ['low', null, 'low', null], random: 0.99, picked: 2 },
  { priorities: [], random: 0 },
])('with random value $random, prioritizedRandomItem picks index $picked of $priorities', (row) => {
  vi.spyOn(Math, 'random').mockReturnValue(row.random);
  const items = row.priorities.map((priority, index) => ({ priority, index }));
  expect(prioritizedRandomItem(items)?.index).toBe(row.picked);
});
