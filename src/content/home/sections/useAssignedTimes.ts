import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { selectFeedItemMeta, updateFeedItemMeta } from '@/state';

/** Stores when each item of the home screen was first listed. `sortFeedItems` uses this time. */
export function useAssignedTimes(items: readonly FeedItem[] | undefined): void {
  const dispatch = useAppDispatch();
  const marks = useAppSelector(selectFeedItemMeta);
  const assign = useEffectEvent(() => {
    const assigned = new Date().toISOString();
    const newItems = (items ?? []).filter(
      ({ guid, screen }) => guid && screen === 'home' && !marks[guid]?.assigned,
    );
    if (newItems.length === 0) return;
    dispatch(
      updateFeedItemMeta(
        Object.fromEntries(newItems.map(({ guid }) => [guid, { ...marks[guid], assigned }])),
      ),
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: new items come in a new array.
  useEffect(() => assign(), [items]);
}
