/*
 * Checks the concurrency, result order and argument check of mapLimit.
 */
import { expect, test } from 'vitest';
import { delay, mapLimit } from '../index';

test('mapLimit keeps to the limit, and the results are in the order of the items', async () => {
  let [running, most] = [0, 0];
  const results = await mapLimit([5, 4, 3, 2, 1, 0], async (item, index) => {
    running += 1;
    most = Math.max(most, running);
    // Later items wait for a shorter time, so results collected in order of completion would come
    // out wrong.
    await delay(item);
    running -= 1;
    return [item, index];
  });
  // No limit was passed, so the default of 4 applies.
  expect(most).toBe(4);
  expect(results).toEqual([
    [5, 0],
    [4, 1],
    [3, 2],
    [2, 3],
    [1, 4],
    [0, 5],
  ]);
});

test('mapLimit rejects a limit below one without running an operation', async () => {
  // The operation would reject with 'ran', so the expected message proves it was not called.
  await expect(mapLimit([1], () => Promise.reject(new Error('ran')), 0)).rejects.toThrow(
    'limit must be >= 1',
  );
});
