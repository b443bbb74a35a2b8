import { useState } from 'react';
import type { FeedItem } from '@/feed';
import { slideInMs } from './SlidingList';

type Departure = {
  /** When the person sent the item away. */
  time: string;
  /** The next item, or the previous one when the last is removed. */
  neighbour: FeedItem | undefined;
};

/** Plays the animation of an item that leaves a list, and then calls `onGone`. */
export function useSlideOut(
  items: readonly FeedItem[],
  onGone: (item: FeedItem, departure: Departure) => void,
) {
  const [leaving, setLeaving] = useState<readonly string[]>([]);

  function slideOut(item: FeedItem): void {
    if (leaving.includes(item.guid)) return;
    const time = new Date().toISOString();
    const staying = items.filter(({ guid }) => !leaving.includes(guid));
    const place = staying.indexOf(item);
    const neighbour = staying[place + 1] ?? staying[place - 1];
    setLeaving([...leaving, item.guid]);

    // A plain timeout, not an effect, so that the item is also moved if the screen is closed during
    // the animation.
    setTimeout(() => {
      setLeaving((guids) => guids.filter((guid) => guid !== item.guid));
      onGone(item, { time, neighbour });
    }, slideInMs);
  }

  return { leaving, slideOut };
}
