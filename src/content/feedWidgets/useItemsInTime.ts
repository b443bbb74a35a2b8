import { useDeferredValue } from 'react';

/** Number of items in the first render: more than fit on a screen. */
const firstItems = 10;

/**
 * Returns the first items for the first render and all items for a deferred one, so that a long
 * list appears quickly.
 */
export function useItemsInTime<Item>(items: readonly Item[]): readonly Item[] {
  const hasTimeForAll = useDeferredValue(items.length > firstItems, false);
  return hasTimeForAll ? items : items.slice(0, firstItems);
}
