export function delay(milliseconds: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, milliseconds));
}

/** Resolves in a later task of the event loop, after the work that is already queued. */
export function releaseEventLoop(): Promise<void> {
  return delay(0);
}

/** Runs at most `limit` operations at once. The results are in the order of the items. */
export async function mapLimit<T, R>(
  items: readonly T[],
  operation: (item: T, index: number) => Promise<R>,
  limit = 4,
): Promise<R[]> {
  if (limit < 1) throw new Error('limit must be >= 1');

  const results: R[] = new Array(items.length);
  const waiting = items.entries();
  // The workers share one iterator, so each takes the next item that no other worker has taken.
  const work = async () => {
    for (const [index, item] of waiting) results[index] = await operation(item, index);
  };
  await Promise.all(Array.from({ length: Math.min(limit, items.length) }, work));
  return results;
}
