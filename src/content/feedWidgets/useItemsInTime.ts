import { useDeferredValue } from 'react';

/** More than a screen holds. */
const firstItems = 10;

/** The first items at once, and all of them as soon as these have been drawn. */
export function useItemsInTime<Item>(items: readonly Item[]): readonly Item[] {
  const hasTimeForAll = useDeferredValue(items.length > firstItems, false);
  return hasTimeForAll ? items : items.slice(0, firstItems);
}
